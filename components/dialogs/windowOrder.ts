import { useEffect, useId } from 'react';
import { signInEnd } from '../../core/messages';
import { observable, useObservable } from '../../core/observable';

/** The open dialogs, the one in front last. */
const openWindows = observable<string[]>([]);

/** Whether a dialog lies over the screens. */
export const isWindowOpen = () => openWindows.get().length > 0;

/** How long a dialog takes to fade away, in ms. */
const closing = 500;

/**
 * Calls once no dialog lies over the screens, nor waits behind the end of the sign-in. The function that it gives ends the
 * waiting.
 */
export function onceFree(call: () => void) {
  let timer: ReturnType<typeof setTimeout>;
  const subscriptions = [openWindows.subscribe(look), signInEnd.subscribe(look)];
  function stop() {
    clearTimeout(timer);
    for (const unsubscribe of subscriptions) unsubscribe();
  }
  function look() {
    clearTimeout(timer);
    if (isWindowOpen() || signInEnd.get()) return;
    timer = setTimeout(() => {
      stop();
      call();
    }, closing);
  }
  look();
  return stop;
}

/** A dialog's place among the open ones, counted from 1; 0 is the client behind them. */
export function useWindowOrder(open: boolean) {
  const id = useId();
  useEffect(() => {
    if (!open) return;
    openWindows.set([...openWindows.get(), id]);
    return () => openWindows.set(openWindows.get().filter((other) => other !== id));
  }, [id, open]);
  return useObservable(openWindows, (windows) => windows.indexOf(id)) + 1 || -1;
}

/** A window over the whole screen covers what the client draws at its root, toasts too: the front one draws them. */
export const useInFront = (order: number) => useObservable(openWindows, (windows) => windows.length === order);
