import { signInEnd } from '../../core/messages';
import { currentOverlay } from '../../core/messages/overlay';
import { useObservable } from '../../core/observable';
import { Dialog } from '../dialogs/Dialog';
import { OverlayTips } from '../dialogs/OverlayTips';
import { useNewest } from '../useNewest';

/**
 * Tells why the sign-in has ended, above all that pages show. Only the offer of a new version covers it, as long as that is
 * open.
 */
export function SignInEndDialog() {
  const end = useObservable(signInEnd);
  const isCovered = useObservable(currentOverlay, (overlay) => !!overlay?.sheet);
  const last = useNewest(end);

  function goOn() {
    if (!signInEnd.get()?.isRead) return;
    signInEnd.set(null);
    last?.goOn();
  }
  return (
    <Dialog visible={!!end && !end.isRead && !isCovered}>
      {last && (
        <OverlayTips
          content={last.reason}
          hide={() => signInEnd.set({ ...last, isRead: true })}
          onClose={goOn}
          onConfirm={goOn}
        />
      )}
    </Dialog>
  );
}
