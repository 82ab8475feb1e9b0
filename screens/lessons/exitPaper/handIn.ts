import { showToast, tellReason } from '../../../core/messages';
import { succeeded } from '../../../core/requests/succeeded';
import { getState } from '../../../core/store';
import { answerQueue } from '../../../models/answerQueue';
import type { Id } from '../../../services/records';
import { type TrackedLesson, trackLesson } from '../lesson/visit/trackLesson';
import { type ExitPopupData, saveDataHandle } from '../papers/courseExitModal';

/** Counts a paper that was closed or handed in; `has_ans`: all that must be answered was. */
export const countPaper = (lesson: TrackedLesson, { paperType }: ExitPopupData, has_ans: boolean) =>
  trackLesson('CourseExitModal', lesson, { popup_type: paperType === 1 ? '调查问卷' : '课后评价', has_ans });

/** Hands in a paper, if it is complete; the student needn't wait for the school's answer. */
export function onConfirm(lesson: TrackedLesson | undefined, paper: ExitPopupData) {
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
