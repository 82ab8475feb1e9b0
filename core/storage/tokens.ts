import type { secureStorage } from '../../platform/secureStorage';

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

/** The whole record again. One that still holds its tokens is older than their move and stays as it is. */
export async function withTokens(text: string, vault: Vault): Promise<string> {
  const record = JSON.parse(text);
  if (!record || record.tokens) return text;
  const tokens = await vault.load(secret);
  return tokens ? JSON.stringify({ tokens: JSON.parse(tokens), ...record }) : text;
}

export const forgetTokens = (vault: Vault) => vault.remove(secret);
