import { os } from '../../platform/os';
import { bindAnalyticsUser } from '../analytics';
import { testUniqueId } from '../deviceId';
import { showToast } from '../messages';
import { getActiveRouteName, navigate } from '../navigation';
import { routerNavigate } from '../pages';
import { appConfig } from '../settings';
import { mayHideSignIn, readSignIn, readValue } from '../storage';
import { dispatch, getState } from '../store';
import { consent } from './consent';
import { isAwaited } from './patience';
import { signInVisitor } from './visitor';

const chooseMajor = () => routerNavigate('Selectitem', { sourcePage: '启动' }, '选择专业');

const storedMajor = async () =>
  (await readValue<{ localMajorId?: number | string }>(appConfig.localMajor))?.localMajorId;

/**
 * Has the phone read what a start needs while the first screen is being drawn: its storages answer slowly. What is read is
 * remembered. The device's id is left alone until the user has consented.
 */
export async function readAhead() {
  void readSignIn();
  void storedMajor();
  if (os === 'ios' || (await consent.read())) void testUniqueId();
}

interface Road {
  way: Way;
  since: number;
  arrival: Promise<void>;
}

/** `isLeft` tells that a newer road was taken since: then this one leads nowhere any more. */
type Way = (isLeft: () => boolean) => Promise<void>;

/**
 * Where the servers refuse the stored major, the user chooses one, unless they have gone elsewhere meanwhile. Without
 * a network they stay on the launch screen, which leads on again.
 */
async function orChooseMajor(opening: Promise<boolean>, isLeft: () => boolean) {
  const isOpen = await opening;
  if (!isOpen && !isLeft() && getActiveRouteName(getState().router) === 'HomeView') chooseMajor();
}

const restore: Way = async (isLeft) => {
  const signIn = await readSignIn();
  if (!signIn) {
    if (mayHideSignIn()) showToast({ msg: '暂时无法读取登录信息，请稍后重新打开或重新登录' });
    void signInVisitor();
    return chooseMajor();
  }
  const { tokens, user } = signIn;
  const { access_token, refresh_token } = tokens;
  dispatch({ type: 'app/updateState', payload: { user, access_token, refresh_token } });
  bindAnalyticsUser(user.id);
  const majorId = await storedMajor();
  if (!majorId) return chooseMajor();
  await orChooseMajor(dispatch({ type: 'app/autoLogin', payload: { tokens, majorId } }), isLeft);
};

const openStoredMajor: Way = async (isLeft) => {
  const majorId = await storedMajor();
  if (!majorId) return chooseMajor();
  await orChooseMajor(dispatch({ type: 'app/getSubjectsByMajor', payload: { majorId } }), isLeft);
};

let road: Road | undefined;

/** The way on from the launch screen. */
function take(way: Way) {
  const own: Road = { way, since: performance.now(), arrival: Promise.resolve() };
  road = own;
  const isLeft = () => road !== own;
  own.arrival = way(isLeft)
    .catch((error) => {
      console.log(error);
      if (!isLeft()) showToast({ msg: '网络连接失败,请检查网络' });
    })
    .finally(() => {
      if (!isLeft()) road = undefined;
    });
  return own.arrival;
}

/**
 * Sends the user on from the launch screen: with the stored sign-in to the tabs, else to the choice of major. Whoever
 * is on the way already goes on there, unless no answer comes.
 */
export const restoreSignIn = () => (road && isAwaited(road.since) ? road.arrival : take(restore));

const isHomeOpen = () => getState().router.routes[0]?.routeName === 'HomeNavigator';

/** Closes every screen but the first: the home tabs, or the launch screen while these have not been opened yet. */
export const closeScreens = () => dispatch(navigate(isHomeOpen() ? 'HomeNavigator' : 'HomeView'));

/**
 * Where everyone goes whose sign-in is done: back to the home tabs. While these have not been opened yet, that is by
 * way of the launch screen, with the stored major.
 */
export async function goHome(tab: 'HomeNavigator' | 'XueIndex' = 'HomeNavigator') {
  if (isHomeOpen()) return dispatch(navigate(tab));
  closeScreens();
  // A start that still waits for an answer is left: a sign-in made meanwhile need not wait for it.
  await (road?.way === openStoredMajor && isAwaited(road.since) ? road.arrival : take(openStoredMajor));
}
