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

function press(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.shiftKey || os !== 'android') return;
  const field = document.activeElement;
  // The first press only takes the keyboard away.
  if (field instanceof HTMLInputElement || field instanceof HTMLTextAreaElement) return field.blur();
  if (![...handlers].some((handler) => handler())) leaveClient();
}

// Ahead of the fields: they keep their keys to themselves.
globalThis.addEventListener?.('keydown', press, true);
