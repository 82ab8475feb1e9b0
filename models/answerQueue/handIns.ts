import { type Reply, succeeded, wasLost } from '../../core/requests';
import type { createKeptList } from '../../core/storage';
import { network } from '../../platform/network';
import type { Entry } from './entry';
import type { AboutHandIn, HandInReply } from './tellHandIn';

/** A test that did not get through at once. */
export interface WaitingTest {
  /** Done once no request with it is under way: until then the school may be taking it in. */
  tried: Promise<unknown>;
  /** Keeps it on the phone until `goOn`, or until it is handed in once more; false if the school has answered after all. */
  rest(): Promise<boolean>;
  goOn(): void;
}

/** Hears when a test that is handed in does not get through at once. */
export type OnWait = (test: WaitingTest) => void;

interface Queue {
  waiting: ReturnType<typeof createKeptList<Entry>>;
  onTheWay: ReadonlyMap<Entry, Promise<Reply>>;
  subjectOf(test: Entry): string;
  sendAll(): Promise<void>;
}

/** What the queue does for handed-in tests alone. They can rest, and the school may have one without having said so. */
export function createHandIns({ waiting, onTheWay, subjectOf, sendAll }: Queue) {
  /** Tests to whose questions the student has gone back. */
  const atRest = new WeakSet<Entry>();
  /** Tests that the school has refused, but may have from before. */
  const unsure = new Set<string>();

  function note(test: Entry, mayBeThere: boolean | undefined) {
    if (test.mayBeThere === mayBeThere) return;
    test.mayBeThere = mayBeThere;
    waiting.set([...waiting.get()]);
  }

  const about = ({ fields, mayBeThere }: Entry): AboutHandIn => ({
    name: fields.test_name as string | undefined,
    reportPage: fields.report_page as string | undefined,
    mayBeThere,
  });

  return {
    isAtRest: (test: Entry) => atRest.has(test),

    /** Lets a test wait, in the place of what was handed in of it before. */
    add(test: Entry) {
      const isOutdated = (other: Entry) =>
        other.call === test.call && subjectOf(other) === subjectOf(test) && !onTheWay.has(other);
      const outdated = waiting.get().filter(isOutdated);
      if (unsure.has(subjectOf(test)) || outdated.some(({ mayBeThere }) => mayBeThere)) test.mayBeThere = true;
      waiting.set([...waiting.get().filter((other) => !outdated.includes(other)), test]);
    },

    asWaiting: (test: Entry): WaitingTest => ({
      tried: Promise.resolve(onTheWay.get(test)),
      async rest() {
        atRest.add(test);
        await onTheWay.get(test);
        return waiting.get().includes(test);
      },
      goOn() {
        atRest.delete(test);
        void sendAll();
      },
    }),

    /** Notes on the phone that a test is out before it goes: the client may end before the answer. */
    async send(test: Entry, send: () => Promise<Reply>) {
      const { mayBeThere } = test;
      note(test, mayBeThere || network.isOnline());
      const reply = await send();
      if (!wasLost(reply)) note(test, mayBeThere);
      return reply;
    },

    /** The school has taken or refused the test, or it is given up: the reply with what is known of the test. */
    end(test: Entry, reply: Reply): HandInReply {
      if (succeeded(reply)) unsure.delete(subjectOf(test));
      else if (test.mayBeThere) unsure.add(subjectOf(test));
      return { ...reply, handIn: about(test) };
    },
  };
}
