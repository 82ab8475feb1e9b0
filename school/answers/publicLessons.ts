/*
 * Lists public lessons by major, shows one in detail and keeps a student's reservations. Lessons
 * come from fixed data, and `publicLessonFor` fits each to the asker. Their times are worked out
 * from the school by `spanOf`, so whether a lesson counts as live or playback depends on the
 * moment of the request. Reservations are kept in the `reserved` set of the user's learning
 * record.
 */
import type { Answers, Asked } from '../asked.ts';
import { spanOf } from '../courses/clock.ts';
import { learningOf } from '../courses/learning.ts';
import { guides, teacherInfo } from '../courses/lessonDetails.ts';
import { inDays, publicLessonAsked, publicLessonFor } from '../courses/publicLessons.ts';
import { type PublicLesson, publicLessons } from '../data/publicLessons.ts';
import { goodsOf } from '../mall/shelves.ts';

/** So many stand on the tabs; all of them on their own page. */
const onTabs = 5;

/**
 * A major without public lessons gives an empty list.
 */
function listFor(asked: Asked) {
  learningOf(asked, 'id');
  return publicLessons[asked.number('major_id')] ?? [];
}

export const publicCourses: Answers = {
  '/course/app/publicCourse/getIndex': (asked) =>
    listFor(asked)
      .slice(0, onTabs)
      .map((lesson) => publicLessonFor(asked, lesson)),
  '/course/app/publicCourse/getList': (asked) => {
    const lessons = listFor(asked);
    // A `limit` that is absent, zero or not a number becomes undefined and leads to the split by
    // time below.
    const limit = Number(asked.optional('limit')) || undefined;
    const shown = (list: PublicLesson[]) => list.map((lesson) => publicLessonFor(asked, lesson));
    // With a limit, lessons keep the order of the data and come as a single group. If there are
    // none, the group is left out, not sent empty.
    if (limit) return { publicCourses: lessons.length > 0 ? [{ course_list: shown(lessons.slice(0, limit)) }] : [] };

    const span = ({ when }: PublicLesson) => spanOf(asked.school, when);
    // Sorts a copy, because sorting in place would reorder the shared lesson data for later
    // requests.
    const inOrder = [...lessons].sort((one, other) => span(one).start - span(other).start);
    // Judged by the end, so a lesson still running stays under `live_data`, earliest start first.
    // Playback is reversed to put the latest start first.
    const isOver = (lesson: PublicLesson) => span(lesson).end < Date.now();
    return {
      live_data: inDays(shown(inOrder.filter((lesson) => !isOver(lesson)))),
      playback_data: inDays(shown(inOrder.filter(isOver).reverse())),
    };
  },
  '/course/app/publicCourse/getDetail': (asked) => {
    learningOf(asked, 'user_id');
    const lesson = publicLessonAsked(asked);
    return {
      lesson: {
        ...publicLessonFor(asked, lesson),
        name: lesson.name,
        teacherInfo: teacherInfo(lesson.teacher),
        video_coverss: lesson.cover ? `/files/covers/${lesson.cover}.png` : '',
        share_image: lesson.cover ? `/files/covers/${lesson.cover}.png` : '',
        course_desc: (lesson.about ?? []).map((line) => `<p>${line}</p>`).join(''),
        goods: goodsOf(lesson.goods ?? []),
        learn_guide_teacher_all: lesson.about ? guides : [],
      },
    };
  },
  '/course/app/publicCourse/subscribe': (asked) => {
    asked.number('major_id');
    const lesson = publicLessonAsked(asked);
    // `reserved` holds lesson ids, so reserving a lesson twice leaves one entry and a single
    // unsubscribe removes it.
    learningOf(asked, 'id').reserved.add(lesson.id);
    return lesson.hasCode ? { qr_url: '/files/adverts/code.png' } : {};
  },
  '/course/app/publicCourse/unsubscribe': (asked) => {
    asked.number('major_id');
    learningOf(asked, 'id').reserved.delete(publicLessonAsked(asked).id);
    return {};
  },
  '/course/app/publicCourse/saveRecord': (asked) => {
    learningOf(asked, 'user_id');
    publicLessonAsked(asked);
    return 1;
  },
};
