import { Image, StyleSheet, View } from 'react-native';
import { routerNavigate } from '../../../core/pages';
import { picture } from '../../../core/settings';
import { getState } from '../../../core/store';
import { sameId } from '../../../models/ids';
import { os } from '../../../platform/os';
import { handleCustomerService } from '../../customerService';
import { CloseIcon } from '../../dialogs/CloseIcon';
import { Dialog } from '../../dialogs/Dialog';
import { Label } from '../../Label';
import { colors, font, size } from '../../theme';
import { UpgradeButton } from './UpgradeButton';

interface UpgradeGalleryProps {
  isShowJurisdiction: boolean;
  /** 0: the user closed the dialog; 1: what opens the features follows. */
  closeIsShowJurisdiction?: (reason: 0 | 1) => void;
}

/** Major 3 has goods for its question bank; in the others customer service opens it. */
export function upgrade() {
  if (!sameId(getState().app.currentMajor.majorId, 3)) return handleCustomerService('题库页面');
  routerNavigate('newGoodsDetail', { goodsId: os === 'ios' ? '352' : '351' }, '商品详情');
}

/** Leads to what opens the question bank's paid features. */
export function UpgradeGalleryModal({ isShowJurisdiction, closeIsShowJurisdiction }: UpgradeGalleryProps) {
  const close = () => closeIsShowJurisdiction?.(0);
  return (
    <Dialog dim={0.8} onBack={close} visible={isShowJurisdiction}>
      <View accessibilityViewIsModal style={styles.card}>
        <View style={styles.head}>
          <Label accessibilityRole="header" style={styles.title}>
            智能题库
          </Label>
          <CloseIcon name="chahao" onPress={close} size={18} />
        </View>
        <Image
          resizeMode="stretch"
          source={{ uri: picture('/rn/app/tiku/atlas/upgrade.png') }}
          style={styles.picture}
        />
        <UpgradeButton
          onPress={() => {
            closeIsShowJurisdiction?.(1);
            upgrade();
          }}
          style={styles.button}
        />
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  card: { width: size(327), borderRadius: size(8), backgroundColor: colors.card, alignItems: 'center' },
  head: { alignSelf: 'stretch', height: size(50), justifyContent: 'center' },
  title: { fontSize: font(18), fontWeight: 'bold', color: colors.text, textAlign: 'center' },
  picture: { width: size(295), height: size(126), marginTop: size(10) },
  button: { width: size(216), height: size(40), marginTop: size(44), marginBottom: size(20) },
});
