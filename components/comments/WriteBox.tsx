/*
 * Draws a small pill with a pencil and a prompt that takes no typing itself and only passes a tap
 * on to `onPress`.
 */
import { StyleSheet } from 'react-native';
import { IconFont } from '../IconFont';
import { Label } from '../Label';
import { PressArea, reach } from '../PressArea';
import { colors, font, size } from '../theme';

/** Looks like a field; a tap opens the sheet in which a comment is written. */
export const WriteBox = ({ onPress }: { onPress: () => void }) => (
  <PressArea hitSlop={reach(size(32))} onPress={onPress} style={styles.box}>
    <IconFont color={colors.textFaint} name="gerenziliao-bianji" size={size(14)} />
    <Label style={styles.text}>说点什么...</Label>
  </PressArea>
);

/**
 * The radius of 16 is half the height of 32, which makes the ends round. `reach` above is given
 * the same 32, so change both together.
 */
const styles = StyleSheet.create({
  box: {
    width: size(130),
    height: size(32),
    paddingHorizontal: size(12),
    borderRadius: size(16),
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(6),
    backgroundColor: colors.strip,
  },
  text: { fontSize: font(12), color: colors.textFaint },
});
