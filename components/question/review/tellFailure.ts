import { showToast } from '../../../core/messages';
import type { Reply } from '../../../core/requests';
import { failureText, withReason } from '../notes/failureText';

/** Says what has failed and why: the server's refusal, or the error where no reply came. */
export const tellFailure =
  (refused: string, failed = refused) =>
  (reply: Reply, error?: unknown) =>
    showToast({ msg: error === undefined ? withReason(refused, reply?.msg) : withReason(failed, failureText(error)) });
