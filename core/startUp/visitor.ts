import { appStore, dispatch, getState, type State } from '../store';
import { isAwaited } from './patience';

/** How long, in ms, before a visitor's sign-in is tried again that was lost or refused; twice as long after each refusal. */
const [shortRest, longRest] = [5000, 80_000];

const app = () => getState().app;
const holdsToken = () => app().access_token !== null;

/** Neither a student nor a visitor. A token that is just being renewed leaves its refresh token behind. */
export const isNobodyIn = ({ access_token, refresh_token }: State['app']) =>
  access_token === null && refresh_token === null;

const askForVisitor = (isRepeated: boolean) => dispatch({ type: 'app/visitorLogin', payload: { isRepeated } });
let coming: { since: number; arrival: ReturnType<typeof askForVisitor> } | undefined;

let rest = shortRest;
let nextTry: ReturnType<typeof setTimeout> | undefined;

/** While nobody is signed in no page loads, so this doesn't wait for a tap. */
function tryLater(isRefused: boolean) {
  if (!isNobodyIn(app())) return;
  clearTimeout(nextTry);
  nextTry = setTimeout(() => isNobodyIn(app()) && signInVisitor(isRefused), rest);
  rest = isRefused ? Math.min(2 * rest, longRest) : shortRest;
}

/**
 * Signs this device in as a visitor; however many ask at once, it happens once. What is refused is tried again by itself,
 * and then the reason isn't repeated.
 */
export function signInVisitor(isRepeated = false) {
  if (coming && isAwaited(coming.since)) return coming.arrival;
  const arrival = askForVisitor(isRepeated);
  const own = { since: performance.now(), arrival };
  coming = own;
  const settle = () => {
    if (coming === own) coming = undefined;
  };
  arrival.then(
    (visitor) => {
      settle();
      if (visitor) rest = shortRest;
      else tryLater(true);
    },
    () => {
      settle();
      tryLater(false);
    },
  );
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
  if (isNobodyIn(app())) await signInVisitor();
  else if (!holdsToken()) await renewal();
}
