import { useEffect, useState } from 'react';
import { useFront } from '../core/navigation';

const minute = 60_000;

/** The time in ms: it goes on with each full minute while the page is in front, and when it comes there. */
export function useNow() {
  const front = useFront();
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    if (!front) return;
    let timer: ReturnType<typeof setTimeout>;
    const tick = () => {
      setNow(Date.now());
      timer = setTimeout(tick, minute - (Date.now() % minute));
    };
    tick();
    return () => clearTimeout(timer);
  }, [front]);
  return now;
}
