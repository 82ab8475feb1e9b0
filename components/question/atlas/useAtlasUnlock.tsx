import { useState } from 'react';
import { UnlockDialog } from '../home/UnlockDialog';
import { useAtlasParams } from './atlasParams';

/** For what the atlas keeps locked: draw `dialog`, and call `unlock` on a tap. */
export function useAtlasUnlock() {
  const { isStatus = false, pop_type } = useAtlasParams();
  const [visible, setVisible] = useState(false);
  const dialog = (
    <UnlockDialog
      feature="IntelligentAtlasView"
      onClose={() => setVisible(false)}
      popType={pop_type}
      visible={visible}
    />
  );
  return { isOpen: isStatus, unlock: () => setVisible(true), dialog };
}
