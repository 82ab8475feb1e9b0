import { at, box, disc, icon, line, type Picture, picture, shape, turned } from './kit.ts';

const LINE = '#D3E3DD';

/** The stage of every empty page: a soft moon, the ground and a few sparks around the object. */
export const empty = (...object: string[]) =>
  picture(
    210,
    134,
    disc(105, 60, 56, 'url(#mist)'),
    `<ellipse cx="105" cy="120" rx="76" ry="8" fill="#E4F3EE"/>`,
    disc(36, 44, 4, '#BFEEDD'),
    disc(178, 28, 3, '#FFD08A'),
    line('M28 82H36M32 78V86M170 74H180M175 69V79', '#BFEEDD', 2.5),
    ...object,
  );

const sheet = (x: number, y: number, width: number, height: number) =>
  box(x, y, width, height, 8, 'url(#paper)', { stroke: LINE, 'stroke-width': 2 });

const lines = (x: number, y: number, lengths: number[], gap = 12) =>
  lengths.map((length, index) => line(`M${x} ${y + index * gap}h${length}`, '#CFE3DB', 5)).join('');

const badge = (x: number, y: number, source: string, fill = 'url(#brand)') =>
  disc(x, y, 17, '#FFFFFF') + disc(x, y, 14, fill) + icon(source, x, y, 17, '#FFFFFF');

const screen = (...inside: string[]) =>
  [
    shape('M92 98H118L122 116H88Z', '#C9DCD5'),
    box(76, 113, 58, 6, 3, '#B4CDC4'),
    box(46, 26, 118, 76, 10, '#FFFFFF', { stroke: LINE, 'stroke-width': 2 }),
    box(54, 34, 102, 60, 5, 'url(#soft)'),
    ...inside,
  ].join('');

const book = (x: number, y: number, width: number, fill: string) =>
  box(x, y, width, 18, 5, fill) + box(x + 8, y + 4, width - 12, 10, 2, '#FFFFFF', { opacity: 0.85 });

export const defaults: Record<string, Picture> = {
  'error/flkc': empty(
    shape('M52 40a7 7 0 0 1 7-7H88l9 10h54a7 7 0 0 1 7 7V112a6 6 0 0 1-6 6H58a6 6 0 0 1-6-6Z', '#9FE3C8'),
    turned(-5, 105, 60, sheet(66, 36, 78, 60), lines(78, 52, [36, 54])),
    shape('M46 64H164L156 113a6 6 0 0 1-6 5H60a6 6 0 0 1-6-5Z', 'url(#brand)'),
    icon('fill/graduation-cap', 105, 90, 34, '#FFFFFF'),
  ),
  'error/emptyList': empty(
    sheet(62, 22, 86, 96),
    box(88, 15, 34, 14, 6, 'url(#brand)'),
    [46, 68, 90].map((y) => disc(78, y, 5, '#BFEEDD') + line(`M92 ${y}h${y === 68 ? 30 : 42}`, '#CFE3DB', 5)).join(''),
    badge(150, 100, 'bold/graduation-cap'),
  ),
  'error/ct': empty(
    sheet(62, 20, 82, 98),
    lines(76, 38, [54, 36]),
    line('M78 66l10 10M88 66l-10 10', '#FF9A8B', 5),
    line('M100 71h30', '#CFE3DB', 5),
    line('M77 96l5 5 9-10', '#3DD3A0', 5),
    line('M100 96h20', '#CFE3DB', 5),
    line('M150 96l13 14', '#7FBFA8', 9),
    disc(138, 82, 20, '#FFFFFF', { 'fill-opacity': 0.75, stroke: '#3DD3A0', 'stroke-width': 6 }),
  ),
  'error/sc': empty(
    shape('M50 44a7 7 0 0 1 7-7H86l9 10h58a7 7 0 0 1 7 7V112a6 6 0 0 1-6 6H56a6 6 0 0 1-6-6Z', '#BFEBDB'),
    box(50, 58, 110, 60, 7, 'url(#paper)', { stroke: LINE, 'stroke-width': 2 }),
    icon('fill/star', 105, 86, 44, 'url(#gold)'),
  ),
  'error/order': empty(
    shape('M66 18H144a6 6 0 0 1 6 6V118l-9-7-9 7-9-7-9 7-9-7-9 7-9-7-9 7-9-7-9 7V24a6 6 0 0 1 6-6Z', 'url(#paper)', {
      stroke: LINE,
      'stroke-width': 2,
      'stroke-linejoin': 'round',
    }),
    box(74, 32, 22, 22, 5, 'url(#soft)'),
    icon('fill/bag', 85, 43, 16, '#00CC99'),
    lines(106, 38, [30, 20]),
    lines(76, 72, [58, 44]),
    badge(146, 94, 'bold/x', 'url(#grey)'),
  ),
  'error/ptjc': empty(
    book(52, 100, 106, 'url(#brand)'),
    book(60, 80, 92, '#FFC681'),
    book(54, 60, 96, '#7CC8F8'),
    turned(-12, 104, 44, box(72, 30, 66, 22, 5, '#9FE3C8'), box(80, 35, 58, 12, 2, '#FFFFFF')),
  ),
  nofolow: empty(
    disc(105, 52, 22, '#BFEBDB'),
    shape('M62 118C62 92 80 80 105 80S148 92 148 118Z', '#BFEBDB'),
    badge(146, 88, 'fill/heart'),
  ),
  'error/zlzq': empty(
    turned(-7, 84, 70, sheet(58, 28, 62, 82)),
    sheet(76, 22, 72, 96),
    box(88, 34, 26, 12, 4, 'url(#brand)'),
    lines(90, 60, [44, 44, 30]),
    badge(148, 104, 'bold/download-simple'),
  ),
  'error/public_palyback': empty(screen(icon('bold/clock-counter-clockwise', 105, 64, 40, '#3DD3A0'))),
  'error/public_live': empty(
    screen(
      box(84, 50, 32, 28, 7, '#3DD3A0'),
      shape('M119 60 130 53a2 2 0 0 1 3 2V73a2 2 0 0 1-3 2L119 68Z', '#3DD3A0'),
      disc(146, 42, 4, '#FF9A8B'),
    ),
  ),
  'error/news': empty(
    shape(
      'M58 26H122a10 10 0 0 1 10 10V70a10 10 0 0 1-10 10H82L66 94V80H58a10 10 0 0 1-10-10V36a10 10 0 0 1 10-10Z',
      '#FFFFFF',
      {
        stroke: LINE,
        'stroke-width': 2,
      },
    ),
    lines(64, 44, [50, 34], 14),
    shape(
      'M104 62H152a10 10 0 0 1 10 10V96a10 10 0 0 1-10 10H146V118L132 106H104a10 10 0 0 1-10-10V72a10 10 0 0 1 10-10Z',
      'url(#brand)',
    ),
    [114, 128, 142].map((x) => disc(x, 84, 4, '#FFFFFF')).join(''),
  ),
  // Of every page that has nothing to show and no picture of its own: it doesn't speak of the connection.
  'error/load-fail': empty(
    shape('M62 66 76 50H134L148 66Z', '#9FE3C8'),
    shape('M62 66 76 50 60 38 44 53Z', '#CDEFE2'),
    shape('M148 66 134 50 150 38 166 53Z', '#CDEFE2'),
    shape('M62 66H148V111a7 7 0 0 1-7 7H69a7 7 0 0 1-7-7Z', 'url(#paper)', { stroke: LINE, 'stroke-width': 2 }),
    box(96, 66, 18, 20, 3, 'url(#brand)'),
    lines(74, 104, [24]),
  ),
  'error/unplugged': empty(
    shape('M70 92a26 26 0 0 1 4-51 36 36 0 0 1 67 7 23 23 0 0 1 1 44Z', 'url(#paper)', {
      stroke: LINE,
      'stroke-width': 2,
    }),
    disc(92, 62, 4, '#7FBFA8'),
    disc(122, 62, 4, '#7FBFA8'),
    line('M97 79c5-6 15-6 20 0', '#7FBFA8', 4),
    line('M107 92v9', '#BFEBDB', 5),
    box(98, 100, 18, 14, 4, '#3DD3A0'),
    line('M103 114v5M111 114v5', '#3DD3A0', 3.5),
  ),
  'error/player': picture(
    300,
    190,
    disc(150, 84, 82, 'url(#mist)'),
    `<ellipse cx="150" cy="172" rx="108" ry="10" fill="#E4F3EE"/>`,
    shape('M122 58H178L214 170H86Z', '#FFE9AE', { opacity: 0.6 }),
    at(
      126,
      80,
      1,
      turned(
        8,
        24,
        30,
        line('M19 50 16 66M29 50 34 64', '#4A5A66', 6),
        line('M16 67H12M34 65H38', '#2F3C46', 5),
        disc(24, 12, 11, '#FFD9B8'),
        shape('M12 12C11 0 37-2 36 12 30 10 20 4 12 12Z', '#4A5A66'),
        disc(20, 13, 1.5, '#2F3C46') + disc(28, 13, 1.5, '#2F3C46') + disc(24, 18, 2, '#D9805F'),
        shape('M11 52C9 34 13 26 24 26S39 34 37 52Z', 'url(#brand)'),
        line('M12 34 1 26M36 34 47 24', '#3DD3A0', 6),
        box(45, 6, 3.5, 18, 1.5, '#7FBFA8'),
      ),
    ),
    shape('M118 46a32 30 0 0 1 64 0Z', '#C9F2E4'),
    disc(150, 36, 9, '#7BDDA4'),
    disc(146, 35, 2, '#24413A'),
    disc(154, 35, 2, '#24413A'),
    `<ellipse cx="150" cy="50" rx="62" ry="14" fill="url(#brand)"/>`,
    [106, 128, 150, 172, 194].map((x) => disc(x, 51, 3.5, '#FFFFFF', { opacity: 0.85 })).join(''),
    disc(52, 46, 4, '#BFEEDD'),
    disc(246, 36, 5, '#FFD08A'),
    line('M40 104H52M46 98V110M250 96H262M256 90V102', '#BFEEDD', 3),
  ),
};
