import { useState } from 'react';
import { showToast } from '../../../core/messages';
import { currentStudent } from '../../../models/app/currentStudent';
import { specialTestClearRecord } from '../../../services/practice';
import { nothing, type Selection } from './selection';

const closed = { isOn: false, isAsking: false, selection: nothing };

/** The student chooses sections and has what he has answered there cleared. */
export function useClearing(onCleared: () => void) {
  const [clearing, setClearing] = useState(closed);
  const change = (fields: Partial<typeof closed>) => setClearing((before) => ({ ...before, ...fields }));
  const { isOn, selection } = clearing;
  const { sections } = selection;

  return {
    ...clearing,
    select: (chosen: Selection) => change({ selection: chosen }),
    toggle: () => change({ isOn: !isOn }),
    ask() {
      if (sections.length === 0) showToast({ msg: '请选择要清除的内容！' });
      else change({ isAsking: true });
    },
    cancel: () => change({ isAsking: false }),
    clear: () =>
      specialTestClearRecord({
        user_id: currentStudent().userId,
        chapter_id: sections[0]?.chapter_id,
        section_id: sections.map(({ id }) => id).join(','),
      }),
    finish() {
      // What he has chosen meanwhile is not cleared yet.
      setClearing((now) => (now.selection === selection ? closed : now));
      onCleared();
      showToast({ msg: '清除成功！' });
    },
  };
}
