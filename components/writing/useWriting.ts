import { reasonOf, showToast, tellFailure, withReason } from '../../core/messages';
import { useVisit } from '../../core/navigation';
import type { Reply } from '../../core/requests/types';
import { network } from '../../platform/network';
import { askToSignIn } from '../prompts';
import { type Outcome, useSubmission } from '../useSubmission';
import { useWriter } from './PageWriter';
import { nameOf, tellUnanswered, type Writing } from './writings';

export interface Sending<T> extends Outcome<T> {
  /** By which the student knows what is meant. */
  text?: string;
  /** Uploads what goes along, and gives its address. What fails there has not been sent. */
  upload?(): Promise<string>;
  /** No answer came: it may be there all the same. */
  onUnanswered?(): void;
}

/**
 * Sends what a student has written: in his own name, one text at a time, and so that he knows what has become of it. A
 * field rests while `isSending`. Gives whether the school has it.
 */
export function useWriting(kind: Writing) {
  const { isSending, submit } = useSubmission();
  const writer = useWriter();
  const visit = useVisit();

  async function send<T>(
    ask: (uploaded: string) => Promise<Reply<T>>,
    { text, upload, onUnanswered, onFailure = tellFailure('提交失败，'), ...outcome }: Sending<T> = {},
  ) {
    if (!writer.maySend()) {
      askToSignIn();
      return false;
    }
    const isStillHere = visit();
    let mayBeThere = false;
    async function write(): Promise<Reply<T>> {
      const uploaded = upload ? await upload().catch(console.log) : '';
      // The sign-in may have ended meanwhile.
      if (uploaded === undefined || !writer.maySend()) return { ret: 0 };
      mayBeThere = network.isOnline();
      return ask(uploaded);
    }
    return submit(write, {
      ...outcome,
      onFailure(reply, error) {
        // It waits for him.
        if (writer.isReplaced()) return;
        if (error !== undefined && mayBeThere && tellUnanswered(kind, text)) onUnanswered?.();
        else if (isStillHere()) onFailure?.(reply, error);
        else showToast({ msg: withReason(`${nameOf(kind, text)}未提交成功，`, reasonOf(reply, error)) });
      },
    });
  }

  return { kind, isSending, send };
}
