import { dispatch, getState } from '../../core/store';
import type { Id, User } from '../../services/records';
import { sameId } from '../ids';

/** Takes over what the school has saved of a user; false when somebody else has signed in meanwhile. */
export function changeUser(id: Id | undefined, fields: Partial<User>) {
  const { user } = getState().app;
  if (!sameId(user.id, id)) return false;
  dispatch({ type: 'app/updateState', payload: { user: { ...user, ...fields } } });
  return true;
}
