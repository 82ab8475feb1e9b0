import { succeeded } from '../requests/succeeded';
import type { Reply } from '../requests/types';
import { showToast } from './toast';

const lost = '网络连接失败,请检查网络';

/** Whether a server answered, with an HTTP status in place of an envelope, and the error says in Chinese what that means. */
const isAnswer = (error: unknown): error is Error =>
  error instanceof Error && /^\d{3}$/.test(error.name) && /[一-龥]/.test(error.message);

/**
 * Why a request brought nothing, for the user: the school's reason, or the lost connection. Empty when neither; what the
 * school says beside a success is no reason.
 */
export function reasonOf(reply: Reply, error?: unknown): string {
  if (error === undefined) return (!succeeded(reply) && reply?.msg) || '';
  return isAnswer(error) ? error.message : lost;
}

/** What has failed, with the reason behind it; the mark between the two goes where there is no reason. */
export const withReason = (failed: string, reason: string) =>
  reason ? failed + reason : failed.replace(/-*(msg)?[-，,\s]+$/, '');

/**
 * Says why a request has failed, behind a page's own words where it has any: for a refusal, and for a request that got
 * no reply. Says nothing where there is nothing to say.
 */
export const tellFailure =
  (refused = '', unanswered = refused) =>
  (reply: Reply, error?: unknown) => {
    const msg = withReason(error === undefined ? refused : unanswered, reasonOf(reply, error));
    if (msg) showToast({ msg });
  };

/** The same, only for a request that got no reply. */
export const tellLost = (unanswered: string) => (reply: Reply, error?: unknown) => {
  if (error !== undefined) tellFailure(unanswered)(reply, error);
};

/** Says why a request has failed, without words of its own. */
export const tellReason = tellFailure();
