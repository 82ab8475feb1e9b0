import { sameId } from '../../../models/ids';
import type { Id } from '../../../services/records';
import { isAnswered, isRight, partialCredit } from './answering';
import { isAnyOne, isSubjective } from './kinds';
import { groupQuestions, type Section } from './list';
import type { GroupSettings, Question } from './types';
import { exact, filled, points } from './values';

/** The answered questions as a test is handed in: what nobody has judged counts as wrong. */
export const handedIn = (questions: readonly Question[]): Question[] =>
  questions.filter(isAnswered).map((question) => {
    const { test_result } = question;
    const unjudged = test_result === '' || test_result === null || sameId(test_result, 0);
    return unjudged ? { ...question, test_result: '2' } : question;
  });

export const countRight = (questions: readonly Question[]) => handedIn(questions).filter(isRight).length;

/** Right answers in per cent of all questions, whole; 0 for a test without questions. */
export const accuracy = (right: number, count: Id | null | undefined) =>
  points(count) > 0 ? Math.round((right / points(count)) * 100) : 0;

/** Whether a test with points is passed: with 60 per cent of the full score, where there is one. */
export const hasPassed = (score: Id | null | undefined, full: Id | null | undefined) =>
  points(full) > 0 && points(score) / points(full) >= 0.6;

/** An answer as the tests without points send it. */
export interface ChapterTestAnswer {
  qid: Id;
  id: Id;
  ans: string | null | undefined;
  type: string;
  result: string | null | undefined;
  answer_image_url: string | null;
}

export const chapterTestAnswers = (questions: readonly Question[]): ChapterTestAnswer[] =>
  handedIn(questions).map((question) => ({
    qid: question.qid,
    id: question.id,
    ans: question.test_ans,
    type: question.test_type,
    result: question.test_result,
    answer_image_url: question.answer_image_url ?? null,
  }));

/** An answer as the tests with points send it. */
export interface TestRecord {
  id: Id;
  ans: string | null | undefined;
  type: string;
  result: string | null | undefined;
  collect: string | null | undefined;
  answer_image_url: string | null;
}

const testRecord = (question: Question): TestRecord => ({
  id: question.id,
  ans: question.test_ans,
  type: question.test_type,
  result: question.test_result,
  collect: question.test_collect,
  answer_image_url: question.answer_image_url ?? null,
});

function earned(question: Question, group: GroupSettings): number {
  if (isRight(question)) {
    if (!isSubjective(question)) return points(group.type_score);
    return isAnyOne(question) ? 0 : points(question.scoreTextValue);
  }
  if (sameId(question.test_result, 2) && !isSubjective(question)) return partialCredit(question) - points(group.deduct);
  return 0;
}

/** The points of one group, below 0 when more was taken off than earned. */
export const groupScore = ({ group, questions }: Section) =>
  handedIn(questions).reduce((sum, question) => exact(sum + earned(question, group)), 0);

/** A test with points: its score and the answers to hand in. No group takes points off the others. */
export function testScoring(questions: readonly Question[]): { tScore: number; testRecord: TestRecord[] } {
  const answers = handedIn(questions);
  const anyOne = answers.find(
    (question) => isRight(question) && isSubjective(question) && isAnyOne(question) && filled(question.scoreTextValue),
  );
  const tScore = groupQuestions(answers).reduce(
    (sum, section) => exact(sum + Math.max(0, groupScore(section))),
    points(anyOne?.scoreTextValue),
  );
  return { tScore, testRecord: answers.map(testRecord) };
}
