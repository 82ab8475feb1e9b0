import { type ReactNode, useEffect, useState } from 'react';

/** Until then, in ms, an answer comes at once. */
const moment = 300;

/** Holds a sign that something loads: where the school answers at once, none flashes. */
export function AfterAMoment({ children }: { children: ReactNode }) {
  const [isOver, setOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setOver(true), moment);
    return () => clearTimeout(timer);
  }, []);
  return isOver && children;
}
