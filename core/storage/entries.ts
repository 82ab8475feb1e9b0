import type { secureStorage } from '../../platform/secureStorage';
import type { storage } from '../../platform/storage';
import { delay } from '../delay';
import { parse } from '../parse';
import { forgetTokens, signInKey, withoutTokens, withTokens } from './tokens';

export interface Entry {
  /** The value as JSON text. */
  text: string;
  /** In ms since 1970; without it the entry stays. */
  expires?: number;
}

export const createEntry = (value: unknown, lifetime?: number | null): Entry => ({
  text: JSON.stringify(value),
  expires: lifetime ? Date.now() + lifetime : undefined,
});

export const isCurrent = ({ expires }: Entry) => !expires || Date.now() <= expires;

/** After how long, in ms, a phone that couldn't be read is asked again: what waits there must not seem to be gone. */
const rests = [100, 400, 1500];

/** The phone's entries by key, remembered once read; the tokens of the sign-in record lie in the vault. */
export function createEntries(store: typeof storage, vault: typeof secureStorage) {
  const known = new Map<string, Entry>();

  async function load(key: string): Promise<Entry | null> {
    const entry = parse(await store.get(key)) as Entry | null;
    return entry && key === signInKey ? { ...entry, text: await withTokens(entry.text, vault) } : entry;
  }

  async function loadPatiently(key: string) {
    for (const rest of rests) {
      try {
        return await load(key);
      } catch (error) {
        console.log(error);
        await delay(rest);
      }
    }
    return load(key);
  }

  return {
    /** Rejects where the phone can't be read for a while. */
    async read(key: string) {
      const entry = known.get(key) ?? (await loadPatiently(key));
      if (entry) known.set(key, entry);
      return entry;
    },
    async write(key: string, entry: Entry) {
      const text = key === signInKey ? await withoutTokens(entry.text, vault) : entry.text;
      await store.set(key, JSON.stringify({ ...entry, text }));
      known.set(key, entry);
    },
    async remove(key: string) {
      known.delete(key);
      if (key === signInKey) await forgetTokens(vault);
      await store.remove(key);
    },
  };
}
