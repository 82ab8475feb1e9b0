import { testUniqueId } from '../../core/deviceId';
import { clientId } from './clientId';
import { isVisitor, userJurisdiction } from './rights';
import type { AppState } from './state';

/** As whom the message server knows the user. Before a sign-in that is the device. */
export async function messageReader(app: AppState) {
  const { user, currentMajor } = app;
  return {
    user_id: (!isVisitor(user) && user.id) || (await testUniqueId()),
    major_id: currentMajor.majorId,
    power_id: userJurisdiction(app) === 2 ? 7 : 6,
    client_id: String(clientId()),
  };
}
