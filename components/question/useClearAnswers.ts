import { useRef, useState } from 'react';
import type { Reply } from '../../core/requests';
import { answerQueue } from '../../models/answerQueue';
import { type Outcome, useSubmission } from '../useSubmission';

async function neverAsked(): Promise<Reply<never>> {
  throw new Error('Answers given before did not get through');
}

/**
 * Has the school clear answers. It is asked only once all that were given before are through: one that came later would
 * stay. Until then the student may give up.
 */
export function useClearAnswers() {
  const { isSending, submit } = useSubmission();
  const [isWaiting, setWaiting] = useState(false);
  const turn = useRef<object>(undefined);

  function giveUp() {
    turn.current = undefined;
    setWaiting(false);
  }

  async function clear<T>(ask: () => Promise<Reply<T>>, outcome: Outcome<T>) {
    if (turn.current || isSending) return;
    const own = {};
    turn.current = own;
    setWaiting(true);
    const isThrough = await answerQueue.awaitAll();
    if (turn.current !== own) return;
    giveUp();
    void submit(isThrough ? () => answerQueue.hold(ask) : neverAsked, outcome);
  }

  return { isSending: isWaiting || isSending, clear, giveUp };
}
