import { reasonOf, withReason } from '../../core/messages';
import { succeeded } from '../../core/requests/succeeded';
import type { Reply } from '../../core/requests/types';
import { useSubmission } from '../useSubmission';

/** Signs and accepts; the school confirms both with `data`. */
export function useSigning(tell: (failure: string) => void) {
  const { isSending, submit } = useSubmission();
  function sign(ask: () => Promise<Reply>, onDone: () => void) {
    submit(ask, {
      isDone: (reply) => succeeded(reply) && reply?.data != null,
      onDone,
      onFailure: (reply, error) => tell(withReason('提交失败--', reasonOf(reply, error))),
    });
  }
  return { isSending, sign };
}
