import { rnSensorsAnalytics } from '../../../core/analytics';
import { getState } from '../../../core/store';
import type { Lesson } from '../../../services/lessons';
import { homeWorkerAddRecord } from '../../../services/lessonTests';
import type { Id } from '../../../services/records';
import type { LessonListParams } from './params';

type Properties = Parameters<typeof rnSensorsAnalytics>[1];

/** Tells analytics what was done in a stage, and to which lesson; own properties go before those of the stage. */
export function trackInStage(event: string, listparams: LessonListParams, lesson?: Lesson, own?: Properties) {
  const { majorName, subjectName } = getState().app.currentMajor;
  rnSensorsAnalytics(event, {
    course_id: listparams.courseIndexId,
    course_name: listparams.courseIndexName,
    stage_name: listparams.stageName,
    soft_id: listparams.shiftid,
    soft_name: listparams.softName,
    major_name: majorName,
    subject_name: subjectName,
    ...(lesson && { lesson_id: lesson.id, lesson_name: lesson.lesson_name }),
    ...own,
  });
}

/** What a student began of a lesson that has homework: the recorded or the live lesson, its replay, the homework. */
export type BegunPart = 'record_time' | 'live_time' | 'playback_time' | 'test_time';

/** Tells the school's homework statistics. Nobody waits for it. */
export const countBegun = (lessonId: Id, type: BegunPart) =>
  void homeWorkerAddRecord({ lesson_id: lessonId, user_id: getState().app.user.id, type }).catch(console.log);
