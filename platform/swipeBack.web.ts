import { os } from './os';

/** Shift+Escape plays the iPhone's swipe from the screen's edge. */
export function onSwipeBack(handler: () => void) {
  const press = (event: KeyboardEvent) => {
    if (os === 'ios' && event.key === 'Escape' && event.shiftKey) handler();
  };
  globalThis.addEventListener('keydown', press, true);
  return () => globalThis.removeEventListener('keydown', press, true);
}
