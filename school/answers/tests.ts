/*
 * Runs timed tests over one chapter or over a filtered choice from several. A test starts with
 * beginTest, which is given either freshly drawn questions or those of an earlier test, and goes
 * out through testSet; handIn later takes its answers, and lists and views read it back from
 * study.tests. Tests over several chapters carry syncChapter in place of a chapter id. handIn and
 * finishedTest are exported because the weak-point calls use them as well.
 */
import { type Answers, type Asked, Refusal } from '../asked.ts';
import { chaptersOf, findChapter, kinds, questionsOf } from '../questions.ts';
import { type Study, studyOf } from '../study.ts';
import { beginTest, draw, forgetTest, summary, syncChapter, takeAnswers, testAsked, testSet } from '../timedTests.ts';

export function handIn(asked: Asked) {
  const study = studyOf(asked);
  const test = testAsked(asked, 'chaptertestid');
  takeAnswers(study, test, asked.list('save'));
  return { result: 1 };
}

/**
 * Tests without an end are still open and left out. filter makes a new array, so reverse puts the
 * last entries first without disturbing study.tests.
 */
const handedIn = (study: Study, chapter: number) =>
  study.tests.filter((test) => test.chapter === chapter && test.end).reverse();

/** A finished test to look through, with its figures; the call names the test in this field. */
export const finishedTest = (field: string) => (asked: Asked) => {
  const test = testAsked(asked, field);
  // The summary is spread last, so its value wins where both parts have a field of the same name.
  return { ...testSet(studyOf(asked), test), ...summary(test) };
};

/** The questions that the filters of a synchronised test leave. */
function matching(asked: Asked, study: Study) {
  // Empty parts must go before the conversion: a missing chapterSet splits into one empty string,
  // which Number would turn into chapter 0, and the list would then no longer count as "no
  // filter".
  const chapters = asked.optional('chapterSet').split(',').filter(Boolean).map(Number);
  const does = asked.optional('test_does');
  const level = asked.optional('test_level');
  const alias = asked.optional('alias_id');
  return questionsOf(asked.number('subject_id')).filter((question) => {
    // A question never tried and one with an empty result both count as '0', so test_does '0'
    // finds them.
    const result = study.tries.get(question.id)?.result || '0';
    // The level of the first point, less one and held between 1 and 3: levels 1 and 2 give 1,
    // level 3 gives 2, level 4 and above give 3. A question without points gives 1.
    const difficulty = Math.min(3, Math.max(1, (question.points[0]?.level ?? 1) - 1));
    return (
      (chapters.length === 0 || chapters.includes(question.chapter.id)) &&
      (does === '' || does === result) &&
      (level === '' || Number(level) === difficulty) &&
      (alias === '' || alias === '0' || alias === kinds[question.kind].alias)
    );
  });
}

/** Timed tests over a chapter or over several. */
export const tests: Answers = {
  '/app/ChapterTest/chapterTest': (asked) => {
    const study = studyOf(asked);
    if (asked.optional('testid')) {
      const test = testAsked(asked, 'testid');
      // Repeating a test begins a new one with the same questions and chapter; the earlier test is
      // only read here.
      return testSet(study, beginTest(study, test.chapter, test.questions));
    }
    const chapter = findChapter(asked.number('chapter_id'));
    if (!chapter) throw new Refusal('没有这个章节');
    return testSet(study, beginTest(study, chapter.id, draw(chapter.questions, 15)));
  },
  '/app/ChapterTest/chapterTestSave': handIn,
  '/app/ChapterTest/chapterTestList': (asked) => {
    // The list is already reversed, so test_number keeps the entries nearest the end of
    // study.tests.
    const list = handedIn(studyOf(asked), asked.number('chapter_id')).slice(0, asked.number('test_number'));
    // A chapter without finished tests gives an empty string in place of an empty array.
    return { testlist: list.length > 0 ? list.map(summary) : '' };
  },
  '/app/ChapterTest/viewChapterTest': finishedTest('testid'),
  '/app/ChapterTest/delChapterTest': forgetTest('chaptertest_id'),

  '/app/SyncTest/getChapters': (asked) =>
    (chaptersOf[asked.number('subject_id')] ?? []).map(({ id, name }) => ({ id, chapter_name: name })),
  '/app/SyncTest/getTestAlias': (asked) => {
    // The Set compares objects by identity, so duplicates have to go while these are still the
    // shared entries of kinds; the fresh objects built on the next line would all count as
    // different.
    const used = new Set(questionsOf(asked.number('subject_id')).map(({ kind }) => kinds[kind]));
    return [...used].map(({ alias, name }) => ({ alias_id: alias, alias_name: name }));
  },
  '/app/SyncTest/syncTest': (asked) => {
    const study = studyOf(asked);
    if (asked.optional('testid')) {
      const test = testAsked(asked, 'testid');
      return testSet(study, beginTest(study, syncChapter, test.questions));
    }
    // The same filters serve the preliminary question and the real start, so the count announced
    // first matches what is drawn from later, unless the student's results change in between.
    const questions = matching(asked, study);
    // With 8 matches and a test_count of 10, the preliminary call answers status false and 8, and
    // no test is begun.
    const count = asked.number('test_count');
    // The set-up screen first asks whether enough questions match.
    if (!asked.optional('chapter_id')) return { status: questions.length >= count, test_count: questions.length };
    // chapter_id only signals that the test should start; the chapters themselves come from
    // chapterSet.
    return testSet(study, beginTest(study, syncChapter, draw(questions, count)));
  },
};
