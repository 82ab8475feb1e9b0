/*
 * Offers whole papers and mock exams: lists and settings first, then a test begun from a paper's
 * questions, handed in with a score and viewed again. A test lives in the user's `Study`;
 * `beginTest` starts it, `testAsked` finds it by the id in the request, and `paperSet` shapes it
 * for the reply. Lists of past tests use the `examinfo` part of that same shape.
 */
import type { Answers, Asked } from '../asked.ts';
import { paperLists } from '../data/papers.ts';
import { kinds, type Question, questionsOf } from '../questions.ts';
import { groupsOf } from '../sets.ts';
import { type Study, studyOf, type Test } from '../study.ts';
import { beginTest, forgetTest, minutesFor, paperSet, takeAnswers, testAsked } from '../timedTests.ts';
import { fullScore, mockPaper, mocksOf, paperOf, questionsFor, subjectOfPaper, taken } from '../wholePapers.ts';

/**
 * Takes the groups apart, keeps the entries whose result is '2', the mark for wrong, and groups
 * them again. All else, `examinfo` included, still describes the whole test.
 */
function onlyWrong(study: Study, test: Test) {
  const set = paperSet(study, test);
  const items = set.testset.flatMap(({ testlib }) => testlib).filter(({ test_result }) => test_result === '2');
  return { ...set, testset: groupsOf(items, true) };
}

/**
 * Questions are matched by the alias of their kind, so kinds that shared an alias would be counted
 * together. The name joins subject and alias: subject 7 with alias 3 gives `7_3`.
 */
function part(questions: Question[], subject: number, { alias, score }: (typeof kinds)[keyof typeof kinds]) {
  const count = questions.filter(({ kind }) => kinds[kind].alias === alias).length;
  return { name: `${subject}_${alias}`, value: { TEST_COUNT: count, TEST_VALUE: score } };
}

export function beginPaper(asked: Asked) {
  const study = studyOf(asked);
  const paper = asked.number('paper_id');
  // The last two digits of the paper id are its number within the subject, so an id ending in 03
  // asks for 3.
  const questions = questionsFor(subjectOfPaper(paper), paper % 100);
  return paperSet(study, beginTest(study, asked.number('chapter_id'), questions, paper));
}

/** A paper that is marked by the share of right answers has no score. */
export function handInPaper(asked: Asked, score?: number) {
  const test = testAsked(asked, 'exam_id');
  takeAnswers(studyOf(asked), test, asked.list('save'));
  // Without a score this sets undefined, which also clears one from an earlier hand-in.
  test.score = score;
  return { result: 1 };
}

/** Whole papers, scored by points. */
export const papers: Answers = {
  '/app/ExamTest/getForecastOrPass': (asked) => {
    const study = studyOf(asked);
    const subject = asked.number('subject_id');
    if (questionsOf(subject).length === 0) return [];
    return paperLists[asked.number('type')]?.map((group) => ({
      id: group.id,
      chapter_name: group.name,
      papers: group.papers.map(({ id, name, announced }) => {
        // Only the first entry that `taken` returns is shown. If there is none, `result` stays
        // undefined, `has_done` is 0 and the other result fields are empty text.
        const [last] = taken(study, paperOf(subject, id));
        const result = last && paperSet(study, last).examinfo;
        return {
          id: paperOf(subject, id),
          chapter_id: group.id,
          paper_name: name,
          isview: announced ? 1 : 0,
          has_done: result ? 1 : 0,
          exam_value: result?.exam_value ?? '',
          score: result?.score ?? '',
          exam_test_id: result?.id ?? '',
        };
      }),
    }));
  },
  '/app/PaperTest/getPaperConfig': (asked) => {
    const subject = asked.number('subject_id');
    const questions = questionsFor(subject, mockPaper);
    // A subject without mock questions is answered with null, not with a configuration full of
    // zeros.
    if (questions.length === 0) return null;
    return {
      settime: minutesFor(questions),
      score: fullScore(questions),
      type_config: Object.values(kinds)
        .map((kind) => part(questions, subject, kind))
        .filter(({ value }) => value.TEST_COUNT > 0),
    };
  },
  '/app/PaperTest/examPaper': beginPaper,
  '/app/ExamTest/examTest': (asked) => {
    const study = studyOf(asked);
    // With an `exam_id` the questions of that earlier test are used again, but `beginTest` still
    // starts a new test, so the old result is not written over here.
    const again = asked.optional('exam_id') && testAsked(asked, 'exam_id');
    const questions = again ? again.questions : questionsFor(asked.number('subject_id'), mockPaper);
    return paperSet(study, beginTest(study, mockPaper, questions, mockPaper));
  },
  '/app/ExamTest/examSave': (asked) => handInPaper(asked, asked.number('examvalue')),
  '/app/ExamTest/viewExam': (asked) => paperSet(studyOf(asked), testAsked(asked, 'examtest_id')),
  '/app/ExamTest/viewErrorExam': (asked) => onlyWrong(studyOf(asked), testAsked(asked, 'examtest_id')),
  '/app/ExamTest/examCount': (asked) => {
    const study = studyOf(asked);
    // Cutting the list before `paperSet` runs means that only the tests to be shown are built.
    const list = mocksOf(study, asked.number('subject_id')).slice(0, asked.number('examcount'));
    return { examlist: list.map((test) => paperSet(study, test).examinfo) };
  },
  '/app/ExamTest/delExamTest': forgetTest('examtest_id'),
  '/app/PaperTest/getPaperTestCount': (asked) => {
    const study = studyOf(asked);
    const list = taken(study, asked.number('paper_id')).slice(0, asked.number('papercount'));
    return { papercount: list.map((test) => paperSet(study, test).examinfo) };
  },
};
