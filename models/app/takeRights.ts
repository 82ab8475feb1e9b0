import { dispatch, getState } from '../../core/store';
import { sameId } from '../ids';
import { onceReachable } from './catchUp';
import type { Id } from './records';

/**
 * Loads the rights that a user who has just signed in has in the current major: those held until then may be somebody
 * else's. What is lost on the way is asked for again, as long as he is the one signed in.
 */
export function takeRights(uid: Id | undefined) {
  const { majorId } = getState().app.currentMajor;
  if (majorId === null) return;
  const takeAgain = () => void (sameId(getState().app.user.id, uid) && takeRights(uid));
  dispatch({ type: 'app/UpdateAuthByMarjorWithTiku', payload: { marjorId: majorId, uid } }).catch(() =>
    onceReachable(takeAgain),
  );
}
