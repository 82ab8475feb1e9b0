import type { Level } from './level';

/** A browser may change neither how loud nor how bright its machine is: it remembers what it was told. */
export function playedLevel(): Level {
  let level = 0.5;
  return {
    get: async () => level,
    async set(next) {
      level = next;
    },
  };
}
