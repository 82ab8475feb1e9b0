import { chosenValue, columnsOf, type Entry, placesOf } from './columns';

const days = (count: number) => Array.from({ length: count }, (_, day) => `${day + 1}日`);
const dates: Entry[] = [
  { '2000年': [{ '1月': days(31) }, { '2月': days(29) }] },
  { '2001年': [{ '1月': days(31) }, { '2月': days(28) }] },
];

test('opens at the preselected labels, and at the first entry where one is unknown', () => {
  expect(chosenValue(columnsOf(dates, placesOf(dates, ['2001年', '2月', '3日'])))).toEqual(['2001-2-3', 1]);
  expect(chosenValue(columnsOf(dates, placesOf(dates, ['1950年', '2月', '3日'])))).toEqual(['2000-2-3', 1]);
  expect(chosenValue(columnsOf(dates, placesOf(dates, [])))).toEqual(['2000-1-1', 1]);
});

test('keeps to the last day when the chosen month is shorter', () => {
  const [, , day] = columnsOf(dates, [1, 1, 30]);
  expect(day).toMatchObject({ place: 27 });
  expect(day?.labels).toHaveLength(28);
});

test.each([
  [['男', '女'], ['男'], ['1', 0]],
  [['男', '女'], ['女'], ['0', 0]],
  [['保密'], [], ['0', 0]],
  [['2026', '2025'], ['2025'], ['2025', 0]],
  [[{ 甲: ['乙'] }], [], ['甲-乙', 1]],
] as const)('%j with %j chosen gives %j', (entries, labels, value) => {
  expect(chosenValue(columnsOf(entries, placesOf(entries, labels)))).toEqual(value);
});
