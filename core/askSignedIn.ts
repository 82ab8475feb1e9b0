import { otherToken } from './otherToken';
import { wasLost } from './requests';
import type { Reply } from './requests/types';
import { getState } from './store';

/** How long a request waits for the token that is being renewed. */
const renewal = 10_000;

/**
 * The request layer sends nothing while a token is being renewed: then this asks again with the new one, but never in the
 * name of a visitor or student who has come instead.
 */
export async function askSignedIn<T>(ask: () => Promise<Reply<T>>): Promise<Reply<T>> {
  const { access_token, user } = getState().app;
  const reply = await ask();
  // Asked again, it might be done twice.
  if (wasLost(reply)) throw new Error('No answer came');
  if (reply && Object.keys(reply).length > 0) return reply;
  const isUnchanged = () => getState().app.access_token === access_token;
  // A token that is held as before has just been refused a renewal.
  if (access_token === null || !isUnchanged()) await otherToken(access_token, renewal);
  // Who has just been signed out by the school is still named here, until a visitor comes in his place.
  const isForAnother = user.id !== undefined && String(getState().app.user.id) !== String(user.id);
  return isUnchanged() || isForAnother ? reply : ask();
}
