import { useState } from 'react';
import { ModalFloatButton } from '../../../components/dialogs/ModalFloatButton';
import { nothing, useLoaded } from '../../../components/loading/useLoaded';
import { useSelector } from '../../../core/store';
import { isGranted } from '../../../models/app/rights';
import { getCourseModal } from '../../../services/besideLessons';
import type { Flag, Id } from '../../../services/records';
import type { TrackedLesson } from '../lesson/visit/trackLesson';
import { CourseEvaluate } from '../papers/CourseEvaluate';
import { type ExitPopupData, modalDataHandle } from '../papers/courseExitModal';
import { Questionnaire } from '../papers/Questionnaire';
import { countPaper, onConfirm } from './handIn';

interface Leaving {
  lessonId: Id | undefined;
  /** The lesson's own word on whether it has a paper: 1 if so. */
  showPopup: Flag | undefined;
  /** The parameters of the lesson's page; without them nothing is counted. */
  lesson?: TrackedLesson;
  /** The student has handed the paper in or closed it, and goes on leaving. */
  onLeave: () => void;
}

/**
 * The paper that a student is asked once on leaving a lesson. `offer` opens it; false: there is none, and the student may
 * leave at once. Draw `window` at the end of the page.
 */
export function useExitPaper({ lessonId, showPopup, lesson, onLeave }: Leaving) {
  const userId = useSelector(({ app }) => app.user.id);
  const isExpected = Number(showPopup) === 1 && !!lessonId && !!userId;
  const { data } = useLoaded(
    async () => (isExpected ? getCourseModal({ userId, lessonId }) : nothing()),
    [isExpected, userId, lessonId],
  );
  const [paper, setPaper] = useState<ExitPopupData>();
  const [isOpen, setOpen] = useState(false);
  const [isIncomplete, setIncomplete] = useState(false);

  function offer() {
    const asked = data && isGranted(data.is_first) && modalDataHandle(data);
    if (paper || !asked) return isOpen;
    setPaper(asked);
    setOpen(true);
    return true;
  }
  function leave() {
    setOpen(false);
    onLeave();
  }
  function close() {
    if (lesson && paper) countPaper(lesson, paper, false);
    leave();
  }
  function handIn() {
    if (paper && !onConfirm(lesson, paper)) setIncomplete(true);
    else leave();
  }

  const window = (
    <ModalFloatButton
      butText="提交"
      isShow={isOpen}
      isTips={isIncomplete}
      modalTitle={paper?.title}
      msg="请选择完毕后提交!"
      onClose={close}
      onConfirm={handIn}
      onTips={setIncomplete}
    >
      {paper?.paperType === 1 && (
        <Questionnaire desc={paper.desc} onModifyData={(test) => setPaper({ ...paper, test })} popupData={paper.test} />
      )}
      {paper?.paperType === 2 && (
        <CourseEvaluate desc={paper.desc} onModifyData={(test) => setPaper({ ...paper, test })} RateData={paper.test} />
      )}
    </ModalFloatButton>
  );
  return { offer, isOpen, window };
}
