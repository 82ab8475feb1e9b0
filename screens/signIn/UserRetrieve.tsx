import { useEffect, useRef, useState } from 'react';
import { passes, wrongPassword, wrongPhone } from '../../components/passes';
import { signOutToVisitor } from '../../components/signIn/signOut';
import { regularUserPassWord, regularUserPhone } from '../../core/checks';
import { showToast, tellReason } from '../../core/messages';
import { back, useParams, useRoute } from '../../core/navigation';
import { routerNavigate } from '../../core/pages';
import { succeeded } from '../../core/requests';
import { dispatch } from '../../core/store';
import { RestPsw } from '../../services/gateway/account';
import { type AccountFields, AccountPage, NewPassword, noFields } from './AccountPage';
import { codeSenders } from './codeSenders';

/** True when the new password holds. */
async function setPassword({ phone, code, password }: AccountFields) {
  const reply = await RestPsw({ user_phone: phone, phone_code: code, user_pass: password });
  if (!succeeded(reply)) return tellReason(reply);
  const { check_status, editstatus, msg } = reply.data ?? {};
  if (check_status !== undefined && Number(check_status) === 0) return showToast({ msg: '手机验证码异常！' });
  if (Number(editstatus) === 1) return true;
  if (msg) showToast({ msg });
}

/** A new password by SMS code, from a sign-in page or from the signed-in user's own data ("setPassword"). */
export function UserRetrieve() {
  const { key } = useRoute();
  const isSignedIn = useParams<'userRetrieve'>().pageType === 'setPassword';
  const [fields, setFields] = useState<AccountFields>(noFields);
  const [repeated, setRepeated] = useState('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const { phone, code, password } = fields;

  function leave() {
    if (!isSignedIn) return dispatch(back(key));
    void signOutToVisitor();
    routerNavigate('phoneLogin', { pageType: 'setPassword', pageName: '修改密码' }, '登录');
  }

  async function press() {
    const isComplete = passes([
      [regularUserPhone(phone), wrongPhone],
      [code.length === 6, '请输入正确的验证码'],
      [regularUserPassWord(password), wrongPassword],
      [!isSignedIn || repeated === password, '两次密码输入不一致'],
    ]);
    if (!isComplete || !(await setPassword(fields))) return;
    showToast({ msg: '密码修改成功,即将跳转到登录页...' });
    await new Promise((resolve) => {
      timer.current = setTimeout(resolve, 1500);
    });
    leave();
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
