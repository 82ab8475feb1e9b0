import { Image, type ImageProps, StyleSheet } from 'react-native';
import { PressArea, type PressAreaProps } from '../../../components/PressArea';
import { size } from '../../../components/theme';
import { usePictureSize } from '../../../components/usePictureSize';

interface OfferStripProps extends PressAreaProps {
  /** Its address. Until it is here, nothing can be tapped. */
  picture: string;
  resizeMode: ImageProps['resizeMode'];
}

/** A picture across the foot of the goods that leads to what it offers. */
export const OfferStrip = ({ picture, resizeMode, ...press }: OfferStripProps) =>
  usePictureSize(picture) ? (
    <PressArea {...press}>
      <Image resizeMode={resizeMode} source={{ uri: picture }} style={styles.picture} />
    </PressArea>
  ) : null;

const styles = StyleSheet.create({ picture: { width: '100%', height: size(40) } });
