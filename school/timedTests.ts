import { type Asked, type Fields, Refusal } from './asked.ts';
import { kinds, type Question } from './questions.ts';
import { groupsOf, questionItem, typesOf } from './sets.ts';
import { judge, questionOfEntry, recordTry, type Study, studyOf, type Test } from './study.ts';
import { timeText } from './times.ts';

/** At most so many questions, spread evenly over the list. */
export function draw(questions: Question[], count: number) {
  const place = (index: number) => Math.floor((index * count) / questions.length);
  return questions.length <= count ? questions : questions.filter((_, index) => place(index) !== place(index - 1));
}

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
    minutes: Math.max(10, Math.ceil(questions.length * 1.5)),
    start: Date.now(),
    answers: new Map(),
  };
  study.tests.push(test);
  return test;
}

export function testAsked(asked: Asked, field: string) {
  const test = studyOf(asked).tests.find(({ id }) => id === asked.number(field));
  if (!test) throw new Refusal('没有这次测试');
  return test;
}

export function takeAnswers(study: Study, test: Test, save: Fields[]) {
  for (const entry of save) {
    const question = questionOfEntry(Number(entry.id));
    if (!question || !test.questions.includes(question)) throw new Refusal('答案与试卷不符');
    const text = (name: string) => (typeof entry[name] === 'string' ? entry[name] : '');
    const given = { answer: text('ans'), result: text('result'), pictures: text('answer_image_url') };
    test.answers.set(question.id, judge(question, given));
    recordTry(study, question, given);
  }
  test.end = Date.now();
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
    score: test.questions.reduce((sum, { kind }) => sum + kinds[kind].score, 0),
    exam_value: test.score ?? 0,
    right_count: rightIn(test),
    errorcount: test.answers.size - rightIn(test),
  },
});
