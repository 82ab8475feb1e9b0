import { useState } from 'react';
import { reasonOf, showToast } from '../../../core/messages';
import { back } from '../../../core/navigation';
import { dispatch, useSelector } from '../../../core/store';
import type { Answering } from './createAnswering';

const setTestTime = (testTime: boolean) => dispatch({ type: 'tiku/updateState', payload: { testTime } });

/**
 * The end of a timed test. The student is asked to hand in as long as `testTime` is false: that is what the clock sets
 * when the time is used up, and it comes again until he does. `handIn` sends the answers and opens the report, or gives
 * why the school has not taken them: then they stay, to be handed in again.
 */
export function useTimedTest(answering: Answering, handIn: () => Promise<string | undefined>) {
  const isAsking = useSelector((state) => !state.tiku.testTime);
  const [state, setState] = useState<'sending' | 'failed'>();
  const [isLeaving, setLeaving] = useState(false);
  const ask = () => setTestTime(false);

  return {
    isAsking,
    isSending: state === 'sending',
    isLeaving,
    ask,
    checkAgain: () => setTestTime(true),
    stay: () => setLeaving(false),

    async handIn() {
      setState('sending');
      const failure = await handIn().catch((error) => reasonOf(undefined, error));
      if (failure === undefined) return;
      showToast({ msg: `试卷提交失败${failure}` });
      setState('failed');
      setTestTime(true);
    },

    /** A test is left by handing it in, or without that once it could not be handed in. */
    leave() {
      if (!answering.list.current()) dispatch(back());
      else if (state === 'failed') setLeaving(true);
      else ask();
    },
  };
}

export type TimedTest = ReturnType<typeof useTimedTest>;
