import { bindAnalyticsUser, rnSensorsAnalytics } from '../../core/analytics';
import { testUniqueId } from '../../core/deviceId';
import { tellReason } from '../../core/messages';
import type { EffectTools } from '../../core/store/types';
import { isGrantedSignIn, type User } from '../../services/records';
import { visitorLoginAction } from '../../services/signIn';
import { strictlySucceeded } from '../replies';
import { askForSignIn, enter } from './enter';

/** Nothing when refused, or when another sign-in was stored since this one was asked for. */
export async function signInVisitor(tools: EffectTools<'app'>, isRepeated = false): Promise<User | undefined> {
  const anonymousId = tools.select((state) => state.app.anonymousId);
  const { finish } = askForSignIn();
  const reply = await visitorLoginAction({ anonymous_id: anonymousId, udid: await testUniqueId() });
  if (!strictlySucceeded(reply) || !isGrantedSignIn(reply.data)) {
    if (!isRepeated) tellReason(reply);
    return undefined;
  }
  if (!finish()) return undefined;
  const { user, defaultMajorAuth } = reply.data;
  rnSensorsAnalytics('LoginResult', { login_type: anonymousId, major_name: defaultMajorAuth?.major_name ?? '' });
  bindAnalyticsUser(user.id);
  enter(reply.data, tools);
  tools.put({ type: 'app/getCollegesWithMajors' });
  return user;
}
