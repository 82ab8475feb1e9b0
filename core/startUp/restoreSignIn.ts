import { bindAnalyticsUser } from '../analytics';
import { getActiveRouteName, navigate } from '../navigation';
import { routerNavigate } from '../pages';
import { appConfig } from '../settings';
import { readSignIn, readValue } from '../storage';
import { dispatch, getState } from '../store';
import { signInVisitor } from './visitor';

const chooseMajor = () => routerNavigate('Selectitem', { sourcePage: '启动' }, '选择专业');

const storedMajor = async () =>
  (await readValue<{ localMajorId?: number | string }>(appConfig.localMajor))?.localMajorId;

/** Where the stored major could not be opened, the user chooses one, unless they have gone elsewhere meanwhile. */
async function orChooseMajor(opening: Promise<boolean>) {
  const isOpen = await opening.catch((error) => console.log(error));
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
    .catch((error) => console.log(error))
    .finally(() => {
      road = undefined;
    });
  return road;
}

/** Sends the user on from the launch screen: with the stored sign-in to the tabs, else to the choice of major. */
export const restoreSignIn = () => take(restore);

export const isStartUnderWay = () => road !== undefined;

/**
 * Where everyone goes whose sign-in is done: back to the home tabs. While these have not been opened yet, that is by
 * way of the launch screen, with the stored major.
 */
export async function goHome(tab: 'HomeNavigator' | 'XueIndex' = 'HomeNavigator') {
  if (getState().router.routes[0]?.routeName === 'HomeNavigator') return dispatch(navigate(tab));
  dispatch(navigate('HomeView'));
  await take(openStoredMajor);
}
