import { useState } from 'react';
import { passes, wrongPhone } from '../../components/passes';
import { CodeButton } from '../../components/signIn/CodeButton';
import { codeSenders } from '../../components/signIn/codeSenders';
import { Entry } from '../../components/signIn/Entry';
import { TextLink } from '../../components/signIn/TextLink';
import { useSmsCode } from '../../components/signIn/useSmsCode';
import { regularUserPhone } from '../../core/checks';
import { testUniqueId } from '../../core/deviceId';
import { reasonOf } from '../../core/messages';
import { routerNavigate } from '../../core/pages';
import { succeeded } from '../../core/requests';
import { ensureToken } from '../../core/startUp';
import { codeLogin } from '../../services/signIn';
import { signInBy } from './finishSignIn';
import { PhoneLoginPage } from './PhoneLoginPage';

async function signIn(phone: string, code: string) {
  const isComplete = passes([
    [regularUserPhone(phone), wrongPhone],
    [code.length === 6, '请输入正确验证码'],
  ]);
  if (!isComplete) return;
  await signInBy('code', async () => {
    await ensureToken();
    const reply = await codeLogin({ user_phone: phone, code, udid: await testUniqueId() });
    return { granted: succeeded(reply) && reply.data, reason: reasonOf(reply) };
  });
}

/** Signs in by phone number and SMS code; a new number gets an account. */
export function CodeLogin() {
  const [phone, setPhone] = useState('');
  const [code, setCode] = useState('');
  const sms = useSmsCode(phone, codeSenders.login);
  return (
    <PhoneLoginPage
      apple="appleAtCode"
      fields={
        <>
          <Entry height={48} kind="phone" onChange={setPhone} value={phone} />
          <Entry height={48} kind="code" onChange={setCode} value={code}>
            <CodeButton look="pill" sms={sms} />
          </Entry>
        </>
      }
      link={<TextLink onPress={() => routerNavigate('phoneLogin', null, '手机号登录')} text="密码登录" />}
      signIn={() => signIn(phone, code)}
      title="手机号登录"
    >
      {sms.check}
    </PhoneLoginPage>
  );
}
