import { isRight } from '../../../../components/question/rules';
import { colors, size } from '../../../../components/theme';
import type { DayMark } from '../../MonthCalendar';
import type { QuestionOfDay } from './dayQuestions';

const wrong = '#FF4E00';
const grey = '#EDEEF1';

const full = (fill: string, color: string): DayMark => ({
  cell: { backgroundColor: fill, borderWidth: 1, borderColor: fill, elevation: 1 },
  number: { color },
});
const framed = (border: string): DayMark => ({
  cell: { backgroundColor: colors.card, borderWidth: 1, borderColor: border, elevation: 1 },
  number: { color: colors.text },
});
/** A disc around the number, with a white ring between it and the frame. */
const ringed = (color: string): DayMark => ({
  ...framed(color),
  number: {
    width: size(24),
    borderRadius: size(12),
    lineHeight: size(24),
    textAlign: 'center',
    backgroundColor: color,
    color: colors.card,
    overflow: 'hidden',
  },
});

const tapped = {
  right: full(colors.brand, colors.card),
  wrong: full(wrong, colors.card),
  open: full(grey, colors.text),
};
const swiped = { right: ringed(colors.brand), wrong: ringed(colors.wrong) };

/** The chosen day by how it was chosen, and by what has become of its question. */
const chosenMarks = {
  loaded: { ...tapped, wrong: { cell: { backgroundColor: wrong }, number: { color: colors.card } } },
  tapped,
  next: { ...swiped, open: framed(colors.page) },
  previous: { ...swiped, open: framed('red') },
};
export type ChosenBy = keyof typeof chosenMarks;

function outcomeOf(day: QuestionOfDay | undefined) {
  if (!day?.isHandedIn) return 'open';
  return isRight(day.question) ? 'right' : 'wrong';
}

export const legend = [
  { color: colors.brand, text: '正确' },
  { color: wrong, text: '错误' },
];

const handedIn = (color: string): DayMark => ({
  cell: { backgroundColor: colors.page, elevation: 1 },
  number: { color },
});

export function marksOf(days: Record<string, QuestionOfDay>, chosen: { date: string; by: ChosenBy }) {
  const marks: Record<string, DayMark | undefined> = {};
  for (const [date, day] of Object.entries(days)) {
    if (day.isHandedIn) marks[date] = handedIn(isRight(day.question) ? colors.brand : wrong);
  }
  marks[chosen.date] = chosenMarks[chosen.by][outcomeOf(days[chosen.date])];
  return marks;
}
