import { appStore, dispatch, getState } from '../store';
import { isAwaited } from './patience';

/** How long nobody is signed in after a visitor's sign-in was lost, before it is tried again. */
const rest = 5000;

const signIn = () => {
  const { access_token, refresh_token } = getState().app;
  return { access_token, refresh_token, isNone: access_token === null && refresh_token === null };
};

let coming: { since: number; arrival: Promise<unknown> } | undefined;

/** Signs this device in as a visitor; however many ask at once, it happens once. */
export function signInVisitor() {
  if (coming && isAwaited(coming.since)) return coming.arrival;
  const arrival = dispatch({ type: 'app/visitorLogin' });
  const own = { since: Date.now(), arrival };
  coming = own;
  const settle = () => {
    if (coming === own) coming = undefined;
  };
  // Without anyone signed in no page loads, whoever has a connection again.
  arrival.then(settle, () => {
    settle();
    setTimeout(() => signIn().isNone && signInVisitor(), rest);
  });
  return arrival;
}

/** Resolves once the token that is being renewed is back, or another sign-in, or none, in its place. */
function renewal() {
  const { refresh_token: renewed } = signIn();
  return new Promise<void>((resolve) => {
    const stop = appStore.getStore().subscribe(() => {
      const { access_token, refresh_token } = signIn();
      if (access_token === null && refresh_token === renewed) return;
      stop();
      resolve();
    });
  });
}

/**
 * Most requests need someone signed in. Waits for a token that is being renewed; where nobody is signed in, for a
 * visitor, and rejects when none can be had.
 */
export async function ensureToken() {
  const { access_token, isNone } = signIn();
  if (isNone) await signInVisitor();
  else if (access_token === null) await renewal();
}
