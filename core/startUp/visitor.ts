import { delay } from '../delay';
import { dispatch, getState } from '../store';

let coming: Promise<void> | undefined;

/** Signs this device in as a visitor; however many ask at once, it happens once. */
export function signInVisitor() {
  coming ??= dispatch({ type: 'app/visitorLogin' })
    .then(
      () => {},
      () => {},
    )
    .finally(() => {
      coming = undefined;
    });
  return coming;
}

const holdsToken = () => getState().app.access_token !== null;

/** A student's token that is just being renewed comes back by itself, if at all. */
async function awaitRenewal() {
  for (let tries = 0; tries < 20 && !holdsToken(); tries += 1) await delay(250);
}

/** Most requests need someone signed in. Where nobody is, waits for the visitor, or signs one in anew. */
export async function ensureToken() {
  if (holdsToken()) return;
  if (getState().app.refresh_token !== null) await awaitRenewal();
  if (!holdsToken()) await signInVisitor();
}
