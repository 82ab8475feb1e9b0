import type { Question } from '../../services/questions';
import type { Id } from '../../services/records';
import { sameId } from '../ids';
import type { calls } from './calls';

/**
 * Where the school shows an answer again. All practice shares its answers; each task and the atlas have their own. Lists
 * for review show the last answer that was judged, wherever it was given.
 */
export type Place = 'practice' | 'atlas' | 'review' | `task ${Id}`;

/** What was given of a question; the fields that it says nothing about are missing. */
interface Mark {
  question: unknown;
  place?: Place;
  answer?: Pick<Question, 'test_ans' | 'test_result' | 'answer_image_url'>;
  test_collect?: '1' | '0';
  error_tag?: string;
}

type Fields = Record<string, unknown>;

const text = (value: unknown) => (value === undefined || value === null ? '' : String(value));

/** An answer without a word, a letter or a photo is none, and has no result. */
const answer = (given: unknown, result: unknown, photos: unknown) => ({
  test_ans: text(given),
  test_result: text(given) || text(photos) ? text(result) : '',
  answer_image_url: photos === undefined ? undefined : text(photos),
});

const inPractice = ({ qid, testanswer, result, answer_image_url, answerImageUrl }: Fields): Mark => ({
  question: qid,
  place: 'practice',
  answer: answer(testanswer, result, answer_image_url ?? answerImageUrl),
});
const elsewhere =
  (placeOf?: (fields: Fields) => Place) =>
  (fields: Fields): Mark => ({
    question: fields.question_id,
    place: placeOf?.(fields),
    answer: answer(fields.test_answer, fields.test_result, fields.answer_image_url ?? fields.answerImageUrl),
  });
const inTask = elsewhere(({ task_id }) => `task ${task_id as Id}`);
/** These questions begin anew each time. */
const inReview = elsewhere();

const star = (question: unknown, isCollected: boolean): Mark => ({ question, test_collect: isCollected ? '1' : '0' });

type Calls = typeof calls;
/** The calls that save something about a question. */
type AboutQuestion = { [Name in keyof Calls]: Calls[Name] extends { subject: 'question' } ? Name : never }[keyof Calls];

/** What a call says of a question, by its row. */
const marks: Record<AboutQuestion, (fields: Fields) => Mark> = {
  chapterSave: inPractice,
  submitOftenErrorTestSave: inPractice,
  userTaskSaveBaseChapterTask: inTask,
  UserTaskSaveErrorQuestionTask: inTask,
  UserTaskSaveSimilarQuestionTask: inTask,
  saveOffenErrorAndConsolidateTask: inTask,
  saveKnowledgeQuestion: elsewhere(() => 'atlas'),
  myErrorSaveResult: inReview,
  myCollectSaveCollectQuestion: inReview,
  lessonKnowledgeTestSave: inPractice,
  lessonStar: ({ qid, testanswer }) => star(qid, sameId(testanswer as Id, 1)),
  star: ({ question_id, isCollected }) => star(question_id, !!isCollected),
  saveErrorTag: ({ question_id, tag_set }) => ({ question: question_id, error_tag: text(tag_set) }),
};

/** What a student has given, as the queue keeps it. */
export interface Given {
  call: string;
  fields: Fields;
}

const isShown = ({ place, answer }: Mark, at: Place | undefined) =>
  at === 'review' ? !!answer?.test_result : !!at && place === at;

function markQuestion(question: Question, mark: Mark, at: Place | undefined): Question {
  const { answer, test_collect, error_tag } = mark;
  // Tags are kept under the id of the entry where a set leaves out the question's own.
  const id = error_tag === undefined ? question.qid : (question.qid ?? question.id);
  if (!sameId(id, mark.question as Id)) return question;
  if (test_collect) return { ...question, test_collect };
  // A set without the field offers no tags.
  if (error_tag !== undefined) return question.error_tag === undefined ? question : { ...question, error_tag };
  if (!answer || !isShown(mark, at)) return question;
  return { ...question, ...answer, answer_image_url: answer.answer_image_url ?? question.answer_image_url };
}

/** By the question that they are about: there may be hundreds of either. */
function marksIn(given: readonly Given[]) {
  const found = new Map<string, Mark[]>();
  for (const { call, fields } of given) {
    const mark = marks[call as keyof typeof marks]?.(fields);
    if (mark) found.set(String(mark.question), [...(found.get(String(mark.question)) ?? []), mark]);
  }
  return found;
}

const isQuestion = (record: object): record is Question => 'test_type' in record;

/**
 * The questions of a reply, wherever they stand in it, with what was given since, of which the newest comes last, and with
 * the student to whom they belong.
 */
export function layOver<T>(data: T, given: readonly Given[], at?: Place, student?: Id): T {
  const found = marksIn(given);
  const owner = student === undefined ? {} : { student };
  const renew = (part: unknown): unknown => {
    if (!part || typeof part !== 'object') return part;
    if (Array.isArray(part)) return part.map(renew);
    if (!isQuestion(part)) {
      return Object.fromEntries(Object.entries(part).map(([name, value]) => [name, renew(value)]));
    }
    const own = found.get(String(part.qid ?? part.id)) ?? [];
    return own.reduce<Question>((question, mark) => markQuestion(question, mark, at), { ...part, ...owner });
  };
  return found.size > 0 || student !== undefined ? (renew(data) as T) : data;
}
