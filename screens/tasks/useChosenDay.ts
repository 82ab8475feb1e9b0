import { useState } from 'react';
import { monthOf } from './months';

/**
 * A day, or a month, that the student has chosen. Until then, once he is back there, and when a new month begins, it is
 * the current one, which goes on.
 */
export function useChosenDay(current: string) {
  const [choice, setChoice] = useState<{ day: string; within: string }>();
  const within = monthOf(current);
  const choose = (day: string) => setChoice(day === current ? undefined : { day, within });
  return [choice?.within === within ? choice.day : current, choose] as const;
}
