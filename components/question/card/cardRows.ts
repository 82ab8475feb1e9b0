import type { GroupSettings, Question, Section } from '../rules';

/** How many cells stand side by side. */
export const cellsInRow = 6;

export type CardRow =
  | { key: string; heading: GroupSettings }
  /** `first` is the number of its first cell. */
  | { key: string; first: number; questions: readonly Question[] };

function cellRows(questions: readonly Question[], name: string) {
  const rows: CardRow[] = [];
  for (let start = 0; start < questions.length; start += cellsInRow) {
    rows.push({ key: `${name}-${start}`, first: start + 1, questions: questions.slice(start, start + cellsInRow) });
  }
  return rows;
}

/** The card's lines: a heading over the cells of each group, or the cells alone. */
export const cardRows = (sections: readonly Section[], hasHeadings: boolean): CardRow[] =>
  hasHeadings
    ? sections.flatMap(({ group, questions }, place) => [
        { key: `${place}`, heading: group },
        ...cellRows(questions, `${place}`),
      ])
    : cellRows(
        sections.flatMap(({ questions }) => questions),
        'all',
      );
