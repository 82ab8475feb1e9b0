import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardButton } from '../../components/dialogs/CardButton';
import { useSmsCode } from '../../components/signIn/useSmsCode';
import { size } from '../../components/theme';
import { regularUserPhone } from '../../core/checks';
import { testUniqueId } from '../../core/deviceId';
import { showToast } from '../../core/messages';
import { routerNavigate } from '../../core/pages';
import { succeeded } from '../../core/requests';
import { ensureToken } from '../../core/startUp';
import { codeLogin } from '../../services/gateway/account';
import { Agreement } from './Agreement';
import { CodeButton } from './CodeButton';
import { codeSenders } from './codeSenders';
import { withConsent } from './consentGate';
import { Entry } from './Entry';
import { finishSignIn, refusalOf } from './finishSignIn';
import { LoginPage } from './LoginPage';
import { BackToWeChat, OtherWays, useHasWeChat } from './OtherWays';
import { TextLink } from './TextLink';

async function signIn(phone: string, code: string) {
  if (!regularUserPhone(phone)) return showToast({ msg: '请输入正确的手机号' });
  if (code.length !== 6) return showToast({ msg: '请输入正确验证码' });
  await ensureToken();
  const reply = await codeLogin({ user_phone: phone, code, udid: await testUniqueId() });
  await finishSignIn('code', succeeded(reply) && reply.data, refusalOf(reply));
}

/** Signs in by phone number and SMS code; a new number gets an account. */
export function CodeLogin() {
  const [isTicked, setIsTicked] = useState(false);
  const [phone, setPhone] = useState('');
  const [code, setCode] = useState('');
  const hasWeChat = useHasWeChat();
  const sms = useSmsCode(phone, codeSenders.login);
  return (
    <LoginPage foot={<Agreement isTicked={isTicked} onTick={setIsTicked} />} title="手机号登录">
      <View style={styles.fields}>
        <Entry height={48} kind="phone" onChange={setPhone} value={phone} />
        <Entry height={48} kind="code" onChange={setCode} value={code}>
          <CodeButton look="pill" sms={sms} />
        </Entry>
      </View>
      <View style={styles.links}>
        <TextLink onPress={() => routerNavigate('phoneLogin', null, '手机号登录')} text="密码登录" />
      </View>
      <CardButton
        fontSize={16}
        height={48}
        onPress={() => withConsent(isTicked, () => void signIn(phone, code).catch(console.log))}
        text="登录"
      />
      {hasWeChat && (
        <OtherWays apple="appleAtCode" isTicked={isTicked}>
          <BackToWeChat />
        </OtherWays>
      )}
      {sms.check}
    </LoginPage>
  );
}

const styles = StyleSheet.create({
  fields: { gap: size(16) },
  links: { flexDirection: 'row', justifyContent: 'flex-end', marginVertical: size(8) },
});
