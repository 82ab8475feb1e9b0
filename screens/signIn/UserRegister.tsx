import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { passes, wrongPassword, wrongPhone } from '../../components/passes';
import { codeSenders } from '../../components/signIn/codeSenders';
import { size } from '../../components/theme';
import { bindAnalyticsUser } from '../../core/analytics';
import { regularUserPassWord, regularUserPhone } from '../../core/checks';
import { showToast, tellFailure, tellReason } from '../../core/messages';
import { back, useRoute } from '../../core/navigation';
import { succeeded } from '../../core/requests';
import { dispatch, getState } from '../../core/store';
import { sameId } from '../../models/ids';
import { regAndLogin } from '../../services/signIn';
import { type AccountFields, AccountPage, noFields } from './AccountPage';
import { Agreement } from './Agreement';
import { askForTick } from './consentGate';

/** True when the account is there. The client's own sign-in stays as it is. */
async function register({ phone, code, password }: AccountFields) {
  const reply = await regAndLogin({
    user_phone: phone,
    user_pass: password,
    phone_code: code,
    client: 'app',
    anonymous_id: getState().app.anonymousId,
  });
  if (!succeeded(reply)) return tellReason(reply);
  const { check_status, code: outcome, msg, info } = reply.data ?? {};
  if (sameId(check_status, 0) || sameId(outcome, 1)) return showToast({ msg: msg || '注册失败' });
  if (!sameId(outcome, 0)) return;
  bindAnalyticsUser(info?.tokens?.user?.id);
  return true;
}

export function UserRegister() {
  const { key } = useRoute();
  const [fields, setFields] = useState<AccountFields>(noFields);
  const [isTicked, setIsTicked] = useState(false);
  const { phone, code, password } = fields;
  const mayGoOn = () => {
    if (!isTicked) askForTick();
    return isTicked;
  };
  async function press() {
    const isComplete =
      mayGoOn() &&
      passes([
        [regularUserPhone(phone), wrongPhone],
        [code.length === 6, '请输入正确的验证码'],
        [regularUserPassWord(password), wrongPassword],
      ]);
    if (!isComplete) return;
    try {
      if (await register(fields)) dispatch(back(key));
    } catch (error) {
      tellFailure('注册失败，')(undefined, error);
    }
  }
  return (
    <AccountPage
      button="立即注册"
      fields={fields}
      foot={
        <View style={styles.foot}>
          <Agreement isTicked={isTicked} onTick={setIsTicked} />
        </View>
      }
      mayAskCode={mayGoOn}
      onChange={setFields}
      onPress={press}
      sender={codeSenders.register}
      title="用户注册"
    />
  );
}

const styles = StyleSheet.create({ foot: { marginTop: size(45) } });
