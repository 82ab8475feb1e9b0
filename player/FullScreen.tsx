import { useEffect } from 'react';
import { useHiddenBar } from '../components/shell/hiddenBar';
import { useBackButton, useFront } from '../core/navigation';
import { lockLandscape, lockPortrait } from '../platform/orientation';

/** While it is in front, the phone lies on its side, and Android's back button only leaves full screen. */
export function FullScreen({ onLeave }: { onLeave: () => void }) {
  useHiddenBar();
  useBackButton(() => onLeave());
  const isInFront = useFront();
  useEffect(() => {
    if (!isInFront) return;
    lockLandscape();
    return lockPortrait;
  }, [isInFront]);
  return null;
}
