import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { back } from '../../core/navigation';
import { dispatch } from '../../core/store';
import { IconFont } from '../IconFont';
import { colors, font } from '../theme';

interface Props {
  title?: string;
  /** The quieter title: neither bold nor spaced by the back button's width. */
  centred?: boolean;
  right?: ReactNode;
  /** What the back button does, in place of going back one screen. */
  onBack?: () => void;
}

/** The header that most screens share. */
export function StackHeader({ title, centred, right, onBack }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <View style={styles.row}>
        <BackButton onPress={onBack} />
        <Text
          accessibilityRole="header"
          allowFontScaling={false}
          numberOfLines={1}
          style={[styles.title, !centred && styles.bold]}
        >
          {title}
        </Text>
        <View style={styles.side}>{right}</View>
      </View>
    </View>
  );
}

export function BackButton({ onPress, color = colors.text }: { onPress?: () => void; color?: string }) {
  return (
    <Pressable
      accessibilityLabel="返回"
      accessibilityRole="button"
      onPress={() => (onPress ? onPress() : dispatch(back()))}
      style={({ pressed }) => [styles.side, pressed && styles.pressed]}
    >
      <IconFont color={color} name="zu863" size={15} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: colors.card },
  row: { height: 44, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, textAlign: 'center', fontSize: font(18), color: colors.text },
  bold: { fontWeight: 'bold' },
  side: { minWidth: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
});
