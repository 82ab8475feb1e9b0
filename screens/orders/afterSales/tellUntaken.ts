import { showToast, tellFailure, withReason } from '../../../core/messages';
import { type Reply, succeeded } from '../../../core/requests';

/** Says why an application has failed. The gateway refuses some with a good reply, whose `data` holds nothing. */
export const tellUntaken = (failed: string) => (reply: Reply, error?: unknown) =>
  error === undefined && succeeded(reply)
    ? showToast({ msg: withReason(failed, reply.msg ?? '') })
    : tellFailure(failed)(reply, error);
