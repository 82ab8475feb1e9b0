import type { State } from '../store/types';
import { local, readKept } from './local';
import { signInKey } from './tokens';

type User = State['app']['user'];

export interface StoredSignIn {
  tokens: { access_token: string; refresh_token: string };
  user: User;
}

/** The stored sign-in as JSON text, or null. */
export const checkLocalIsHaveToken = () => local.get(signInKey);

/** The stored sign-in; one without tokens or a user counts as none. */
export async function readSignIn(): Promise<StoredSignIn | null> {
  const record = await readKept<Partial<StoredSignIn>>(signInKey, { tokens: {}, user: {} });
  const isWhole = record?.tokens?.access_token && Object.keys(record.user ?? {}).length > 0;
  return isWhole ? (record as StoredSignIn) : null;
}

export const forgetSignIn = () => local.remove(signInKey);

/** The signed-in user, or a visitor's record: whoever has `is_visitor` 1 is not signed in. */
export const filterTokenGoLogin = async (): Promise<User> => (await readSignIn())?.user ?? { is_visitor: 1 };
