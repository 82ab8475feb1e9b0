import { type Answers, type Asked, Refusal } from '../asked.ts';
import { codeIsRight, notSent, sendCode } from '../codes.ts';
import { rightsOf } from '../rights.ts';
import { type Account, addAccount, findByPhone, newAccessToken, ownerOf, signIn, visitorOf } from '../school.ts';
import { gap, sliderPicture } from '../slider.ts';
import { firstVisits } from './home.ts';

function signInReply(asked: Asked, account: Account) {
  const major = account.user.user_def_major_id;
  return {
    ...signIn(asked.school, account),
    defaultMajorAuth: major ? { major_name: rightsOf(account, major)?.major_name } : null,
  };
}

/** Binds a phone number, with a new password, to the identity of another service. */
function bindPhone(asked: Asked, bind: (account: Account) => void) {
  const phone = asked.text('user_phone');
  if (!codeIsRight(asked, phone, asked.text('phone_code'))) return { check_status: 0, msg: '验证码错误' };
  const password = asked.text('user_pass');
  const account = findByPhone(asked.school, phone) ?? addAccount(asked.school, phone, password);
  account.password = password;
  bind(account);
  return { check_status: 1, info: signIn(asked.school, account) };
}

/** The user server: signing in, and who the user is. */
export const user: Answers = {
  '/auth/appLogin': (asked) => {
    const account = findByPhone(asked.school, asked.text('user_name'));
    if (!account) throw new Refusal('该手机号未注册');
    if (account.password !== asked.text('user_pass')) throw new Refusal('账号或密码错误');
    const reply = signInReply(asked, account);
    const majors = Object.fromEntries([3, ...account.vip].map((id) => [id, { id }]));
    return { tokens: { ...reply, user: { ...reply.user, majors } } };
  },
  '/auth/appAutoLogin': (asked) => {
    const owner = ownerOf(asked.school, asked.authorization, 'refresh');
    if (!owner) throw new Refusal('自动登录失败');
    return signInReply(asked, owner.account);
  },
  '/auth/refreshToken': (asked) => {
    const [refresh = '', access = ''] = asked.authorization.split(',');
    const owner = ownerOf(asked.school, refresh, 'refresh');
    if (!owner || ownerOf(asked.school, access, 'access')?.account !== owner.account) {
      throw new Refusal('刷新验证信息失败', 420);
    }
    return { access_token: newAccessToken(asked.school, owner.account) };
  },
  '/auth/visitorLogin': (asked) => signInReply(asked, visitorOf(asked.school, asked.text('udid'))),

  '/app/App/getUser': ({ account }) => account.user,
  '/app/CheckTool/userIsExist': (asked) => ({
    userisexist: findByPhone(asked.school, asked.text('user_phone')) ? 1 : 0,
  }),
  '/app/UserLogin/getMajorAuthNew': (asked) => {
    const rights = rightsOf(asked.account, asked.number('major_id'));
    if (!rights) throw new Refusal('没有该专业');
    return rights;
  },
  '/app/UserLogin/getSubjectByMajor': (asked) => rightsOf(undefined, asked.number('major_id')) ?? null,
  '/app/testlibModuleConfig/updateConfig': (asked) => {
    const type = asked.number('type');
    const { practice } = asked.account;
    asked.account.practice = [
      ...practice.filter((entry) => entry.type !== type),
      { type, auto_next: asked.number('auto_next'), auto_analysis: asked.number('auto_analysis') },
    ];
    return 1;
  },

  '/app/wxCheckUser': (asked) => {
    asked.text('code');
    const account = asked.school.accounts.find(({ user }) => user.union_id === asked.school.wechatUser);
    return account ? signIn(asked.school, account) : { user: {}, union_id: asked.school.wechatUser };
  },
  '/app/thirdLogin': (asked) => {
    asked.text('code');
    const { user } = asked.account;
    if (user.id !== asked.number('user_id')) throw new Refusal('用户信息不符');
    Object.assign(user, { union_id: `wechat-${user.id}`, open_id: `open-${user.id}`, need_bind_wechat: 0 });
    return user;
  },
  '/app/appleCheckUser': (asked) => {
    asked.text('identity_token');
    const id = asked.school.appleUsers.get(asked.text('client_user'));
    const account = asked.school.accounts.find(({ user }) => user.id === id);
    return account ? signIn(asked.school, account) : {};
  },

  '/app/CheckTool/getUpToken': ({ origin }) => ({ token: 'sample-upload', returnUrl: `${origin}/upload` }),
  ...firstVisits,
  '/app/newUserRun/getTestlibPop': () => ({}),
};

/** The gateway's part of signing in: the picture check, codes, registration, binding, new passwords. */
export const signInGateway: Answers = {
  '/app/tncode/api1': () => sliderPicture(),
  '/app/tncode/api2': (asked) => {
    if (Math.abs(asked.number('offset') - gap) > 6) throw new Refusal('请将滑块移动到缺口处');
    return true;
  },

  '/app/CheckTool/getValidate': (asked) => sendCode(asked, asked.text('user_phone')),
  '/app/CheckTool/getShortMsgCode': (asked) => {
    const phone = asked.text('phone');
    const isTaken = asked.optional('type') === 'register' && findByPhone(asked.school, phone);
    return isTaken ? notSent('该手机号已注册') : sendCode(asked, phone);
  },
  '/app/appleBindPhoneValidate': (asked) => sendCode(asked, asked.text('user_phone')),
  '/code/codeLogin/phoneCode': (asked) => sendCode(asked, asked.text('user_phone')),

  '/code/codeLogin/login': (asked) => {
    const phone = asked.text('user_phone');
    if (!codeIsRight(asked, phone, asked.text('code'))) throw new Refusal('验证码错误');
    return signIn(asked.school, findByPhone(asked.school, phone) ?? addAccount(asked.school, phone, ''));
  },
  '/auth/regAndLoginNew': (asked) => {
    const phone = asked.text('user_phone');
    if (!codeIsRight(asked, phone, asked.text('phone_code'))) return { check_status: 0, msg: '验证码错误' };
    if (findByPhone(asked.school, phone)) return { code: 1, msg: '该手机号已注册' };
    return {
      code: 0,
      info: { tokens: signIn(asked.school, addAccount(asked.school, phone, asked.text('user_pass'))) },
    };
  },
  '/auth/updateVisitor': (asked) => {
    const { account } = asked;
    const phone = asked.text('user_phone');
    if (!codeIsRight(asked, phone, asked.text('phone_code'))) return { code: 2, msg: '验证码错误' };
    if (findByPhone(asked.school, phone)) return { code: 1, msg: '该手机号已注册' };
    if (!account.user.is_visitor) return { code: 3, msg: '您已是正式用户' };
    account.password = asked.text('user_pass');
    Object.assign(account.user, { user_phone: phone, user_nicename: `学员${phone.slice(-4)}`, is_visitor: 0 });
    return { code: 0, info: signIn(asked.school, account) };
  },
  '/app/bindPhone': (asked) => {
    const unionId = asked.text('union_id');
    return bindPhone(asked, ({ user }) => {
      user.union_id = unionId;
    });
  },
  '/app/appleBindPhone': (asked) => {
    const appleUser = asked.text('client_user');
    const reply = bindPhone(asked, ({ user }) => asked.school.appleUsers.set(appleUser, user.id));
    if (!reply.info) throw new Refusal(reply.msg ?? '');
    return reply;
  },
  '/app/UserLogin/restPsw': (asked) => {
    const phone = asked.text('user_phone');
    if (!codeIsRight(asked, phone, asked.text('phone_code'))) return { check_status: 0 };
    const account = findByPhone(asked.school, phone);
    if (!account) return { editstatus: 0, msg: '该手机号未注册' };
    account.password = asked.text('user_pass');
    return { check_status: 1, editstatus: 1 };
  },
};
