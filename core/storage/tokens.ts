import type { secureStorage } from '../../platform/secureStorage';
import { parse } from '../parse';

/** The key of the sign-in record, whose `tokens` rest in the phone's secure storage. */
export const signInKey = 'token';
const secret = 'signInTokens';

type Vault = typeof secureStorage;

/** Moves the tokens into secure storage and gives the rest of the record. */
export async function withoutTokens(text: string, vault: Vault): Promise<string> {
  const { tokens, ...rest } = JSON.parse(text) ?? {};
  if (!tokens) {
    await vault.remove(secret);
    return text;
  }
  await vault.save(secret, JSON.stringify(tokens));
  return JSON.stringify(rest);
}

/**
 * The whole record again. One that still holds its tokens is older than their move and stays as it is. Only a phone that
 * can't be read rejects: what is damaged would stay so.
 */
export async function withTokens(text: string, vault: Vault): Promise<string> {
  const record = parse(text) as { tokens?: unknown } | null;
  if (!record || record.tokens) return text;
  const tokens = parse(await vault.load(secret));
  return tokens ? JSON.stringify({ tokens, ...record }) : text;
}

export const forgetTokens = (vault: Vault) => vault.remove(secret);
