import type { Answers } from '../asked.ts';
import { paperLists } from '../data/papers.ts';
import { kinds, questionsOf } from '../questions.ts';
import { groupsOf } from '../sets.ts';
import { type Study, studyOf, type Test } from '../study.ts';
import { beginTest, draw, paperSet, takeAnswers, testAsked } from '../timedTests.ts';

/** What a mock test drawn from the whole subject counts as. */
const mockPaper = 0;
const questionsInPaper = 40;

/** A paper's id on the wire holds its subject too. */
const paperOf = (subject: number, paper: number) => subject * 100 + paper;

/** A paper's questions: each paper leaves out others of the subject's. */
const questionsFor = (subject: number, paper: number) =>
  draw(
    questionsOf(subject).filter((_, index) => (index + paper) % 4 !== 0),
    questionsInPaper,
  );

/** The finished tests of a paper, the newest first. */
const taken = (study: Study, paper: number) => study.tests.filter((test) => test.end && test.paper === paper).reverse();

function onlyWrong(study: Study, test: Test) {
  const set = paperSet(study, test);
  const items = set.testset.flatMap(({ testlib }) => testlib).filter(({ test_result }) => test_result === '2');
  return { ...set, testset: groupsOf(items, true) };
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
    if (questions.length === 0) return null;
    return {
      settime: Math.ceil(questions.length * 1.5),
      score: questions.reduce((sum, { kind }) => sum + kinds[kind].score, 0),
      type_config: Object.entries(kinds)
        .map(([kind, { alias, score }]) => ({
          name: `${subject}_${alias}`,
          value: { TEST_COUNT: questions.filter((question) => question.kind === kind).length, TEST_VALUE: score },
        }))
        .filter(({ value }) => value.TEST_COUNT > 0),
    };
  },
  '/app/PaperTest/examPaper': (asked) => {
    const study = studyOf(asked);
    const paper = asked.number('paper_id');
    const questions = questionsFor(Math.floor(paper / 100), paper % 100);
    return paperSet(study, beginTest(study, asked.number('chapter_id'), questions, paper));
  },
  '/app/ExamTest/examTest': (asked) => {
    const study = studyOf(asked);
    const again = asked.optional('exam_id') && testAsked(asked, 'exam_id');
    const questions = again ? again.questions : questionsFor(asked.number('subject_id'), mockPaper);
    return paperSet(study, beginTest(study, mockPaper, questions, mockPaper));
  },
  '/app/ExamTest/examSave': (asked) => {
    const test = testAsked(asked, 'exam_id');
    takeAnswers(studyOf(asked), test, asked.list('save'));
    test.score = asked.number('examvalue');
    return { result: 1 };
  },
  '/app/ExamTest/viewExam': (asked) => paperSet(studyOf(asked), testAsked(asked, 'examtest_id')),
  '/app/ExamTest/viewErrorExam': (asked) => onlyWrong(studyOf(asked), testAsked(asked, 'examtest_id')),
  '/app/ExamTest/examCount': (asked) => {
    const study = studyOf(asked);
    const subject = asked.number('subject_id');
    const list = taken(study, mockPaper).filter(({ questions }) => questions[0]?.chapter.subject === subject);
    return { examlist: list.slice(0, asked.number('examcount')).map((test) => paperSet(study, test).examinfo) };
  },
  '/app/ExamTest/delExamTest': (asked) => {
    const study = studyOf(asked);
    const test = testAsked(asked, 'examtest_id');
    study.tests = study.tests.filter((other) => other !== test);
    return { result: 1 };
  },
  '/app/PaperTest/getPaperTestCount': (asked) => {
    const study = studyOf(asked);
    const list = taken(study, asked.number('paper_id')).slice(0, asked.number('papercount'));
    return { papercount: list.map((test) => paperSet(study, test).examinfo) };
  },
};
