import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Label } from '../Label';
import { colors, font, size } from '../theme';

/** The white card of the plain dialogs. */
export const MessageCard = ({ children }: { children: ReactNode }) => <View style={styles.card}>{children}</View>;

export const CardTitle = ({ text, style }: { text: string; style?: StyleProp<TextStyle> }) => (
  <Label style={[styles.title, style]}>{text}</Label>
);

const styles = StyleSheet.create({
  card: { width: size(280), borderRadius: 8, backgroundColor: colors.card, overflow: 'hidden' },
  title: { fontSize: font(20), fontWeight: 'bold', color: colors.text, textAlign: 'center' },
});
