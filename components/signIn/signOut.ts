import { signInEnd } from '../../core/messages';
import { signInVisitor } from '../../core/startUp';
import { forgetSignIn } from '../../core/storage';
import { dispatch } from '../../core/store';
import { askForOwnSignIn, askForSignIn, dropOwn } from '../../models/app/enter';

/**
 * Signs the user out on this phone at once, whatever the line is like; the device goes on as a visitor as soon as it can.
 * No sign-in that was asked for before, and no renewal, brings him back.
 */
export async function signOut() {
  askForOwnSignIn();
  askForSignIn().finish();
  dispatch({ type: 'app/updateState', payload: { access_token: null, refresh_token: null, user: {} } });
  dropOwn();
  signInEnd.set(null);
  await forgetSignIn().catch(console.log);
  // A lost network says nothing, or it would seem that he were still signed in.
  await signInVisitor().catch(console.log);
}
