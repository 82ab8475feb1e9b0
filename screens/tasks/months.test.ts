import { firstChoice, lastDayOf, monthAfter, weeksOf } from './months';

test('a month stands in weeks from Sunday to Saturday', () => {
  const weeks = weeksOf('2024-02-01');
  expect(weeks).toHaveLength(5);
  expect(weeks[0]).toEqual([null, null, null, null, '2024-02-01', '2024-02-02', '2024-02-03']);
  expect(weeks[4]).toEqual(['2024-02-25', '2024-02-26', '2024-02-27', '2024-02-28', '2024-02-29', null, null]);
  expect(weeksOf('2026-02-01')).toHaveLength(4);
});

test('months follow each other over the turn of the year', () => {
  expect(monthAfter('2026-12-01')).toBe('2027-01-01');
  expect(monthAfter('2027-01-01', -1)).toBe('2026-12-01');
  expect(lastDayOf('2026-12-01')).toBe('2026-12-31');
});

test('today is chosen in its own month alone, not in the same month of another year', () => {
  expect(firstChoice('2027-01-01', '2027-01-15')).toBe('2027-01-15');
  expect(firstChoice('2026-01-01', '2027-01-15')).toBe('2026-01-01');
  expect(firstChoice('2027-02-01', '2027-01-15')).toBe('2027-02-01');
});
