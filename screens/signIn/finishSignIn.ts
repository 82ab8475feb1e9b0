import { rnSensorsAnalytics } from '../../core/analytics';
import { showToast } from '../../core/messages';
import { back, getActiveRouteName, type RouteName } from '../../core/navigation';
import { routerNavigate } from '../../core/pages';
import { closeScreens, goHome } from '../../core/startUp';
import { dispatch, getState } from '../../core/store';
import { askForOwnSignIn } from '../../models/app/enter';
import { isGrantedSignIn, type SignIn, type User } from '../../services/records';
import { goesOnBelow } from './goesOnBelow';

interface Way {
  /** What analytics calls it; without a name it is not counted. */
  login_type?: string;
  success?: string;
  /** Stands before the server's reason for a refusal. */
  refusal?: string;
  /** What the sign-in effect does besides storing the sign-in. */
  bindAnalytics?: true;
  bindDevice?: true;
  /** An account without WeChat is asked to bind it. */
  offersWeChat?: true;
  /** On to the choice of a major, whoever asked for the sign-in. */
  choosesMajor?: true;
}

const byPhone = {
  success: '登录成功',
  bindAnalytics: true,
  bindDevice: true,
  offersWeChat: true,
} as const;

const ways = {
  password: { ...byPhone, login_type: '手机号' },
  code: { ...byPhone, login_type: '手机验证码登陆' },
  weChat: { login_type: '微信登陆', success: '登录成功' },
  appleAtLanding: { login_type: '苹果登陆', refusal: '登录失败，' },
  apple: { login_type: '苹果登陆' },
  appleAtCode: {},
  bindPhone: {},
  appleBindPhone: {},
  upgrade: { success: '完善信息成功', choosesMajor: true },
} satisfies Record<string, Way>;

export type SignInWay = keyof typeof ways;

const unexplained = '登录失败';

function refuse({ login_type, refusal = '' }: Way, reason: string | null | undefined) {
  const major_name = getState().app.currentMajor.majorName;
  if (login_type) rnSensorsAnalytics('LoginResult', { fail_reason: reason || unexplained, login_type, major_name });
  showToast({ msg: reason ? refusal + reason : unexplained });
}

const pages: ReadonlySet<string> = new Set<RouteName>([
  'weChatLogin',
  'phoneLogin',
  'VerificationCodeLoginDom',
  'BindPhone',
  'AppleBindPhone',
  'PerfectInfo',
]);

/** The first page of the sign-in, and those below it. */
function whereSignInBegan() {
  const { routes } = getState().router;
  const place = routes.findIndex(({ routeName }) => pages.has(routeName));
  return { lowest: routes[place], below: routes.slice(0, Math.max(place, 0)) };
}

function leadOn({ offersWeChat, choosesMajor }: Way, user: User) {
  if (choosesMajor) return routerNavigate('Selectitem', null, '专业切换');
  const { lowest, below } = whereSignInBegan();
  const goesOn = goesOnBelow(below, user);
  if (offersWeChat && !user.union_id) {
    // No sign-in page stays below, to which the phone's own way back would lead.
    if (goesOn) dispatch(back(lowest?.key));
    else closeScreens();
    return routerNavigate('weChatBind', null, '微信绑定');
  }
  return goesOn ? dispatch(back(lowest?.key)) : goHome();
}

/** Whoever has gone back to the rest of the client meanwhile stays there, except on the launch picture. */
function mayLeadOn() {
  const { router } = getState();
  return getActiveRouteName(router) === 'HomeView' || router.routes.some(({ routeName }) => pages.has(routeName));
}

/** What a sign-in ends in. Where nothing was granted it says why, and nothing is stored. */
export async function finishSignIn(name: SignInWay, answer: SignIn | undefined | false, reason?: string | null) {
  const way: Way = ways[name];
  if (!isGrantedSignIn(answer)) return refuse(way, reason);
  const { tokens, user } = answer;
  if (way.success) showToast({ msg: way.success });
  const { login_type, bindAnalytics, bindDevice } = way;
  await dispatch({
    type: 'app/signIn',
    payload: {
      tokens,
      user,
      bindAnalytics,
      bindDevice,
      loginResult: login_type ? { login_type } : undefined,
    },
  });
  if (mayLeadOn()) await leadOn(way, user);
}

interface Answer {
  granted: SignIn | undefined | false;
  /** Why nothing was. */
  reason?: string | null;
}

let overtake = () => {};

/**
 * The road of every sign-in that a student asks for, from his tap on. The one before is given up: its page waits no longer,
 * and its answer is dropped. `ask` gives nothing where he thinks better of it, or is led elsewhere first.
 */
export async function signInBy(way: SignInWay, ask: (isNewest: () => boolean) => Promise<Answer | undefined>) {
  overtake();
  const { isNewest } = askForOwnSignIn();
  const overtaken = new Promise<undefined>((resolve) => {
    overtake = () => resolve(undefined);
  });
  const answer = await Promise.race([ask(isNewest), overtaken]);
  if (answer && isNewest()) await finishSignIn(way, answer.granted, answer.reason);
}
