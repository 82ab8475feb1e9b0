import { readAs } from '../requests/shape';
import type { State } from '../store/types';
import { loadValue, local } from './local';
import { signInKey } from './tokens';

type User = State['app']['user'];

export interface StoredSignIn {
  tokens: { access_token: string; refresh_token: string };
  user: User;
}

/** The stored sign-in as JSON text, or null. */
export const checkLocalIsHaveToken = () => local.get(signInKey);

let isUnread = false;

/** Whether a sign-in may lie on the phone that couldn't be read. A visitor's must not take its place. */
export const mayHideSignIn = () => isUnread;

/** The stored sign-in; one without tokens or a user counts as none, as does one that can't be read for now. */
export async function readSignIn(): Promise<StoredSignIn | null> {
  const stored = await loadValue(signInKey).catch(console.log);
  isUnread = stored === undefined;
  const record = readAs({ tokens: {}, user: {} }, stored) as Partial<StoredSignIn> | undefined;
  const isWhole = record?.tokens?.access_token && Object.keys(record.user ?? {}).length > 0;
  return isWhole ? (record as StoredSignIn) : null;
}

export function forgetSignIn() {
  isUnread = false;
  return local.remove(signInKey);
}

/** The signed-in user, or a visitor's record: whoever has `is_visitor` 1 is not signed in. */
export const filterTokenGoLogin = async (): Promise<User> => (await readSignIn())?.user ?? { is_visitor: 1 };
