import { useRef, useState } from 'react';
import { useWaitingSign } from '../../components/useWaitingSign';

/** For what a button starts: until that is done, the page says that it is on its way, and further presses do nothing. */
export function useOneAtATime() {
  const isBusy = useRef(false);
  const [isWaiting, setWaiting] = useState(false);
  useWaitingSign(isWaiting);
  return async (work: () => Promise<unknown>) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setWaiting(true);
    await work().catch(console.log);
    isBusy.current = false;
    setWaiting(false);
  };
}
