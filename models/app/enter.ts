import type { EffectTools } from '../../core/store/types';
import type { SignIn } from '../../services/records';
import { startRun } from '../runs';
import type { AppState } from './state';

const tenDays = 864e6;

/** Takes over a sign-in that a server has granted: every one ends here. */
export function enter({ tokens, user }: SignIn, { put, update }: EffectTools<'app'>, fields: Partial<AppState> = {}) {
  const { access_token, refresh_token } = tokens;
  put({ type: 'app/setLocal', payload: { tokens, expires: tenDays, user } });
  update({ access_token, refresh_token, user, ...fields });
}

/** Numbers the sign-ins as they are asked for, so that a late reply never takes the place of a newer one. */
export const askForSignIn = () => startRun('sign-in');
