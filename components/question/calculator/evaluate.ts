/**
 * Works out an expression of the calculator: numbers, + - * / ^, signs, parentheses, ! and %, the functions and
 * constants below, angles with their unit. What stands side by side is multiplied: 2π, (1+2)3.
 */

const functions: Record<string, (value: number) => number> = {
  sqrt: Math.sqrt,
  cbrt: Math.cbrt,
  exp: Math.exp,
  ln: Math.log,
  log: Math.log10,
  sin: Math.sin,
  cos: Math.cos,
  tan: Math.tan,
  asin: Math.asin,
  acos: Math.acos,
  atan: Math.atan,
  sinh: Math.sinh,
  cosh: Math.cosh,
  tanh: Math.tanh,
  asinh: Math.asinh,
  acosh: Math.acosh,
  atanh: Math.atanh,
};

const constants: Record<string, number> = { π: Math.PI, e: Math.E, Infinity: Number.POSITIVE_INFINITY };

/** What follows a value and changes it. An angle is held in radians. */
const postfixes: Record<string, (value: number) => number> = {
  '!': factorial,
  '%': (value) => value / 100,
  deg: (value) => (value * Math.PI) / 180,
  rad: (value) => value,
};

function factorial(value: number): number {
  if (!Number.isInteger(value) || value < 0) throw new Error(`${value}没有阶乘`);
  if (value > 170) return Number.POSITIVE_INFINITY;
  let product = 1;
  for (let factor = 2; factor <= value; factor++) product *= factor;
  return product;
}

// The longest names first, since nothing separates them: "esinh(" is e times sinh.
const names = [...Object.keys(functions), ...Object.keys(constants), 'deg', 'rad'].sort((a, b) => b.length - a.length);
// The exponent of an earlier result always has a sign; without one, e is the constant.
const token = new RegExp(`\\d+(?:\\.\\d*)?(?:e[+-]\\d+)?|${names.join('|')}|\\S`, 'g');

const isNumber = (text: string | undefined) => text !== undefined && /^\d/.test(text);

export function evaluate(text: string): number {
  const tokens = text.match(token) ?? [];
  let at = 0;

  const accept = (expected: string) => {
    if (tokens[at] !== expected) return false;
    at += 1;
    return true;
  };

  const startsValue = () => {
    const next = tokens[at];
    return next !== undefined && (next === '(' || isNumber(next) || next in functions || next in constants);
  };

  function sum(): number {
    let value = product();
    for (;;) {
      if (accept('+')) value += product();
      else if (accept('-')) value -= product();
      else return value;
    }
  }

  function product(): number {
    let value = signed();
    for (;;) {
      if (accept('*')) value *= signed();
      else if (accept('/')) value /= signed();
      else if (startsValue()) value *= power();
      else return value;
    }
  }

  function signed(): number {
    if (accept('-')) return -signed();
    if (accept('+')) return signed();
    return power();
  }

  function power(): number {
    let base = single();
    for (let change = postfixes[tokens[at] ?? '']; change; change = postfixes[tokens[at] ?? '']) {
      at += 1;
      base = change(base);
    }
    return accept('^') ? base ** signed() : base;
  }

  function single(): number {
    const next = tokens[at];
    at += 1;
    if (next === undefined) throw new Error('算式不完整');
    if (isNumber(next)) return Number(next);
    const constant = constants[next];
    if (constant !== undefined) return constant;
    const apply = functions[next];
    if (next !== '(' && !(apply && accept('('))) throw new Error(`无法识别“${next}”`);
    const value = sum();
    if (!accept(')')) throw new Error('缺少右括号');
    return apply ? apply(value) : value;
  }

  const value = sum();
  if (at < tokens.length) throw new Error(`无法识别“${tokens[at]}”`);
  return value;
}

/** Rounds halves away from zero, on the decimal digits rather than on the binary fraction behind them. */
function round(value: number, decimals: number): number {
  const [digits, exponent = '0'] = String(Math.abs(value)).split('e');
  const shifted = Number(`${digits}e${Number(exponent) + decimals}`);
  if (shifted > Number.MAX_SAFE_INTEGER) return value;
  return Math.sign(value) * Number(`${Math.round(shifted)}e${-decimals}`);
}

/** A result as the calculator shows it: 3.3333333333 for 10/3, 0.3 for 0.1+0.2. */
export function tidy(value: number): number {
  if (!Number.isFinite(value)) return value;
  const magnitude = Math.abs(value);
  if (magnitude < 1e-15) return 0;
  const decimals = magnitude >= 1e6 ? 6 : magnitude >= 1 ? 10 : 12;
  return round(round(value, 14 - Math.floor(Math.log10(magnitude))), decimals);
}
