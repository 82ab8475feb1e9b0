import { type Outcome, useSubmission } from '../../../components/useSubmission';
import { showToast, tellFailure } from '../../../core/messages';
import { type Reply, succeeded } from '../../../core/requests';
import { getState } from '../../../core/store';
import { changeUser } from '../../../models/app/changeUser';
import { sameId } from '../../../models/ids';
import { UpdateUser } from '../../../services/account';
import type { Outcome as Answer, User } from '../../../services/records';

type OwnField = 'sex' | 'birthday' | 'user_nicename' | 'user_qq';

export const isChanged = (reply: Reply<Answer>) => succeeded(reply) && sameId(reply.data?.code, 1);

const tellLoss = tellFailure('修改失败---');

/** Says what the school has against a change; false when it says nothing. */
export function tellVerdict(reply: Reply<Answer>) {
  const msg = reply?.data?.msg;
  if (msg) showToast({ msg });
  return !!msg;
}

/** The same, or that the change failed. */
export const tellRefusal = (reply: Reply<Answer>, error?: unknown) => tellVerdict(reply) || tellLoss(reply, error);

/**
 * Saves a field of the user's own record, which then holds in the client too. `alongside` is what the server wants with
 * it as it is.
 */
export function useFieldSaving() {
  const { submit, isSending } = useSubmission();
  function save(
    field: Pick<User, OwnField>,
    { onDone, ...outcome }: Outcome<Answer> = {},
    alongside: Pick<User, OwnField> = {},
  ) {
    const { id } = getState().app.user;
    return submit(() => UpdateUser({ id, ...alongside, ...field }), {
      isDone: isChanged,
      onFailure: tellRefusal,
      ...outcome,
      onDone(data, reply) {
        changeUser(id, field);
        onDone?.(data, reply);
      },
    });
  }
  return { save, isSending };
}
