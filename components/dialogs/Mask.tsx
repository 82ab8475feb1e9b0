import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { noTabStop } from '../../platform/tabStop';
import { PressArea } from '../PressArea';

interface MaskProps {
  name?: string;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** Lies under a card, and all around it: a tap beside the card closes it. */
export const Mask = ({ name = '收起', style, onPress }: MaskProps) => (
  <PressArea
    accessibilityLabel={name}
    // An iPhone's screen reader would else touch it in its middle, where the card is.
    onAccessibilityTap={onPress}
    onPress={onPress}
    style={[styles.mask, style]}
    {...noTabStop}
  />
);

const styles = StyleSheet.create({ mask: { ...StyleSheet.absoluteFill, cursor: 'auto' } });
