import { useState } from 'react';
import { signInEnd } from '../../core/messages';
import { currentOverlay, modelHide, type Overlay } from '../../core/messages/overlay';
import { useObservable } from '../../core/observable';
import { Dialog } from '../dialogs/Dialog';
import { OverlayTips } from '../dialogs/OverlayTips';

/** What `modelShow` and `popupShow` show, above all screens and their dialogs. The first waits for an ended sign-in. */
export function OverlayLayer() {
  const overlay = useObservable(currentOverlay);
  const hasToWait = useObservable(signInEnd, (end) => !!end) && !overlay?.sheet;
  // Stays while the window fades away.
  const [last, setLast] = useState<Overlay | null>(overlay);
  if (overlay && overlay !== last) setLast(overlay);
  const shown = overlay ?? last;
  return (
    <Dialog
      animation={shown?.sheet ? 'slide' : 'fade'}
      dim={shown?.tips.dim}
      onBack={shown?.tips.onBack}
      onOutside={shown?.sheet ? modelHide : undefined}
      visible={!!overlay && !hasToWait}
    >
      {shown && (shown.element ?? <OverlayTips {...shown.tips} />)}
    </Dialog>
  );
}
