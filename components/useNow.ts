import { useEffect, useState } from 'react';
import { useFront } from '../core/navigation';
import { onAppState } from '../platform/appState';

export const [second, minute] = [1000, 60_000];

/** The time goes on a moment late: what ends with a minute is over by then. */
const moment = 20;

/**
 * The time in ms: it goes on with each full minute, or second, while the page is in front, and when it comes there or the
 * phone is taken up again; once it has passed `until`, only then.
 */
export function useNow(every = minute, until = Number.POSITIVE_INFINITY) {
  const front = useFront();
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    if (!front) return;
    let timer: ReturnType<typeof setTimeout>;
    const tick = () => {
      clearTimeout(timer);
      const time = Date.now();
      setNow(time);
      if (time <= until) timer = setTimeout(tick, every - (time % every) + moment);
    };
    tick();
    // While the phone was put away, its timers may have stood still.
    const stop = onAppState((state) => state === 'active' && tick());
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, [front, every, until]);
  return now;
}
