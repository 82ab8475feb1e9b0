import { useEffect } from 'react';
import { useFront } from '../../core/navigation';
import { observable } from '../../core/observable';

/** Whether the screen in front fills the phone: it has none of the phone's bars, and no swipe from the edge leaves it. */
export const hiddenBar = observable(false);

/** Hides the phone's bars while the screen is in front. */
export function useHiddenBar(isHidden = true) {
  const hides = useFront() && isHidden;
  useEffect(() => {
    if (!hides) return;
    hiddenBar.set(true);
    return () => hiddenBar.set(false);
  }, [hides]);
}
