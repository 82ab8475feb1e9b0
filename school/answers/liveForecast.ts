/*
 * Collects the live lessons from all shifts and stages of a student's courses in one subject,
 * orders them by start and hands them out grouped by day. The times come from the school's clock
 * through spanOf and timesOf.
 */
import type { Answers } from '../asked.ts';
import { spanOf, timesOf } from '../courses/clock.ts';
import { learningOf } from '../courses/learning.ts';
import { coursesOf, handoutOf, lessonsIn, roomOf, teacherOf } from '../courses/lessons.ts';
import { inDays } from '../courses/publicLessons.ts';

/**
 * setHours changes the new date and returns its timestamp, here the last local midnight.
 */
const startOfDay = () => new Date().setHours(0, 0, 0, 0);

/** The live lessons of a student's courses in a subject, from today on; those that are over stay until midnight. */
export const liveForecast: Answers = {
  '/course/app/courseIndex/getLiveForcast': (asked) => {
    learningOf(asked, 'id');
    const lessons = coursesOf(asked.account, asked.number('subject_id')).flatMap(({ shifts }) =>
      shifts.flatMap((shift) =>
        shift.stages.flatMap(lessonsIn).flatMap((lesson) => {
          const { id, live, when } = lesson;
          // Lessons that are not live or have no time yet are left out; live and when are listed
          // again in the result so that their narrowed types carry over to the rows.
          if (!live || !when) return [];
          const { start, end } = spanOf(asked.school, when);
          // A lesson that ended at 10:00 today still passes, since its end lies after midnight;
          // one that ended at 23:00 yesterday does not.
          return end < startOfDay() ? [] : { ...lesson, id, live, when, start, shift: shift.id };
        }),
      ),
    );
    // The sort needs the numeric start, which the rows no longer carry, so it has to come before
    // the mapping.
    const rows = lessons
      .sort((one, other) => one.start - other.start)
      .map(({ id, name, teacher, live, when, shift, handout }) => ({
        id,
        lesson_id: id,
        shift_id: shift,
        classroom_id: roomOf(id),
        course_id: roomOf(id),
        course_name: name,
        ...teacherOf(teacher),
        ishuantuo: '100',
        is_new_live: live === 'new' ? 1 : 0,
        ...timesOf(asked.school, when),
        video_url: '',
        handout_url: handoutOf({ handout }),
        subscribe_count: null,
      }));
    // Of each day only the date and its list are passed on.
    return { live_forcast: inDays(rows).map(({ date, course_list }) => ({ date, course_list })) };
  },
};
