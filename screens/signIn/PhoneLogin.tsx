import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardButton } from '../../components/dialogs/CardButton';
import { size } from '../../components/theme';
import { rnSensorsAnalytics } from '../../core/analytics';
import { regularUserPassWord, regularUserPhone } from '../../core/checks';
import { testUniqueId } from '../../core/deviceId';
import { showToast } from '../../core/messages';
import { useBackButton, useParams } from '../../core/navigation';
import { routerNavigate } from '../../core/pages';
import { succeeded } from '../../core/requests';
import { getState } from '../../core/store';
import { appLogin } from '../../services/signIn';
import { Agreement } from './Agreement';
import { withConsent } from './consentGate';
import { Entry, PasswordEntry } from './Entry';
import { finishSignIn, refusalOf } from './finishSignIn';
import { LoginPage } from './LoginPage';
import { BackToWeChat, OtherWays, useHasWeChat } from './OtherWays';
import { rememberedAccount } from './rememberedAccount';
import { TextLink } from './TextLink';

const remembered = rememberedAccount('userPhone', 'psw');

async function signIn(phone: string, password: string) {
  if (!regularUserPhone(phone)) return showToast({ msg: '请输入正确的手机号' });
  if (!regularUserPassWord(password)) return showToast({ msg: '密码由6-12位字母和数字组成' });
  const reply = await appLogin({
    user_name: phone,
    user_pass: password,
    anonymous_id: getState().app.anonymousId,
    udid: await testUniqueId(),
  });
  const granted = succeeded(reply) && reply.data?.tokens;
  if (granted) void remembered.save(phone, password);
  await finishSignIn('password', granted, refusalOf(reply));
}

function goRegister() {
  rnSensorsAnalytics('RegisterClick', { login_type: '手机号登陆' });
  routerNavigate('UserRegister', null, '用户注册');
}

/** Signs in by phone number and password. */
export function PhoneLogin() {
  const { pageType } = useParams<'phoneLogin'>();
  const [isTicked, setIsTicked] = useState(false);
  const [phone, setPhone] = useState('');
  const [password, setPassword] = useState('');
  const hasWeChat = useHasWeChat();
  useBackButton(() => true);
  useEffect(() => {
    void remembered.read().then((account) => {
      setPhone((typed) => typed || account.phone);
      setPassword((typed) => typed || account.password);
    });
  }, []);

  return (
    <LoginPage
      foot={<Agreement isTicked={isTicked} onTick={setIsTicked} />}
      hasBack={pageType !== 'setPassword'}
      title="账号密码登录"
    >
      <View style={styles.fields}>
        <Entry height={48} kind="phone" onChange={setPhone} value={phone} />
        <PasswordEntry height={48} onChange={setPassword} value={password} />
      </View>
      <View style={styles.links}>
        <TextLink onPress={() => routerNavigate('VerificationCodeLoginDom', null, '手机号登录')} text="手机号登录" />
      </View>
      <CardButton
        fontSize={16}
        height={48}
        onPress={() => withConsent(isTicked, () => void signIn(phone, password).catch(console.log))}
        text="登录"
      />
      <View style={[styles.links, styles.both]}>
        <TextLink
          onPress={() => routerNavigate('userRetrieve', { pageType: 'phoneLogin' }, '找回密码')}
          quiet
          text="忘记密码"
        />
        <TextLink onPress={goRegister} quiet text="注册账号" />
      </View>
      {hasWeChat && (
        <OtherWays apple="apple" isTicked={isTicked}>
          <BackToWeChat />
        </OtherWays>
      )}
    </LoginPage>
  );
}

const styles = StyleSheet.create({
  fields: { gap: size(16) },
  links: { flexDirection: 'row', justifyContent: 'flex-end', marginVertical: size(8) },
  both: { justifyContent: 'space-between' },
});
