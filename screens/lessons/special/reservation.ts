import { sameId } from '../../../models/ids';
import type { PublicLesson } from '../../../services/publicLessons';

/** The lesson as it is once the student has reserved it, or taken that back: he counts among those who are reminded. */
export function withReservation(lesson: PublicLesson, isReserved: boolean): PublicLesson {
  const wasReserved = sameId(lesson.subscribe_status, 1);
  return {
    ...lesson,
    subscribe_status: isReserved ? 1 : 2,
    subscribe_count: Number(lesson.subscribe_count ?? 0) + Number(isReserved) - Number(wasReserved),
  };
}
