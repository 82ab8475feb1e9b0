import { bindAnalyticsUser } from '../analytics';
import { routerNavigate } from '../pages';
import { appConfig } from '../settings';
import { readSignIn, readValue } from '../storage';
import { dispatch } from '../store';

const chooseMajor = () => routerNavigate('Selectitem', { sourcePage: '启动' }, '选择专业');

let isVisitorUnderWay = false;

/** Runs behind the choice of major, which does not wait for it. */
async function signInVisitor() {
  if (isVisitorUnderWay) return;
  isVisitorUnderWay = true;
  await dispatch({ type: 'app/visitorLogin' }).catch(() => {});
  isVisitorUnderWay = false;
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
  const major = await readValue<{ localMajorId?: number | string }>(appConfig.localMajor);
  if (!major?.localMajorId) return chooseMajor();
  await dispatch({ type: 'app/autoLogin', payload: { tokens, majorId: major.localMajorId } });
}

let road: Promise<void> | undefined;

/** Sends the user on from the launch screen: with the stored sign-in to the tabs, else to the choice of major. */
export function restoreSignIn() {
  road ??= restore()
    .catch((error) => console.log(error))
    .finally(() => {
      road = undefined;
    });
  return road;
}

export const isStartUnderWay = () => road !== undefined;
