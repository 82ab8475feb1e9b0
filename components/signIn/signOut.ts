import { tellReason } from '../../core/messages';
import { signInVisitor } from '../../core/startUp';
import { forgetSignIn } from '../../core/storage';
import { dispatch } from '../../core/store';

/**
 * Signs the user out: the device goes on as a visitor, with a visitor's rights. False when that failed, which the user
 * has then been told: he stays signed in.
 */
export async function signOutToVisitor() {
  const visitor = await signInVisitor().catch((error) => tellReason(undefined, error));
  return !!visitor;
}

/**
 * After a new password or a cancellation the sign-in has ended, whether or not a visitor's can be had: nobody is signed
 * in until then, and a lost network says nothing, or it would seem that the change had failed.
 */
export async function leaveEndedSignIn() {
  dispatch({ type: 'app/updateState', payload: { access_token: null, refresh_token: null, user: {} } });
  await forgetSignIn().catch(console.log);
  await signInVisitor().catch(console.log);
}
