import { type LessonAction, lessonAction } from '../../../../components/live/publicLesson';
import { sameId } from '../../../../models/ids';
import type { ForecastLesson, LessonDay, PublicLesson } from '../../../../services/publicLessons';

/** Lessons of the live forecast may come with their id alone. */
export const withLessonIds = (days: LessonDay<ForecastLesson>[]) =>
  days.map((day) => ({
    ...day,
    course_list: day.course_list.map((lesson) => ({ ...lesson, lesson_id: lesson.lesson_id ?? lesson.id })),
  }));

/** What can be done with a lesson; nobody can do anything yet with one that nobody can be reminded of. */
export type DayAction = LessonAction | 'wait';

export const actionOf = (lesson: PublicLesson, now: number): DayAction => lessonAction(lesson, now, 'wait');

/** In the live forecast a lesson to come can't be reserved. */
export const forecastActionOf = (lesson: PublicLesson, now: number) =>
  actionOf({ ...lesson, subscribe_status: null }, now);

export const isToCome = (action: DayAction) => ['reserve', 'cancel', 'wait'].includes(action);

/** Whether a day stands out: there is something to come in it. */
export const hasLessonsToCome = ({ subscribe_status, course_list }: LessonDay, now: number) =>
  sameId(subscribe_status, 1) || course_list.some((lesson) => isToCome(actionOf(lesson, now)));

/** The same in the live forecast: a lesson is live. */
export const hasLiveLesson = ({ course_list }: LessonDay, now: number) =>
  course_list.some((lesson) => actionOf(lesson, now) === 'live');
