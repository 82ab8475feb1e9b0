import { testUniqueId } from '../../core/deviceId';
import { clientId } from './clientId';
import { isVisitor, userJurisdiction } from './rights';
import type { AppState } from './state';

type Reader = Pick<AppState, 'user' | 'currentMajor'>;

/** Whose messages these are, and of which major. */
export const readerOf = ({ user, currentMajor }: Reader) => `${user.id} ${currentMajor.majorId}`;

/** The kinds of messages, once they have been loaded for this user in this major. */
export const ownMessageTypes = ({ advmsgTypeList, ...app }: Reader & Pick<AppState, 'advmsgTypeList'>) =>
  advmsgTypeList?.reader === readerOf(app) ? advmsgTypeList.types : undefined;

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
