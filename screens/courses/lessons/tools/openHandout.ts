import { showToast } from '../../../../core/messages';
import { routerNavigate } from '../../../../core/pages';
import type { Lesson } from '../../../../services/lessons';
import type { LessonListParams } from '../params';
import { trackInStage } from '../track';

export function openHandout(lesson: Lesson, listparams: LessonListParams) {
  const { handout_url, lesson_name } = lesson;
  if (!handout_url) return showToast({ msg: '当前课程暂无讲义！' });
  trackInStage('CourseHandout', listparams, lesson, { soft_id: listparams.softId });
  routerNavigate('DownDetail', { isPage: 'live', pdfPath: handout_url, pdfName: lesson_name }, '查看讲义');
}
