import { currentAppState } from '../platform/appState';

/** In seconds. */
const patience = 60;

/** Tells when something has stood still for a minute. Only the time in which the client is in front counts. */
export function watchProgress(onStandstill: () => void) {
  let still = 0;
  const timer = setInterval(() => {
    if (currentAppState() !== 'active') return;
    still += 1;
    if (still === patience) onStandstill();
  }, 1000);
  return {
    moved() {
      still = 0;
    },
    stop: () => clearInterval(timer),
  };
}
