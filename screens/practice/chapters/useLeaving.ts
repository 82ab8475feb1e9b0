import { useRef, useState } from 'react';
import { useWaitingSign } from '../../../components/useWaitingSign';
import { useVisit } from '../../../core/navigation';
import { endPeriod, keepSummary, loadSummary } from './period';

/** A press that follows so soon, in ms, is the second half of a double tap. */
const doubleTap = 400;

/** What the list's back arrow does: it offers the period's summary where there is one, else it leaves. */
export function useLeaving() {
  const [isOffered, setOffered] = useState(false);
  const [isAsking, setAsking] = useState(false);
  const markVisit = useVisit();
  const asked = useRef<{ isHere(): boolean; time: number }>(undefined);
  useWaitingSign(isAsking);

  async function leave() {
    const now = Date.now();
    if (asked.current?.isHere()) {
      // Who presses once more doesn't want to wait for it.
      if (now - asked.current.time > doubleTap) endPeriod();
      return;
    }
    const own = { isHere: markVisit(), time: now };
    asked.current = own;
    setAsking(true);
    const summary = await loadSummary().catch(console.log);
    if (asked.current !== own) return;
    asked.current = undefined;
    setAsking(false);
    if (!own.isHere()) return;
    if (!summary) return endPeriod();
    setOffered(true);
    keepSummary(summary);
  }
  return { leave, isOffered, closeOffer: () => setOffered(false) };
}
