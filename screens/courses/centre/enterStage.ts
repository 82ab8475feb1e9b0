import { rnSensorsAnalytics } from '../../../core/analytics';
import { push } from '../../../core/navigation';
import { routerNavigate } from '../../../core/pages';
import { dispatch, getState } from '../../../core/store';
import { isGranted } from '../../../models/app/rights';
import { sameId } from '../../../models/ids';
import { wasShown } from '../introduction/shown';
import type { LessonListParams } from '../lessons/params';
import { hasIntroduction } from './courses/NewCourseListView';
import type { ChosenStage, Course } from './records';

/** The major whose lessons belong to the stage's own subject. */
const majorWithStageSubjects = 18;

export const listParams = ({ course, shift, stage }: ChosenStage): LessonListParams => ({
  courseIndexId: course.id,
  courseIndexName: course.course_name,
  lastCourseId: course.id,
  softName: course.soft_name,
  softId: course.soft_id,
  allowAppraise: course.allow_appraise,
  courseShare: course.course_share,
  shiftid: shift.id,
  courseid: shift.id,
  headName: shift.course_name,
  stageid: stage.id,
  stageName: stage.stage_name,
  oldShiftId: stage.shift_id,
  teachers: stage.teacher_info,
  isLive: stage.is_live,
  canDownload: stage.can_download,
  xkID: sameId(stage.major_id, majorWithStageSubjects) ? stage.subject_id : '',
  istype: 1,
  isCourseType: '常规课程',
});

/** Opens what there is to tell about a course; on the way into a stage it leads on to the stage's lessons. */
export function openIntroduction(course: Course, lessonParams?: LessonListParams) {
  const { id: courseId, course_desc: desc, video_url: video, show_pop_flag: isShowPopFlag } = course;
  dispatch(push('CourseIntroduction', { courseId, desc, video, isShowPopFlag, lessonParams }));
  rnSensorsAnalytics('CourseIntroduction', {
    major_name: getState().app.currentMajor.majorName,
    soft_name: course.soft_name,
    course_name: course.course_name,
  });
}

export function enterStage(chosen: ChosenStage) {
  const { course } = chosen;
  const params = listParams(chosen);
  const isNew = isGranted(course.show_pop_flag) && !wasShown(course.id);
  if (isNew && hasIntroduction(course)) openIntroduction(course, params);
  else routerNavigate('Livelist', params, '课程列表');
}
