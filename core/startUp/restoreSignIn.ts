import { bindAnalyticsUser } from '../analytics';
import { showToast } from '../messages';
import { getActiveRouteName, navigate } from '../navigation';
import { routerNavigate } from '../pages';
import { appConfig } from '../settings';
import { readSignIn, readValue } from '../storage';
import { dispatch, getState } from '../store';
import { signInVisitor } from './visitor';

const chooseMajor = () => routerNavigate('Selectitem', { sourcePage: '启动' }, '选择专业');

const storedMajor = async () =>
  (await readValue<{ localMajorId?: number | string }>(appConfig.localMajor))?.localMajorId;

/**
 * Where the servers refuse the stored major, the user chooses one, unless they have gone elsewhere meanwhile. Without
 * a network they stay on the launch screen, which leads on again.
 */
async function orChooseMajor(opening: Promise<boolean>) {
  const isOpen = await opening;
  if (!isOpen && getActiveRouteName(getState().router) === 'HomeView') chooseMajor();
}

async function restore() {
  const signIn = await readSignIn();
  if (!signIn) {
    void signInVisitor();
    return chooseMajor();
  }
  const { tokens, user } = signIn;
  const { access_token, refresh_token } = tokens;
  dispatch({ type: 'app/updateState', payload: { user, access_token, refresh_token } });
  bindAnalyticsUser(user.id);
  const majorId = await storedMajor();
  if (!majorId) return chooseMajor();
  await orChooseMajor(dispatch({ type: 'app/autoLogin', payload: { tokens, majorId } }));
}

async function openStoredMajor() {
  const majorId = await storedMajor();
  if (!majorId) return chooseMajor();
  await orChooseMajor(dispatch({ type: 'app/getSubjectsByMajor', payload: { majorId } }));
}

let road: Promise<void> | undefined;

/** One road at a time leads on from the launch screen. */
function take(way: () => Promise<void>) {
  road ??= way()
    .catch((error) => {
      console.log(error);
      showToast({ msg: '网络连接失败,请检查网络' });
    })
    .finally(() => {
      road = undefined;
    });
  return road;
}

/** Sends the user on from the launch screen: with the stored sign-in to the tabs, else to the choice of major. */
export const restoreSignIn = () => take(restore);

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
  await take(openStoredMajor);
}
