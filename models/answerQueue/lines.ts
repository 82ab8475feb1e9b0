import type { Call, Entry } from './entry';
import type { createFailures } from './failures';

interface Queue {
  waiting: { get(): readonly Entry[] };
  onTheWay: { has(entry: Entry): boolean };
  /** These have had their turn. */
  tried: { has(entry: Entry): boolean };
  callOf(entry: Entry): Call<Entry['fields']>;
  failures: Pick<ReturnType<typeof createFailures>, 'areLasting'>;
}

/** Which of the answers that wait may go out, and behind which others they keep their place. */
export function createLines({ waiting, onTheWay, tried, callOf, failures }: Queue) {
  const isTest = (entry: Entry) => callOf(entry).kind === 'test';

  /** What an answer is about: whose answer to which question. */
  function subjectOf(entry: Entry) {
    const { subject = entry.call, about } = callOf(entry);
    return `${subject} ${entry.fields.user_id} ${entry.fields[about]}`;
  }

  /**
   * What an entry must not overtake: answers to the same question, and tests of one kind, of which the last may be the one
   * that counts. A star or a tag keeps its place behind both the answers and the others; no answer waits for it.
   */
  function linesOf(entry: Entry) {
    const subject = subjectOf(entry);
    if (isTest(entry)) return [subject, `${entry.call} ${entry.fields.user_id}`];
    return callOf(entry).kind === 'mark' ? [subject, `marks of ${subject}`] : [subject];
  }

  /** The line in which others wait behind an entry. A test at which the school keeps failing holds up only itself. */
  function lineBehind(entry: Entry) {
    const isPassed = isTest(entry) && tried.has(entry) && !onTheWay.has(entry) && failures.areLasting(entry);
    return linesOf(entry).at(isPassed ? 0 : -1) ?? '';
  }

  return {
    subjectOf,

    /** What a newer entry leaves of those that wait. */
    besides(newer: Entry) {
      const { isOutdated } = callOf(newer);
      if (!isOutdated) return waiting.get();
      const stays = (entry: Entry) =>
        entry.call !== newer.call ||
        subjectOf(entry) !== subjectOf(newer) ||
        onTheWay.has(entry) ||
        !isOutdated(entry.fields, newer.fields);
      return waiting.get().filter(stays);
    },

    /** The first that may go out: none in the same line is before it. */
    firstFree(isWanted: (entry: Entry) => boolean) {
      const held = new Set<string>();
      return waiting.get().find((entry) => {
        if (!isWanted(entry)) return false;
        const isHeld = linesOf(entry).some((line) => held.has(line));
        const isFree = !isHeld && !onTheWay.has(entry) && !tried.has(entry);
        held.add(lineBehind(entry));
        return isFree;
      });
    },
  };
}
