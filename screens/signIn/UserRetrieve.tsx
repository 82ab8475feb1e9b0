import { useState } from 'react';
import { passes, wrongPassword, wrongPhone } from '../../components/passes';
import { codeSenders } from '../../components/signIn/codeSenders';
import { forgetAccount } from '../../components/signIn/rememberedAccount';
import { signInAnew } from '../../components/signIn/signInAnew';
import { regularUserPassWord, regularUserPhone } from '../../core/checks';
import { delay } from '../../core/delay';
import { showToast, tellReason } from '../../core/messages';
import { back, useParams, useRoute } from '../../core/navigation';
import { succeeded } from '../../core/requests';
import { dispatch } from '../../core/store';
import { sameId } from '../../models/ids';
import { RestPsw } from '../../services/signIn';
import { type AccountFields, AccountPage, NewPassword, noFields } from './AccountPage';

/** True when the new password holds. */
async function setPassword({ phone, code, password }: AccountFields) {
  const reply = await RestPsw({ user_phone: phone, phone_code: code, user_pass: password });
  if (!succeeded(reply)) return tellReason(reply);
  const { check_status, editstatus, msg } = reply.data ?? {};
  if (sameId(check_status, 0)) return showToast({ msg: '手机验证码异常！' });
  if (Number(editstatus) === 1) return true;
  if (msg) showToast({ msg });
}

/** A new password by SMS code, from a sign-in page or from the signed-in user's own data ("setPassword"). */
export function UserRetrieve() {
  const { key } = useRoute();
  const isSignedIn = useParams<'userRetrieve'>().pageType === 'setPassword';
  const [fields, setFields] = useState<AccountFields>(noFields);
  const [repeated, setRepeated] = useState('');
  const { phone, code, password } = fields;

  async function press() {
    const isComplete = passes([
      [regularUserPhone(phone), wrongPhone],
      [code.length === 6, '请输入正确的验证码'],
      [regularUserPassWord(password), wrongPassword],
      [!isSignedIn || repeated === password, '两次密码输入不一致'],
    ]);
    if (!isComplete || !(await setPassword(fields))) return;
    await forgetAccount(phone);
    showToast({ msg: '密码修改成功,即将跳转到登录页...' });
    await delay(1500);
    if (isSignedIn) signInAnew();
    else dispatch(back(key));
  }

  return (
    <AccountPage
      button="重置密码"
      fields={fields}
      onChange={setFields}
      onPress={press}
      sender={codeSenders.retrieve}
      title="找回密码"
    >
      {isSignedIn && <NewPassword onChange={setRepeated} placeholder="确认您的新密码" value={repeated} />}
    </AccountPage>
  );
}
