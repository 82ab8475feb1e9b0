import { useEffect, useEffectEvent, useRef } from 'react';
import { useFront } from '../../../../core/navigation';
import { dispatch } from '../../../../core/store';
import type { Id } from '../../../../services/records';

/**
 * Tells the school when the student comes to a lesson and when he goes, however that is. Gives what says that he goes
 * for now: when the page is in front again, he has come anew.
 */
export function useAttendance(lessonId: Id | null | undefined) {
  const isHere = useRef(false);
  const front = useFront();

  function tell(type: 'enter' | 'out') {
    if (!lessonId || isHere.current === (type === 'enter')) return;
    isHere.current = type === 'enter';
    dispatch({ type: 'courseList/courseIndexSaveRecordModels', payload: { lesson_id: lessonId, type } }).catch(
      console.log,
    );
  }
  const come = useEffectEvent(() => tell('enter'));
  const go = useEffectEvent(() => tell('out'));
  useEffect(() => {
    if (front) come();
  }, [front]);
  useEffect(() => () => go(), []);
  return () => tell('out');
}
