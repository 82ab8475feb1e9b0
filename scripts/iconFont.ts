/** Draws the icon font, its selection record and the list of its names: `npm run icons`. */
import { readFileSync, writeFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import svg2ttf from 'svg2ttf';
import { icons } from './icons/table.ts';

const EM = 1024;
const DESCENT = EM / 8;

const root = new URL('../', import.meta.url);
const phosphor = new URL('node_modules/@phosphor-icons/core/', root);
const fonts = new URL('app/assets/fonts/', root);

function drawing(source: string) {
  const [set, name] = source.split('/');
  const file = set === 'own' ? `scripts/icons/${name}.svg` : `${name}${set === 'regular' ? '' : `-${set}`}.svg`;
  return readFileSync(set === 'own' ? new URL(file, root) : new URL(`assets/${set}/${file}`, phosphor), 'utf8');
}

/** The path scaled and then moved; `flip` mirrors it first, for a font's y axis points up. */
function place(path: string, scale: number, dx: number, dy: number, flip = false) {
  const scaleY = flip ? -scale : scale;
  const commands = path.match(/[a-z][^a-z]*/gi) ?? [];
  return commands
    .map((command) => {
      const letter = command.charAt(0);
      const kind = letter.toUpperCase();
      const absolute = letter === kind;
      const x = (value: number) => value * scale + (absolute ? dx : 0);
      const y = (value: number) => value * scaleY + (absolute ? dy : 0);
      const numbers = (command.match(/-?(\d+\.?\d*|\.\d+)/g) ?? []).map(Number);
      const placed = numbers.map((value, index) => {
        if (kind === 'H') return x(value);
        if (kind === 'V') return y(value);
        if (kind !== 'A') return index % 2 ? y(value) : x(value);
        const part = index % 7;
        if (part < 2) return value * scale;
        if (part === 4 && flip) return 1 - value;
        if (part < 5) return value;
        return part === 5 ? x(value) : y(value);
      });
      return letter + placed.map((value) => Math.round(value * 100) / 100).join(' ');
    })
    .join('');
}

/** The drawing's outlines in the middle of the em square. */
function outlines(source: string, extent = 0.92) {
  const svg = drawing(source);
  const box = new Resvg(svg).getBBox();
  if (!box) throw new Error(`${source} draws nothing`);
  const scale = (EM * extent) / Math.max(box.width, box.height);
  const dx = EM / 2 - (box.x + box.width / 2) * scale;
  const dy = EM / 2 - (box.y + box.height / 2) * scale;
  return [...svg.matchAll(/ d="([^"]+)"/g)].map((match) => place(match[1] ?? '', scale, dx, dy));
}

const glyphs = icons.map(([name, code, source, extent]) => ({ name, code, paths: outlines(source, extent) }));

const twice = glyphs.find(({ name, code }, index) =>
  glyphs.slice(0, index).some((other) => other.name === name || other.code === code),
);
if (twice) throw new Error(`${twice.name}: this name or code is taken`);

const svgFont = `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="icomoon" horiz-adv-x="${EM}">
<font-face font-family="icomoon" units-per-em="${EM}" ascent="${EM - DESCENT}" descent="${-DESCENT}"/>
<missing-glyph horiz-adv-x="${EM}"/>
${glyphs
  .map(({ name, code, paths }) => {
    const d = paths.map((path) => place(path, 1, 0, EM - DESCENT, true)).join('');
    return `<glyph glyph-name="${name}" unicode="&#${code};" d="${d}"/>`;
  })
  .join('\n')}
</font></defs></svg>`;

const selection = {
  IcoMoonType: 'selection',
  icons: glyphs.map(({ name, code, paths }, index) => ({
    icon: { paths, isMulticolor: false, isMulticolor2: false, tags: [name], defaultCode: code, grid: 0 },
    properties: { id: index + 1, order: 4066 + index, ligatures: '', prevSize: 32, code, name },
    setIdx: 0,
    setId: 0,
    iconIdx: index,
  })),
  height: EM,
  metadata: { name: 'icomoon' },
  preferences: {
    showGlyphs: true,
    showQuickUse: true,
    showQuickUse2: true,
    showSVGs: true,
    fontPref: {
      prefix: 'icon-',
      metadata: { fontFamily: 'icomoon' },
      metrics: { emSize: EM, baseline: (DESCENT / EM) * 100 },
      embed: false,
    },
    imagePref: {
      prefix: 'icon-',
      png: true,
      useClassSelector: true,
      color: 0,
      bgColor: 0xffffff,
      classSelector: '.icon',
    },
    historySize: 50,
    showCodes: true,
    gridSize: 16,
  },
};

const rows = [...glyphs]
  .sort((a, b) => (a.name < b.name ? -1 : 1))
  .map(({ name, code }) => `  ${/^\w+$/.test(name) ? name : `'${name}'`}: 0x${code.toString(16)},\n`);

writeFileSync(new URL('icomoon.ttf', fonts), svg2ttf(svgFont, { ts: 0 }).buffer);
writeFileSync(new URL('selection.json', fonts), `${JSON.stringify(selection, null, 1)}\n`);
writeFileSync(
  new URL('../icons-license.txt', fonts),
  `Most glyphs of the icon font, and the icons in the pictures, come from this set:\n\n${readFileSync(new URL('LICENSE', phosphor), 'utf8')}`,
);
writeFileSync(
  new URL('components/iconNames.ts', root),
  `/** The icon font's glyphs and their characters; written by scripts/iconFont.ts. */
export const iconCodes = {
${rows.join('')}};

export type IconName = keyof typeof iconCodes;
`,
);
console.log(`${glyphs.length} icons`);
