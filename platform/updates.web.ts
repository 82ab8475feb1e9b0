import type { updates as phone } from './updates';

/** A page is new with each loading. */
export const updates: typeof phone = {
  ready() {},
  check: async () => false,
  async sync() {},
};
