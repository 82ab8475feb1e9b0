/*
 * Joins the answers of the question bank into one table by spreading the tables of the other
 * modules behind four entries of its own. Those four need little state: the colleges, question
 * kinds and error tags are fixed data, feedback gets a plain acknowledgement, and the countdown
 * depends only on the subject and the current day.
 */
import type { Answers } from '../asked.ts';
import { errorTags } from '../data/errorTags.ts';
import { colleges, examDays } from '../data/majors.ts';
import { kinds } from '../questions.ts';
import { atlas } from './atlas.ts';
import { collected } from './collected.ts';
import { dailyPractice } from './dailyPractice.ts';
import { homework } from './homework.ts';
import { leagues } from './leagues.ts';
import { lessonQuiz } from './lessonPages.ts';
import { lessonPractice } from './lessonPractice.ts';
import { mistakes } from './mistakes.ts';
import { notes } from './notes.ts';
import { papers } from './papers.ts';
import { practice } from './practice.ts';
import { questionOfTheDay } from './questionOfTheDay.ts';
import { reports } from './reports.ts';
import { specialPractice } from './specialPractice.ts';
import { stageTests } from './stageTests.ts';
import { studyReport } from './studyReport.ts';
import { taskPractice } from './taskPractice.ts';
import { taskReports } from './taskReports.ts';
import { tasks } from './tasks.ts';
import { tests } from './tests.ts';
import { transcript } from './transcript.ts';
import { weakPoints } from './weakPoints.ts';

/** Days until the next time a yearly day comes round. */
function daysUntil([month, day]: [month: number, day: number]) {
  const now = new Date();
  // Midnight today, without the time of day. Otherwise an exam held today would already lie in the
  // past and be counted towards next year.
  const today = new Date(now.getFullYear(), now.getMonth(), now.getDate());
  const years = [now.getFullYear(), now.getFullYear() + 1];
  // This year's date is tried first, then next year's: on 30 December a day of [1, 4] falls in the
  // next year, 5 days away. Months count from 1 in the data and from 0 in `Date`, hence the `month
  // - 1`. For a valid day next year's date always fits, so the fallback is not reached.
  const next = years.map((year) => new Date(year, month - 1, day)).find((date) => date >= today) ?? today;
  // Where clocks change, two local midnights can be an hour more or less than whole days apart;
  // rounding brings 4.96 back to 5.
  return Math.round((next.getTime() - today.getTime()) / 86_400_000);
}

/**
 * Later spreads replace earlier keys, so a path that occurs in two of these tables is answered by
 * the lower one, and an entry written here gives way to any of them.
 */
export const questionBank: Answers = {
  '/app/College/getCollegesWithMajors': () =>
    colleges.map(({ id, name, majors }) => ({
      id,
      college_name: name,
      majors: majors.map((major) => ({ id: major.id, major_name: major.name })),
    })),
  '/app/TestAlias/getTestAliasAndErrorTag': () => ({
    alias: Object.values(kinds).map(({ alias, type, name }) => ({ id: alias, test_type_id: type, alias_name: name })),
    error_tag: errorTags,
  }),
  '/app/CountDown/getContent': (asked) => {
    // A subject without an exam day has no countdown and gets null.
    const day = examDays[asked.number('subject_id')];
    return day ? { content: '距离考试还有', days_left: daysUntil(day) } : null;
  },
  '/app/FeedBack/updateFeedBack': (asked) => {
    for (const field of ['qid', 'user_feedback', 'feed_info']) asked.text(field);
    return 1;
  },
  ...tasks,
  ...taskPractice,
  ...taskReports,
  ...dailyPractice,
  ...questionOfTheDay,
  ...practice,
  ...tests,
  ...transcript,
  ...homework,
  ...stageTests,
  ...weakPoints,
  ...papers,
  ...leagues,
  ...specialPractice,
  ...mistakes,
  ...collected,
  ...notes,
  ...reports,
  ...atlas,
  ...lessonQuiz,
  ...lessonPractice,
  ...studyReport,
};
