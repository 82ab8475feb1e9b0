import { showToast } from '../../../core/messages';
import type { Reply } from '../../../core/requests';
import { failureText } from '../notes/failureText';

/** Says why a list did not load: the server's refusal, or the error where no reply came. */
export const tellFailure =
  (refused: string, failed = refused) =>
  (reply: Reply, error?: unknown) =>
    showToast({ msg: error === undefined ? `${refused}${reply?.msg ?? ''}` : `${failed}${failureText(error)}` });
