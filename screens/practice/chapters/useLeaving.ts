import { useEffect, useRef, useState } from 'react';
import { useFront } from '../../../core/navigation';
import { endPeriod, heldSummary, keepSummary, loadSummary } from './period';

/** What the list's back arrow does: it offers the period's summary where there is one, else it leaves. */
export function useLeaving() {
  const [isOffered, setOffered] = useState(false);
  const front = useFront();
  const pressed = useRef<object>(null);
  // A summary that comes late must not throw the student out of the screen that he has opened since.
  useEffect(() => {
    if (!front) return;
    return () => {
      pressed.current = null;
    };
  }, [front]);

  async function leave() {
    if (heldSummary()) return setOffered(true);
    if (pressed.current) return endPeriod();
    const press = {};
    pressed.current = press;
    const summary = await loadSummary().catch(console.log);
    if (pressed.current !== press) return;
    pressed.current = null;
    if (!summary) return endPeriod();
    setOffered(true);
    keepSummary(summary);
  }
  return { leave, isOffered, closeOffer: () => setOffered(false) };
}
