import { evaluate, tidy } from './evaluate';

type Digit = '0' | '1' | '2' | '3' | '4' | '5' | '6' | '7' | '8' | '9';
type Operator = '+' | '-' | '*' | '/' | '^';
/** The functions that have an inverse of their own, entered while the inverse flag is on. */
type Invertible = 'sin(' | 'cos(' | 'tan(' | 'sinh(' | 'cosh(' | 'tanh(';
type Opener = '(' | 'sqrt(' | 'cbrt(' | 'exp(' | 'ln(' | 'log(' | 'atan2(' | Invertible;

/** A key by what it enters or does. */
export type CalculatorKey =
  | (Digit | 'π' | 'e' | 'deg' | 'rad')
  | (Operator | Opener | ')' | '.' | '!' | '%')
  | ('delete' | 'clear' | 'inverse' | '=');

export interface CalculatorState {
  /** What was entered, key by key; an earlier result is one entry. Never empty. */
  expression: readonly string[];
  result: number | typeof failed;
  inverse: boolean;
}

const failed = '错误';

export const emptyCalculator: CalculatorState = { expression: ['0'], result: 0, inverse: false };

const invertible: ReadonlySet<string> = new Set<Invertible>(['sin(', 'cos(', 'tan(', 'sinh(', 'cosh(', 'tanh(']);

export const isInvertible = (key: CalculatorKey) => invertible.has(key);

/** The expression line of the display. */
export const expressionText = ({ expression }: CalculatorState) => expression.join('');

const isOperator = (character: string) => '+-*/^'.includes(character);
const endsValue = (character: string) => /[\d)]/.test(character);
const count = (text: string, character: string) => text.split(character).length - 1;

/** The entries after a key that enters something; the same ones where it does not fit. */
function enter(entries: readonly string[], key: string): readonly string[] {
  const text = entries.join('');
  const fresh = text === '0';
  const last = text.slice(-1);
  const opensNumber = isOperator(last) || last === '(';

  if (isOperator(key)) {
    if (fresh) return key === '-' ? ['-'] : entries;
    if (isOperator(last)) {
      if (key !== '-') return [...entries.slice(0, -1), key];
      return last === '-' ? entries : [...entries, key];
    }
    return endsValue(last) || last === '%' || last === '!' ? [...entries, key] : entries;
  }
  if (key.endsWith('(')) {
    if (fresh) return [key];
    return endsValue(last) ? [...entries, '*', key] : [...entries, key];
  }
  switch (key) {
    case ')':
      return count(text, '(') > count(text, ')') && endsValue(last) ? [...entries, key] : entries;
    case '!':
    case '%':
      return endsValue(last) ? [...entries, key] : entries;
    case '.':
      if (/\.[^-+*/^()]*$/.test(text)) return entries;
      return opensNumber ? [...entries, '0', key] : [...entries, key];
    default:
      // A lone zero gives way to the number that begins.
      return fresh || /[-+*/^(]0$/.test(text) ? [...entries.slice(0, -1), key] : [...entries, key];
  }
}

/** Reads what the keys let through: a repeated operator counts once, and one at the start is no sign but "-". */
function calculate(text: string): number {
  const prepared = text.replace(/([-+*/^])\1+/g, '$1').replace(/^[+*/^]+/, '');
  try {
    return tidy(evaluate(prepared));
  } catch (error) {
    console.log('计算错误:', error instanceof Error ? error.message : error);
    return Number.NaN;
  }
}

export function press(state: CalculatorState, key: CalculatorKey): CalculatorState {
  const { expression, inverse } = state;
  switch (key) {
    case 'inverse':
      return { ...state, inverse: !inverse };
    case 'clear':
      return { ...emptyCalculator, inverse };
    case 'delete':
      return { ...state, expression: expression.length > 1 ? expression.slice(0, -1) : ['0'] };
    case '=': {
      const result = calculate(expressionText(state));
      return Number.isNaN(result) ? { ...state, result: failed } : { ...state, result, expression: [String(result)] };
    }
    default:
      return { ...state, expression: enter(expression, inverse && isInvertible(key) ? `a${key}` : key) };
  }
}
