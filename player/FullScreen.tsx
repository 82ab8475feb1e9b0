import { useEffect } from 'react';
import { useHiddenBar } from '../components/shell/hiddenBar';
import { useBackButton } from '../core/navigation';
import { lockLandscape, lockPortrait } from '../platform/orientation';

/** While it is drawn, the phone lies on its side, and Android's back button only leaves full screen. */
export function FullScreen({ onLeave }: { onLeave: () => void }) {
  useHiddenBar();
  useBackButton(() => onLeave());
  useEffect(() => {
    lockLandscape();
    return lockPortrait;
  }, []);
  return null;
}
