import { type Answers, type Asked, Refusal } from '../asked.ts';
import { spanOf, timesOf } from '../courses/clock.ts';
import { learningOf } from '../courses/learning.ts';
import { roomOf, teacherOf } from '../courses/lessons.ts';
import { type PublicLesson, publicLessons } from '../data/publicLessons.ts';
import { lessonVideo } from '../questions.ts';

function publicLessonFor(asked: Asked, lesson: PublicLesson) {
  const isReserved = learningOf(asked).reserved.has(lesson.id);
  return {
    lesson_id: lesson.id,
    course_id: lesson.isRecorded ? '' : roomOf(lesson.id),
    course_name: lesson.name,
    ...teacherOf(lesson.teacher),
    ishuantuo: lesson.isRecorded ? '0' : '100',
    is_new_live: 1,
    ...timesOf(asked.school, lesson.when),
    video_url: lesson.isRecorded ? lessonVideo : '',
    handout_url: '',
    entrance_image: lesson.cover ? `/files/covers/${lesson.cover}.png` : '',
    subscribe_status: isReserved ? 1 : 2,
    subscribe_count: lesson.reserved === null && !isReserved ? null : (lesson.reserved ?? 0) + (isReserved ? 1 : 0),
  };
}

function listFor(asked: Asked) {
  learningOf(asked, 'id');
  return publicLessons[asked.number('major_id')] ?? [];
}

function lessonAsked(asked: Asked) {
  const lesson = listFor(asked).find(({ id }) => id === asked.number('lesson_id'));
  if (!lesson) throw new Refusal('没有这节公开课');
  return lesson;
}

export const publicCourses: Answers = {
  '/course/app/publicCourse/getIndex': (asked) => listFor(asked).map((lesson) => publicLessonFor(asked, lesson)),
  '/course/app/publicCourse/getList': (asked) => {
    const lessons = listFor(asked);
    const limit = Number(asked.optional('limit')) || undefined;
    const isOver = ({ when }: PublicLesson) => spanOf(asked.school, when).end < Date.now();
    const shown = (list: PublicLesson[]) => list.map((lesson) => publicLessonFor(asked, lesson));
    if (limit) return { publicCourses: lessons.length > 0 ? [{ course_list: shown(lessons.slice(0, limit)) }] : [] };
    return {
      live_data: shown(lessons.filter((lesson) => !isOver(lesson))),
      playback_data: shown(lessons.filter(isOver)),
    };
  },
  '/course/app/publicCourse/subscribe': (asked) => {
    const lesson = lessonAsked(asked);
    learningOf(asked).reserved.add(lesson.id);
    return lesson.hasCode ? { qr_url: '/files/adverts/code.png' } : {};
  },
  '/course/app/publicCourse/unsubscribe': (asked) => {
    learningOf(asked).reserved.delete(lessonAsked(asked).id);
    return {};
  },
};
