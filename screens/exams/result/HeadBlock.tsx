import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardButton, looks } from '../../../components/dialogs/CardButton';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { CircleProgress } from '../../../components/question/results/CircleProgress';
import { colors, font, size } from '../../../components/theme';
import type { HeadCell, ResultHead } from './heads';
import type { TestKind } from './params';

interface Props {
  head: ResultHead;
  istest: TestKind;
  onRetake: () => void;
  onRanking: () => void;
  /** The button that leads to the analysis. */
  children: ReactNode;
}

/** The result in a ring, and under it the figures and what can be done next. */
export const HeadBlock = ({ head, istest, onRetake, onRanking, children }: Props) => (
  <View style={styles.block}>
    <CircleProgress fill={head.fill} istest={istest} size={size(177)} totalScore={head.totalScore} width={size(12)} />
    <View style={styles.card}>
      <View style={styles.row}>
        {head.cells.map((cell) => {
          const style = [styles.cell, head.namesBelow && styles.turned];
          return cell.isRanking ? (
            <PressArea key={cell.name} onPress={onRanking} style={style}>
              <Figure {...cell} />
              <View style={styles.dot} />
            </PressArea>
          ) : (
            <View key={cell.name} style={style}>
              <Figure {...cell} />
            </View>
          );
        })}
      </View>
      <View style={styles.row}>
        <CardButton look={looks.outline} onPress={onRetake} style={styles.button} text="重新测试" />
        <View style={styles.button}>{children}</View>
      </View>
    </View>
  </View>
);

const Figure = ({ name, value, rest }: HeadCell) => (
  <>
    <Label style={styles.name}>{name}</Label>
    <Label style={styles.value}>
      {value}
      <Label style={styles.rest}>{rest}</Label>
    </Label>
  </>
);

const styles = StyleSheet.create({
  block: { gap: size(24), alignItems: 'center' },
  card: {
    width: size(345),
    padding: size(20),
    gap: size(20),
    borderRadius: 8,
    backgroundColor: colors.card,
  },
  row: { flexDirection: 'row', gap: size(17) },
  cell: { flex: 1, gap: size(8), alignItems: 'center' },
  turned: { flexDirection: 'column-reverse' },
  name: { fontSize: font(14), color: colors.textFaint },
  value: { fontSize: font(18), fontWeight: 'bold', color: colors.brand },
  rest: { fontSize: font(14), fontWeight: 'normal', color: colors.textFaint },
  dot: {
    position: 'absolute',
    top: size(2),
    right: size(18),
    width: size(6),
    height: size(6),
    borderRadius: size(3),
    backgroundColor: colors.brand,
  },
  button: { flex: 1 },
});
