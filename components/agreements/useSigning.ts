import { useState } from 'react';
import { reasonOf, withReason } from '../../core/messages';
import { succeeded } from '../../core/requests/succeeded';
import type { Reply } from '../../core/requests/types';
import { useSubmission } from '../useSubmission';

/** Signs and accepts; the school confirms both with `data`. */
export function useSigning(tell: (failure: string) => void) {
  const { isSending, submit } = useSubmission();
  const [shownAt] = useState(() => Date.now());
  function sign(ask: () => Promise<Reply>, onDone: () => void) {
    // The second half of a double tap, by which the next record has come under the finger.
    if (Date.now() - shownAt < 500) return;
    submit(ask, {
      isDone: (reply) => succeeded(reply) && reply?.data != null,
      onDone,
      onFailure: (reply, error) => tell(withReason('提交失败--', reasonOf(reply, error))),
    });
  }
  return { isSending, sign };
}
