import { useRef, useState } from 'react';
import { useWaitingSign } from '../../../components/useWaitingSign';
import { useVisit } from '../../../core/navigation';
import { endPeriod, keepSummary, loadSummary } from './period';

/** What the list's back arrow does: it offers the period's summary where there is one, else it leaves. */
export function useLeaving() {
  const [isOffered, setOffered] = useState(false);
  const [isAsking, setAsking] = useState(false);
  const markVisit = useVisit();
  const isWaiting = useRef<() => boolean>(() => false);
  useWaitingSign(isAsking);

  async function leave() {
    // Who presses once more doesn't want to wait for it.
    if (isWaiting.current()) return endPeriod();
    const isHere = markVisit();
    isWaiting.current = isHere;
    setAsking(true);
    const summary = await loadSummary().catch(console.log);
    if (isWaiting.current !== isHere) return;
    setAsking(false);
    if (!isHere()) return;
    isWaiting.current = () => false;
    if (!summary) return endPeriod();
    setOffered(true);
    keepSummary(summary);
  }
  return { leave, isOffered, closeOffer: () => setOffered(false) };
}
