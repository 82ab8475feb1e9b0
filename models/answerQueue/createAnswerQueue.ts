import { atMost, delay } from '../../core/delay';
import { showToast } from '../../core/messages/toast';
import { endsSignIn, type Reply, succeeded } from '../../core/requests';
import { local, readValue } from '../../core/storage';
import { appStore, getState } from '../../core/store';
import { network } from '../../platform/network';
import type { Id } from '../app/records';
import { sameId } from '../ids';

interface Call<Fields> {
  send(fields: Fields): Promise<Reply>;
  about: string;
  isTest: boolean;
}
type FieldsOf<C extends Call<never>> = Parameters<C['send']>[0];

/** Data alone: it is kept on the phone, and may be sent by a later run of the client. */
interface Entry {
  call: string;
  fields: Record<string, unknown>;
  userId: Id | undefined;
}

const storageKey = 'answerQueue';
/** How long anything waits for an answer's reply, in ms; then the next answer goes out beside it. */
const patience = 3000;
/** How long the queue rests after an answer that did not get through: twice as long each time. */
const [shortRest, longRest] = [5000, 30_000];
/** An answer that has failed so often, while others got through in between, is given up. */
const enough = 10;

/**
 * What students answer, on its way to the school by the `calls` of a table: one after another, in the order in which it
 * was given, and only while its user is signed in. What does not get through stays, also over a new start, and holds back
 * only what is about the same question. It goes on by itself: after a while, and once the network or the user is back.
 */
export function createAnswerQueue<Calls extends Record<string, Call<never>>>(calls: Calls) {
  let waiting: readonly Entry[] = [];
  const onTheWay = new Set<Entry>();
  /** These have had their turn; the next comes after the rest. */
  const tried = new Set<Entry>();
  const failures = new WeakMap<Entry, { count: number; taken: number }>();
  const askers = new WeakMap<Entry, (reply: Reply) => void>();
  /** Tests of which the student knows that they wait. */
  const late = new WeakSet<Entry>();
  let taken = 0;
  let isRefused = false;
  /** The sign-in that the school has ended: with it, each try would only ask the student once more to sign in. */
  let endedSignIn: string | null | undefined;
  let sending: Promise<void> | undefined;
  let resting: ReturnType<typeof setTimeout> | undefined;
  let rest = shortRest;
  let isListening = false;

  const callOf = ({ call }: Entry) => calls[call] as unknown as Call<Entry['fields']>;
  const isMine = ({ userId }: Entry) => sameId(userId, getState().app.user.id);
  const subjectOf = (entry: Entry) => `${entry.call} ${entry.userId} ${entry.fields[callOf(entry).about]}`;

  let restored: Promise<void> | undefined;
  /** Takes up what an earlier run of the client has left. */
  function restore() {
    restored ??= readValue<Entry[]>(storageKey).then((stored) => {
      const left = (stored ?? []).filter(({ call }) => call in calls);
      for (const entry of left) if (callOf(entry).isTest) late.add(entry);
      waiting = [...left, ...waiting];
    });
    return restored;
  }

  let isKeeping = false;
  /** Writes what waits, once for all changes of a moment and behind them, so that no tap takes longer for it. */
  function keep() {
    if (isKeeping) return;
    isKeeping = true;
    void Promise.all([restore(), delay(0)]).then(() => {
      isKeeping = false;
      local.set(storageKey, waiting).catch(console.log);
    });
  }

  /** The first answer that may go out: none about the same question is before it. */
  function next() {
    const { user, refresh_token } = getState().app;
    if (refresh_token === endedSignIn) return;
    const held = new Set<string>();
    return waiting.find((entry) => {
      if (!sameId(entry.userId, user.id)) return false;
      const subject = subjectOf(entry);
      const isFree = !held.has(subject) && !onTheWay.has(entry) && !tried.has(entry);
      held.add(subject);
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

  /** The school has taken or refused the answer, or it is given up. */
  function finish(entry: Entry, reply: Reply) {
    waiting = waiting.filter((other) => other !== entry);
    tried.delete(entry);
    keep();
    const isTaken = succeeded(reply);
    if (isTaken) {
      taken += 1;
      rest = shortRest;
    } else {
      isRefused = true;
      console.log('做题记录保存失败', reply?.msg);
    }
    if (late.has(entry)) showToast({ msg: isTaken ? '试卷已提交！' : `试卷提交失败${reply?.msg ?? ''}` });
    askers.get(entry)?.(reply);
  }

  async function sendOne(entry: Entry) {
    const { refresh_token } = getState().app;
    tried.add(entry);
    onTheWay.add(entry);
    const reply = await callOf(entry)
      .send(entry.fields)
      .catch((error) => void console.log('做题记录保存失败', error));
    onTheWay.delete(entry);
    if (endsSignIn(reply)) endedSignIn = refresh_token;
    else if (reply?.ret !== undefined || isHopeless(entry)) finish(entry, reply);
    else tryLater();
    // Where this took long, the others have gone on without it, but for those about the same question.
    void send();
  }

  async function run() {
    await restore();
    for (let entry = next(); entry; entry = next()) {
      await atMost(patience, sendOne(entry));
      // Without a network one try is enough.
      if (waiting.includes(entry) && !network.isOnline()) break;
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

  return {
    /**
     * Sends an answer, now or later. The reply may take days; `onWait` hears when it does not come at once, so that the
     * student can be told.
     */
    add<Name extends keyof Calls & string>(call: Name, fields: FieldsOf<Calls[Name]>, onWait?: () => void) {
      const entry = { call, fields: fields as Entry['fields'], userId: getState().app.user.id };
      if (calls[call]?.isTest) {
        const subject = subjectOf(entry);
        waiting = waiting.filter((other) => onTheWay.has(other) || subjectOf(other) !== subject);
      }
      waiting = [...waiting, entry];
      keep();
      const sent = send();
      if (onWait)
        void atMost(patience, sent).then(() => {
          if (!waiting.includes(entry)) return;
          late.add(entry);
          onWait();
        });
      return new Promise<Reply>((resolve) => askers.set(entry, resolve));
    },

    /** Sends all that waits; done when nothing is left to try, or after three seconds. What shows answers loads then. */
    flush: () => atMost(patience, sendAll()),

    /** Flushes. True when the school has taken all answers that were given since this was last asked. */
    async isSaved() {
      await atMost(patience, sendAll());
      const isSaved = !waiting.some(isMine) && !isRefused;
      isRefused = false;
      return isSaved;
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
