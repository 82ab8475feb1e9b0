import { useRef } from 'react';

/** For what a button starts: until that is done, further presses do nothing. */
export function useOneAtATime() {
  const isBusy = useRef(false);
  return async (work: () => Promise<unknown>) => {
    if (isBusy.current) return;
    isBusy.current = true;
    await work().catch(console.log);
    isBusy.current = false;
  };
}
