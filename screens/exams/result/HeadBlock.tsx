import { StyleSheet, View } from 'react-native';
import { CardButton, looks } from '../../../components/dialogs/CardButton';
import { Label } from '../../../components/Label';
import { CircleProgress } from '../../../components/question/results/CircleProgress';
import { colors, font, size } from '../../../components/theme';
import type { ResultHead } from './heads';
import type { TestKind } from './params';

interface Props {
  head: ResultHead;
  istest: TestKind;
  onRetake: () => void;
  onAnalysis: () => void;
}

/** The result in a ring, and under it the figures and what can be done next. */
export const HeadBlock = ({ head: { fill, totalScore, cells }, istest, onRetake, onAnalysis }: Props) => (
  <View style={styles.block}>
    <CircleProgress fill={fill} istest={istest} size={size(177)} totalScore={totalScore} width={size(12)} />
    <View style={styles.card}>
      <View style={styles.row}>
        {cells.map(({ name, value, rest }) => (
          <View key={name} style={styles.cell}>
            <Label style={styles.name}>{name}</Label>
            <Label style={styles.value}>
              {value}
              <Label style={styles.rest}>{rest}</Label>
            </Label>
          </View>
        ))}
      </View>
      <View style={styles.row}>
        <CardButton look={looks.outline} onPress={onRetake} style={styles.button} text="重新测试" />
        <CardButton onPress={onAnalysis} style={styles.button} text="查看解析" />
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  block: { paddingTop: size(24), gap: size(24), alignItems: 'center' },
  card: {
    width: size(345),
    padding: size(20),
    gap: size(20),
    borderRadius: 8,
    backgroundColor: colors.card,
  },
  row: { flexDirection: 'row', gap: size(17) },
  cell: { flex: 1, gap: size(8), alignItems: 'center' },
  name: { fontSize: font(14), color: colors.textFaint },
  value: { fontSize: font(18), fontWeight: 'bold', color: colors.brand },
  rest: { fontSize: font(14), fontWeight: 'normal', color: colors.textFaint },
  button: { flex: 1 },
});
