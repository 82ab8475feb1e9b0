import { os } from './os';

const handlers: (() => boolean)[] = [];

export function onBackButton(handler: () => boolean) {
  handlers.unshift(handler);
  return () => {
    const place = handlers.indexOf(handler);
    if (place >= 0) handlers.splice(place, 1);
  };
}

/** A client that was left shows an empty page. */
export const leaveClient = () => globalThis.location.replace('about:blank');

globalThis.addEventListener?.('keydown', (event) => {
  if (event.key !== 'Escape' || event.shiftKey || os !== 'android') return;
  if (![...handlers].some((handler) => handler())) leaveClient();
});
