import { useEffect, useEffectEvent } from 'react';
import type { Loaded } from '../../../components/loading/useLoaded';
import { useNow } from '../../../components/useNow';
import { getCurrentTimeState } from '../../../core/dates';
import type { StageLessons } from '../../../services/lessons';

/** The live lesson that the stage announces. Once it is over, the school is asked for the next one. */
export function useAnnounced({ data, reload }: Loaded<StageLessons>) {
  const now = useNow();
  const lesson = data?.prediction;
  const isOver = !!lesson && getCurrentTimeState(lesson.start_time, lesson.end_time, false, now) === 'end';
  const askForNext = useEffectEvent(reload);
  useEffect(() => {
    if (isOver) askForNext();
  }, [isOver]);
  return isOver ? undefined : lesson;
}
