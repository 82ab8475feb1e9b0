import { within } from '../../core/delay';
import { endsSignIn, type Reply, succeeded } from '../../core/requests';
import { createRests } from '../../core/rests';
import { createKeptList } from '../../core/storage';
import { appStore, getState } from '../../core/store';
import { network } from '../../platform/network';
import type { Id } from '../../services/records';
import { sameId } from '../ids';
import type { Call, Entry } from './entry';
import { createFailures } from './failures';
import { createHandIns, type OnWait } from './handIns';
import { createLines } from './lines';
import { createReaders } from './readers';
import { type HandInReply, tellHandIn } from './tellHandIn';

type FieldsOf<C extends Call<never>> = Parameters<C['send']>[0];
type ReplyOf<C extends Call<never>> = Awaited<ReturnType<C['send']>>;

/** How long anything waits for an answer's reply, in ms; then the next answer goes out beside it. */
const patience = 3000;
/** How long the queue rests after an answer that did not get through: twice as long each time. */
const [shortRest, longRest] = [5000, 30_000];
/** In place of the reply to what is given up. */
const givenUp: Reply = Object.freeze({});

/**
 * What students answer, on its way to the school by the `calls` of a table: one after another, in the order in which it
 * was given, and only while its user is signed in. What does not get through stays, also over a new start, and holds back
 * only what is about the same question. It goes on by itself: after a while, and once the network or the user is back.
 */
export function createAnswerQueue<Calls extends Record<string, Call<never>>>(calls: Calls) {
  /** What this run has sent something about, and by which call. */
  const sent = new Set<string>();
  const matterOf = (entry: Entry) => `${entry.call} ${subjectOf(entry)}`;
  /** Where the phone can be read only late, an older answer would take the place of the one that has gone out meanwhile. */
  const isOvertaken = (entry: Entry) => entry.call in calls && sent.has(matterOf(entry));
  const waiting = createKeptList<Entry>('answerQueue', (entry) => !!entry.fields && !isOvertaken(entry));
  /** Each with its reply, or nothing where none comes. */
  const onTheWay = new Map<Entry, Promise<Reply>>();
  /** These have had their turn; the next comes after the rest. */
  const tried = new Set<Entry>();
  const askers = new WeakMap<Entry, (reply: Reply) => void>();
  /** How many answers the school has taken so far. */
  let taken = 0;
  /** The tests among them, each with how many the school had with it; the newest comes last. */
  const takenTests = new Map<Entry, number>();
  /** Whose answers the school has refused since `saveAll` was last called for them. */
  const refused = new Set<string>();
  /** The sign-in that the school has ended: with it, each try would only ask the student once more to sign in. */
  let endedSignIn: string | null | undefined;
  let sending: Promise<void> | undefined;
  let resting: ReturnType<typeof setTimeout> | undefined;
  let rest = shortRest;
  let isListening = false;
  /** How much is under way that no answer may cross; a test may. */
  let holds = 0;
  /** How many tests were handed in just now. */
  let awaited = 0;

  const callOf = ({ call }: Entry) => calls[call] as unknown as Call<Entry['fields']>;
  const isTest = (entry: Entry) => callOf(entry).kind === 'test';
  /** Given by a user, by a call that this version of the client still has. */
  const isOf = ({ call, fields }: Entry, userId: Id | undefined) => call in calls && sameId(fields.user_id, userId);
  const isMine = (entry: Entry) => isOf(entry, getState().app.user.id);
  const isWaiting = (entry: Entry) => waiting.get().includes(entry);
  const mine = () => waiting.get().filter(isMine);

  const failures = createFailures(() => waiting.set([...waiting.get()]));
  const { subjectOf, besides, firstFree } = createLines({ waiting, onTheWay, tried, callOf, failures });
  const handIns = createHandIns({ waiting, onTheWay, subjectOf, sendAll });
  const readers = createReaders({ isWaiting, isComing: (entry) => onTheWay.has(entry) && !isTest(entry) });

  /** Answers come before tests, of which one may hang; but not while a student waits for his report. */
  function next() {
    if (getState().app.refresh_token === endedSignIn) return;
    const test = firstFree((entry) => isMine(entry) && isTest(entry) && !handIns.isAtRest(entry));
    const answer = holds > 0 ? undefined : firstFree((entry) => isMine(entry) && !isTest(entry));
    return awaited > 0 ? (test ?? answer) : (answer ?? test);
  }

  function tryLater() {
    if (!isListening) network.onReturn(sendAll);
    isListening = true;
    if (resting) return;
    resting = setTimeout(sendAll, rest);
    rest = Math.min(2 * rest, longRest);
  }

  /** The school has taken or refused the answer, or it is given up. */
  function finish(entry: Entry, reply: Reply) {
    waiting.set(waiting.get().filter((other) => other !== entry));
    tried.delete(entry);
    if (succeeded(reply)) {
      taken += 1;
      if (isTest(entry)) takenTests.set(entry, taken);
      rest = shortRest;
    } else {
      if (!isTest(entry)) refused.add(String(entry.fields.user_id));
      readers.noteRefused(entry);
      console.log('做题记录保存失败', reply?.msg);
    }
    const outcome = isTest(entry) ? handIns.end(entry, reply) : reply;
    const answer = askers.get(entry);
    if (answer) answer(outcome);
    else if (isTest(entry)) tellHandIn(outcome);
  }

  async function ask(entry: Entry) {
    const send = () => callOf(entry).send(entry.fields);
    try {
      return await (isTest(entry) ? handIns.send(entry, send) : send());
    } catch (error) {
      console.log('做题记录保存失败', error);
      const isHopeless = failures.count(entry, error, taken);
      return isHopeless ? givenUp : undefined;
    }
  }

  async function sendOne(entry: Entry) {
    const { refresh_token } = getState().app;
    tried.add(entry);
    sent.add(matterOf(entry));
    const answer = ask(entry);
    onTheWay.set(entry, answer);
    const reply = await answer;
    onTheWay.delete(entry);
    if (endsSignIn(reply)) endedSignIn = refresh_token;
    else if (reply?.ret !== undefined || reply === givenUp) finish(entry, reply);
    else tryLater();
    // Where this took long, the others have gone on without it, but for those about the same question.
    void send();
  }

  async function run() {
    const isKnown = await waiting.restore();
    for (let entry = next(); entry; entry = next()) {
      await within(patience, sendOne(entry));
      // Without a network one try is enough.
      if (isWaiting(entry) && !network.isOnline()) break;
    }
    sending = undefined;
    if (!isKnown) tryLater();
    readers.tell();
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

  return {
    flush,

    /** How many answers the school has taken so far: what was loaded at another count may lack one. */
    count: () => taken,

    /**
     * For what was loaded while answers were still waiting: calls once they are through, or as many of them as get through
     * for now. The function that it gives ends that.
     */
    onceThrough: (heard: () => void) => readers.follow(heard, mine()),

    /**
     * Sends an answer, now or later. The reply may take days; with `onWait`, whoever hands in a test can tell the student.
     */
    add<Name extends keyof Calls & string>(call: Name, fields: FieldsOf<Calls[Name]>, onWait?: OnWait) {
      const entry: Entry = { call, fields: fields as Entry['fields'] };
      if (isTest(entry)) {
        handIns.add(entry);
        // The tests for which this one has to wait are tried once more with it.
        for (const other of waiting.get()) if (other.call === call) tried.delete(other);
      } else waiting.set([...besides(entry), entry]);
      readers.noteGiven(entry);
      if (onWait) awaited += 1;
      const sent = send();
      if (onWait)
        void within(patience, sent).then(() => {
          awaited -= 1;
          if (isWaiting(entry)) onWait(handIns.asWaiting(entry));
        });
      return new Promise<HandInReply<ReplyOf<Calls[Name]>>>((resolve) =>
        askers.set(entry, resolve as (reply: Reply) => void),
      );
    },

    /** What the signed-in user has given by a call, and the school does not know yet; the newest comes last. */
    waitingBy<Name extends keyof Calls & string>(call: Name) {
      const entries = mine().filter((entry) => entry.call === call);
      return entries.map(({ fields }) => fields as FieldsOf<Calls[Name]>);
    },

    /** The same of the tests that the school has taken since it had so many answers. */
    takenBy<Name extends keyof Calls & string>(call: Name, asOf = 0) {
      const entries = [...takenTests].filter(([entry, place]) => place > asOf && entry.call === call && isMine(entry));
      return entries.map(([{ fields }]) => fields as FieldsOf<Calls[Name]>);
    },

    /**
     * For what must come behind the answers that the student has given so far, however long they take: gives true once the
     * school has taken or refused them all, false where one was sent in vain, or may lie unread on the phone. Tests, stars
     * and the like are none of them.
     */
    async awaitAll() {
      const isKnown = await waiting.restore();
      const given = mine().filter((entry) => callOf(entry).kind === 'answer');
      const slowReply = () => given.map((entry) => onTheWay.get(entry)).find((reply) => reply);
      await sendAll();
      for (let slow = slowReply(); slow; slow = slowReply()) {
        await slow;
        // What is about the same question has waited for it.
        await send();
      }
      return isKnown && !given.some(isWaiting);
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
     * Asks the school for what students change, and gives for whom, and what its reply may lack of his, the newest last:
     * what waits, and what got through meanwhile. What the school has refused is no part of it.
     */
    async askWithGiven<T>(ask: () => Promise<T>) {
      await waiting.restore();
      const { user } = getState().app;
      const { reply, given } = await readers.gather(waiting.get(), ask);
      return { reply, given: given.filter((entry) => isOf(entry, user.id)), user };
    },

    /** Drops what a user has given, whose account is no more. */
    forget(userId: Id | undefined) {
      waiting.set(waiting.get().filter(({ fields }) => !sameId(fields.user_id, userId)));
    },

    /**
     * Flushes, and gives whether the school has taken all answers that the student has given since this was last called:
     * the signed-in one, or another whose answers wait here. Tests are none of them.
     */
    async saveAll(student = getState().app.user.id) {
      await flush();
      const isRefused = refused.delete(String(student));
      return !isRefused && !waiting.get().some((entry) => isOf(entry, student) && !isTest(entry));
    },

    /**
     * Goes on from now on whenever a user has signed in or has a new token. Not before the home tabs are open: until then
     * the stored sign-in is being renewed.
     */
    start() {
      let held: string | null = null;
      let signIn: string | null = null;
      const nextRest = createRests();
      appStore.getStore().subscribe(() => {
        const { app, router } = getState();
        // Where a renewal has failed, the old token comes back: with it, all would be refused once more.
        if (!app.access_token || app.access_token === held || router.routes[0]?.routeName !== 'HomeNavigator') return;
        const isRenewed = app.refresh_token === signIn;
        held = app.access_token;
        signIn = app.refresh_token;
        // What has just been tried with another new token goes on by itself.
        if (!isRenewed || nextRest() === 0) void sendAll();
      });
    },
  };
}
