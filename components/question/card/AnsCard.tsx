import { memo, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSelector } from '../../../core/store';
import type { TestSetup } from '../../../models/tiku/state';
import { Sheet } from '../../dialogs/Sheet';
import { Label } from '../../Label';
import { PressArea } from '../../PressArea';
import { colors, font, night, size } from '../../theme';
import {
  type CellState,
  cellState,
  filled,
  type GroupSettings,
  groupQuestions,
  type Question,
  typeName,
} from '../rules';
import { CardHeader } from './CardHeader';
import { type CardRow, cardRows, cellsInRow } from './cardRows';
import { ScoringRules } from './ScoringRules';

export interface AnsCardProps {
  visible: boolean;
  onClose(): void;
  questions: readonly Question[];
  /** The key of the question that is shown. */
  currentKey: number;
  onJump(key: number): void;
  setup: Pick<TestSetup, 'nightPattern'>;
  /** One grid of all questions in place of one for each group. */
  isFlat?: boolean;
  /** All groups of the set, where those without a question have a heading too. */
  groups?: readonly GroupSettings[];
  /** Explains how the groups score. */
  hasRules?: boolean;
  /** Lets the student see what is right and what is wrong. */
  hasToggle?: boolean;
  /** Shows that from the start. */
  startsMarked?: boolean;
  /** Leaves out the points of a question. */
  withoutPoints?: boolean;
  /** Offers to begin anew. */
  onRetest?(): void;
}

/** The answer card: a cell for each question, by which the student goes there. Closed, it costs nothing. */
export function AnsCard(props: AnsCardProps) {
  const { visible, onClose, setup, startsMarked, onRetest } = props;
  const [isMarked, setMarked] = useState(!!startsMarked || !!onRetest);
  if (!visible) return null;
  return (
    <Sheet onBack={onClose} onOutside={onClose} style={[styles.sheet, setup.nightPattern && styles.nightSheet]}>
      <OpenCard {...props} isMarked={isMarked} onToggle={() => setMarked(!isMarked)} />
    </Sheet>
  );
}

interface OpenCardProps extends AnsCardProps {
  isMarked: boolean;
  onToggle(): void;
}

function OpenCard({ isMarked, onToggle, ...card }: OpenCardProps) {
  const { questions, currentKey, onJump, setup, isFlat, groups, hasRules, hasToggle, withoutPoints, onRetest } = card;
  const [showsRules, setShowsRules] = useState(false);
  const isNight = setup.nightPattern;
  const sections = groupQuestions(questions, groups);
  const look = { currentKey, onJump, isNight, isMarked, withoutPoints };
  return (
    <>
      <CardHeader
        isMarked={isMarked}
        isNight={isNight}
        onRetest={onRetest}
        onRules={hasRules ? () => setShowsRules(true) : undefined}
        onToggle={hasToggle ? onToggle : undefined}
      />
      <FlatList
        contentContainerStyle={styles.cells}
        data={cardRows(sections, !isFlat)}
        initialNumToRender={9}
        keyExtractor={({ key }) => key}
        renderItem={({ item }) => <Row {...look} row={item} />}
        windowSize={5}
      />
      {showsRules && <ScoringRules groups={sections.map(({ group }) => group)} onClose={() => setShowsRules(false)} />}
    </>
  );
}

interface RowProps extends Pick<AnsCardProps, 'currentKey' | 'onJump' | 'withoutPoints'> {
  row: CardRow;
  isMarked: boolean;
  isNight: boolean;
}

/** The list asks for each of its rows several times while it opens; a row is drawn once. */
const Row = memo(function Row({ row, currentKey, onJump, isMarked, isNight, withoutPoints }: RowProps) {
  if ('heading' in row) return <Heading group={row.heading} isNight={isNight} withoutPoints={withoutPoints} />;
  return (
    <View style={styles.row}>
      {row.questions.map((question, place) => (
        <Cell
          isNight={isNight}
          key={question.key}
          number={row.first + place}
          onPress={() => onJump(question.key)}
          state={cellState(question, currentKey, isMarked)}
        />
      ))}
    </View>
  );
});

interface HeadingProps extends Pick<RowProps, 'isNight' | 'withoutPoints'> {
  group: GroupSettings;
}

function Heading({ group: { alias_id, type_score }, isNight, withoutPoints }: HeadingProps) {
  const name = useSelector((state) => typeName(state.app.AllTestTypeData, alias_id));
  return (
    <Label style={[styles.heading, isNight && styles.nightText]}>
      {name}
      {filled(type_score) && !withoutPoints && (
        <Label style={styles.points}>{`\u00a0\u00a0每道题${type_score}分`}</Label>
      )}
    </Label>
  );
}

interface CellProps {
  number: number;
  state: CellState;
  isNight: boolean;
  onPress(): void;
}

const Cell = ({ number, state, isNight, onPress }: CellProps) => {
  const look = isNight && nightLooks[state] ? nightLooks[state] : looks[state];
  return (
    <PressArea
      aria-label={`第${number}题，${stateNames[state]}`}
      hitSlop={2}
      onPress={onPress}
      style={[styles.cell, look.cell]}
    >
      <Label style={[styles.number, { color: look.number }]}>{number}</Label>
    </PressArea>
  );
};

const stateNames = { current: '当前', right: '正确', wrong: '错误', answered: '已做', open: '未做' };
const answered = { cell: { backgroundColor: '#E4FBF5' }, number: colors.brand };
const looks = {
  current: { cell: { backgroundColor: '#999999' }, number: '#FFFFFF' },
  right: answered,
  wrong: { cell: { backgroundColor: '#FFE5E5' }, number: colors.alert },
  answered,
  open: { cell: { borderWidth: 1, borderColor: colors.line, backgroundColor: colors.card }, number: colors.text },
};
const nightLooks: Partial<typeof looks> = {
  current: { cell: { backgroundColor: '#343C44' }, number: colors.muted },
  open: { cell: { borderWidth: 1, borderColor: colors.muted, backgroundColor: 'transparent' }, number: colors.muted },
};

const cellSize = size(36);
const margin = size(20);
const styles = StyleSheet.create({
  sheet: { height: '70%' },
  nightSheet: { backgroundColor: night.field },
  cells: { paddingHorizontal: margin, paddingBottom: size(20) },
  heading: { marginTop: size(16), marginBottom: size(4), fontSize: font(14), fontWeight: 'bold', color: colors.text },
  nightText: { color: colors.muted },
  points: { fontSize: font(12), fontWeight: 'normal', color: '#6B6B6B' },
  row: {
    flexDirection: 'row',
    paddingVertical: size(8),
    gap: (size(375) - 2 * margin - cellsInRow * cellSize) / (cellsInRow - 1),
  },
  cell: {
    width: cellSize,
    height: cellSize,
    borderRadius: size(9),
    alignItems: 'center',
    justifyContent: 'center',
  },
  number: { fontSize: font(16) },
});
