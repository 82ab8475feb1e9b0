import { appStore, dispatch, getState } from '../store';
import { isAwaited } from './patience';

/** After a visitor's sign-in was lost, before it is tried again. */
const rest = 5000;

const app = () => getState().app;
const holdsToken = () => app().access_token !== null;
/** A token that is just being renewed leaves its refresh token behind. */
const isNobodyIn = () => !holdsToken() && app().refresh_token === null;

const askForVisitor = () => dispatch({ type: 'app/visitorLogin' });
let coming: { since: number; arrival: ReturnType<typeof askForVisitor> } | undefined;

/** Signs this device in as a visitor; however many ask at once, it happens once. */
export function signInVisitor() {
  if (coming && isAwaited(coming.since)) return coming.arrival;
  const arrival = askForVisitor();
  const own = { since: Date.now(), arrival };
  coming = own;
  const settle = () => {
    if (coming === own) coming = undefined;
  };
  arrival.then(settle, () => {
    settle();
    // While nobody is signed in no page loads, so this doesn't wait for a tap.
    setTimeout(() => isNobodyIn() && signInVisitor(), rest);
  });
  return arrival;
}

/** Resolves once the token is back, or once its sign-in has ended. */
function renewal() {
  const { refresh_token } = app();
  return new Promise<void>((resolve) => {
    const stop = appStore.getStore().subscribe(() => {
      if (!holdsToken() && app().refresh_token === refresh_token) return;
      stop();
      resolve();
    });
  });
}

/**
 * Most requests need someone signed in. Waits for a token that is being renewed; where nobody is signed in, for a
 * visitor, and rejects when the school can't be reached.
 */
export async function ensureToken() {
  if (isNobodyIn()) await signInVisitor();
  else if (!holdsToken()) await renewal();
}
