import { signInEnd } from '../../core/messages';
import { currentOverlay, modelHide } from '../../core/messages/overlay';
import { useObservable } from '../../core/observable';
import { Dialog } from '../dialogs/Dialog';
import { OverlayTips } from '../dialogs/OverlayTips';
import { useNewest } from '../useNewest';

/** What `modelShow` and `popupShow` show, above all screens and their dialogs. The first waits for an ended sign-in. */
export function OverlayLayer() {
  const overlay = useObservable(currentOverlay);
  const hasToWait = useObservable(signInEnd, (end) => !!end) && !overlay?.sheet;
  const shown = useNewest(overlay);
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
