import { bindAnalyticsUser, rnSensorsAnalytics } from '../../core/analytics';
import { within } from '../../core/delay';
import { testUniqueId } from '../../core/deviceId';
import { tellReason } from '../../core/messages';
import { routerNavigate } from '../../core/pages';
import { forgetSignIn, local, mayHideSignIn, readSignIn } from '../../core/storage';
import type { EffectsOf, EffectTools } from '../../core/store/types';
import { GetUser } from '../../services/account';
import { UpdateByUserid } from '../../services/messages';
import { type GrantedSignIn, isGrantedSignIn, type User } from '../../services/records';
import { appAutoLogin, appLogin } from '../../services/signIn';
import { sameId } from '../ids';
import { strictlySucceeded } from '../replies';
import { catchUp } from './catchUp';
import { askForOwnSignIn, askForSignIn, enter } from './enter';
import { chooseMajor, openKeptMajor, startChoice } from './major';
import { isVisitor } from './rights';
import { signInVisitor } from './visitor';

const mustBindWeChat = (user: User) => !isVisitor(user) && !user.union_id && sameId(user.need_bind_wechat, 1);

/** Takes over a sign-in made on a screen. A major that was still being opened before it leads nowhere any more. */
function takeOver(signIn: GrantedSignIn, tools: EffectTools<'app'>) {
  askForSignIn().finish();
  startChoice();
  enter(signIn, tools);
}

/** How long a start waits for the school, in ms, before it opens the major as the phone has kept it. */
const patience = 8000;

async function renewAndOpen(
  { tokens, majorId }: Parameters<EffectsOf<'app'>['autoLogin']>[0],
  tools: EffectTools<'app'>,
  choice: ReturnType<typeof startChoice>,
) {
  const anonymous_id = tools.select((state) => state.app.anonymousId);
  const { finish } = askForSignIn();
  const udid = await testUniqueId();
  const reply = await appAutoLogin({ anonymous_id, udid }, tokens.refresh_token).catch(() => undefined);
  const renewed = strictlySucceeded(reply) && reply.data;
  if (!isGrantedSignIn(renewed)) {
    // The stored tokens may still serve.
    console.log('自动登录失败不作任何处理');
  } else if (finish()) {
    const { user, defaultMajorAuth } = renewed;
    rnSensorsAnalytics('LoginResult', { login_type: '自动登陆', major_name: defaultMajorAuth?.major_name ?? '' });
    enter(renewed, tools);
    if (choice.isNewest() && mustBindWeChat(user)) {
      routerNavigate('weChatBind', null, '微信绑定');
      return true;
    }
    tools.put({ type: 'app/updateUserInfo' });
  }
  return chooseMajor({ majorId }, tools, choice);
}

export const signInEffects = {
  async setLocal(record, { update, select }) {
    if (Object.keys(record.tokens).length > 0) update({ loginTimeGlobal: Date.now() });
    // A student whose sign-in couldn't be read is a visitor for this run only: the next start reads it again.
    const isStudent = record.user && !isVisitor(record.user);
    if (!isStudent && mayHideSignIn()) return;
    try {
      await local.set('token', { ...record, creat_time: new Date().toISOString() }, record.expires);
    } catch (error) {
      // A full storage keeps the former record. Its user must not be the one who is in at the next start.
      const kept = await readSignIn();
      const user = select((state) => state.app.user);
      if (kept && !sameId(kept.user.id, user.id)) await forgetSignIn();
      throw error;
    }
  },

  async signIn({ tokens, user, loginResult, bindAnalytics, bindDevice }, tools) {
    const { majorName } = tools.select((state) => state.app.currentMajor);
    if (loginResult) rnSensorsAnalytics('LoginResult', { major_name: majorName, ...loginResult });
    if (bindAnalytics) bindAnalyticsUser(user.id);
    // Goes out with the tokens held until now. It only moves messages, so the sign-in doesn't wait for the reply.
    if (bindDevice) {
      const device = { userid: user.id, deviceid: await testUniqueId() };
      UpdateByUserid(device).catch((error) => console.log(error));
    }
    takeOver({ tokens, user }, tools);
  },

  async login(fields, tools) {
    const anonymous_id = tools.select((state) => state.app.anonymousId);
    const { isNewest } = askForOwnSignIn();
    const reply = await appLogin({ ...fields, anonymous_id });
    if (!isNewest()) return undefined;
    if (!strictlySucceeded(reply)) {
      rnSensorsAnalytics('LoginResult', { login_type: '手机号', fail_reason: reply?.msg });
      tellReason(reply);
      return undefined;
    }
    const granted = reply.data?.tokens;
    if (!isGrantedSignIn(granted)) return undefined;
    const { majors } = granted.user;
    const user = { ...granted.user, majors: majors && Object.values(majors) };
    rnSensorsAnalytics('LoginResult', { login_type: '手机号' });
    bindAnalyticsUser(user.id);
    takeOver({ tokens: granted.tokens, user }, tools);
    tools.put({ type: 'app/getCollegesWithMajors' });
    return user;
  },

  visitorLogin: (payload, tools) => signInVisitor(tools, payload?.isRepeated),

  async autoLogin(start, tools) {
    const choice = startChoice();
    const opening = renewAndOpen(start, tools, choice);
    const openKept = async () => {
      if (!(await openKeptMajor(start.majorId, tools, choice))) return false;
      catchUp();
      return true;
    };
    try {
      return (await within(patience, opening)) ?? ((await openKept()) || (await opening));
    } catch (error) {
      if (!(await openKept())) throw error;
      return true;
    }
  },

  async updateUserInfo(_, { select, update, put }) {
    const { access_token, refresh_token } = select((state) => state.app);
    const reply = await GetUser(access_token);
    const isSameSignIn = select((state) => state.app.refresh_token) === refresh_token;
    if (!strictlySucceeded(reply) || !reply.data || !isSameSignIn) return;
    bindAnalyticsUser(reply.data.id);
    update({ user: reply.data });
    put({ type: 'app/getCollegesWithMajors' });
  },

  async isNewUser(_, { select, put }) {
    const majorId = select((state) => state.app.user.user_def_major_id);
    if (!majorId || sameId(majorId, 0)) {
      routerNavigate('Selectitem', null, '专业切换');
      return false;
    }
    put({ type: 'app/getSubjectsByMajor', payload: { majorId } });
    return true;
  },
} satisfies Partial<EffectsOf<'app'>>;
