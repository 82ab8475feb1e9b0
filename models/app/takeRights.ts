import { dispatch, getState } from '../../core/store';
import { startRun } from '../runs';
import { onceReachable } from './catchUp';

/**
 * Asks for the rights that whoever is signed in has in the current major. However that fails, it is tried again until they
 * are here. Resolves after the first answer.
 */
export async function takeRights() {
  const { currentMajor, user } = getState().app;
  if (currentMajor.majorId === null) return;
  const { isNewest } = startRun('own rights');
  const asked = dispatch({
    type: 'app/UpdateAuthByMarjorWithTiku',
    payload: { marjorId: currentMajor.majorId, uid: user.id },
  });
  const isAnswered = await asked.catch(() => false);
  if (!isAnswered) onceReachable(() => void (isNewest() && takeRights()));
}
