import { isDeepStrictEqual } from 'node:util';
import { type Answer, type Asked, type Fields, Refusal } from './asked.ts';
import type { Question } from './questions.ts';
import { groupsOf, questionItem, typesOf } from './sets.ts';
import { judge, ownStudy, questionOfEntry, recordTry, type Study, studyOf, type Test } from './study.ts';
import { timeText } from './times.ts';
import { fullScore } from './wholePapers.ts';

/** The chapter id that stands for a test over several chapters. */
export const syncChapter = 999998;

/** At most so many questions, spread evenly over the list; another `shift` gives others. */
export function draw(questions: Question[], count: number, shift = 0) {
  const place = (index: number) => Math.floor(((index + shift) * count) / questions.length);
  return questions.length <= count ? questions : questions.filter((_, index) => place(index) !== place(index - 1));
}

/** The time for so many questions. */
export const minutesFor = ({ length }: Question[]) => Math.max(10, Math.ceil(length * 1.5));

export function beginTest(
  study: Pick<Study, 'tests' | 'lastTest'>,
  chapter: number,
  questions: Question[],
  paper?: number,
) {
  study.lastTest += 1;
  const test: Test = {
    id: study.lastTest,
    chapter,
    paper,
    questions,
    minutes: minutesFor(questions),
    start: Date.now(),
    answers: new Map(),
  };
  study.tests.push(test);
  return test;
}

export function testAsked(asked: Asked, field: string) {
  const test = ownStudy(asked).tests.find(({ id }) => id === asked.number(field));
  if (!test) throw new Refusal('没有这次测试');
  return test;
}

/** Takes a test off the user's records. The call that names only the test has another way to find its user. */
export const forgetTest =
  (field: string, findStudy = studyOf): Answer =>
  (asked) => {
    const study = findStudy(asked);
    const test = testAsked(asked, field);
    study.tests = study.tests.filter((other) => other !== test);
    return { result: 1 };
  };

export function takeAnswers(study: Study, test: Test, save: Fields[]) {
  for (const entry of save) {
    const question = questionOfEntry(Number(entry.id));
    if (!question || !test.questions.includes(question)) throw new Refusal('答案与试卷不符');
    const text = (name: string) => (typeof entry[name] === 'string' ? entry[name] : '');
    const given = judge(question, { answer: text('ans'), result: text('result'), pictures: text('answer_image_url') });
    // A test that is sent once more, because the reply was lost, counts once.
    if (!isDeepStrictEqual(test.answers.get(question.id), given)) recordTry(study, question, given);
    test.answers.set(question.id, given);
  }
  test.end ??= Date.now();
}

const rightIn = (test: Test) => [...test.answers.values()].filter(({ result }) => result === '1').length;

/** A finished test in figures. */
export const summary = (test: Test) => ({
  id: test.id,
  starttime: timeText(test.start),
  usetime: Math.round(((test.end ?? test.start) - test.start) / 1000),
  test_count: test.questions.length,
  test_value: rightIn(test),
  error_count: test.answers.size - rightIn(test),
});

/** The test's questions with the answers given in it. */
export function testSet(study: Study, test: Test) {
  const items = test.questions.map((question) => questionItem(study, question, test.answers.get(question.id)));
  const testset = groupsOf(items, test.paper !== undefined);
  return {
    testid: test.id,
    testcount: test.questions.length,
    settime: test.minutes,
    chapter_id: test.chapter,
    testset,
    testtype: typesOf(testset),
  };
}

/** A whole paper: the set, and what the paper is worth and was worth to the user. */
export const paperSet = (study: Study, test: Test) => ({
  ...testSet(study, test),
  examinfo: {
    ...summary(test),
    settime: test.minutes,
    chapter_id: test.chapter,
    paper_id: test.paper,
    score: fullScore(test.questions),
    exam_value: test.score ?? 0,
    right_count: rightIn(test),
    errorcount: test.answers.size - rightIn(test),
  },
});
