import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Label } from '../../../../components/Label';
import { PressArea } from '../../../../components/PressArea';
import { colors, font, size } from '../../../../components/theme';

interface BarCardProps {
  title: string;
  onPress?: () => void;
  children: ReactNode;
}

/** A card of a question's page, with a green bar before its title. */
export function BarCard({ title, onPress, children }: BarCardProps) {
  const content = (
    <>
      <View style={styles.head}>
        <View style={styles.bar} />
        <Label accessibilityRole="header" numberOfLines={1} style={styles.title}>
          {title}
        </Label>
      </View>
      {children}
    </>
  );
  return onPress ? (
    <PressArea onPress={onPress} style={styles.card}>
      {content}
    </PressArea>
  ) : (
    <View style={styles.card}>{content}</View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: size(343),
    alignSelf: 'center',
    padding: size(15),
    gap: size(12),
    borderRadius: size(8),
    backgroundColor: colors.card,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: size(6) },
  bar: { width: size(3), height: size(14), borderRadius: size(2), backgroundColor: colors.brand },
  title: { flex: 1, fontSize: font(16), fontWeight: 'bold', color: colors.text },
});
