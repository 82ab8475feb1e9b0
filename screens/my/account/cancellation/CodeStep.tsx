import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { TipsModel } from '../../../../components/dialogs/TipsModel';
import { Label } from '../../../../components/Label';
import { passes } from '../../../../components/passes';
import { SendButton } from '../../../../components/SendButton';
import { CodeButton } from '../../../../components/signIn/CodeButton';
import { codeSenders } from '../../../../components/signIn/codeSenders';
import { Input } from '../../../../components/signIn/Entry';
import { forgetAccount } from '../../../../components/signIn/rememberedAccount';
import { signOut } from '../../../../components/signIn/signOut';
import { useSmsCode } from '../../../../components/signIn/useSmsCode';
import { colors, font, size } from '../../../../components/theme';
import { useSubmission } from '../../../../components/useSubmission';
import { reasonOf, showToast } from '../../../../core/messages';
import { navigate } from '../../../../core/navigation';
import { succeeded } from '../../../../core/requests';
import { dispatch, getState, useSelector } from '../../../../core/store';
import { answerQueue } from '../../../../models/answerQueue';
import { isGranted } from '../../../../models/app/rights';
import { cancleCheck, cancleDoCancle } from '../../../../services/account';

const question = '账户注销后，将同步清除账户中的做题数据以及购买的题库、课程权益，确定要注销吗？';
const unexpired =
  '您的账户存在未到期的产品，注销后，将同步清除账户中的做题数据以及购买的题库、课程权益，确定要注销吗？';

export function CodeStep({ reason }: { reason: string }) {
  const phone = useSelector((state) => state.app.user.user_phone) ?? '';
  const [code, setCode] = useState('');
  const [asked, setAsked] = useState<string>();
  const sms = useSmsCode(phone, codeSenders.cancellation);
  const { submit, isSending } = useSubmission();
  const isFit = () => passes([[code.length === 6, '请输入正确验证码']]);

  function ask() {
    if (!isFit()) return;
    void submit(() => cancleCheck({ userId: getState().app.user.id ?? '' }), {
      leadOn: (isFree) => setAsked(isFree ? question : unexpired),
      onFailure: () => showToast({ msg: '数据验证失败，请联系客服！' }),
    });
  }

  /** Leads on from anywhere: the sign-in has ended with the account. */
  function cancel() {
    setAsked(undefined);
    const { id } = getState().app.user;
    void submit(() => cancleDoCancle({ id, code, reason, phone }), {
      isDone: (reply) => succeeded(reply) && isGranted(reply.data),
      onDone() {
        showToast({ msg: '注销成功' });
        answerQueue.forget(id);
        void forgetAccount(phone);
        void signOut();
        dispatch(navigate('MyCenterIndex'));
      },
      onFailure(reply, error) {
        const msg = succeeded(reply) ? '注销失败，请联系客服！' : '数据请求失败，请联系客服！';
        showToast({ msg: error === undefined ? msg : reasonOf(reply, error) });
      },
    });
  }

  return (
    <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
      <Label style={styles.phone}>手机号：{phone}</Label>
      <View style={styles.field}>
        <Input kind="code" onChange={setCode} value={code} />
        <CodeButton sms={sms} />
      </View>
      <SendButton isSending={isSending} onPress={ask} style={styles.button} text="注销账号" />
      <TipsModel
        cancelText="确定"
        confirmText="放弃注销"
        content={asked}
        isOpened={asked !== undefined}
        isShowCancelBtn
        onCancel={cancel}
        onClose={() => setAsked(undefined)}
        title="注销提示"
      />
      {sms.check}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: size(20), gap: size(16) },
  phone: { fontSize: font(16), color: colors.text },
  field: {
    height: size(50),
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  button: { width: size(284), marginTop: size(24), alignSelf: 'center' },
});
