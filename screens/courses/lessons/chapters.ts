import { sameId } from '../../../models/ids';
import type { Lesson, LessonEntry, MarketingCard, StageLessons } from '../../../services/lessons';
import type { Id } from '../../../services/records';

export const isLesson = (entry: LessonEntry): entry is Lesson => 'type' in entry && sameId(entry.type, 1);

export const isCard = (entry: LessonEntry): entry is MarketingCard =>
  'card_type' in entry && sameId(entry.card_type, 2);

/** The chapter that is open at first: where the student stopped. A new student finds all of them closed. */
export function firstOpen(list: StageLessons): Id | null {
  if (!list.ischapterlist || !list.last_chapter_id || !list.last_lesson_id) return null;
  const last = list.coursedetails.find(({ id }) => sameId(id, list.last_chapter_id)) ?? list.coursedetails[0];
  return last?.id ?? null;
}

/** The same lesson in a list that was loaded later, or for someone else. */
export function findLesson(list: StageLessons, { id, chapter_id }: Lesson): Lesson | undefined {
  const entries = list.ischapterlist
    ? list.coursedetails.find((chapter) => sameId(chapter.id, chapter_id))?.lesson
    : list.coursedetails;
  return entries?.filter(isLesson).find((lesson) => sameId(lesson.id, id));
}
