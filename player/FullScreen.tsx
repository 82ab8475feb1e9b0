import { useHiddenBar } from '../components/shell/hiddenBar';
import { useTurning } from '../components/shell/turning';
import { useBackButton } from '../core/navigation';
import { lockLandscape } from '../platform/orientation';

/** While it is in front, the phone lies on its side, and Android's back button only leaves full screen. */
export function FullScreen({ onLeave }: { onLeave: () => void }) {
  useHiddenBar();
  useBackButton(() => onLeave());
  useTurning(lockLandscape);
  return null;
}
