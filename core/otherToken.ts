import { within } from './delay';
import { appStore, getState } from './store';

/**
 * Calls once, as soon as another token is held than the one with which a request went wrong: with an unchanged one the
 * answer would be the same. The function that it gives ends the waiting.
 */
export function onOtherToken(refused: string | null, heard: () => void) {
  const look = () => {
    const { access_token } = getState().app;
    if (access_token === null || access_token === refused) return;
    stop();
    heard();
  };
  const stop = appStore.getStore().subscribe(look);
  look();
  return stop;
}

/** The same to wait for, for `limit` ms at the most. */
export function otherToken(refused: string | null, limit: number) {
  let stop = () => {};
  const arrival = new Promise<void>((resolve) => {
    stop = onOtherToken(refused, resolve);
  });
  return within(limit, arrival).finally(() => stop());
}
