import { type CalculatorKey, emptyCalculator, expressionText, press } from './keypad';

/** Keys by their names, a blank between them. */
const typed = (keys: string) =>
  keys.split(' ').reduce((state, key) => press(state, key as CalculatorKey), emptyCalculator);

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
});
afterEach(() => {
  jest.restoreAllMocks();
});

test.each([
  ['+', '0'],
  ['-', '-'],
  ['5', '5'],
  ['.', '0.'],
  ['(', '('],
  ['5 + 0 3', '5+3'],
  ['1 0 0', '100'],
  ['0 . 0 5', '0.05'],
  ['1 . 5 .', '1.5'],
  ['5 - .', '5-0.'],
  ['2 (', '2*('],
  ['2 sqrt(', '2*sqrt('],
  [')', '0'],
  ['( )', '('],
  ['( 5 ) )', '(5)'],
  ['5 * /', '5/'],
  ['5 * - -', '5*-'],
  ['5 * - +', '5*+'],
  ['( -', '('],
  ['5 % +', '5%+'],
  ['5 + %', '5+'],
  ['sin( delete', '0'],
  ['inverse sin( 1 ) clear cos( 1', 'acos(1'],
])('%s enters %s', (keys, text) => {
  expect(expressionText(typed(keys))).toBe(text);
});

test.each([
  ['=', 0, '0'],
  ['5 0 % =', 0.5, '0.5'],
  ['2 0 0 * 1 5 % =', 30, '30'],
  ['5 * - * 3 =', 15, '15'],
  ['- + 3 =', 3, '3'],
  ['5 + =', '错误', '5+'],
  ['( 1 + 2 =', '错误', '(1+2'],
  ['sqrt( 0 - 1 ) =', '错误', 'sqrt(0-1)'],
  ['1 / 0 = =', Number.POSITIVE_INFINITY, 'Infinity'],
  ['2 + 3 = 3', 5, '53'],
  ['1 2 + 3 = delete', 15, '0'],
  ['2 + 3 = clear', 0, '0'],
])('%s gives %s and leaves %s', (keys, result, text) => {
  const state = typed(keys);
  expect([state.result, expressionText(state)]).toEqual([result, text]);
});
