import type { TextStyle } from 'react-native';

/** How the author wants a text to look. */
export interface OwnLook {
  style: TextStyle;
  align?: TextStyle['textAlign'];
  /** Of a paragraph's first line, in characters. */
  indent?: number;
  hidden?: boolean;
}

const aligns = /^(left|right|center|justify)$/;
const colour = /^(#[0-9a-f]{3,8}|rgba?\([\d\s.,%]+\)|(?!inherit|initial|unset|auto|windowtext|currentcolor)[a-z]+)$/i;

/** A CSS length in points; the size of the text around it is what "em" and "%" refer to. */
function pointsOf(value: string, around: number) {
  const [, number, unit] = /^([\d.]+)(px|pt|r?em|%)$/.exec(value) ?? [];
  const factor = unit === 'pt' ? 4 / 3 : unit === '%' ? around / 100 : unit?.endsWith('em') ? around : 1;
  return number ? Number(number) * factor : undefined;
}

const bold = (value: string) => value === 'bold' || value === 'bolder' || Number(value) >= 600;

/** What a `style` attribute says about text; what a phone's text does not know is left out. */
export function readStyle(css: string, around: number): OwnLook {
  const style: { -readonly [K in keyof TextStyle]: TextStyle[K] } = {};
  const look: OwnLook = { style };
  for (const rule of css.toLowerCase().split(';')) {
    const [name = '', value = ''] = rule
      .replace('!important', '')
      .split(':')
      .map((part) => part.trim());
    if (name === 'color' && colour.test(value)) style.color = value;
    else if (/^background(-color)?$/.test(name) && colour.test(value)) style.backgroundColor = value;
    else if (name === 'font-size') style.fontSize = pointsOf(value, around) ?? around;
    else if (name === 'font-weight') style.fontWeight = bold(value) ? 'bold' : 'normal';
    else if (name === 'font-style') style.fontStyle = value === 'italic' ? 'italic' : 'normal';
    else if (name.startsWith('text-decoration') && /underline|line-through/.test(value)) {
      style.textDecorationLine = value.includes('underline') ? 'underline' : 'line-through';
    } else if (name === 'text-align' && aligns.test(value)) look.align = value as OwnLook['align'];
    else if (name === 'text-indent') look.indent = Math.round((pointsOf(value, around) ?? 0) / around);
    else if (name === 'display') look.hidden = value === 'none';
  }
  return look;
}
