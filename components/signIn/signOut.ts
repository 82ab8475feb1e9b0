import { dispatch, getState } from '../../core/store';

/** Signs the user out: the device goes on as a visitor, with a visitor's rights. False when that failed. */
export async function signOutToVisitor() {
  const visitor = await dispatch({ type: 'app/visitorLogin' }).catch(() => undefined);
  if (!visitor) return false;
  const { majorId } = getState().app.currentMajor;
  if (majorId !== null) {
    dispatch({ type: 'app/UpdateAuthByMarjorWithTiku', payload: { marjorId: majorId, uid: visitor.id } });
  }
  return true;
}
