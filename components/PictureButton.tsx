import { StyleSheet } from 'react-native';
import { Label } from './Label';
import { PressArea, type PressAreaProps } from './PressArea';
import { RemotePicture } from './RemotePicture';
import { colors, font } from './theme';

interface PictureButtonProps extends PressAreaProps {
  name: string;
  /** The address of its picture. */
  uri: string;
}

/** A button that is a picture of the picture server; its name stands there as long as the picture does not. */
export const PictureButton = ({ name, uri, style, ...rest }: PictureButtonProps) => (
  <PressArea accessibilityLabel={name} {...rest} style={[styles.button, style]}>
    <Label style={styles.name}>{name}</Label>
    <RemotePicture resizeMode="stretch" source={{ uri }} style={StyleSheet.absoluteFill} />
  </PressArea>
);

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
  name: { fontSize: font(16), color: colors.brand },
});
