/*
 * Reports on the tasks of one day and on a whole plan. Both collect answers with answersOn, as
 * maps from question id to the answer given, and draw points and right rates from them. The day's
 * report also changes state: asking for it finishes the summary task. The plan's report looks back
 * over the days so far for answers, but over all its days for the tests.
 */
import { type Answers, Refusal } from '../asked.ts';
import { paperLists } from '../data/papers.ts';
import { chapterPractice, daySummary } from '../data/tasks.ts';
import { dayOf, daysFrom, today } from '../days.ts';
import { chaptersOf, findQuestion, type Point } from '../questions.ts';
import { type Given, type Study, studyOf } from '../study.ts';
import { answersOn, isDayDone, isFinished } from '../taskProgress.ts';
import { bookOfTask, lastDay, taskAsked, taskBookOf, tasksOn } from '../tasks.ts';

/**
 * An empty whole gives 0 instead of NaN; 2 of 3 gives 67.
 */
const percent = (part: number, whole: number) => (whole > 0 ? Math.round((part / whole) * 100) : 0);
const progress = (done: number, total: number) => ({ done, total, rate: percent(done, total) });

/**
 * An answer whose result is neither right nor wrong still counts in the whole and so lowers the
 * rate.
 */
const rightRate = (answers: Given[]) => percent(answers.filter(({ result }) => result === '1').length, answers.length);

/** The knowledge points met in some answers, each with the answers given there. */
function pointsIn(answers: Map<number, Given>) {
  // An answer to a question with two points is listed under both. An id that finds no question
  // adds nothing.
  const met = new Map<Point, Given[]>();
  for (const [id, given] of answers) {
    for (const point of findQuestion(id)?.points ?? []) met.set(point, [...(met.get(point) ?? []), given]);
  }
  return met;
}

/** How many papers of a list the student has taken; their ids begin with the subject. */
function papersTaken(study: Study, subject: number, list: number) {
  const papers = (paperLists[list] ?? []).flatMap((group) => group.papers);
  // Subject 31 and id 5 make paper 3105. The papers are filtered, not the tests, so a paper taken
  // twice counts once; a test that has not ended does not count.
  const taken = papers.filter(({ id }) => study.tests.some((test) => test.end && test.paper === subject * 100 + id));
  return progress(taken.length, papers.length);
}

/**
 * The learning time of a day is reckoned, not measured: 10 answers make 480 seconds.
 */
const secondsForQuestion = 48;

/** What came of the tasks: on one day, and in all. */
export const taskReports: Answers = {
  '/app/Intelligent/UserTask/getKnowledgeReport': (asked) => {
    const study = studyOf(asked);
    const task = taskAsked(asked);
    if (task.kind !== daySummary) throw new Refusal('没有这个任务');
    const book = bookOfTask(asked);
    const answers = answersOn(study, book, task.day);
    // This comes before the task is marked as finished, so a day without answers leaves its
    // summary open.
    if (answers.size === 0) throw new Refusal('您今日还未答题，请您去答题');
    const points = pointsIn(answers);
    // The ids stay with the answers because the number of wrong tries is looked up by id. Without
    // a record the id itself gives a number from 1 to 3, the same at each request: id 7 gives 2.
    const wrong = [...answers].filter(([, { result }]) => result === '2');
    // Of the time before the first day it is only known that a question was wrong, not how often.
    const times = wrong.map(([id]) => study.tries.get(id)?.wrong ?? 1 + (id % 3));
    // No questions are answered in this task; seeing the report is what completes it.
    task.isFinished = true;
    // Only points under 60 are listed, the weakest first; one at exactly 60 is left out.
    return {
      learn_data: {
        learn_time_second: answers.size * secondsForQuestion,
        new_knowledge_count: points.size,
        new_total_count: answers.size,
        new_right_rate: rightRate([...answers.values()]),
      },
      error_data: {
        total: wrong.length,
        twice: times.filter((count) => count === 2).length,
        above_twice: times.filter((count) => count > 2).length,
      },
      knowledge_rate: [...points]
        .map(([{ id, name }, given]) => ({ knowledge_id: id, knowledge_name: name, rate: rightRate(given) }))
        .filter(({ rate }) => rate < 60)
        .sort((one, other) => one.rate - other.rate),
    };
  },

  '/app/Intelligent/UserTask/getReport': (asked) => {
    const study = studyOf(asked);
    const book = taskBookOf(asked);
    const { plan, subject } = book;
    if (!plan) return null;
    // The days stop at today while the plan runs, and at its last day afterwards, so days ahead do
    // not show up as empty ones.
    const days = daysFrom(plan.firstDay, Math.min(today(), lastDay(plan)));
    const answers = days.map((day) => ({ task_date: dayOf(day), given: answersOn(study, book, day) }));
    // The map keeps one answer for each question, the one from the latest day, so a question met
    // on two days is not counted twice.
    const all = new Map(answers.flatMap(({ given }) => [...given]));
    // Unlike the answers, the tasks are taken from days ahead too, so the total of tests is that
    // of the whole plan.
    const tasks = daysFrom(plan.firstDay, lastDay(plan)).flatMap((day) => tasksOn(study, book, day));
    const exams = tasks.filter(({ kind }) => kind.isTest);
    const practised = tasks.filter(({ kind }) => kind === chapterPractice).flatMap((task) => [...task.answers]);
    const points = (chaptersOf[subject] ?? []).flatMap((chapter) => chapter.points);
    // Spreading false adds nothing, so a field that does not suit the plan's type is absent rather
    // than empty.
    return {
      task_name: plan.name,
      clock_in_data: progress(days.filter((day) => isDayDone(study, book, day)).length, plan.days),
      knowledge_data: progress(pointsIn(all).size, points.length),
      // A sprint has no chapter practice, a steady plan no forecasts.
      ...(plan.type === 1 && { base_chapter_data: progress(practised.length, plan.questions.length) }),
      exam_test_data: progress(exams.filter((task) => isFinished(study, task)).length, exams.length),
      zhenti_data: papersTaken(study, subject, 2),
      ...(plan.type === 2 && { yati_data: papersTaken(study, subject, 1) }),
      statistics: {
        done_count: answers.map(({ task_date, given }) => ({ task_date, done_count: given.size })),
        rate: answers.map(({ task_date, given }) => ({ task_date, rate: rightRate([...given.values()]) })),
      },
    };
  },
};
