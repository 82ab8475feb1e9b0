import { readFileSync } from 'node:fs';

export type Picture = { width: number; height: number; body: string };

export const picture = (width: number, height: number, ...body: string[]): Picture => ({
  width,
  height,
  body: body.join('\n'),
});

/** Fills by name: `url(#brand)` and so on; each runs from the top left to the bottom right of its shape. */
const gradients = {
  brand: ['#5DD284', '#00CC99'],
  soft: ['#E9FBF3', '#D5F6EC'],
  mist: ['#F4FCF9', '#E6F8F2'],
  paper: ['#FFFFFF', '#F1F7F5'],
  grey: ['#DDE3EA', '#C3CCD6'],
  pale: ['#F3F5F8', '#E7EBF0'],
  orange: ['#FFC06B', '#FF8833'],
  red: ['#FF9A8B', '#FF6666'],
  blue: ['#74C4FF', '#3D95FF'],
  violet: ['#B3A4FF', '#7D72F2'],
  gold: ['#FFE08A', '#FFB93B'],
  ink: ['#4A5A66', '#2F3C46'],
};

const definitions = Object.entries(gradients)
  .map(
    ([id, [from, to]]) =>
      `<linearGradient id="${id}" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`,
  )
  .join('');

export const svg = ({ width, height, body }: Picture) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}"><defs>${definitions}</defs>${body}</svg>`;

type Attributes = Record<string, string | number>;

const written = (attributes: Attributes) =>
  Object.entries(attributes)
    .map(([name, value]) => ` ${name}="${value}"`)
    .join('');

export const box = (x: number, y: number, width: number, height: number, radius: number, fill: string, more = {}) =>
  `<rect${written({ x, y, width, height, rx: radius, fill, ...more })}/>`;

export const disc = (x: number, y: number, radius: number, fill: string, more = {}) =>
  `<circle${written({ cx: x, cy: y, r: radius, fill, ...more })}/>`;

export const shape = (d: string, fill: string, more = {}) => `<path${written({ d, fill, ...more })}/>`;

/** An open line with round ends. */
export const line = (d: string, color: string, width: number, more = {}) =>
  shape(d, 'none', {
    stroke: color,
    'stroke-width': width,
    'stroke-linecap': 'round',
    'stroke-linejoin': 'round',
    ...more,
  });

export const at = (x: number, y: number, scale: number, ...body: string[]) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${body.join('')}</g>`;

export const turned = (degrees: number, x: number, y: number, ...body: string[]) =>
  `<g transform="rotate(${degrees} ${x} ${y})">${body.join('')}</g>`;

/** A glyph of the icon set (`fill/star`), `size` wide, with its middle at x, y. */
export function icon(source: string, x: number, y: number, size: number, fill: string) {
  const [weight, name] = source.split('/');
  const file = `${name}${weight === 'regular' ? '' : `-${weight}`}.svg`;
  const url = new URL(`../../node_modules/@phosphor-icons/core/assets/${weight}/${file}`, import.meta.url);
  const paths = [...readFileSync(url, 'utf8').matchAll(/ d="([^"]+)"/g)].map((match) => shape(match[1] ?? '', fill));
  return at(x - size / 2, y - size / 2, size / 256, ...paths);
}

export const text = (x: number, y: number, size: number, words: string, fill: string, more = {}) =>
  `<text${written({ x, y, 'font-size': size, fill, 'font-family': 'Noto Sans CJK SC', 'text-anchor': 'middle', ...more })}>${words}</text>`;

export const bold = { 'font-weight': 'bold' };
export const left = { 'text-anchor': 'start' };

/** The school's mark in a square of 100: a T whose arms are the pages of an open book. */
export const mark = (fill: string) =>
  [
    shape('M47 36C38 26 25 21 11 22a4 4 0 0 0-4 4V46a4 4 0 0 0 4 4C25 49 38 53 47 62Z', fill),
    shape('M53 36C62 26 75 21 89 22a4 4 0 0 1 4 4V46a4 4 0 0 1-4 4C75 49 62 53 53 62Z', fill),
    shape('M41 63 50 71 59 63V84a5 5 0 0 1-5 5H46a5 5 0 0 1-5-5Z', fill),
  ].join('');

/** A glyph on a coloured tile. */
export const tile = (size: number, fill: string, source: string) =>
  picture(
    size,
    size,
    box(0, 0, size, size, size * 0.3, `url(#${fill})`),
    icon(`fill/${source}`, size / 2, size / 2, size * 0.62, '#FFFFFF'),
  );

/** Such tiles, each a picture of its own in the folder. */
export const tiles = (folder: string, size: number, rows: [name: string, fill: string, source: string][]) =>
  Object.fromEntries(rows.map(([name, fill, source]) => [`${folder}/${name}`, tile(size, fill, source)]));

/** What lies in a box with round corners; nothing of it sticks out. */
export const inBox = (x: number, y: number, width: number, height: number, radius: number, ...body: string[]) => {
  const id = `in${x}-${y}-${width}-${height}`;
  return `<clipPath id="${id}">${box(x, y, width, height, radius, '#000000')}</clipPath><g clip-path="url(#${id})">${body.join('')}</g>`;
};

/** A shadow of the given colour under what it holds. */
export const lifted = (color: string, drop: number, ...body: string[]) =>
  `<filter id="lift${drop}" x="-20%" y="-20%" width="140%" height="180%"><feDropShadow dx="0" dy="${drop}" stdDeviation="${drop * 0.8}" flood-color="${color}" flood-opacity="0.35"/></filter><g filter="url(#lift${drop})">${body.join('')}</g>`;

/** The head of a dialog or page: soft green with waves, its upper corners round. */
export const header = (width: number, height: number, radius: number, ...body: string[]) =>
  picture(
    width,
    height,
    `<clipPath id="head"><path d="M0 ${radius}a${radius} ${radius} 0 0 1 ${radius}-${radius}H${width - radius}a${radius} ${radius} 0 0 1 ${radius} ${radius}V${height}H0Z"/></clipPath>`,
    `<g clip-path="url(#head)">`,
    box(0, 0, width, height, 0, 'url(#soft)'),
    disc(width * 0.92, height * 0.1, height * 0.5, '#FFFFFF', { opacity: 0.45 }),
    disc(width * 0.06, height * 0.8, height * 0.34, '#FFFFFF', { opacity: 0.4 }),
    ...body,
    shape(
      `M0 ${height - 10}C${width * 0.25} ${height - 26} ${width * 0.4} ${height + 2} ${width * 0.62} ${height - 8}S${width * 0.9} ${height - 20} ${width} ${height - 12}V${height}H0Z`,
      '#FFFFFF',
    ),
    '</g>',
  );

/** The medal of one of the first three places. */
export const medal = (fill: string, place: string) =>
  picture(
    24,
    28,
    shape('M6 0H12L15 11H9ZM18 0H12L9 11H15Z', '#7CC8F8'),
    disc(12, 18, 9.5, `url(#${fill})`),
    disc(12, 18, 7, '#FFFFFF', { opacity: 0.28 }),
    text(12, 22.2, 11.5, place, '#FFFFFF', bold),
  );
