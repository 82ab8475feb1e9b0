import { delay } from '../core/delay';
import { endsSignIn, type Reply, succeeded } from '../core/requests';
import { getState } from '../core/store';
import type { User } from './app/records';
import { sameId } from './ids';

interface Answer {
  userId: User['id'];
  send(): Promise<Reply>;
}

/** How long the queue rests after an answer that did not get through. */
const rest = 5000;

/**
 * Answers on their way to the school: one after another, in the order in which they were given. One that does not get
 * through waits, and those after it; it is tried again with the next answer and after a while, also when the student
 * has left the screen. Each goes out only for the user who gave it.
 */
export function createAnswerQueue() {
  let waiting: readonly Answer[] = [];
  let sending: Promise<void> | undefined;
  let isRefused = false;
  let retry: ReturnType<typeof setTimeout> | undefined;

  const next = () => waiting.find(({ userId }) => sameId(userId, getState().app.user.id));

  const tryLater = () => {
    retry = setTimeout(send, rest);
    return false;
  };

  /** Whether the school has answered; what it refuses is not sent again. */
  async function isAnswered(answer: Answer) {
    try {
      const reply = await answer.send();
      // Each try would tell the student once more to sign in.
      if (endsSignIn(reply)) return false;
      if (reply?.ret === undefined) return tryLater();
      if (succeeded(reply)) return true;
      console.log('做题记录保存失败', reply.msg);
    } catch (error) {
      console.log('做题记录保存失败', error);
      const status = Number((error as Error)?.name);
      // A server that is down may come back; one that finds fault with the request will do so again.
      if (!(status >= 400 && status < 500)) return tryLater();
    }
    isRefused = true;
    return true;
  }

  async function sendAll() {
    for (let answer = next(); answer; answer = next()) {
      const sent = answer;
      if (!(await isAnswered(sent))) break;
      waiting = waiting.filter((other) => other !== sent);
    }
    sending = undefined;
  }

  function send() {
    clearTimeout(retry);
    if (next()) sending ??= sendAll();
    return sending;
  }

  return {
    add(answer: Answer['send']) {
      waiting = [...waiting, { userId: getState().app.user.id, send: answer }];
      void send();
    },
    /** Sends what waits. True when the school has taken all answers that were given since this was last asked. */
    async isSaved() {
      await send();
      const isSaved = !next() && !isRefused;
      isRefused = false;
      return isSaved;
    },
  };
}

export const answerQueue = createAnswerQueue();

/** When the answers given so far have reached the school, or after a while. */
export const answersArrived = () => Promise.race([answerQueue.isSaved(), delay(3000)]);
