import { passes } from '../../../../components/passes';
import { useSubmission } from '../../../../components/useSubmission';
import { showToast, tellReason } from '../../../../core/messages';
import { succeeded } from '../../../../core/requests';
import { getState } from '../../../../core/store';
import { sameId } from '../../../../models/ids';
import { CheckNickname } from '../../../../services/account';
import { tellVerdict, useFieldSaving } from '../useFieldSaving';
import { OnceForm } from './OnceForm';

const rule = '昵称由2-6位字母、数字或汉字组成';
const isNickname = (text: string) => /^[a-zA-Z\d\u2e80-\u9fff]{2,6}$/.test(text);

export function SetNickName() {
  const check = useSubmission();
  const saving = useFieldSaving();

  const isFree = (nicename: string) =>
    check.submit(() => CheckNickname({ nicename }), {
      isDone: (reply) => succeeded(reply) && sameId(reply.data, 0),
      onFailure(reply, error) {
        if (succeeded(reply) && sameId(reply.data, 1)) showToast({ msg: '昵称已存在！' });
        else if (error === undefined) tellReason(reply);
      },
    });

  async function save(user_nicename: string, leadOn: () => void) {
    const isFit = passes([
      [user_nicename !== '', '昵称不能为空！'],
      [isNickname(user_nicename), rule],
    ]);
    if (!isFit || !(await isFree(user_nicename))) return false;
    const { user_qq } = getState().app.user;
    return saving.save(
      { user_nicename },
      {
        onDone: () => showToast({ msg: '昵称设置成功' }),
        onFailure: (reply) => tellVerdict(reply) || tellReason(reply),
        leadOn,
      },
      { user_qq },
    );
  }

  return (
    <OnceForm
      isSending={check.isSending || saving.isSending}
      next={{ header: '设置QQ', field: 'user_qq' }}
      note="昵称将作为您在Tarvel学习系统的唯一身份标识。"
      placeholder={rule}
      save={save}
      title="设置昵称："
      warning="昵称一经设置将不可修改，请谨慎设置。"
    />
  );
}
