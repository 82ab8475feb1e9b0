import { evaluate, tidy } from './evaluate';

test.each<[string, number]>([
  ['1+2*3^2', 19],
  ['2^3^2', 512],
  ['-2^2', -4],
  ['2^-1', 0.5],
  ['8/4/2', 1],
  ['5*-3', -15],
  ['(1+2)*(3-5)', -6],
  ['200*15%', 30],
  ['(20+30)%', 0.5],
  ['3!+0!', 7],
  ['171!', Number.POSITIVE_INFINITY],
  ['sqrt(16)+cbrt(27)', 7],
  ['sin(30deg)', 0.5],
  ['cos(π)', -1],
  ['2π', 6.2831853072],
  ['ln(e)+log(1000)', 4],
  ['esinh(0)', 0],
  ['1e+21/1e+20', 10],
  ['1/0', Number.POSITIVE_INFINITY],
  ['sqrt(0-1)', Number.NaN],
])('%s = %d', (text, value) => {
  expect(tidy(evaluate(text))).toBe(value);
});

test.each(['', '5+', '(1+2', '1+2)', '5/*3', '5..2', 'sin', 'atan2(1)', '1.5!', 'constructor(1)', 'alert(1)', 'deg'])(
  'refuses "%s"',
  (text) => {
    expect(() => evaluate(text)).toThrow();
  },
);

test.each([
  [10 / 3, '3.3333333333'],
  [2 / 3, '0.666666666667'],
  [-2 / 3, '-0.666666666667'],
  [0.1 + 0.2, '0.3'],
  [1 - 0.9, '0.1'],
  [1e7 / 3, '3333333.333333'],
  [6e-13, '1e-12'],
  [5e-13, '1e-12'],
  [4.9e-13, '0'],
  [-1e-16, '0'],
  [2 ** 80, '1.20892581961463e+24'],
])('%d is shown as %s', (value, text) => {
  expect(String(tidy(value))).toBe(text);
});
