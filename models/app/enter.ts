import { signInEnd } from '../../core/messages';
import { dispatch } from '../../core/store';
import type { EffectTools } from '../../core/store/types';
import type { GrantedSignIn } from '../../services/records';
import { sameId } from '../ids';
import { startRun } from '../runs';
import { initialState } from '../tiku/initialState';
import type { AppState } from './state';
import { takeRights } from './takeRights';

const tenDays = 864e6;

/** What belongs to one user alone, as long as nothing is known of it. */
const unloaded = { receAddress: null, unReadNum: 0, tikuExtensionInfo: null } satisfies Partial<AppState>;

/** What the question bank holds of the student; the settings and the major's videos stay. */
const { testSetup: _settings, learningHelperData: _videos, ...studies } = initialState;

/** What was loaded for one user leaves with him. */
export function dropOwn() {
  dispatch({ type: 'tiku/updateState', payload: studies });
  dispatch({ type: 'app/updateState', payload: unloaded });
}

/** Takes over a sign-in that a server has granted, and asks for the user's rights: every one ends here. */
export function enter({ tokens, user }: GrantedSignIn, { put, select, update }: EffectTools<'app'>) {
  const { access_token, refresh_token } = tokens;
  const isAnother = !sameId(
    user.id,
    select((state) => state.app.user.id),
  );
  if (isAnother) dropOwn();
  put({ type: 'app/setLocal', payload: { tokens, expires: tenDays, user } });
  update({ access_token, refresh_token, user });
  signInEnd.set(null);
  void takeRights();
}

/** Numbers the sign-ins as they are asked for, so that a late reply never takes the place of a newer one. */
export const askForSignIn = () => startRun('sign-in');

/**
 * Numbers those that a student asks for himself, whichever way: the one that he asked for last holds, also where it was
 * refused. A visitor's comes by itself, so it doesn't count here.
 */
export const askForOwnSignIn = () => startRun('own sign-in');
