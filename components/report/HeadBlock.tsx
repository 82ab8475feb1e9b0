import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FinishedKind } from '../../services/questions';
import { Label } from '../Label';
import { PressArea } from '../PressArea';
import { CircleProgress } from '../question/results/CircleProgress';
import { colors, font, size } from '../theme';
import type { HeadCell, ResultHead } from './heads';

interface Props {
  head: ResultHead;
  /** The kind of test. */
  istest: FinishedKind;
  onRanking?: () => void;
  /** What can be done next, under the figures. */
  children?: ReactNode;
}

/** The result in a ring, and under it the figures. */
export const HeadBlock = ({ head, istest, onRanking, children }: Props) => (
  <View style={styles.block}>
    <CircleProgress fill={head.fill} istest={istest} size={size(177)} totalScore={head.totalScore} width={size(12)} />
    <View style={styles.card}>
      <View style={styles.row}>
        {head.cells.map((cell, place) => {
          const style = [styles.cell, head.namesBelow && styles.turned];
          return cell.isRanking ? (
            <PressArea key={cell.name} onPress={onRanking} style={style}>
              <Figure {...cell} />
              <View style={styles.dot} />
            </PressArea>
          ) : (
            <View accessible key={cell.name} style={style}>
              {head.isSplit && place > 0 && <View style={styles.line} />}
              <Figure {...cell} isDark={head.isSplit} />
            </View>
          );
        })}
      </View>
      {children}
    </View>
  </View>
);

const Figure = ({ name, value, rest, isDark }: HeadCell & { isDark?: boolean }) => (
  <>
    <Label style={styles.name}>{name}</Label>
    <Label style={styles.value}>
      {value}
      <Label style={[styles.rest, isDark && { color: colors.text }]}>{rest}</Label>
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
  line: { position: 'absolute', left: -size(9), width: 1, height: '100%', backgroundColor: colors.line },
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
});
