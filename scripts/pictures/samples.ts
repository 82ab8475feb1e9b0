import { teacher } from './content.ts';
import { at, bold, box, disc, icon, left, line, mark, type Picture, picture, shape, text, turned } from './kit.ts';

const photo = (width: number, height: number, fill: string, ...scene: string[]) =>
  picture(width, height, box(0, 0, width, height, 0, `url(#${fill})`), ...scene);

/** A drawn sheet: a heading and branches, as in a mind map. */
const mindMap = (title: string, fill: string, branches: string[]) =>
  photo(
    300,
    300,
    'paper',
    ...branches.map((words, place) => {
      const y = 48 + place * 51;
      return (
        line(`M116 150C146 150 140 ${y} 168 ${y}`, '#BFD8CF', 3) +
        box(168, y - 16, 116, 32, 8, '#FFFFFF', { stroke: '#D7E6E0', 'stroke-width': 1.5 }) +
        text(226, y + 5.5, 15, words, '#3A4A54')
      );
    }),
    box(12, 126, 108, 48, 12, `url(#${fill})`),
    text(66, 156.5, 18, title, '#FFFFFF', bold),
  );

const thumbnail = (fill: string, glyph: string) =>
  photo(128, 128, fill, disc(108, 112, 52, '#FFFFFF', { opacity: 0.16 }), icon(`fill/${glyph}`, 64, 64, 72, '#FFFFFF'));

const videoCover = (fill: string, title: string, glyph: string) =>
  photo(
    311,
    180,
    fill,
    disc(262, 150, 96, '#FFFFFF', { opacity: 0.12 }),
    text(22, 44, 20, title, '#FFFFFF', { ...bold, ...left }),
    icon(`fill/${glyph}`, 250, 122, 84, 'rgba(255, 255, 255, 0.85)'),
  );

const finder = (x: number, y: number) =>
  box(x, y, 42, 42, 0, '#1F2D28') + box(x + 6, y + 6, 30, 30, 0, '#FFFFFF') + box(x + 12, y + 12, 18, 18, 0, '#1F2D28');

/** Looks like the code of an account to follow; there is none behind it. */
export const code = picture(
  156,
  156,
  box(0, 0, 156, 156, 0, '#FFFFFF'),
  ...Array.from({ length: 25 * 25 }, (_, place) => {
    const [x, y] = [place % 25, Math.floor(place / 25)];
    const isFinder = (x < 8 && y < 8) || (x > 16 && y < 8) || (x < 8 && y > 16);
    const isDark = ((x * 7 + y * 13 + x * y * 3 + ((x * y) % 5)) % 11) % 2 === 0;
    return isFinder || !isDark ? '' : box(3 + x * 6, 3 + y * 6, 6, 6, 0, '#1F2D28');
  }),
  finder(3, 3),
  finder(111, 3),
  finder(3, 111),
  box(62, 62, 32, 32, 6, '#FFFFFF') + box(65, 65, 26, 26, 5, 'url(#brand)') + at(67, 67, 0.22, mark('#FFFFFF')),
);

const red = '#D83A3A';

/** The seal of the company that gives the lessons. */
const seal = picture(
  110,
  110,
  disc(55, 55, 51, 'none', { stroke: red, 'stroke-width': 3.4 }),
  icon('fill/star', 55, 52, 34, red),
  ...[...'塔维教育科技有限公司'].map((letter, place) =>
    turned(-117 + place * 26, 55, 55, text(55, 20, 11.5, letter, red, bold)),
  ),
  text(55, 86, 10, '合同专用章', red, bold),
);

const looks: [coat: string, hair: string, isLong?: true][] = [
  ['#00B386', '#3A4A54', true],
  ['#3D95FF', '#2F3C46'],
  ['#FF8833', '#5A4234', true],
  ['#7D72F2', '#3A4A54'],
  ['#4A5A66', '#6B4A34'],
  ['#FF6666', '#2F3C46', true],
];

const portrait = ([coat, hair, isLong]: (typeof looks)[number]) =>
  picture(
    80,
    80,
    box(0, 0, 80, 80, 0, 'url(#soft)'),
    isLong ? at(2, 8, 0.82, shape('M21 34C14 62 16 82 25 90H67C76 82 78 62 71 34Z', hair)) : '',
    teacher(2, 8, 0.82, coat, hair),
  );

/** The same, half-length, for a card with its own background. */
const lecturer = ([coat, hair, isLong]: (typeof looks)[number]) =>
  picture(
    92,
    112,
    isLong ? shape('M21 34C14 62 16 82 25 90H67C76 82 78 62 71 34Z', hair) : '',
    teacher(0, 0, 1, coat, hair),
  );

/** The people and papers of the sample school's courses. */
const people: Record<string, Picture> = {
  ...Object.fromEntries(looks.map((look, place) => [`teachers/${place + 1}`, portrait(look)])),
  ...Object.fromEntries(looks.map((look, place) => [`lecturers/${place + 1}`, lecturer(look)])),
  'adverts/code': code,
  'agreements/seal': seal,
};

/** The pictures of the sample school's articles and documents. */
const readings: Record<string, Picture> = {
  'articles/map-1': mindMap('存货', 'brand', ['初始计量', '发出计价', '期末计量', '跌价准备', '盘盈盘亏']),
  'articles/map-2': mindMap('固定资产', 'blue', ['入账价值', '折旧方法', '后续支出', '减值', '处置']),
  'articles/map-3': mindMap('长投', 'orange', ['成本法', '权益法', '核算转换', '减值', '处置']),
  'articles/map-4': mindMap('收入', 'violet', ['识别合同', '履约义务', '交易价格', '分摊价格', '确认收入']),
  'articles/calendar': thumbnail('orange', 'calendar-check'),
  'articles/plan': thumbnail('brand', 'path'),
  'articles/outline': thumbnail('blue', 'list-magnifying-glass'),
  'articles/notebook': thumbnail('violet', 'notebook'),
  'articles/ticket': thumbnail('red', 'identification-card'),
  'articles/screen': thumbnail('ink', 'desktop'),
  'articles/certificate': thumbnail('gold', 'certificate'),
  'articles/desk': photo(
    300,
    300,
    'soft',
    box(0, 214, 300, 86, 0, '#E9C9A1'),
    box(60, 96, 150, 104, 8, '#4A5A66') + box(68, 104, 134, 84, 4, '#CDEDE2'),
    shape('M120 200H150L160 220H110Z', '#3A4A54'),
    line('M84 130H150M84 146H176M84 162H130', '#5DB89A', 6),
    box(214, 176, 34, 40, 6, '#FF9A8B') + line('M248 186c14 0 14 18 0 18', '#FF9A8B', 5),
    box(24, 204, 84, 12, 4, '#7CC8F8') + box(30, 192, 74, 12, 4, '#FFC681'),
  ),
  'articles/video-1': videoCover('blue', '三分钟微课', 'chalkboard-teacher'),
  'articles/video-2': videoCover('violet', '学员说', 'user-sound'),
  ...Object.fromEntries(
    (
      [
        ['map', 'brand', 'tree-structure'],
        ['formulas', 'violet', 'function'],
        ['papers', 'orange', 'exam'],
        ['guide', 'blue', 'compass'],
        ['plan', 'red', 'calendar-dots'],
      ] as const
    ).map(([name, fill, glyph]) => [
      `documents/${name}`,
      photo(60, 50, fill, disc(52, 46, 24, '#FFFFFF', { opacity: 0.16 }), icon(`fill/${glyph}`, 30, 25, 30, '#FFFFFF')),
    ]),
  ),
};

export const samples = { ...readings, ...people };
