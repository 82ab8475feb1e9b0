import { useState } from 'react';
import { showToast } from '../../../core/messages';
import { back, useVisit } from '../../../core/navigation';
import { type Reply, succeeded } from '../../../core/requests';
import { dispatch, getState, useSelector } from '../../../core/store';
import { tellHandIn } from '../../../models/answerQueue';
import { isAnswered, type Question, type QuestionSet } from '../rules';
import type { Answering } from './createAnswering';

const setTestTime = (testTime: boolean) => dispatch({ type: 'tiku/updateState', payload: { testTime } });

interface HandingIn {
  /** Puts the answers into the answer queue. `onWait` goes along, the school's reply comes back. */
  send(set: QuestionSet, questions: readonly Question[], onWait: () => void): Promise<Reply>;
  openReport(set: QuestionSet): void;
  /** Without an answer there is nothing to lose: the report opens whatever the school says. */
  opensWhenEmpty?: boolean;
  /** What a test without an end asks before it is handed in. Its clock counts up, whatever time the set allows. */
  endlessQuestion?: string;
}

const kept = '试卷已保存在手机上，联网并登录后会自动提交！';

/**
 * The end of a timed test. The student is asked to hand in as long as `testTime` is false: that is what the clock sets
 * when the time is used up, and it comes again until he does. Once the school has taken the answers, the report opens.
 * Those that it refuses can be handed in again; those that do not get through wait in the queue, and the student may go.
 */
export function useTimedTest(answering: Answering, { send, openReport, opensWhenEmpty, endlessQuestion }: HandingIn) {
  const isAsked = useSelector((state) => !state.tiku.testTime);
  const [state, setState] = useState<'sending' | 'refused' | 'waiting'>();
  const [isLeaving, setLeaving] = useState(false);
  const markVisit = useVisit();
  const ask = () => setTestTime(false);

  return {
    endlessQuestion,
    /** The clock stands still. */
    isPaused: isAsked,
    isAsking: isAsked && !isLeaving,
    isSending: state === 'sending',
    isLeaving,
    /** What becomes of the answers if he leaves now. */
    prospect: state === 'waiting' ? kept : '试卷还没有提交成功，现在离开将丢失本次作答！',
    ask,
    checkAgain: () => setTestTime(true),
    stay() {
      setLeaving(false);
      setTestTime(true);
    },

    async handIn() {
      const isHere = markVisit();
      setState('sending');
      const isWhole = await answering.list.uploaded();
      if (isHere() && (!isWhole || getState().tiku.testTime)) {
        // He chooses the photo anew, or has gone back to his answers while it was on its way.
        setState(state);
        return setTestTime(true);
      }
      const { set, questions } = answering.list.held.get();
      if (!set) return;
      const reply = await send(set, questions, () => {
        setState('waiting');
        if (isHere()) setLeaving(true);
        else showToast({ msg: kept });
      });
      const isTaken = succeeded(reply) || (opensWhenEmpty && reply && !questions.some(isAnswered));
      if (isTaken && isHere()) return openReport(set);
      tellHandIn(reply);
      if (isTaken) return;
      setState('refused');
      if (!isHere()) return;
      setLeaving(false);
      setTestTime(true);
    },

    /** A test is left by handing it in, or without that once it could not be handed in. */
    leave() {
      if (!answering.list.current()) dispatch(back());
      else if (state === 'refused' || state === 'waiting') setLeaving(true);
      else ask();
    },
  };
}

export type TimedTest = ReturnType<typeof useTimedTest>;
