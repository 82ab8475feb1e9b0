import { type Answers, type Asked, Refusal } from '../asked.ts';
import { homeworkTaken, pointsOfHomework } from '../courses/homework.ts';
import { placeAsked } from '../courses/lessons.ts';
import { dailyTest, dayOfChapter } from '../dailyPractice.ts';
import { dayOf } from '../days.ts';
import { isMastered, isRightNow, pointsIn, questionsOn } from '../mastery.ts';
import { type Point, pointsOf } from '../questions.ts';
import { type Study, studyOf, type Test } from '../study.ts';
import { beginTest, testSet } from '../timedTests.ts';
import { explained } from './notes.ts';
import { finishedTest, handIn } from './tests.ts';

/** What showed the points to be weak: the homework of a lesson, or a day's practice. */
interface Work {
  id: number;
  name: string;
  test: Test;
  points: Point[];
}

function homework(asked: Asked, id: number): Work {
  const { lesson } = placeAsked(asked, id);
  const test = homeworkTaken(studyOf(asked), id).at(-1);
  if (!test) throw new Refusal('请先完成课后作业');
  return { id, name: lesson.name, test, points: pointsOfHomework(id, test.questions) };
}

function dayOfPractice(asked: Asked, id: number): Work {
  const test = dailyTest(asked, id);
  if (!test.end) throw new Refusal('请先完成当日练习');
  return { id, name: `${dayOf(dayOfChapter(test.chapter))} 每日一练`, test, points: pointsIn(test) };
}

/** A weak point has an id of its own, which tells the work and the point's place in the subject. */
const perWork = 100;
const idOf = (work: Work, point: Point) => work.id * perWork + pointsOf(point.chapter.subject).indexOf(point);

function listOf(study: Study, work: Work) {
  const knowledge_info = work.points.map((point) => ({
    id: idOf(work, point),
    knowledge_id: point.id,
    knowledge_name: point.name,
    knowledge_desc: point.text,
    knowledge_video: explained[point.level]?.video_url ?? '',
    knwoledge_weight: point.examRate,
    lesson_id: work.id,
    lesson_name: work.name,
    chaptertest_id: work.test.id,
    question_count: questionsOn(point).length,
    is_pass: isMastered(study, work.test, point) ? 1 : 0,
  }));
  const passCount = knowledge_info.filter(({ is_pass }) => is_pass).length;
  return { knowledge_info, passCount, totalCount: knowledge_info.length };
}

/** Questions on a point, first of all those that the work has left wrong. */
function questionsFor(study: Study, { test }: Work, point: Point, count: number) {
  const isWrong = (question: Test['questions'][number]) =>
    test.questions.includes(question) && !isRightNow(study, test, question);
  return questionsOn(point)
    .sort((one, other) => Number(isWrong(other)) - Number(isWrong(one)))
    .slice(0, count);
}

/** The calls are the same for both kinds of work; only two fields have other names. */
const callsFor = (path: string, workField: string, pointField: string, find: typeof homework): Answers => ({
  [`${path}/knowledge`]: (asked) => listOf(studyOf(asked), find(asked, asked.number(workField))),
  [`${path}/test`]: (asked) => {
    const study = studyOf(asked);
    const id = asked.number(pointField);
    const work = find(asked, Math.floor(id / perWork));
    const point = work.points.find((each) => idOf(work, each) === id);
    const questions = point ? questionsFor(study, work, point, asked.number('test_count')) : [];
    if (questions.length === 0) throw new Refusal('该知识点暂无试题');
    return testSet(study, beginTest(study, 0, questions));
  },
  [`${path}/testSave`]: (asked) => {
    asked.number(pointField);
    return handIn(asked);
  },
  [`${path}/viewTest`]: finishedTest('testid'),
});

/** The points that a student has not mastered, and the tests that make up for them. */
export const weakPoints: Answers = {
  ...callsFor('/app/ShortBoard', 'lesson_id', 'lesson_knowledge_id', homework),
  ...callsFor('/app/EveryDay/EveryDayShortBoard', 'chaptertest_id', 'chaptertest_knowledge_id', dayOfPractice),
};
