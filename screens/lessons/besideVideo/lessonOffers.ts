import { nothing, type OnFailure, useLoaded } from '../../../components/loading/useLoaded';
import { getState } from '../../../core/store';
import { clientId } from '../../../models/app/clientId';
import { isGranted } from '../../../models/app/rights';
import { getNewCourse } from '../../../services/besideLessons';
import type { Count, Id } from '../../../services/records';

/** Which lesson's goods and documents are asked for. */
export interface LessonPlace {
  courseId?: Id | null;
  oldShiftId?: Id | null;
  /** 0 a lesson of a course, 1 a public one, 2 one of a special course. */
  isOpen?: Count;
}

/** The goods and the kinds of documents that go with a lesson. */
export function useLessonOffers({ courseId, oldShiftId, isOpen }: LessonPlace, onFailure?: OnFailure) {
  const ask = () =>
    getNewCourse({
      major_id: getState().app.currentMajor.majorId,
      course_id: courseId,
      shift_id: oldShiftId,
      is_open: isOpen,
      client_id: String(clientId()),
    });
  const { data, state, isAwaited, reload } = useLoaded(
    async () => (courseId ? ask() : nothing()),
    [courseId, oldShiftId, isOpen],
    { onFailure },
  );
  const { goods, categories } = data ?? {};
  return {
    state,
    isAwaited,
    reload,
    goods: goods && isGranted(goods.has_goods) ? goods.data : [],
    categories: categories && isGranted(categories.has_download) ? categories.data : [],
  };
}
