import { useState } from 'react';
import { useSubmission } from '../../../components/useSubmission';
import { showToast, tellFailure } from '../../../core/messages';
import { answerQueue } from '../../../models/answerQueue';
import { currentStudent } from '../../../models/app/currentStudent';
import { specialTestClearRecord } from '../../../services/tikuSaving';
import { nothing, type Selection } from './selection';

/** Answers still on their way would otherwise come after it and stay. */
async function clearRecords({ sections }: Selection) {
  await answerQueue.flush();
  return specialTestClearRecord({
    user_id: currentStudent().userId,
    chapter_id: sections[0]?.chapter_id,
    section_id: sections.map(({ id }) => id).join(','),
  });
}

/** The student chooses sections and has what he has answered there cleared. */
export function useClearing(onCleared: () => void) {
  const [isOn, setOn] = useState(false);
  const [isAsking, setAsking] = useState(false);
  const [selection, select] = useState(nothing);
  const { submit } = useSubmission();

  function finish() {
    setOn(false);
    setAsking(false);
    select(nothing);
    onCleared();
    showToast({ msg: '清除成功！' });
  }

  return {
    isOn,
    isAsking,
    selection,
    select,
    toggle: () => setOn(!isOn),
    ask() {
      if (selection.sections.length === 0) showToast({ msg: '请选择要清除的内容！' });
      else setAsking(true);
    },
    cancel: () => setAsking(false),
    clear: () => void submit(() => clearRecords(selection), { onDone: finish, onFailure: tellFailure('清除失败！') }),
  };
}
