import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Dialog, type DialogProps } from '../../components/dialogs/Dialog';
import { usePictureSize } from '../../components/usePictureSize';
import { screenW } from '../../core/screen';
import { picture } from '../../core/settings';

interface AuthModalProps {
  modalVisible?: boolean;
  /** A picture's name. */
  modalMsg: string;
  onDelModal?: DialogProps['onOutside'];
  onRequestClose?: () => void;
  animationType?: DialogProps['animation'];
}

const width = 0.85 * screenW;

/** A dialog that is one picture of the picture server. */
export function AuthModal({
  modalVisible,
  modalMsg,
  onDelModal,
  onRequestClose,
  animationType = 'slide',
}: AuthModalProps) {
  const address = picture(`/rn/app/${modalMsg}.png`);
  const [first] = useState(address);
  const pixels = usePictureSize(first);
  const area = pixels?.height ? { width, height: (width * pixels.height) / pixels.width } : styles.waiting;
  return (
    <Dialog animation={animationType} dim={0.7} onBack={onRequestClose} onOutside={onDelModal} visible={modalVisible}>
      <View style={[styles.box, area]}>
        <Image source={require('../../app/assets/images/hold.png')} style={StyleSheet.absoluteFill} />
        <Image source={{ uri: address }} style={area} />
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: 16, overflow: 'hidden' },
  waiting: { width: 250, height: 250 },
});
