import { getState } from '../../core/store';
import { clientId } from '../../models/app/clientId';
import { isGranted } from '../../models/app/rights';
import { entries } from '../../models/replies';
import { getNewCourse } from '../../services/adverts';
import type { Count, Id } from '../../services/records';
import { nothing, useLoaded } from '../loading/useLoaded';

/** Which lesson's goods and documents are asked for. */
export interface LessonPlace {
  courseId?: Id | null;
  oldShiftId?: Id | null;
  /** 0 a lesson of a course, 1 a public one, 2 one of a special course. */
  isOpen?: Count;
}

/** The goods and the kinds of documents that go with a lesson; null until they are here, and where there are none. */
export function useLessonOffers({ courseId, oldShiftId, isOpen }: LessonPlace) {
  const ask = () =>
    getNewCourse({
      major_id: getState().app.currentMajor.majorId,
      course_id: courseId,
      shift_id: oldShiftId,
      is_open: isOpen,
      client_id: String(clientId()),
    });
  const { data } = useLoaded(async () => (courseId ? ask() : nothing()), [courseId, oldShiftId, isOpen]);
  const { goods, categories } = data ?? {};
  return {
    goods: goods && isGranted(goods.has_goods) ? entries(goods.data) : null,
    categories: categories && isGranted(categories.has_download) ? entries(categories.data) : null,
  };
}
