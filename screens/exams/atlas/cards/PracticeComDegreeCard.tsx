import { StyleSheet, View } from 'react-native';
import { Label } from '../../../../components/Label';
import { colors, font, size } from '../../../../components/theme';

/** What the values count. */
export const degrees = [
  { name: '已掌握', color: colors.brand },
  { name: '未掌握', color: colors.underWay },
  { name: '未学习', color: '#ECECEC' },
];

/** The narrowest that a value is drawn, in per cent. */
const narrowest = 6;

const share = (value: number, total: number) => Math.round((value / total) * 10_000) / 100 || 0;

/** Values beside one another, each as wide as its share of all; what the narrowest ones take too much is cut off. */
export function PracticeComDegreeCard({ valueList }: { valueList: readonly number[] }) {
  const total = valueList.reduce((sum, value) => sum + value, 0);
  return (
    <View style={styles.bar}>
      {valueList.map((value, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a value is its place.
          key={index}
          style={[
            styles.value,
            { width: `${Math.max(narrowest, share(value, total))}%`, backgroundColor: degrees[index]?.color },
          ]}
        >
          <Label
            accessibilityLabel={`${degrees[index]?.name}${value}`}
            style={[styles.text, index === 2 && styles.last]}
          >
            {value}
          </Label>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: size(23), flexDirection: 'row', marginTop: size(8), borderRadius: size(8), overflow: 'hidden' },
  value: { flexShrink: 0, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: font(14), color: '#FFFFFF' },
  last: { color: colors.textSoft },
});
