import { useRef, useState } from 'react';
import { useVisit } from '../../../core/navigation';
import { endPeriod, heldSummary, keepSummary, loadSummary } from './period';

/** What the list's back arrow does: it offers the period's summary where there is one, else it leaves. */
export function useLeaving() {
  const [isOffered, setOffered] = useState(false);
  const markVisit = useVisit();
  const isWaiting = useRef<() => boolean>(() => false);

  async function leave() {
    if (heldSummary()) return setOffered(true);
    if (isWaiting.current()) return endPeriod();
    const isHere = markVisit();
    isWaiting.current = isHere;
    const summary = await loadSummary().catch(console.log);
    if (!isHere()) return;
    isWaiting.current = () => false;
    if (!summary) return endPeriod();
    setOffered(true);
    keepSummary(summary);
  }
  return { leave, isOffered, closeOffer: () => setOffered(false) };
}
