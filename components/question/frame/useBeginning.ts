import { useEffect } from 'react';
import { mapData, type Reply } from '../../../core/requests';
import { askForQuestions, type Place } from '../../../models/answerQueue';
import { noQuestions } from '../../../services/questions';
import type { Id } from '../../../services/records';
import { type Keys, type OnFailure, useLoaded } from '../../loading/useLoaded';
import { flattenSet, placeOfUniqueId, type QuestionSet } from '../rules';
import type { Answering, Loaded } from './createAnswering';

/** Questions as a reply; none: that they could not be had. */
export const found = (loaded: Loaded | undefined): Reply<Loaded> => loaded && { ret: 200, data: loaded };

/** A reply with what is made of its questions, also of none. */
export const mapSet = <T>(reply: Reply<QuestionSet>, map: (set: QuestionSet) => T) =>
  mapData(reply && { ...reply, data: reply.data ?? noQuestions }, map);

/**
 * Loads a screen's questions, anew when one of the keys changes, and begins with them. Gives how to ask for them again
 * while that has failed.
 */
export function useBeginning(
  answering: Answering,
  ask: () => Promise<Reply<Loaded>>,
  keys?: Keys,
  onFailure?: OnFailure,
) {
  const { state, data, reload } = useLoaded(ask, keys, { onFailure });
  useEffect(() => {
    if (data) answering.start(data);
  }, [answering, data]);
  return state === 'failed' ? reload : undefined;
}

interface Rules {
  onFailure?: OnFailure;
  /** The `unique_id` of the question to begin with; without it, the first. */
  beginAt?: Id | null;
  /** Where the school shows its answers again; a test begins without any. */
  answersAt?: Place;
}

/** The same for the questions of a test or a task, as the school gives them. */
export function useTestSet(
  answering: Answering,
  ask: () => Promise<Reply<QuestionSet>>,
  { onFailure, beginAt, answersAt }: Rules = {},
) {
  async function load() {
    return mapSet(await askForQuestions(ask, answersAt), (set) => {
      const questions = flattenSet(set.testset);
      return { set, questions, index: placeOfUniqueId(questions, beginAt) };
    });
  }
  return useBeginning(answering, load, [], onFailure);
}
