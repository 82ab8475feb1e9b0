import { useEffect, useEffectEvent } from 'react';
import { useFront } from '../../../core/navigation';
import { dispatch, useSelector } from '../../../core/store';
import type { Answering } from './createAnswering';

/** In special practice: back from the analysis videos, the student sees the question whose video was last. */
export function useWatchedQuestion(answering: Answering, isWanted = true) {
  const isFront = useFront();
  const watched = useSelector((state) => state.courseList.chapterTestUniqueId);
  const goOn = useEffectEvent(() => {
    const question = answering.list.held.get().questions.find(({ unique_id }) => unique_id === watched);
    if (question) answering.goOn(question);
    // It counts once: whatever else the student opens leads back to the question that he left.
    dispatch({ type: 'courseList/updateState', payload: { chapterTestList: null, chapterTestUniqueId: null } });
  });
  useEffect(() => {
    if (isWanted && isFront && watched) goOn();
  }, [isWanted, isFront, watched]);
}
