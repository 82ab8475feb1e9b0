import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Label } from '../../../../components/Label';
import { colors, font, size } from '../../../../components/theme';

interface CardProps {
  title: string;
  titleRight?: ReactNode;
  customStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The titled card of a report. */
export const PracticeComNewCard = ({ title, titleRight, customStyle, children }: CardProps) => (
  <View style={[styles.card, customStyle]}>
    <View style={styles.bar} />
    <View style={styles.head}>
      <Label accessibilityRole="header" style={styles.title}>
        {title}
      </Label>
      {titleRight}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: {
    width: size(343),
    paddingVertical: size(16),
    borderRadius: size(8),
    backgroundColor: colors.card,
  },
  bar: {
    position: 'absolute',
    top: size(16),
    left: 0,
    width: size(3),
    height: size(22),
    borderTopRightRadius: size(17),
    borderBottomRightRadius: size(17),
    backgroundColor: colors.brand,
  },
  head: {
    minHeight: size(22),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: size(16),
  },
  title: { fontSize: font(16), color: colors.text },
});
