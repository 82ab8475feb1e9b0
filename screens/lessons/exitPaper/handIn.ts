import { rnSensorsAnalytics } from '../../../core/analytics';
import { showToast, tellReason } from '../../../core/messages';
import { succeeded } from '../../../core/requests/succeeded';
import { getState } from '../../../core/store';
import { answerQueue } from '../../../models/answerQueue';
import type { Id } from '../../../services/records';
import { type ExitPopupData, saveDataHandle } from './courseExitModal';

/** What analytics is told of the lesson that is left. */
export interface LeftLesson {
  lessonId: Id;
  videoData: { title: string };
  softName?: string;
  shiftId?: Id;
  courseIndexName?: string;
  courseIndexId?: Id;
  stageName?: string;
}

/** Counts a paper that was closed or handed in; `has_ans`: all that must be answered was. */
export function countPaper(lesson: LeftLesson, { paperType }: ExitPopupData, has_ans: boolean) {
  const { majorName, subjectName } = getState().app.currentMajor;
  rnSensorsAnalytics('CourseExitModal', {
    soft_name: lesson.softName,
    soft_id: lesson.shiftId,
    course_name: lesson.courseIndexName,
    course_id: lesson.courseIndexId,
    stage_name: lesson.stageName,
    lesson_name: lesson.videoData.title,
    lesson_id: lesson.lessonId,
    major_name: majorName,
    subject_name: subjectName,
    popup_type: paperType === 1 ? '调查问卷' : '课后评价',
    has_ans,
  });
}

/** Hands in a paper, if it is complete; the student needn't wait for the school's answer. */
export function onConfirm(lesson: LeftLesson | undefined, paper: ExitPopupData) {
  const { save, isComplete } = saveDataHandle(paper);
  if (lesson) countPaper(lesson, paper, isComplete);
  if (isComplete) void send(paper.paperTestId, save);
  return isComplete;
}

async function send(papertest_id: Id, save: ReturnType<typeof saveDataHandle>['save']) {
  const reply = await answerQueue.add('SubmitCourseModal', { user_id: getState().app.user.id, papertest_id, save });
  if (reply?.data === 1 && succeeded(reply)) showToast({ msg: '提交成功，感谢您的宝贵意见！' });
  else tellReason(reply);
}
