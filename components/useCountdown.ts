import { useEffect, useEffectEvent, useState } from 'react';

const second = 1000;

/**
 * The time left until a moment, in ms, by the clock: a phone that slept knows it too. At its end `onEnd` is called, once
 * for each moment.
 */
export function useCountdown(end: number, onEnd?: () => void) {
  const [now, setNow] = useState(Date.now);
  const left = Math.max(0, end - now);
  useEffect(() => {
    if (left === 0) return;
    const timer = setTimeout(() => setNow(Date.now()), left % second || second);
    return () => clearTimeout(timer);
  }, [left]);
  const isOver = left === 0;
  const finish = useEffectEvent(() => onEnd?.());
  // biome-ignore lint/correctness/useExhaustiveDependencies: each moment has its own end.
  useEffect(() => {
    if (isOver) finish();
  }, [isOver, end]);
  return left;
}

/** Whole days, hours, minutes and seconds. */
export function timeParts(left: number) {
  const seconds = Math.ceil(left / second);
  return {
    days: Math.floor(seconds / 86_400),
    hours: Math.floor(seconds / 3600) % 24,
    minutes: Math.floor(seconds / 60) % 60,
    seconds: seconds % 60,
  };
}
