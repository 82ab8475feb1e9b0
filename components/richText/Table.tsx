import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Block, Cell } from './blocks';
import { arrange, type Piece, type Placed, placeCells } from './grid';

/** About how much a cell holds, in characters. */
const lengthOf = (blocks: readonly Block[]): number =>
  Math.max(
    0,
    ...blocks.map((block) => {
      if (block.kind === 'item') return lengthOf(block.blocks) + 2;
      if (block.kind !== 'text') return 20;
      return block.runs.reduce((length, run) => length + ('text' in run ? run.text.length : 6), 0);
    }),
  );

/** The columns' shares of the width: long texts get more, short ones keep enough for a number in one piece. */
function sharesOf(placed: readonly Placed<Cell>[], width: number) {
  const shares = Array.from({ length: width }, () => 3);
  for (const { cell, column, columns } of placed) {
    if (cell && columns === 1) shares[column] = Math.max(shares[column] ?? 0, 3 + Math.min(lengthOf(cell.blocks), 14));
  }
  return shares;
}

/** How many characters wide a column is at least, on average. */
const narrowest = 3.5;

interface TableProps {
  rows: readonly (readonly Cell[])[];
  /** Its width in a window of that width. */
  room: (window: number) => number;
  fontSize: number;
  drawCell: (cell: Cell) => ReactNode;
  centred?: boolean;
}

/** A table across the room; one of many columns is moved sideways. */
export function Table({ rows, room, fontSize, ...cells }: TableProps) {
  const window = useWindowDimensions();
  const { placed, width } = placeCells(rows);
  const least = width * narrowest * fontSize;
  const table = <PieceView {...cells} piece={arrange(placed)} shares={sharesOf(placed, width)} />;
  if (least <= room(window.width)) return <View style={styles.table}>{table}</View>;
  return (
    // Keeps the movement to itself: an iPhone would else move the table and turn to the next question too.
    <View onMoveShouldSetResponder={() => true} onResponderTerminationRequest={() => false}>
      <ScrollView horizontal>
        <View style={[styles.table, { width: least * 1.4 }]}>{table}</View>
      </ScrollView>
    </View>
  );
}

interface PieceProps extends Pick<TableProps, 'drawCell' | 'centred'> {
  piece: Piece<Cell>;
  shares: readonly number[];
}

function PieceView({ piece, shares, ...cells }: PieceProps) {
  if ('placed' in piece) {
    const { cell } = piece.placed;
    return (
      <View style={[styles.cell, (cell?.head || cells.centred) && styles.centred]}>{cell && cells.drawCell(cell)}</View>
    );
  }
  return (
    <View style={[styles.piece, piece.across && styles.across]}>
      {piece.pieces.map((part, index) => {
        const share = shares.slice(part.column, part.column + part.columns).reduce((sum, one) => sum + one, 0);
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a piece is its place.
          <View key={index} style={piece.across ? { flexGrow: share, flexBasis: 0, flexShrink: 1 } : styles.piece}>
            <PieceView {...cells} piece={part} shares={shares} />
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  table: { marginVertical: 8, borderTopWidth: 1, borderLeftWidth: 1, borderColor: '#999999' },
  piece: { flexGrow: 1 },
  across: { flexDirection: 'row' },
  cell: {
    flexGrow: 1,
    paddingVertical: 10,
    paddingHorizontal: 5,
    borderRightWidth: 1,
    borderBottomWidth: 1,
    borderColor: '#999999',
    backgroundColor: '#FFFFFF',
  },
  centred: { alignItems: 'center', justifyContent: 'center' },
});
