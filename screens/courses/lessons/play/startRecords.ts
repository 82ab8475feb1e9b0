import type { LivePart } from '../../../../components/live/liveTime';
import { getState } from '../../../../core/store';
import { newAdjustSaveRecord } from '../../../../services/courses';
import type { Lesson } from '../../../../services/lessons';
import type { LessonListParams } from '../params';
import { type BegunPart, countBegun, trackInStage } from '../track';

// Nobody waits for any of these.

/** Tells the school which lesson the student had last. */
export function saveStart(lesson: Lesson, { shiftid, stageid, lastCourseId, xkID }: LessonListParams) {
  const { user, currentMajor } = getState().app;
  newAdjustSaveRecord({
    shift_id: shiftid,
    user_id: user.id,
    subject_id: xkID || currentMajor.subjectId,
    stage_id: stageid,
    lesson_id: lesson.id,
    lesson_name: lesson.lesson_name,
    course_id: lastCourseId,
  }).catch(console.log);
}

const begun: Record<LivePart | '录播课', BegunPart> = {
  录播课: 'record_time',
  直播课: 'live_time',
  回放课: 'playback_time',
};

/** Counts a lesson that begins, and the time for its homework. */
export function countStart(kind: keyof typeof begun, lesson: Lesson, listparams: LessonListParams) {
  const { id, teacher_name, has_home_worker, has_home_work_privilege } = lesson;
  trackInStage('LessonStartWatch', listparams, lesson, {
    course_type: listparams.isCourseType,
    course_name: listparams.headName,
    video_type: kind,
    teacher_name,
  });
  if (Number(has_home_worker) === 1 && Number(has_home_work_privilege) === 1) countBegun(id, begun[kind]);
}
