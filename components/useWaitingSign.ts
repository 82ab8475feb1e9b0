import { useEffect } from 'react';
import { showToast } from '../core/messages';
import { currentToast, hideToast } from '../core/messages/toast';
import { useFront } from '../core/navigation';

/** Until then, in ms, an answer comes at once. */
export const patience = 600;

export const waitingNote = '正在加载，请稍后！';

let told: unknown;

/** For a press that can't be served yet, as something else is on its way. */
export function tellToWait() {
  // The sign itself stays for as long as it has to.
  if (currentToast.get()?.msg === waitingNote) return;
  showToast({ msg: waitingNote });
  told = currentToast.get();
}

/** What was on its way is here. */
export function endWait() {
  if (told && currentToast.get() === told) hideToast();
}

/** How long any request may take, and more. */
const longest = 10 * 60_000;

/** Says that what a button has asked for is on its way, while the student waits for it on the page. */
export function useWaitingSign(isWaiting: boolean) {
  const isInFront = useFront();
  useEffect(() => {
    if (!isWaiting || !isInFront) return;
    let sign: unknown;
    const timer = setTimeout(() => {
      showToast({ msg: waitingNote, duration: longest });
      sign = currentToast.get();
    }, patience);
    return () => {
      clearTimeout(timer);
      // What was said since then stays.
      if (sign && currentToast.get() === sign) hideToast();
    };
  }, [isWaiting, isInFront]);
}
