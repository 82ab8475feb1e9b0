/*
 * Builds what is shared of a special course: title, description, picture and link. Missing and
 * empty texts both fall back to 专题课, so it also works before the course has loaded.
 */
import { schoolPage } from '../../../components/share/schoolPage';
import type { SharedWebPage } from '../../../components/share/share';
import { picture } from '../../../core/settings';
import { getState } from '../../../core/store';
import type { SpecialCourse } from '../../../services/publicLessons';
import type { Id } from '../../../services/records';

/** A special course as it is shared, also while it is not here. */
export function sharedCourse(specialId: Id, course: SpecialCourse | undefined): SharedWebPage {
  // Read at the call, so the link carries the major that is current at that moment.
  const { majorId } = getState().app.currentMajor;
  const page = '/home/home-special-topic-courses-details/home-special-topic-courses-details';
  return {
    title: course?.special_title || '专题课',
    description: course?.special_desc || '专题课',
    thumbnail: picture('/rn/app/course/specialCourseShare.png'),
    url: schoolPage(`${page}?specialId=${specialId}&majorId=${majorId}&isSyncMajor=true`),
  };
}
