/*
 * Picks the timetables whose major is listed in the account's vip and turns each course into a
 * name and a picture address, which is empty when the course has no picture.
 */
import type { Answer } from '../asked.ts';
import { learningOf } from '../courses/learning.ts';
import { timetables } from '../data/timetables.ts';

/** The timetables of all majors in which the student has courses. */
export const timetablesFor: Answer = (asked) => {
  learningOf(asked, 'id');
  return timetables
    .filter(({ major }) => asked.account.vip.includes(major))
    .map(({ major, name, courses }) => ({
      major_id: major,
      major_name: name,
      timetable: courses.map(([course_name, picture]) => ({
        course_name,
        timetable_url: picture ? `/files/timetables/${picture}.png` : '',
      })),
    }));
};
