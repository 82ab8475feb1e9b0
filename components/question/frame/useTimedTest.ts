import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { showToast } from '../../../core/messages';
import { back, useFront, useVisit } from '../../../core/navigation';
import { succeeded } from '../../../core/requests';
import { dispatch, getState, useSelector } from '../../../core/store';
import {
  type HandInReply,
  keptMessage,
  type OnWait,
  tellHandIn,
  unsureMessage,
  type WaitingTest,
} from '../../../models/answerQueue';
import { isAnswered, type Question, type QuestionSet } from '../rules';
import type { Answering } from './createAnswering';

const setTestTime = (testTime: boolean) => dispatch({ type: 'tiku/updateState', payload: { testTime } });

interface HandingIn {
  /** Puts the answers into the answer queue. `onWait` goes along, the school's reply comes back. */
  send(set: QuestionSet, questions: readonly Question[], onWait: OnWait): Promise<HandInReply>;
  openReport(set: QuestionSet): void;
  /** Without an answer there is nothing to lose: the report opens whatever the school says. */
  opensWhenEmpty?: boolean;
  /** What a test without an end asks before it is handed in. Its clock counts up, whatever time the set allows. */
  endlessQuestion?: string;
}

/**
 * Where the hand-in stands: photos go up first; then the school may be taking the test in; it was refused; it waits in the
 * queue.
 */
type Step = 'uploading' | 'sending' | 'refused' | 'waiting';

/**
 * The end of a timed test. The student is asked to hand in as long as `testTime` is false: that is what the clock sets
 * when the time is used up, and it comes again until he does. Once the school has taken the answers, the report opens.
 * Those that it refuses can be handed in again; those that do not get through wait in the queue, and the student may go.
 * If he goes back to his answers instead, the test rests there until he hands in once more or leaves.
 */
export function useTimedTest(answering: Answering, { send, openReport, opensWhenEmpty, endlessQuestion }: HandingIn) {
  const isAsked = useSelector((state) => !state.tiku.testTime);
  const [step, setStep] = useState<Step>();
  const [isLeaving, setLeaving] = useState(false);
  const [prospect, setProspect] = useState('');
  /** What waits in the queue, with the answers that it holds. */
  const kept = useRef<{ test: WaitingTest; questions: readonly Question[]; rests?: boolean }>(undefined);
  const markVisit = useVisit();
  const isInFront = useFront();
  /** The school has taken the test in while another page covered it, for instance the one on which he signs in again. */
  const [taken, setTaken] = useState<QuestionSet>();
  const showReport = useEffectEvent(openReport);
  useEffect(() => {
    if (taken && isInFront) showReport(taken);
  }, [taken, isInFront]);
  const ask = () => setTestTime(false);

  async function submit(isHere: () => boolean) {
    const { set, questions } = answering.list.held.get();
    if (!set) return;
    kept.current = undefined;
    setStep('sending');
    const reply = await send(set, questions, (test) => {
      kept.current = { test, questions };
      setProspect(keptMessage);
      void test.tried.then(() => setStep((now) => (now === 'sending' ? 'waiting' : now)));
      if (isHere()) setLeaving(true);
      else showToast({ msg: keptMessage });
    });
    kept.current = undefined;
    const isEmpty = reply?.ret !== undefined && !questions.some(isAnswered);
    const isTaken = succeeded(reply) || (opensWhenEmpty && isEmpty);
    if (isTaken && isHere()) return openReport(set);
    tellHandIn(reply, isHere());
    if (isTaken) return setTaken(set);
    setStep('refused');
    const { handIn } = reply ?? {};
    setProspect(handIn?.mayBeThere ? unsureMessage(handIn) : '试卷还没有提交成功，现在离开将丢失本次作答！');
    if (!isHere()) return;
    setLeaving(false);
    setTestTime(true);
  }

  /** Back to the questions; false where the school has answered before that. */
  async function stay() {
    if (kept.current) {
      // The queue may be trying just now.
      setStep('sending');
      kept.current.rests = true;
      if (!(await kept.current.test.rest())) return false;
      setStep('waiting');
    }
    setLeaving(false);
    setTestTime(true);
    return true;
  }

  /** What rests goes on its way once he leaves, with all that he has answered since. */
  const letGo = useEffectEvent(async () => {
    const held = kept.current;
    // Handed in once more, it goes out behind its photos.
    if (!held?.rests || step === 'uploading') return;
    kept.current = undefined;
    await answering.list.uploaded();
    if (answering.list.held.get().questions === held.questions) held.test.goOn();
    else await submit(() => false);
  });
  useEffect(() => () => void letGo(), []);

  return {
    endlessQuestion,
    /** The clock stands still. */
    isPaused: isAsked,
    isAsking: isAsked && !isLeaving,
    isSending: step === 'uploading' || step === 'sending',
    /** Whether a way leads back to the questions: not while the school may be taking them in. */
    canGoBack: step !== 'sending',
    isLeaving,
    /** What becomes of the answers if he leaves now. */
    prospect,
    ask,
    checkAgain: () => setTestTime(true),
    stay,

    async handIn() {
      const isHere = markVisit();
      setStep('uploading');
      const isWhole = await answering.list.uploaded();
      if (isHere() && (!isWhole || getState().tiku.testTime)) {
        // He chooses the photo anew, or has gone back to his answers while it was on its way.
        setStep(step);
        return setTestTime(true);
      }
      await submit(isHere);
    },

    /** A test is left by handing it in, or without that once it could not be handed in. */
    leave() {
      if (!answering.list.current()) dispatch(back());
      else if (step === 'refused' || step === 'waiting') setLeaving(true);
      else ask();
    },
  };
}

export type TimedTest = ReturnType<typeof useTimedTest>;
