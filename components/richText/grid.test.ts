import { arrange, type Piece, placeCells } from './grid';

const draw = (piece: Piece<{ name: string }>): string => {
  if ('placed' in piece) return piece.placed.cell?.name ?? '·';
  return `(${piece.pieces.map(draw).join(piece.across ? ' | ' : ' / ')})`;
};

/** "甲:2x1" is a cell over two rows and one column. */
const table = (text: string) =>
  text.split('/').map((row) =>
    row
      .trim()
      .split(' ')
      .map((written) => {
        const [name = '', spans = '1x1'] = written.split(':');
        const [rows = 1, columns = 1] = spans.split('x').map(Number);
        return { name, rows, columns };
      }),
  );

test.each([
  ['a b / c d', '((a | b) / (c | d))'],
  ['a:1x2 / b c', '(a / (b | c))'],
  ['a:2x1 b c / d e', '(a | ((b | c) / (d | e)))'],
  ['a b:3x1 / c / d', '((a / c / d) | b)'],
  ['a b / c', '((a | b) / (c | ·))'],
  // No straight cut parts these five.
  ['a:1x2 b:2x1 / c:2x1 d / e:1x2', '(a / b / c / d / e)'],
])('lays out %s as %s', (text, drawn) => expect(draw(arrange(placeCells(table(text)).placed))).toBe(drawn));
