import { reasonOf } from '../../core/messages';
import { routerNavigate } from '../../core/pages';
import { succeeded } from '../../core/requests';
import { getState } from '../../core/store';
import type { AppleAccount } from '../../platform/appleSignIn';
import { appleLoginAction } from '../../services/signIn';
import { type SignInWay, signInBy } from './finishSignIn';

export type AppleWay = Extract<SignInWay, `apple${'' | 'AtLanding' | 'AtCode'}`>;

/**
 * Signs in with the Apple account for which the user is just being asked. One that the school does not know yet is bound to
 * a phone number first.
 */
export const signInByApple = (way: AppleWay, asked: Promise<AppleAccount | null>, isHere: () => boolean) =>
  signInBy(way, async (isNewest) => {
    const account = await asked;
    if (!account || !isNewest()) return;
    const reply = await appleLoginAction({
      client_user: account.userID,
      identity_token: account.identityToken,
      anonymous_id: getState().app.anonymousId,
    });
    if (succeeded(reply) && !reply.data?.tokens && !reply.data?.user) {
      if (isHere() && isNewest()) routerNavigate('AppleBindPhone', { clientUser: account.userID }, '苹果登录');
      return;
    }
    return { granted: succeeded(reply) && reply.data, reason: reasonOf(reply) };
  });
