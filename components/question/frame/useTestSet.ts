import { useEffect, useEffectEvent } from 'react';
import type { Reply } from '../../../core/requests';
import type { Id } from '../../../services/records';
import { type OnFailure, useLoaded } from '../../loading/useLoaded';
import { flattenSet, placeOfUniqueId, type QuestionSet } from '../rules';
import type { Answering } from './createAnswering';

interface Rules {
  onFailure?: OnFailure;
  /** The `unique_id` of the question to begin with; without it, the first. */
  beginAt?: Id | null;
}

/** Loads the questions of a test or a task, once. Gives how to ask for them again while that has failed. */
export function useTestSet(
  answering: Answering,
  ask: () => Promise<Reply<QuestionSet>>,
  { onFailure, beginAt }: Rules = {},
) {
  const { state, data, reload } = useLoaded(ask, [], { onFailure });
  const start = useEffectEvent((set: QuestionSet) => {
    const questions = flattenSet(set.testset);
    answering.start({ set, questions, index: placeOfUniqueId(questions, beginAt) });
  });
  useEffect(() => {
    if (state === 'loaded') start(data ?? { testset: [] });
  }, [state, data]);
  return state === 'failed' ? reload : undefined;
}
