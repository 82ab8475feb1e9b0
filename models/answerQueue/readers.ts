import type { Entry } from './entry';

/** What is known of an entry. */
interface Queue {
  isWaiting(entry: Entry): boolean;
  /** The school will have it in a moment. */
  isComing(entry: Entry): boolean;
}

/** Those who load from the school what students change: what they have may lack what waits, or gets through meanwhile. */
export function createReaders({ isWaiting, isComing }: Queue) {
  /** What has been given since someone asked the school for something, a set for each who did. */
  const gatherings = new Set<Set<Entry>>();
  /** Who hears that what he has is outdated, with what it lacks. */
  const followers = new Map<() => void, readonly Entry[]>();

  return {
    noteGiven(entry: Entry) {
      for (const given of gatherings) given.add(entry);
    },
    noteRefused(entry: Entry) {
      for (const given of gatherings) given.delete(entry);
    },

    /** What `ask` may lack by the time it is done: what waited, and what was given since. */
    async gather<T>(waiting: readonly Entry[], ask: () => Promise<T>) {
      const given = new Set(waiting);
      gatherings.add(given);
      try {
        return { reply: await ask(), given: [...given] };
      } finally {
        gatherings.delete(given);
      }
    },

    /** Calls once some of it is through and the rest has to wait for longer. The function that it gives ends that. */
    follow(heard: () => void, lacking: readonly Entry[]) {
      if (lacking.length > 0) followers.set(heard, lacking);
      return () => {
        followers.delete(heard);
      };
    },
    /** The queue stands still for now. */
    tell() {
      for (const [heard, lacking] of [...followers]) {
        if (lacking.every(isWaiting) || lacking.some(isComing)) continue;
        followers.delete(heard);
        heard();
      }
    },
  };
}
