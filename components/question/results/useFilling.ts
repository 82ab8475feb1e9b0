import { useEffect, useState } from 'react';

/** Grows from one value to another, fast at first. */
export function useFilling(target: number, from = 0, duration = 500) {
  const [value, setValue] = useState(from);
  useEffect(() => {
    let frame = 0;
    const began = performance.now();
    const step = () => {
      const left = 1 - Math.min(1, (performance.now() - began) / (duration || 1));
      setValue(target - (target - from) * left ** 3);
      if (left > 0) frame = requestAnimationFrame(step);
    };
    frame = requestAnimationFrame(step);
    return () => cancelAnimationFrame(frame);
  }, [target, from, duration]);
  return value;
}
