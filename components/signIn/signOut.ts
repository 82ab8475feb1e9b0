import { tellReason } from '../../core/messages';
import { signInVisitor } from '../../core/startUp';
import { dispatch, getState } from '../../core/store';

/**
 * Signs the user out: the device goes on as a visitor, with a visitor's rights. False when that failed, which the user
 * has then been told: he stays signed in.
 */
export async function signOutToVisitor() {
  const visitor = await signInVisitor().catch((error) => tellReason(undefined, error));
  if (!visitor) return false;
  const { majorId } = getState().app.currentMajor;
  if (majorId !== null) {
    dispatch({ type: 'app/UpdateAuthByMarjorWithTiku', payload: { marjorId: majorId, uid: visitor.id } });
  }
  return true;
}
