import type { CalculatorKey } from './keypad';

/** A key and, where that is not what it enters, its label. */
export type KeyRecord = readonly [key: CalculatorKey, label?: string];

export const basicKeys: readonly (readonly KeyRecord[])[] = [
  [['('], [')'], ['!', 'n!'], ['%'], ['/', '÷']],
  [['sqrt(', '√'], ['7'], ['8'], ['9'], ['*', '×']],
  [['cbrt(', '∛'], ['4'], ['5'], ['6'], ['-', '−']],
  [['^', 'xʸ'], ['1'], ['2'], ['3'], ['+']],
  [['delete'], ['clear', 'AC'], ['0'], ['.'], ['=']],
];

export const scientificKeys: readonly (readonly KeyRecord[])[] = [
  [['deg'], ['rad'], ['π'], ['e'], ['exp(', 'Exp']],
  [
    ['sin(', 'sin'],
    ['cos(', 'cos'],
    ['tan(', 'tan'],
    ['ln(', 'ln'],
    ['log(', 'log'],
  ],
  [
    ['sinh(', 'sinh'],
    ['cosh(', 'cosh'],
    ['tanh(', 'tanh'],
    ['atan2(', 'atan2'],
    ['inverse', 'INV'],
  ],
];
