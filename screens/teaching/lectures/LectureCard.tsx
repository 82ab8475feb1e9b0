import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { colors, font, size } from '../../../components/theme';

interface LectureCardProps {
  title: string;
  /** Cuts off a title that needs more. */
  titleLines?: number;
  divider: ImageSourcePropType;
  /** Behind the divider. */
  button: ReactNode;
  /** Below the title. */
  children?: ReactNode;
}

/** A lecture, or the question of one, in a list. */
export const LectureCard = ({ title, titleLines, divider, button, children }: LectureCardProps) => (
  <View style={styles.card}>
    <View style={styles.texts}>
      <Label numberOfLines={titleLines} style={styles.title}>
        {title}
      </Label>
      {children}
    </View>
    <Image source={divider} style={styles.divider} />
    {button}
  </View>
);

const styles = StyleSheet.create({
  card: {
    padding: size(15),
    gap: size(12),
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 8,
    backgroundColor: colors.card,
  },
  texts: { flex: 1, gap: size(8) },
  title: { fontSize: font(15), fontWeight: 'bold', color: colors.text },
  divider: { width: 2, height: size(50) },
});
