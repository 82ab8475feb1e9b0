import { tellReason } from '../../core/messages';
import { signInVisitor } from '../../core/startUp';
import { forgetSignIn } from '../../core/storage';
import { dispatch, getState } from '../../core/store';
import type { User } from '../../services/records';

/** Loads the rights that a visitor has in the major. */
function takeRights(visitor: User | undefined) {
  const { majorId } = getState().app.currentMajor;
  if (!visitor || majorId === null) return;
  dispatch({ type: 'app/UpdateAuthByMarjorWithTiku', payload: { marjorId: majorId, uid: visitor.id } });
}

/**
 * Signs the user out: the device goes on as a visitor, with a visitor's rights. False when that failed, which the user
 * has then been told: he stays signed in.
 */
export async function signOutToVisitor() {
  const visitor = await signInVisitor().catch((error) => tellReason(undefined, error));
  takeRights(visitor || undefined);
  return !!visitor;
}

/**
 * After a new password or a cancellation the sign-in has ended, whether or not a visitor's can be had: nobody is signed
 * in until then, and a lost network says nothing, or it would seem that the change had failed.
 */
export async function leaveEndedSignIn() {
  dispatch({ type: 'app/updateState', payload: { access_token: null, refresh_token: null, user: {} } });
  await forgetSignIn().catch(console.log);
  await signInVisitor().then(takeRights, console.log);
}
