import { StyleSheet, View } from 'react-native';
import { passes, wrongPassword, wrongPhone } from '../../components/passes';
import { Entry, PasswordEntry } from '../../components/signIn/Entry';
import { remembered } from '../../components/signIn/rememberedAccount';
import { TextLink } from '../../components/signIn/TextLink';
import { size } from '../../components/theme';
import { rnSensorsAnalytics } from '../../core/analytics';
import { regularUserPassWord, regularUserPhone } from '../../core/checks';
import { testUniqueId } from '../../core/deviceId';
import { reasonOf } from '../../core/messages';
import { useBackButton, useParams } from '../../core/navigation';
import { routerNavigate } from '../../core/pages';
import { succeeded } from '../../core/requests';
import { getState } from '../../core/store';
import { isGrantedSignIn } from '../../services/records';
import { appLogin } from '../../services/signIn';
import { signInBy } from './finishSignIn';
import { PhoneLoginPage } from './PhoneLoginPage';
import { useFilledIn } from './useFilledIn';

async function signIn(phone: string, password: string) {
  const isComplete = passes([
    [regularUserPhone(phone), wrongPhone],
    [regularUserPassWord(password), wrongPassword],
  ]);
  if (!isComplete) return;
  await signInBy('password', async (isNewest) => {
    const reply = await appLogin({
      user_name: phone,
      user_pass: password,
      anonymous_id: getState().app.anonymousId,
      udid: await testUniqueId(),
    });
    const granted = succeeded(reply) && reply.data?.tokens;
    if (isGrantedSignIn(granted) && isNewest()) void remembered.PhoneLogin.save(phone, password);
    return { granted, reason: reasonOf(reply) };
  });
}

function goRegister() {
  rnSensorsAnalytics('RegisterClick', { login_type: '手机号登陆' });
  routerNavigate('UserRegister', null, '用户注册');
}

/** Signs in by phone number and password. */
export function PhoneLogin() {
  const { pageType } = useParams<'phoneLogin'>();
  const { phone, setPhone, password, setPassword } = useFilledIn(remembered.PhoneLogin);
  useBackButton(() => true);

  return (
    <PhoneLoginPage
      apple="apple"
      fields={
        <>
          <Entry height={48} kind="phone" onChange={setPhone} value={phone} />
          <PasswordEntry height={48} onChange={setPassword} value={password} />
        </>
      }
      hasBack={pageType !== 'setPassword'}
      link={
        <TextLink onPress={() => routerNavigate('VerificationCodeLoginDom', null, '手机号登录')} text="手机号登录" />
      }
      signIn={() => signIn(phone, password.text)}
      title="账号密码登录"
    >
      <View style={styles.links}>
        <TextLink
          onPress={() => routerNavigate('userRetrieve', { pageType: 'phoneLogin' }, '找回密码')}
          quiet
          text="忘记密码"
        />
        <TextLink onPress={goRegister} quiet text="注册账号" />
      </View>
    </PhoneLoginPage>
  );
}

const styles = StyleSheet.create({
  links: { flexDirection: 'row', justifyContent: 'space-between', marginVertical: size(8) },
});
