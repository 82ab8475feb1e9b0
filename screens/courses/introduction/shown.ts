import { getState } from '../../../core/store';
import { newCourseSavePop } from '../../../services/courses';
import type { Id } from '../../../services/records';

/** Since the client was started. The school may hear of it only after it has listed the courses anew. */
const shown = new Set<string>();
const keyOf = (courseId: Id) => `${getState().app.user.id} ${courseId}`;

/** Whether the user has just seen what there is to tell about a course. */
export const wasShown = (courseId: Id) => shown.has(keyOf(courseId));

export function noteShown(courseId: Id) {
  shown.add(keyOf(courseId));
  newCourseSavePop({ course_id: courseId, user_id: getState().app.user.id ?? '' }).catch(console.log);
}
