import { useState } from 'react';
import { os } from '../../platform/os';
import { PowerTipsModelNew } from './PermissionTips';

/** Something that the phone may ask a permission for. */
interface Guarded {
  /** Whether the client has the permission. */
  check: () => Promise<boolean>;
  /** Lets the phone ask for it, where opening doesn't. */
  ask?: () => Promise<unknown>;
  purpose: string;
  open: () => unknown;
}

/** Tells the user of an Android phone what a permission is for, before the phone asks. The page draws the `prompt`. */
export function usePermissionPurpose() {
  const [asked, setAsked] = useState<Guarded>();
  const hide = () => setAsked(undefined);
  async function accept() {
    hide();
    await asked?.ask?.();
    asked?.open();
  }
  return {
    /** Opens it, or first says why; gives which of the two. */
    async start(guarded: Guarded) {
      const isAllowed = os !== 'android' || (await guarded.check());
      if (isAllowed) guarded.open();
      else setAsked(guarded);
      return isAllowed;
    },
    prompt: (
      <PowerTipsModelNew
        clickAccept={() => void accept()}
        closeRefuse={hide}
        isPowerTips={!!asked}
        value={asked?.purpose ?? ''}
      />
    ),
  };
}
