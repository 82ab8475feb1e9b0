import { filled, flattenSet, type Resuming, resumeAt } from '../../../components/question/rules';
import { succeeded } from '../../../core/requests';
import { answerQueue, askForQuestions } from '../../../models/answerQueue';
import { currentStudent } from '../../../models/app/currentStudent';
import { noQuestions } from '../../../services/questions';
import { type Load, practiceModes } from './modes';
import type { PracticeParams } from './params';

/** Tells the student something, if he is still there. */
type Say = (msg: string) => void;

async function ask(load: Load, params: PracticeParams) {
  const { answersAt } = practiceModes[params.typeid];
  const reply = await askForQuestions(() => load(params, currentStudent()), answersAt?.(params) ?? 'practice');
  if (succeeded(reply)) return reply.data ?? noQuestions;
  console.log('暂无试题数据', reply?.msg);
}

/** The set by knowledge point; where it is empty, why is said, and none is given if another can take its place. */
async function askByKnowledge(params: PracticeParams, say: Say) {
  const { byKnowledge } = practiceModes[params.typeid];
  if (!byKnowledge) return;
  try {
    const set = await ask(byKnowledge.load, params);
    if (set?.testset.length) return set;
    if (byKnowledge.empty) say(byKnowledge.empty);
    return byKnowledge.only ? set : undefined;
  } catch (error) {
    console.log(error);
    say(byKnowledge.failed);
  }
}

/**
 * The questions of a practice with the place at which to go on, once the answers given before have reached the school.
 * Nothing when they cannot be had.
 */
export async function loadPractice(params: PracticeParams, isByKnowledge: boolean, say: Say) {
  const { load, byKnowledge, recites, resuming = 'last', resumed = [] } = practiceModes[params.typeid];
  await answerQueue.flush();
  let set = isByKnowledge ? await askByKnowledge(params, say) : undefined;
  if (!set && load && !(isByKnowledge && byKnowledge?.only)) set = await ask(load, params);
  if (!set) return;

  const marker: Resuming = isByKnowledge ? 'knowledge_last' : resuming;
  const questions = flattenSet(set.testset, { isParsing: recites });
  const message = resumed[isByKnowledge ? 1 : 0];
  if (message && filled(set[`${marker}_testtype`]) && filled(set[`${marker}_test`])) say(message);
  return { set, questions, index: resumeAt(questions, set, marker) };
}
