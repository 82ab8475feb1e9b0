import { advert } from './homeAdverts.ts';

const consult = advert(641, 2, '', '咨询班主任', 'adverts/service', { newValue: '29' });
const sprint = advert(642, 4, '602', '冲刺班限时优惠', 'adverts/lesson-sprint', { softids: '302' });
const guide = advert(643, 2, '', '班主任一对一', 'adverts/lesson-guide', { newValue: '29' });
const fullCourse = advert(644, 4, '601', 'VIP全程班', 'adverts/lesson-course', { softids: '301' });

/**
 * Beside the lessons of courses, by major: `notice` is the button for questions, `kcnotice` the picture among the
 * details, `fixedimg` the one in live rooms.
 */
export const lessonAdverts: Record<number, object> = {
  3: { notice: consult, kcnotice: fullCourse, fixedimg: sprint },
};

/** A VIP has the course already. */
export const membersAdverts: Record<number, object> = { 3: { kcnotice: guide } };

/** Beside public lessons, by lesson; the office writes nothing in several ways. */
export const publicLessonAdverts: Record<number, object> = {
  401: { notice: consult, kcnotice: sprint, fixedimg: sprint },
  402: { notice: { ...consult, title: '' }, kcnotice: fullCourse, fixedimg: fullCourse },
  403: { notice: null, kcnotice: guide },
  405: { notice: [], kcnotice: '', fixedimg: null },
};
