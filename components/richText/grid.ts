/** A table's cell in its grid. */
export interface Placed<C> {
  cell?: C;
  row: number;
  column: number;
  rows: number;
  columns: number;
}

/** Either a cell, or pieces side by side or one below the other. */
export type Piece<C> = { column: number; columns: number } & (
  | { placed: Placed<C> }
  | { across: boolean; pieces: Piece<C>[] }
);

/** Gives every cell its place, as browsers do, and fills the gaps. */
export function placeCells<C extends { rows: number; columns: number }>(table: readonly (readonly C[])[]) {
  const taken: boolean[][] = table.map(() => []);
  const placed: Placed<C>[] = [];
  const put = (row: number, column: number, rows: number, columns: number, cell?: C) => {
    placed.push({ cell, row, column, rows, columns });
    for (const line of taken.slice(row, row + rows)) for (let x = 0; x < columns; x++) line[column + x] = true;
  };
  table.forEach((cells, row) => {
    let column = 0;
    for (const cell of cells) {
      while (taken[row]?.[column]) column++;
      put(row, column, Math.min(cell.rows, table.length - row), cell.columns, cell);
    }
  });
  const width = Math.max(0, ...taken.map((row) => row.length));
  for (let row = 0; row < table.length; row++) {
    for (let column = 0; column < width; column++) if (!taken[row]?.[column]) put(row, column, 1, 1);
  }
  return { placed, width };
}

/**
 * Cuts a table into rows and columns of views: first between rows that no cell spans, else beside the cells that are
 * as high as the whole piece.
 */
export function arrange<C>(cells: readonly Placed<C>[]): Piece<C> {
  const top = Math.min(...cells.map(({ row }) => row));
  const bottom = Math.max(...cells.map(({ row, rows }) => row + rows));
  const column = Math.min(...cells.map((cell) => cell.column));
  const columns = Math.max(...cells.map((cell) => cell.column + cell.columns)) - column;
  const [only] = cells;
  if (only && cells.length === 1) return { column, columns, placed: only };

  const rowCuts = new Set(cells.map(({ row }) => row).filter((cut) => cut > top));
  for (const { row, rows } of cells) for (const cut of rowCuts) if (row < cut && cut < row + rows) rowCuts.delete(cut);
  if (rowCuts.size) {
    return { column, columns, across: false, pieces: cut(cells, [...rowCuts], ({ row }) => row) };
  }
  const columnCuts = new Set<number>();
  for (const cell of cells) {
    if (cell.rows === bottom - top) columnCuts.add(cell.column).add(cell.column + cell.columns);
  }
  return columnCuts.size
    ? { column, columns, across: true, pieces: cut(cells, [...columnCuts], (cell) => cell.column) }
    : { column, columns, across: false, pieces: cells.map((placed) => ({ ...placed, placed })) };
}

function cut<C>(cells: readonly Placed<C>[], cuts: number[], placeOf: (cell: Placed<C>) => number) {
  const groups = new Map<number, Placed<C>[]>();
  for (const cell of cells) {
    const group = cuts.filter((line) => line <= placeOf(cell)).length;
    groups.set(group, [...(groups.get(group) ?? []), cell]);
  }
  return [...groups].sort(([a], [b]) => a - b).map(([, group]) => arrange(group));
}
