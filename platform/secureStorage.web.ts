import type { secureStorage as phone } from './secureStorage';

/** A browser has no key store; here the secrets are those of the local school. */
const name = (entry: string) => `secure:${entry}`;

export const secureStorage: typeof phone = {
  load: async (entry) => localStorage.getItem(name(entry)),
  save: async (entry, secret) => localStorage.setItem(name(entry), secret),
  remove: async (entry) => localStorage.removeItem(name(entry)),
};
