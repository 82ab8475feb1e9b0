/*
 * Gathers the public lessons and those of special courses into one list on load, and tells a
 * client about them. Requests find a lesson there by id or room; `publicLessonFor` then adds the
 * times and the student's own reminder, and `inDays` groups such rows by date.
 */
import { type Asked, Refusal } from '../asked.ts';
import { type PublicLesson, publicLessons } from '../data/publicLessons.ts';
import { allSpecialCourses, type SpecialCourse, specialMajors } from '../data/specialCourses.ts';
import { specialCourseTexts } from '../data/specialCourseTexts.ts';
import { lessonVideo } from '../questions.ts';
import { timesOf } from './clock.ts';
import { learningOf } from './learning.ts';
import { handoutOf, roomOf, teacherOf } from './lessons.ts';

/** The lessons of a special course: those written down for it, else a single recorded one. */
export function lessonsOfSpecial({ id, title, last = [-30, '19:30'] }: SpecialCourse): PublicLesson[] {
  // A course with written texts but no lessons in them gives an empty list; the single recorded
  // lesson is made up only for a course without texts.
  const written = specialCourseTexts[id];
  if (written) return written.lessons ?? [];
  // Course 703 gives lesson 7031 with teacher 2 (703 % 6 is 1, plus 1) and 3 reservations. The
  // remainder keeps the teacher's place within 1 to 6.
  return [{ id: id * 10 + 1, name: title, teacher: 1 + (id % 6), when: last, isRecorded: true, reserved: id - 700 }];
}

/**
 * Both lookups take the first match, so an id must be unique across public and special lessons.
 */
const all = [
  ...Object.values(publicLessons).flat(),
  ...specialMajors.flatMap((major) => allSpecialCourses(major).flatMap(lessonsOfSpecial)),
];

export const findPublicLesson = (id: number) => all.find((lesson) => lesson.id === id);
export const publicLessonInRoom = (room: number) => all.find(({ id }) => roomOf(id) === room);

export function publicLessonAsked(asked: Asked) {
  const lesson = findPublicLesson(asked.number('lesson_id'));
  if (!lesson) throw new Refusal('没有这节公开课');
  return lesson;
}

/** How many are reminded of it, the student included. */
export const reservations = (asked: Asked, { id, reserved }: PublicLesson) =>
  (reserved ?? 0) + (learningOf(asked).reserved.has(id) ? 1 : 0);

/** A public lesson, or one of a special course, as a student sees it in a list. */
export function publicLessonFor(asked: Asked, lesson: PublicLesson) {
  // A `reserved` of null keeps the count null until this student sets a reminder; then it becomes
  // 1.
  const isReserved = learningOf(asked).reserved.has(lesson.id);
  return {
    lesson_id: lesson.id,
    course_id: lesson.isRecorded ? '' : roomOf(lesson.id),
    course_name: lesson.name,
    ...teacherOf(lesson.teacher),
    ishuantuo: lesson.isRecorded ? '0' : '100',
    is_new_live: lesson.isOldRoom ? 0 : 1,
    ...timesOf(asked.school, lesson.when),
    video_url: lesson.isRecorded && !lesson.noVideo ? lessonVideo : '',
    handout_url: handoutOf(lesson),
    entrance_image: lesson.cover ? `/files/covers/${lesson.cover}.png` : '',
    subscribe_status: lesson.noReminder ? '' : isReserved ? 1 : 2,
    subscribe_count: lesson.reserved === null && !isReserved ? null : reservations(asked, lesson),
  };
}

/** Lessons under their days, in the order given. */
export const inDays = <Row extends { start_time: string; subscribe_status?: unknown }>(rows: Row[]) =>
  [...Map.groupBy(rows, ({ start_time }) => start_time.slice(0, 10))].map(([date, course_list]) => ({
    date,
    subscribe_status: course_list.some(({ subscribe_status }) => subscribe_status === 1) ? 1 : 2,
    course_list,
  }));
