import { useEffect, useState } from 'react';
import { useFront } from '../../../core/navigation';
import { onAppState } from '../../../platform/appState';
import type { AnsweringWay } from './answeringWay';
import { type AnsweringActions, createAnswering } from './createAnswering';

/** The work on one screen's questions, for as long as the screen is open. */
export function useAnswering(way: AnsweringWay, actions?: AnsweringActions) {
  const [answering] = useState(() => createAnswering(way, actions));
  const isInFront = useFront();
  // By the time that the screen closes, another student may have signed in above it.
  useEffect(() => {
    if (!isInFront) answering.saveWritten();
  }, [answering, isInFront]);
  // A client in the background may be ended without a word.
  useEffect(() => onAppState((state) => state === 'background' && answering.saveWritten()), [answering]);
  useEffect(() => answering.stop, [answering]);
  return answering;
}
