import { reasonOf } from '../../core/messages';
import { routerNavigate } from '../../core/pages';
import { succeeded } from '../../core/requests';
import { getState } from '../../core/store';
import type { AppleAccount } from '../../platform/appleSignIn';
import { appleLoginAction } from '../../services/user';
import { finishSignIn, type SignInWay } from './finishSignIn';

export type AppleWay = Extract<SignInWay, `apple${'' | 'AtLanding' | 'AtCode'}`>;

/** Signs in with an Apple account; one that the school does not know yet is bound to a phone number first. */
export async function signInByApple(way: AppleWay, { userID, identityToken }: AppleAccount, isHere: () => boolean) {
  const reply = await appleLoginAction({
    client_user: userID,
    identity_token: identityToken,
    anonymous_id: getState().app.anonymousId,
  });
  if (succeeded(reply) && !reply.data?.tokens && !reply.data?.user) {
    if (isHere()) routerNavigate('AppleBindPhone', { clientUser: userID }, '苹果登录');
    return;
  }
  await finishSignIn(way, succeeded(reply) && reply.data, reasonOf(reply));
}
