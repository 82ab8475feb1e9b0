import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { passes, wrongPassword, wrongPhone } from '../../components/passes';
import { codeSenders } from '../../components/signIn/codeSenders';
import { size } from '../../components/theme';
import { regularUserPassWord, regularUserPhone } from '../../core/checks';
import { reasonOf, withReason } from '../../core/messages';
import { useParams } from '../../core/navigation';
import { type Reply, succeeded } from '../../core/requests';
import { getState } from '../../core/store';
import { sameId } from '../../models/ids';
import { appleBindPhoneAction, bindPhoneAction } from '../../services/signIn';
import { type AccountFields, AccountPage, noFields } from './AccountPage';
import { signInBy } from './finishSignIn';

interface PhoneBindingProps {
  sender: (typeof codeSenders)['bindPhone' | 'appleBindPhone'];
  bind: (fields: { user_phone: string; phone_code: string; user_pass: string; anonymous_id: string }) => Promise<void>;
  /** How long the user is told of a wrong field, in ms. */
  duration?: number;
}

/** Binds a phone number to an identity of WeChat or Apple that has none yet, which signs the user in. */
function PhoneBinding({ sender, bind, duration }: PhoneBindingProps) {
  const [fields, setFields] = useState<AccountFields>(noFields);
  const { phone, code, password } = fields;
  async function press() {
    const isComplete = passes(
      [
        [regularUserPhone(phone), wrongPhone],
        [code !== '', '请输入验证码'],
        [regularUserPassWord(password), wrongPassword],
      ],
      duration,
    );
    if (!isComplete) return;
    const { anonymousId } = getState().app;
    await bind({ user_phone: phone, phone_code: code, user_pass: password, anonymous_id: anonymousId });
  }
  return (
    <AccountPage
      button="完成绑定"
      fields={fields}
      foot={
        <Image
          resizeMode="stretch"
          source={require('../../app/assets/images/loginGroup/loginViewBottom.png')}
          style={styles.bottom}
        />
      }
      onChange={setFields}
      onPress={press}
      sender={sender}
      title="绑定手机号"
    />
  );
}

const refusal = (reply: Reply, reason = reasonOf(reply)) => withReason('绑定手机号失败,', reason);

export function BindPhone() {
  const { union_id } = useParams<'BindPhone'>();
  return (
    <PhoneBinding
      bind={(fields) =>
        signInBy('bindPhone', async () => {
          const reply = await bindPhoneAction({ ...fields, union_id });
          const granted = succeeded(reply) && !sameId(reply.data?.check_status, 0) && reply.data?.info;
          return { granted, reason: refusal(reply, reply?.data?.msg) };
        })
      }
      duration={3000}
      sender={codeSenders.bindPhone}
    />
  );
}

export function AppleBindPhone() {
  const { clientUser } = useParams<'AppleBindPhone'>();
  return (
    <PhoneBinding
      bind={(fields) =>
        signInBy('appleBindPhone', async () => {
          const reply = await appleBindPhoneAction({ ...fields, client_user: clientUser });
          return { granted: succeeded(reply) && reply.data?.info, reason: refusal(reply) };
        })
      }
      sender={codeSenders.appleBindPhone}
    />
  );
}

const styles = StyleSheet.create({
  bottom: { width: '100%', height: size(85), marginTop: 'auto', marginBottom: size(-24) },
});
