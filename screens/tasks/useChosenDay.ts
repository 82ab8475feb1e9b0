import { useState } from 'react';

/** A day, or a month, that the student has chosen. Until then, and once he is back there, it is the current one, which goes on. */
export function useChosenDay(current: string) {
  const [choice, choose] = useState<string>();
  return [choice ?? current, (day: string) => choose(day === current ? undefined : day)] as const;
}
