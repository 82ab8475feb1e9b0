import { useEffect, useRef } from 'react';
import { useFront, useFrontCheck } from '../../core/navigation';
import { lockPortrait } from '../../platform/orientation';

/**
 * Holds the phone as the screen wants it, one of the ways in `platform/orientation`, while that is in front. What opens over
 * it stands upright. Gives what changes the wish.
 */
export function useTurning(atFirst: () => void) {
  const isInFront = useFront();
  const isStillInFront = useFrontCheck();
  const wanted = useRef(atFirst);
  useEffect(() => {
    if (!isInFront) return;
    wanted.current();
    return lockPortrait;
  }, [isInFront]);
  return (turn: () => void) => {
    wanted.current = turn;
    if (isStillInFront()) turn();
  };
}
