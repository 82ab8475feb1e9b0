import { Image, StyleSheet, View } from 'react-native';
import { routerNavigate } from '../../../core/pages';
import { picture } from '../../../core/settings';
import { useSelector } from '../../../core/store';
import { clientId } from '../../../models/app/clientId';
import { getNewPayGoodsDetailNew } from '../../../services/goods';
import type { Id } from '../../../services/records';
import { GradientButton } from '../../buttons';
import { CloseIcon } from '../../dialogs/CloseIcon';
import { Dialog } from '../../dialogs/Dialog';
import { useLoaded } from '../../loading/useLoaded';
import { colors, size } from '../../theme';
import { type LockedFeature, membershipFor, offerText } from './membership';

interface PowerModalProps {
  tikuPowerName: LockedFeature;
  popType?: Id;
  /** 0: the user closed the dialog; 1: the goods page opens. */
  closeTikuPowerModal: (reason: 0 | 1) => void;
}

/** Offers the membership that opens a feature, in the major whose question bank is sold by membership. */
export function TikuPowerModal({ tikuPowerName, popType, closeTikuPowerModal }: PowerModalProps) {
  const { goodsId, picture: path, height, buttonColors } = membershipFor(tikuPowerName, popType);
  const userId = useSelector((state) => state.app.user.id);
  const { data } = useLoaded(() => getNewPayGoodsDetailNew({ id: goodsId, userId, clientId: clientId() }), [goodsId]);
  const close = () => closeTikuPowerModal(0);
  const buy = () => {
    closeTikuPowerModal(1);
    routerNavigate('newGoodsDetail', { goodsId }, '商品详情');
  };
  return (
    <Dialog dim={0.8} onBack={close}>
      <View accessibilityViewIsModal style={[styles.card, { height: size(height) }]}>
        <Image resizeMode="stretch" source={{ uri: picture(path) }} style={StyleSheet.absoluteFill} />
        <CloseIcon name="shenqingtuikuan-01" onPress={close} />
        <GradientButton
          btnColors={buttonColors}
          btnText={offerText(data?.min_sku)}
          customBtnStyle={styles.button}
          onClickBtn={buy}
        />
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  card: {
    width: size(329),
    borderRadius: size(12),
    // The texts can be read before the picture is there, and without it.
    backgroundColor: colors.card,
    justifyContent: 'flex-end',
    alignItems: 'center',
  },
  button: { width: size(280), marginBottom: size(20) },
});
