import { KeyboardAvoidingView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors, size } from '../theme';
import { Dialog, type DialogProps } from './Dialog';
import { SlideUp } from './SlideUp';

interface SheetProps extends Omit<DialogProps, 'place'> {
  /** Its height, and what else it has of its own. */
  style?: StyleProp<ViewStyle>;
}

/** A dialog along the bottom of the screen, or above the keyboard. It slides up while the screen behind it dims. */
export function Sheet({ style, children, ...dialog }: SheetProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Dialog {...dialog} place="fill">
      <KeyboardAvoidingView
        behavior="padding"
        keyboardVerticalOffset={-bottom}
        pointerEvents="box-none"
        style={styles.place}
      >
        <SlideUp style={[styles.sheet, { paddingBottom: bottom }, style]}>{children}</SlideUp>
      </KeyboardAvoidingView>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, justifyContent: 'flex-end' },
  sheet: {
    borderTopLeftRadius: size(16),
    borderTopRightRadius: size(16),
    backgroundColor: colors.card,
    overflow: 'hidden',
    cursor: 'auto',
  },
});
