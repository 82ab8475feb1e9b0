/*
 * Makes up the past of a student who has studied for weeks, by replaying it into a new study.
 * `earlierStudy` first practises whole chapters, then takes the tests of the table in turn, and
 * last sets what the replay should not decide: the current test, the last chapter and the study
 * times. Right and wrong answers follow from a question's position, and times are counted back
 * from now.
 */
import { homeworkOf } from './courses/lessons.ts';
import { minutesBefore } from './data/studyReport.ts';
import { newTimes } from './days.ts';
import { type Chapter, chaptersOf, findChapter, type Question, questionsOf } from './questions.ts';
import { specialPlaces } from './special.ts';
import { entryOf, type Given, newStudy, recordTry, type Study } from './study.ts';
import { beginTest, draw, syncChapter } from './timedTests.ts';
import { fullScore, mockPaper, paperOf, questionsFor } from './wholePapers.ts';

const day = 86_400_000;

/**
 * A question without options gets a sentence as its wrong answer. With options the wrong answer is
 * A, or B where A is right. Right answers get real line breaks for `<br>`, as if typed.
 */
function answerTo({ answer, options }: Question, isRight: boolean): Given {
  const wrong = options.length > 0 ? (answer === 'A' ? 'B' : 'A') : '这道题还没有想清楚。';
  const right = answer.replaceAll('<br>', '\n');
  return { answer: isRight ? right : wrong, result: isRight ? '1' : '2', pictures: '' };
}

/** Practises a chapter and gets every `wrongEach`th question wrong. */
function practise(study: Study, { questions }: Chapter, daysAgo: number, wrongEach: number) {
  const time = Date.now() - daysAgo * day;
  for (const [index, question] of questions.entries()) {
    // With `wrongEach` 4 the questions at 1, 5, 9 and so on are wrong. It must be at least 2: with
    // 1 the remainder is always 0 and nothing is wrong.
    const given = answerTo(question, index % wrongEach !== 1);
    recordTry(study, question, given, time);
    study.answers.set(question.id, given);
    if (given.result === '2') {
      // The size is read before the new tag is added, so the tags run 1, 2, 3, 1 and so on.
      study.tags.set(question.id, `${1 + (study.tags.size % 3)}`);
      const note = { type: 1, about: question.id, text: '这里容易看错，先弄清题目问的是什么。', source: '', time };
      study.notes.push({ id: study.notes.length + 1, ...note });
    }
    const places = [question.chapter.id, question.section?.id, ...specialPlaces(question)];
    // Later questions overwrite earlier ones, so each place ends up at the last question practised
    // there.
    for (const place of places) study.places.set(`${place}`, entryOf(question));
  }
}

/** A test taken: the days since, the minutes it took, the share of its questions answered wrong, which test it was. */
type Taken = [
  daysAgo: number,
  minutes: number,
  wrong: number,
  test: { chapter: number; paper?: number; lesson?: number },
];

const sync = { chapter: syncChapter };
const mock = { chapter: 0, paper: mockPaper };
const paper = (chapter: number, id: number) => ({ chapter, paper: paperOf(31, id) });
const homework = { chapter: 0, lesson: 5101 };
const stageTest = (id: number) => paper(8501, id);

/**
 * The first row reads: 40 days ago, in 48 minutes, 60% wrong. A row's position also counts, as
 * `take` uses it to draw questions, spread the errors and shift the start; inserting a row changes
 * those after it.
 */
const tests: Taken[] = [
  [40, 48, 0.6, { chapter: 0, paper: paperOf(31, 61) }],
  [34, 18, 0.6, sync],
  [31, 21, 0.5, sync],
  [30, 55, 0.5, paper(8201, 22)],
  [28, 19, 0.55, sync],
  [26, 61, 0.5, mock],
  [24, 17, 0.45, sync],
  [22, 14, 0.5, { chapter: 3101 }],
  [21, 20, 0.4, sync],
  [20, 12, 0.4, homework],
  [19, 58, 0.45, mock],
  [17, 16, 0.4, sync],
  [15, 57, 0.45, paper(8101, 11)],
  [14, 18, 0.35, sync],
  [12, 15, 0.3, sync],
  [11, 9, 0.2, homework],
  [10, 54, 0.3, mock],
  [9, 14, 0.3, sync],
  [9, 11, 0.2, { chapter: 3101 }],
  [8, 52, 0.2, paper(8201, 21)],
  [6, 15, 0.2, sync],
  [4, 13, 0.25, sync],
  [3, 50, 0.2, paper(8101, 11)],
  [2, 12, 0.1, sync],
  [1, 53, 0.15, { chapter: 0, paper: paperOf(31, 62) }],
  [10, 13, 0, { chapter: 0, lesson: 5102 }],
  [9, 49, 0.2, stageTest(71)],
  [8, 58, 0.6, stageTest(72)],
  [7, 44, 0.5, stageTest(73)],
];

function take(study: Study, [daysAgo, minutes, wrong, { lesson, ...test }]: Taken, place: number) {
  // Where no chapter is found, the questions of the whole subject 31 are drawn from.
  const among = findChapter(test.chapter)?.questions ?? questionsOf(31);
  const drawn = lesson ? homeworkOf(lesson) : draw(among, 15, place);
  // A paper takes precedence over what was drawn. `questionsFor` wants the number within the
  // subject: 3171 % 100 is 71.
  const questions = test.paper === undefined ? drawn : questionsFor(31, test.paper % 100);
  const done = beginTest(study, test.chapter, questions, test.paper);
  done.lesson = lesson;
  // Each place moves the start back by another 29 minutes, which keeps tests of the same day
  // apart, such as the two of 9 days ago.
  done.start = Date.now() - daysAgo * day - place * 1_740_000;
  done.end = done.start + minutes * 60_000;
  for (const [index, question] of questions.entries()) {
    // Steps of 7 visit all 20 remainders before one repeats, so errors are scattered. A share of
    // 0.6 makes the remainders 0 to 11 wrong, 12 in 20 questions; a share of 0 makes none wrong.
    done.answers.set(question.id, answerTo(question, (index * 7 + place) % 20 >= wrong * 20));
  }
  done.score = fullScore(questions.filter(({ id }) => done.answers.get(id)?.result === '1'));
}

/** What a student has done who came weeks ago: much in subject 31, a little in 32, nothing yet in 33. */
export function earlierStudy() {
  const study = newStudy();
  // Subject 31 must have at least two chapters; the cast hides it from the compiler if it hasn't.
  const [first, second] = chaptersOf[31] as [Chapter, Chapter];
  practise(study, first, 13, 4);
  practise(study, second, 5, 7);
  for (const chapter of chaptersOf[32] ?? []) practise(study, chapter, 3, 4);
  for (const [place, test] of tests.entries()) take(study, test, place);
  // All the tests above are over, so none may be left as the one under way.
  study.current = undefined;
  study.lastChapters.set(second.subject, second.id);
  // The minutes come from the table alone; the lengths of the tests above aren't added to them.
  study.times = newTimes(minutesBefore.practice);
  return study;
}
