import { useSelector } from '../../../core/store';
import { sameId } from '../../../models/ids';
import type { Id } from '../../../services/records';
import type { LockedFeature } from './membership';
import { TikuPowerModal } from './TikuPowerModal';
import { UpgradeGalleryModal } from './UpgradeGalleryModal';

interface UnlockDialogProps {
  visible: boolean;
  feature: LockedFeature;
  /** The membership that the right to the feature names. */
  popType?: Id;
  /** 0: the user closed the dialog; 1: what opens the feature follows. */
  onClose: (reason: 0 | 1) => void;
}

/** What a tap on a locked feature shows, by the current major. */
export function UnlockDialog({ visible, feature, popType, onClose }: UnlockDialogProps) {
  const hasMemberships = useSelector((state) => sameId(state.app.currentMajor.majorId, 2));
  if (!hasMemberships) return <UpgradeGalleryModal closeIsShowJurisdiction={onClose} isShowJurisdiction={visible} />;
  return visible ? <TikuPowerModal closeTikuPowerModal={onClose} popType={popType} tikuPowerName={feature} /> : null;
}
