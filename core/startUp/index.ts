import { analytics } from '../../platform/analytics';
import { lockPortrait } from '../../platform/orientation';
import { os } from '../../platform/os';
import { hideSplash } from '../../platform/splash';
import { appConfig } from '../settings';
import { appVersionCtrl } from '../updates';
import { consent } from './consent';
import { closeScreens, goHome, readAhead, restoreSignIn } from './restoreSignIn';
import { ensureToken, isNobodyIn, signInVisitor } from './visitor';

export { closeScreens, consent, ensureToken, goHome, isNobodyIn, readAhead, restoreSignIn, signInVisitor };

let started = false;

/** What waits for the user's consent; only the first call does anything. */
export function startOnce() {
  if (started) return;
  started = true;
  void appVersionCtrl.isUpdateApkVersion(0);
  void restoreSignIn();
  analytics.start(appConfig.analyticsUrl);
}

/**
 * For a user whom the start has left on the launch screen (no network, or back from the choice of major):
 * sends them on again, unless they are on their way.
 */
export function startAgain() {
  if (started) void restoreSignIn();
}

/** What the launch screen does when first shown. True when the user must be asked for consent before the rest. */
export async function launch(): Promise<boolean> {
  hideSplash();
  lockPortrait();
  void appVersionCtrl.backgroundUpdate();
  if (os === 'ios') startOnce();
  analytics.register({ platform_type: os === 'ios' ? 'iOS' : 'Android' });
  if (os === 'ios') return false;
  if (!(await consent.read())) return true;
  startOnce();
  return false;
}

/** After "agree": keeps the consent and goes on. */
export async function agree() {
  await consent.give();
  startOnce();
}
