import { useRef, useState } from 'react';
import { askSignedIn } from '../core/askSignedIn';
import { filterDataWithNull } from '../core/checks';
import { tellFailure } from '../core/messages';
import { useVisit } from '../core/navigation';
import { succeeded } from '../core/requests';
import type { Reply } from '../core/requests/types';
import type { OnFailure } from './loading/useLoaded';
import { tellLateReply } from './loading/useRenewal';
import { soon } from './strayTap';
import { endWait, tellToWait } from './useWaitingSign';

export interface Outcome<T> {
  /** What the school's answer changes, wherever the student is by then. */
  onDone?(data: T | undefined, reply: Reply<T>): void;
  /** Where a success leads; only while the page that asked is still in front. */
  leadOn?(data: T | undefined): void;
  /** In place of "提交失败" with the reason; null says nothing. */
  onFailure?: OnFailure<T> | null;
  /** Where `ret` 200 alone doesn't mean that it was done. */
  isDone?(reply: Reply<T>): boolean;
}

/** For what the school has taken only where its good reply holds something, too. */
export const isTaken = (reply: Reply) => succeeded(reply) && !!reply.data && filterDataWithNull(reply.data);

/**
 * Serves what a page's buttons ask of the school. Until the answer is there, further presses ask for nothing, and the
 * student hears that he has to wait. Gives whether it was done.
 */
export function useSubmission() {
  const [isSending, setSending] = useState(false);
  /** The press whose answer is on its way. */
  const served = useRef<{ time: number }>(undefined);
  const visit = useVisit();

  async function submit<T>(
    ask: () => Promise<Reply<T>>,
    { onDone, leadOn, onFailure = tellFailure('提交失败，'), isDone = succeeded }: Outcome<T> = {},
  ) {
    if (served.current) {
      // The second tap of a double tap means nothing of its own.
      if (performance.now() - served.current.time > soon) tellToWait();
      return false;
    }
    served.current = { time: performance.now() };
    setSending(true);
    const isStillHere = visit();
    let reply: Reply<T>;
    let error: unknown;
    try {
      reply = await askSignedIn(ask);
    } catch (failure) {
      console.log(failure);
      error = failure;
    }
    served.current = undefined;
    endWait();
    setSending(false);
    if (!isStillHere()) tellLateReply();
    if (error !== undefined || !isDone(reply)) {
      onFailure?.(reply, error);
      return false;
    }
    onDone?.(reply?.data, reply);
    if (isStillHere()) leadOn?.(reply?.data);
    return true;
  }

  return { isSending, submit };
}
