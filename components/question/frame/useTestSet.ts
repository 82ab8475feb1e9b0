import { useEffect, useEffectEvent } from 'react';
import type { Reply } from '../../../core/requests';
import { useLoaded } from '../../loading/useLoaded';
import { flattenSet, type QuestionSet } from '../rules';
import type { Answering } from './createAnswering';

/** Loads the questions of a test, which is drawn once. Gives how to ask for them again while that has failed. */
export function useTestSet(answering: Answering, ask: () => Promise<Reply<QuestionSet>>) {
  const { state, data, reload } = useLoaded(ask);
  const start = useEffectEvent((set: QuestionSet) => answering.start({ set, questions: flattenSet(set.testset) }));
  useEffect(() => {
    if (state === 'loaded') start(data ?? { testset: [] });
  }, [state, data]);
  return state === 'failed' ? reload : undefined;
}
