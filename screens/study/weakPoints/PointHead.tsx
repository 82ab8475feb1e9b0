import { StyleSheet, View } from 'react-native';
import { Gradient } from '../../../components/Gradient';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { colors, font, size } from '../../../components/theme';
import type { WeakPoint } from '../../../services/lessonTests';
import { isMastered } from './weakPoints';

export const stripColors = (point: WeakPoint) =>
  isMastered(point) ? colors.gradient : ([colors.underWay, colors.alert] as const);

/** A point's name and importance, and whether it is mastered. */
export function PointHead({ point, isWhole }: { point: WeakPoint; isWhole?: boolean }) {
  const stars = Math.min(5, Math.max(0, Math.floor(Number(point.knwoledge_weight) || 0)));
  return (
    <View style={styles.card}>
      <Gradient colors={stripColors(point)} style={styles.strip} />
      <View style={styles.texts}>
        <Label numberOfLines={isWhole ? undefined : 1} style={styles.name}>
          {point.knowledge_name}
        </Label>
        <Label style={styles.importance}>
          重要程度：<Label style={styles.stars}>{'★'.repeat(stars)}</Label>
        </Label>
      </View>
      {isMastered(point) ? (
        <IconFont accessibilityLabel="已掌握" color={colors.brand} name="cuowu1" size={18} />
      ) : (
        <IconFont accessibilityLabel="未掌握" color={colors.alert} name="zhengque1" size={18} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: size(70),
    paddingRight: size(15),
    gap: size(15),
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 8,
    backgroundColor: colors.card,
    overflow: 'hidden',
  },
  strip: { alignSelf: 'stretch', width: size(6) },
  texts: { flex: 1, paddingVertical: size(14), gap: size(8) },
  name: { fontSize: font(15), fontWeight: 'bold', color: colors.text },
  importance: { fontSize: font(12), color: colors.textFaint },
  stars: { color: colors.underWay },
});
