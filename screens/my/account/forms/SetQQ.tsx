import { passes } from '../../../../components/passes';
import { showToast } from '../../../../core/messages';
import { getState } from '../../../../core/store';
import { tellVerdict, useFieldSaving } from '../useFieldSaving';
import { OnceForm } from './OnceForm';

export function SetQQ() {
  const saving = useFieldSaving();

  async function save(user_qq: string, leadOn: () => void) {
    const isFit = passes([
      [user_qq !== '', 'qq不能为空！'],
      [/^\d{5,11}$/.test(user_qq), 'qq格式错误(5-11位数字)'],
    ]);
    if (!isFit) return false;
    const { user_nicename } = getState().app.user;
    const onDone = () => showToast({ msg: 'qq设置成功' });
    return saving.save({ user_qq }, { onDone, onFailure: tellVerdict, leadOn }, { user_nicename });
  }

  return (
    <OnceForm
      clean={(text) => text.replace(/\D/g, '').slice(0, 12)}
      isSending={saving.isSending}
      keyboardType="numeric"
      next={{ header: '设置昵称', field: 'user_nicename' }}
      note="学习管家将通过您设置的QQ给您发送学习计划、资料等着重要通知及文件。"
      placeholder="请您输入正确并常用的QQ号"
      save={save}
      title="设置QQ："
      warning="QQ一经设置将不可修改，请谨慎设置。"
    />
  );
}
