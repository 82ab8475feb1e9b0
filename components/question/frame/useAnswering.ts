import { useEffect, useState } from 'react';
import type { AnsweringWay } from './answeringWay';
import { type AnsweringActions, createAnswering } from './createAnswering';

/** The work on one screen's questions, for as long as the screen is open. */
export function useAnswering(way: AnsweringWay, actions?: AnsweringActions) {
  const [answering] = useState(() => createAnswering(way, actions));
  useEffect(() => answering.stop, [answering]);
  return answering;
}
