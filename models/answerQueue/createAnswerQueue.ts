import { within } from '../../core/delay';
import { endsSignIn, type Reply, succeeded, wasLost } from '../../core/requests';
import { isHttpError } from '../../core/requests/httpError';
import { createKeptList } from '../../core/storage';
import { appStore, getState } from '../../core/store';
import { network } from '../../platform/network';
import type { Id } from '../app/records';
import { sameId } from '../ids';
import { type AboutHandIn, type HandInReply, tellHandIn } from './tellHandIn';

interface Call<Fields> {
  send(fields: Fields): Promise<Reply>;
  about: string;
  isTest: boolean;
  /** Shared by calls that are about the same things: their answers keep their order among one another. */
  subject?: string;
}
type FieldsOf<C extends Call<never>> = Parameters<C['send']>[0];
type ReplyOf<C extends Call<never>> = Awaited<ReturnType<C['send']>>;

/** Data alone: it is kept on the phone, and may be sent by a later run of the client. */
interface Entry {
  call: string;
  /** All that is sent; `user_id` tells whose answer it is. */
  fields: { user_id?: Id } & Record<string, unknown>;
  /** A test that went out and got no answer: the school may have it. */
  mayBeThere?: boolean;
}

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

/** How long anything waits for an answer's reply, in ms; then the next answer goes out beside it. */
const patience = 3000;
/** How long the queue rests after an answer that did not get through: twice as long each time. */
const [shortRest, longRest] = [5000, 30_000];
/** An answer at which the school has failed so often, while others got through in between, is given up. */
const enough = 10;

/**
 * What students answer, on its way to the school by the `calls` of a table: one after another, in the order in which it
 * was given, and only while its user is signed in. What does not get through stays, also over a new start, and holds back
 * only what is about the same question. It goes on by itself: after a while, and once the network or the user is back.
 */
export function createAnswerQueue<Calls extends Record<string, Call<never>>>(calls: Calls) {
  const waiting = createKeptList<Entry>('answerQueue', ({ fields }) => !!fields);
  /** Each with its reply, or nothing where none comes. */
  const onTheWay = new Map<Entry, Promise<Reply>>();
  /** Tests to whose questions the student has gone back. */
  const atRest = new WeakSet<Entry>();
  /** These have had their turn; the next comes after the rest. */
  const tried = new Set<Entry>();
  const failures = new WeakMap<Entry, { count: number; taken: number }>();
  /** On these the school itself has failed. Else it may be the line, which breaks for all: such an answer is never given up. */
  const failedThere = new WeakSet<Entry>();
  const followers = new Set<() => void>();
  const askers = new WeakMap<Entry, (reply: Reply) => void>();
  /** What has been given since someone asked the school for something, a set for each who did. */
  const gatherings = new Set<Set<Entry>>();
  let taken = 0;
  /** Tests that the school has refused, but may have from before. */
  const unsure = new Set<string>();
  /** Whose answers the school has refused since `isSaved` was last asked for them. */
  const refused = new Set<string>();
  /** The sign-in that the school has ended: with it, each try would only ask the student once more to sign in. */
  let endedSignIn: string | null | undefined;
  let sending: Promise<void> | undefined;
  let resting: ReturnType<typeof setTimeout> | undefined;
  let rest = shortRest;
  let isListening = false;
  /** How much is under way that no answer may cross; a test may. */
  let holds = 0;

  const callOf = ({ call }: Entry) => calls[call] as unknown as Call<Entry['fields']>;
  /** The signed-in user's, by a call that this version of the client still has. */
  const isMine = ({ call, fields }: Entry) => call in calls && sameId(fields.user_id, getState().app.user.id);
  const isWaiting = (entry: Entry) => waiting.get().includes(entry);
  /** What an answer is about: whose answer to which question. */
  function subjectOf({ call, fields }: Entry) {
    const { subject = call, about } = calls[call] as Call<never>;
    return `${subject} ${fields.user_id} ${fields[about]}`;
  }

  /** What keeps its order: answers to the same question, and tests of one kind, of which the last may be the one that counts. */
  const lineOf = (entry: Entry) => (callOf(entry).isTest ? `${entry.call} ${entry.fields.user_id}` : subjectOf(entry));

  /** The first answer that may go out: none in the same line is before it. */
  function next() {
    if (getState().app.refresh_token === endedSignIn) return;
    const held = new Set<string>();
    return waiting.get().find((entry) => {
      if (!isMine(entry) || atRest.has(entry) || (holds > 0 && !callOf(entry).isTest)) return false;
      const line = lineOf(entry);
      const isFree = !held.has(line) && !onTheWay.has(entry) && !tried.has(entry);
      held.add(line);
      return isFree;
    });
  }

  function tryLater() {
    if (!isListening) network.onReturn(sendAll);
    isListening = true;
    if (resting) return;
    resting = setTimeout(sendAll, rest);
    rest = Math.min(2 * rest, longRest);
  }

  function isHopeless(entry: Entry) {
    const last = failures.get(entry) ?? { count: 0, taken: -1 };
    const count = last.taken === taken ? last.count : last.count + 1;
    failures.set(entry, { count, taken });
    return count >= enough;
  }

  const aboutHandIn = ({ fields, mayBeThere }: Entry): AboutHandIn => ({
    name: fields.test_name as string | undefined,
    reportPage: fields.report_page as string | undefined,
    mayBeThere,
  });

  /** The school has taken or refused the answer, or it is given up. */
  function finish(entry: Entry, reply: Reply) {
    waiting.set(waiting.get().filter((other) => other !== entry));
    tried.delete(entry);
    const isTaken = succeeded(reply);
    if (isTaken) {
      taken += 1;
      rest = shortRest;
    } else {
      refused.add(String(entry.fields.user_id));
      if (entry.mayBeThere) unsure.add(subjectOf(entry));
      for (const given of gatherings) given.delete(entry);
      console.log('做题记录保存失败', reply?.msg);
    }
    const outcome = callOf(entry).isTest ? { ...reply, handIn: aboutHandIn(entry) } : reply;
    const answer = askers.get(entry);
    if (answer) answer(outcome);
    else if (callOf(entry).isTest) tellHandIn(outcome);
    if (!waiting.get().some(isMine)) for (const follower of [...followers]) follower();
  }

  /** Of a test it is noted on the phone before it goes out: the client may end before the answer. */
  async function ask(entry: Entry) {
    const { mayBeThere } = entry;
    const note = (mayBe?: boolean) => {
      if (!callOf(entry).isTest || entry.mayBeThere === mayBe) return;
      entry.mayBeThere = mayBe;
      waiting.set([...waiting.get()]);
    };
    note(mayBeThere || network.isOnline());
    failedThere.delete(entry);
    try {
      const reply = await callOf(entry).send(entry.fields);
      if (!wasLost(reply)) note(mayBeThere);
      return reply;
    } catch (error) {
      if (isHttpError(error)) failedThere.add(entry);
      console.log('做题记录保存失败', error);
    }
  }

  async function sendOne(entry: Entry) {
    const { refresh_token } = getState().app;
    tried.add(entry);
    const answer = ask(entry);
    onTheWay.set(entry, answer);
    const reply = await answer;
    onTheWay.delete(entry);
    if (endsSignIn(reply)) endedSignIn = refresh_token;
    else if (reply?.ret !== undefined || (failedThere.has(entry) && isHopeless(entry))) finish(entry, reply);
    else tryLater();
    // Where this took long, the others have gone on without it, but for those about the same question.
    void send();
  }

  async function run() {
    await waiting.restore();
    for (let entry = next(); entry; entry = next()) {
      await within(patience, sendOne(entry));
      // Without a network one try is enough.
      if (isWaiting(entry) && !network.isOnline()) break;
    }
    sending = undefined;
  }

  function send() {
    sending ??= run();
    return sending;
  }

  /** Also what has been tried before. */
  function sendAll() {
    clearTimeout(resting);
    resting = undefined;
    tried.clear();
    return send();
  }

  /** Sends all that waits; done when nothing is left to try, or after three seconds. What shows answers loads then. */
  const flush = () => within(patience, sendAll());

  const asWaiting = (entry: Entry): WaitingTest => ({
    tried: Promise.resolve(onTheWay.get(entry)),
    async rest() {
      atRest.add(entry);
      await onTheWay.get(entry);
      return isWaiting(entry);
    },
    goOn() {
      atRest.delete(entry);
      void sendAll();
    },
  });

  return {
    flush,

    /** How many answers the school has taken so far: what was loaded at another count may lack one. */
    count: () => taken,

    /**
     * For what was loaded while answers were still waiting: calls once none of them is left. The function that it gives
     * ends that.
     */
    onceThrough(heard: () => void) {
      if (waiting.get().some(isMine)) followers.add(heard);
      return () => {
        followers.delete(heard);
      };
    },

    /**
     * Sends an answer, now or later. The reply may take days; with `onWait`, whoever hands in a test can tell the student.
     */
    add<Name extends keyof Calls & string>(call: Name, fields: FieldsOf<Calls[Name]>, onWait?: OnWait) {
      const entry: Entry = { call, fields: fields as Entry['fields'] };
      const isOutdated = (other: Entry) =>
        other.call === call && callOf(entry).isTest && subjectOf(other) === subjectOf(entry) && !onTheWay.has(other);
      const outdated = waiting.get().filter(isOutdated);
      if (unsure.has(subjectOf(entry)) || outdated.some(({ mayBeThere }) => mayBeThere)) entry.mayBeThere = true;
      waiting.set([...waiting.get().filter((other) => !outdated.includes(other)), entry]);
      for (const given of gatherings) given.add(entry);
      // The tests for which this one has to wait are tried once more with it.
      if (callOf(entry).isTest) for (const other of waiting.get()) if (other.call === call) tried.delete(other);
      const sent = send();
      if (onWait)
        void within(patience, sent).then(() => {
          if (isWaiting(entry)) onWait(asWaiting(entry));
        });
      return new Promise<HandInReply<ReplyOf<Calls[Name]>>>((resolve) =>
        askers.set(entry, resolve as (reply: Reply) => void),
      );
    },

    /** What the signed-in user has given by a call, and the school does not know yet; the newest comes last. */
    waitingBy<Name extends keyof Calls & string>(call: Name) {
      const entries = waiting.get().filter((entry) => entry.call === call && isMine(entry));
      return entries.map(({ fields }) => fields as FieldsOf<Calls[Name]>);
    },

    /**
     * For what must come behind the answers that the student has given so far, however long they take: true once the
     * school has taken or refused them all, false where one was sent in vain. Tests are none of them.
     */
    async isThrough() {
      await waiting.restore();
      const given = waiting.get().filter((entry) => isMine(entry) && !callOf(entry).isTest);
      const slowReply = () => given.map((entry) => onTheWay.get(entry)).find((reply) => reply);
      await sendAll();
      for (let slow = slowReply(); slow; slow = slowReply()) {
        await slow;
        // What is about the same question has waited for it.
        await send();
      }
      return !given.some(isWaiting);
    },

    /** Does what no answer may cross on its way: those that the student gives meanwhile go out behind it. */
    async hold<T>(work: () => Promise<T>) {
      holds += 1;
      try {
        return await work();
      } finally {
        holds -= 1;
        void send();
      }
    },

    /**
     * Asks the school for what students change, and gives what its reply may lack of the signed-in user's, the newest
     * last: what waits, and what got through meanwhile. What the school has refused is no part of it.
     */
    async askWithGiven<T>(ask: () => Promise<T>) {
      await waiting.restore();
      const given = new Set(waiting.get());
      gatherings.add(given);
      try {
        const reply = await ask();
        return { reply, given: [...given].filter(isMine) };
      } finally {
        gatherings.delete(given);
      }
    },

    /** Drops what a user has given, whose account is no more. */
    forget(userId: Id | undefined) {
      waiting.set(waiting.get().filter(({ fields }) => !sameId(fields.user_id, userId)));
    },

    /** Flushes. True when the school has taken all answers that the student has given since this was last asked. */
    async isSaved() {
      await flush();
      const isRefused = refused.delete(String(getState().app.user.id));
      return !isRefused && !waiting.get().some(isMine);
    },

    /**
     * Goes on from now on whenever a user has signed in or has a new token. Not before the home tabs are open: until then
     * the stored sign-in is being renewed.
     */
    start() {
      let held: string | null = null;
      appStore.getStore().subscribe(() => {
        const { app, router } = getState();
        if (app.access_token === held || router.routes[0]?.routeName !== 'HomeNavigator') return;
        held = app.access_token;
        if (held) void sendAll();
      });
    },
  };
}
