import { useEffect, useState } from 'react';
import { useScreenReader } from '../platform/screenReader';

/** How long the controls stay while nobody touches them, in ms. */
const barTime = 5000;

/** Whether a video's controls show: a tap on it brings and hides them (`toggleBars`), and while they are `needed` they stay. */
export function useBars(needed: boolean) {
  const [hasBars, setBars] = useState(true);
  /** Nobody has touched them, nor have they gone by themselves. */
  const [isFirst, setFirst] = useState(true);
  useEffect(() => {
    if (needed || !hasBars) return;
    const timer = setTimeout(() => {
      setBars(false);
      setFirst(false);
    }, barTime);
    return () => clearTimeout(timer);
  }, [needed, hasBars]);
  function toggleBars() {
    setBars(!hasBars);
    setFirst(false);
  }
  // It leads from one to the next: they stay, and the video itself is no stop on the way.
  const isRead = useScreenReader();
  return { hasBars: hasBars || isRead, isFirst, toggleBars: isRead ? undefined : toggleBars };
}
