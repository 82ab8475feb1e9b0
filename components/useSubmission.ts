import { useRef, useState } from 'react';
import { tellFailure } from '../core/messages';
import { useVisit } from '../core/navigation';
import { otherToken } from '../core/otherToken';
import { succeeded, wasLost } from '../core/requests';
import type { Reply } from '../core/requests/types';
import { getState } from '../core/store';
import type { OnFailure } from './loading/useLoaded';
import { tellLateReply } from './loading/useRenewal';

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

/** How long a request waits for the token that is being renewed. */
const renewal = 10_000;

/** The request layer sends nothing while a token is being renewed: then this asks again with the new one. */
async function askSignedIn<T>(ask: () => Promise<Reply<T>>): Promise<Reply<T>> {
  const { access_token } = getState().app;
  const reply = await ask();
  // Asked again, it might be done twice.
  if (wasLost(reply)) throw new Error('No answer came');
  if (reply && Object.keys(reply).length > 0) return reply;
  const isUnchanged = () => getState().app.access_token === access_token;
  // A token that is held as before has just been refused a renewal.
  if (access_token === null || !isUnchanged()) await otherToken(access_token, renewal);
  return isUnchanged() ? reply : ask();
}

/**
 * Serves what a page's buttons ask of the school. Until the answer is there, further presses do nothing. Gives whether
 * it was done.
 */
export function useSubmission() {
  const [isSending, setSending] = useState(false);
  const isBusy = useRef(false);
  const visit = useVisit();

  async function submit<T>(
    ask: () => Promise<Reply<T>>,
    { onDone, leadOn, onFailure = tellFailure('提交失败，'), isDone = succeeded }: Outcome<T> = {},
  ) {
    if (isBusy.current) return false;
    isBusy.current = true;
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
    isBusy.current = false;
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
