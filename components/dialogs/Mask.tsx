import { StyleSheet } from 'react-native';
import { noTabStop } from '../../platform/tabStop';
import { PressArea } from '../PressArea';

/** Lies under all that a window holds, and closes it. */
export const Mask = ({ onPress }: { onPress: () => void }) => (
  <PressArea
    accessibilityLabel="收起"
    // An iPhone's screen reader would else touch it in its middle, where the window's card is.
    onAccessibilityTap={onPress}
    onPress={onPress}
    style={styles.mask}
    {...noTabStop}
  />
);

const styles = StyleSheet.create({ mask: { ...StyleSheet.absoluteFill, cursor: 'auto' } });
