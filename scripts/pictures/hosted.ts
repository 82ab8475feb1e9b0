/*
 * Draws flat pictures as strings of SVG markup and gathers them under path-like keys, with one
 * portrait exported on its own. Small builders set the layout of a family of pictures, and the
 * tables below them call these with titles, fills and glyph names. Everything is drawn once, while
 * the module loads, and each glyph is read from the icon package at that moment, so a glyph name
 * with no file behind it stops the import. Parts are painted in the order they are listed, later
 * ones on top. Fills such as `url(#brand)` only resolve once `svg` from the kit has put the
 * gradient definitions around the body.
 */
import { sparks, subject } from './dialogs.ts';
import {
  at,
  bold,
  box,
  disc,
  header,
  icon,
  lifted,
  line,
  medal,
  type Picture,
  picture,
  shape,
  text,
  tiles,
  turned,
} from './kit.ts';

/**
 * Each row gives the last part of the key, the bare name of a gradient and a glyph without its
 * `fill/` prefix. The first row becomes `rn/app/selectitem/cj`: a 40 by 40 tile with corners of 12
 * and a white glyph 24.8 wide in the middle, read from `calculator-fill.svg`. A repeated key would
 * silently replace the earlier row, and a gradient name the kit lacks raises no error, since both
 * are plain strings here.
 */
const majors = tiles('rn/app/selectitem', 40, [
  ['cj', 'brand', 'calculator'],
  ['zj', 'blue', 'chart-bar'],
  ['zckjs', 'orange', 'seal-check'],
  ['kjsx', 'violet', 'notebook'],
  ['sws', 'red', 'receipt'],
  ['cjjjs', 'brand', 'chart-line-up'],
  ['zjjjs', 'blue', 'chart-pie-slice'],
  ['yhcyzg', 'orange', 'bank'],
  ['zqcyzg', 'red', 'trend-up'],
  ['jjcyzg', 'violet', 'coins'],
  ['jsbs', 'brand', 'pencil-line'],
  ['xkzsbs', 'blue', 'books'],
  ['jsms', 'orange', 'chalkboard-teacher'],
  ['jszp', 'violet', 'identification-card'],
  ['yjjzs', 'orange', 'buildings'],
  ['ejjzs', 'blue', 'hard-hat'],
  ['yjxfs', 'red', 'fire-extinguisher'],
  ['jsjej', 'blue', 'laptop'],
  ['ky', 'violet', 'graduation-cap'],
  ['zyhs', 'red', 'first-aid-kit'],
  ['cjhs', 'brand', 'heartbeat'],
]);

/**
 * Three upright bars that stand on the lower edge and grow towards one side, to flank a title.
 * Each height is 10 minus the top, so the tops 6, 4 and 1.5 give heights of 4, 6 and 8.5.
 */
const ornament = (mirrored: boolean) => {
  // Each pair is the left edge and the top of a bar. Mirroring has to take off the bar's own width
  // of 2.4 as well, because a box is placed by its left edge: the bar at 2 moves to 11.6 and ends
  // at 14, as far from the right side as it was from the left. The zeros only satisfy the type
  // checker, as every pair has both numbers.
  const strokes = [
    [2, 6],
    [7, 4],
    [12.5, 1.5],
  ].map(([x = 0, y = 0]) => box(mirrored ? 16 - x - 2.4 : x, y, 2.4, 10 - y, 1.2, 'url(#brand)'));
  return picture(16, 10, ...strokes);
};

/** A tile of the question bank that says in the picture itself what it opens. */
const entry = (fill: string, title: string, details: string, source: string) =>
  picture(
    165,
    80,
    box(0, 0, 165, 80, 8, `url(#${fill})`),
    disc(142, 66, 44, '#FFFFFF', { opacity: 0.14 }),
    disc(126, 8, 20, '#FFFFFF', { opacity: 0.12 }),
    text(16, 36, 17, title, '#FFFFFF', { ...bold, 'text-anchor': 'start' }),
    text(16, 57, 12, details, '#FFFFFF', { 'text-anchor': 'start', opacity: 0.9 }),
    icon(source, 132, 45, 46, '#FFFFFF'),
  );

/**
 * A bare glyph that fills the whole square, with no tile behind it. Unlike `entry` and the tiles,
 * it takes the fill as it will be written, so callers pass `url(#gold)` and not `gold`. The
 * glyph's own grid is 256 wide, so a size of 30 scales it by 30/256.
 */
const plain = (size: number, fill: string, source: string) =>
  picture(size, size, icon(source, size / 2, size / 2, size, fill));

/**
 * Three forms share this table: two wide entries that carry their own words, square tiles of 44,
 * and bare glyphs of 30. The words of an entry start at 16 and do not wrap, while its glyph, 46
 * wide around 132, begins at 109; longer titles or details would run into it.
 */
const features: Record<string, Picture> = {
  'rn/app/tiku/index/chapterExercise': entry('brand', '章节练习', '精细化练习', 'fill/book-open-text'),
  'rn/app/tiku/index/chapterTest': entry('blue', '同步测试', '掌握学习进度', 'fill/exam'),
  ...tiles('rn/app/tiku/index', 44, [
    ['specialExercise', 'brand', 'target'],
    ['dailyPractice', 'orange', 'calendar-check'],
    ['oftenErrorQuestion', 'red', 'warning-circle'],
    ['selectedPapers', 'blue', 'files'],
    ['pastExam', 'violet', 'clock-counter-clockwise'],
    ['secretExam', 'gold', 'rocket-launch'],
    ['structured', 'brand', 'tree-structure'],
    ['demonstrate', 'blue', 'chalkboard-teacher'],
    ['simulation', 'orange', 'video-camera'],
    ['sequentialExercise', 'violet', 'list-numbers'],
    ['myComments', 'red', 'chat-text'],
  ]),
  'rn/app/tiku/index/aiAtlas': plain(30, 'url(#brand)', 'fill/graph'),
  'rn/app/tiku/index/myCollection': plain(30, 'url(#gold)', 'fill/star'),
  'rn/app/tiku/index/myMistake': plain(30, 'url(#red)', 'fill/file-x'),
  'rn/app/tiku/index/myNotes': plain(30, 'url(#blue)', 'fill/note-pencil'),
};

/** The dialog that offers one feature; its text and button are laid over it. */
const offer = (title: string, source: string, fill = 'url(#brand)') =>
  picture(
    280,
    305,
    box(0, 0, 280, 305, 12, '#FFFFFF'),
    header(280, 92, 12, sparks(140, 40, 66), subject(140, 40, 50, source, fill)).body,
    text(140, 106, 17, title, '#333333', bold),
  );

/**
 * One card of the grid in `upgrade`, returned as markup and not as a picture so that it can be one
 * part of a larger body. All places are counted from the card's upper left corner; the disc and
 * glyph sit at y + 28, half of the height of 56. The words begin at x + 46 and so have 90 units
 * before the card ends, room for seven Chinese characters at 12.5.
 */
const benefit = (x: number, y: number, fill: string, source: string, title: string, details: string) =>
  [
    box(x, y, 136, 56, 8, '#F7FAF9'),
    disc(x + 24, y + 28, 15, `url(#${fill})`),
    icon(`fill/${source}`, x + 24, y + 28, 18, '#FFFFFF'),
    text(x + 46, y + 26, 12.5, title, '#333333', { ...bold, 'text-anchor': 'start' }),
    text(x + 46, y + 42, 10, details, '#999999', { 'text-anchor': 'start' }),
  ].join('');

/**
 * Lays the benefits out in two columns, filled row by row. The remainder of the index picks the
 * column and the halved index the row: index 3 lands at x 24 + 145 = 169 and y 88 + 66 = 154. The
 * right column ends at 305, which leaves the same 24 as on the left. The height is not worked out
 * from the number of benefits: four cards end at 210 and six at 276, so a further row needs a
 * larger height from the caller.
 */
const upgrade = (height: number, fill: string, title: string, line2: string, benefits: [string, string, string][]) =>
  picture(
    329,
    height,
    box(0, 0, 329, height, 12, '#FFFFFF'),
    text(164.5, 44, 20, title, '#333333', bold),
    text(164.5, 66, 12, line2, '#999999'),
    ...benefits.map(([source, name, details], index) =>
      benefit(24 + (index % 2) * 145, 88 + Math.floor(index / 2) * 66, fill, source, name, details),
    ),
  );

/**
 * A full-screen picture. The background comes first because whatever follows is painted over it.
 */
const page = (...parts: string[]) => picture(375, 812, box(0, 0, 375, 812, 0, 'url(#mist)'), ...parts);

/**
 * Columns that stand on a common base: y is the lower edge, and each box starts its own height
 * above it. They are 15 wide and 26 apart, so three of them from 254.5 end at 321.5 and leave 8.5
 * on both sides of the white card from 246 to 330 in `bg02`.
 */
const bars = (x: number, y: number, heights: number[], fill: string) =>
  heights.map((height, index) => box(x + index * 26, y - height, 15, height, 5, fill)).join('');

/** Rings, curves and bars as the atlas shows them. */
const charts = (soft: string, strong: string) => [
  disc(188, 130, 62, 'none', { stroke: soft, 'stroke-width': 16 }),
  line('M188 68A62 62 0 1 1 128 146', strong, 16),
  box(24, 226, 296, 132, 10, '#FFFFFF', { opacity: 0.8 }),
  line('M44 322C84 250 116 330 156 284S232 240 300 262', strong, 5),
  box(24, 376, 296, 132, 10, '#FFFFFF', { opacity: 0.8 }),
  bars(52, 490, [38, 66, 52, 88, 70, 94, 60, 80, 46], soft),
  box(24, 526, 296, 112, 10, '#FFFFFF', { opacity: 0.8 }),
  ...[552, 580, 608].map((y) => box(44, y, 190, 9, 4.5, soft) + box(256, y, 44, 9, 4.5, strong)),
];

/**
 * The dial in the background is a pale full ring with an arc over it. The arc starts at the top,
 * 258 - 50 = 208, and runs clockwise through about 278 degrees, roughly 77 percent of the ring.
 * Its path holds absolute numbers, so moving the dial means changing the path along with the discs
 * and the glyph. The locked cover blurs the charts as one group through a filter declared in its
 * own body; `charts` returns an array and must be joined, or commas would get between the
 * elements.
 */
const atlas: Record<string, Picture> = {
  'rn/app/tiku/atlas/background': picture(
    375,
    670,
    box(0, 0, 375, 670, 0, 'url(#brand)'),
    disc(330, 60, 120, '#FFFFFF', { opacity: 0.1 }),
    disc(30, 260, 90, '#FFFFFF', { opacity: 0.08 }),
    text(187.5, 92, 30, '智能图谱', '#FFFFFF', bold),
    text(187.5, 122, 14, '用数据看见您的通过概率', '#FFFFFF', { opacity: 0.9 }),
    lifted('#007A5C', 10, disc(187.5, 258, 92, '#FFFFFF', { opacity: 0.16 }), disc(187.5, 258, 66, '#FFFFFF')),
    disc(187.5, 258, 50, 'none', { stroke: '#DDF8EE', 'stroke-width': 10 }),
    line('M187.500 208A50 50 0 1 1 138 251', '#00CC99', 10),
    icon('fill/graph', 187.5, 258, 46, 'url(#brand)'),
    ...(
      [
        [70, 190, 'chart-bar'],
        [306, 196, 'target'],
        [66, 326, 'brain'],
        [310, 330, 'trophy'],
      ] as const
    ).map(
      ([x, y, source]) =>
        disc(x, y, 24, '#FFFFFF', { opacity: 0.92 }) + icon(`fill/${source}`, x, y, 26, 'url(#brand)'),
    ),
    line('M94 204 122 222M282 208 254 224M90 316 122 298M286 320 254 300', '#FFFFFF', 2, {
      opacity: 0.6,
      'stroke-dasharray': '2 7',
    }),
  ),
  'rn/app/tiku/atlas/banner': picture(
    343,
    54,
    box(0, 0, 343, 54, 8, 'url(#brand)'),
    disc(316, 44, 40, '#FFFFFF', { opacity: 0.12 }),
    text(18, 34, 17, '智能图谱', '#FFFFFF', { ...bold, 'text-anchor': 'start' }),
    text(100, 33, 12, '找准薄弱点，高效提分', '#FFFFFF', { 'text-anchor': 'start', opacity: 0.9 }),
    icon('fill/graph', 308, 27, 34, '#FFFFFF'),
  ),
  'rn/app/tiku/atlas/lockCover': picture(
    343,
    670,
    '<filter id="veil"><feGaussianBlur stdDeviation="7"/></filter>',
    box(0, 0, 343, 670, 8, 'url(#soft)'),
    `<g filter="url(#veil)">${charts('#A8E8D2', '#3DD3A0').join('')}</g>`,
  ),
  'rn/app/tiku/atlas/upgrade': picture(
    295,
    126,
    box(0, 0, 295, 126, 8, 'url(#soft)'),
    ...(['graph|智能图谱', 'target|专项练习', 'trend-up|成绩预测'] as const).map((part, index) => {
      // The part before the bar names the glyph and the part after it is the label. The empty
      // default is there for the type checker, since each string above holds one bar.
      const [source, name = ''] = part.split('|');
      // The centres fall at 55, 147 and 239 in a width of 295. Disc, glyph and label share this x,
      // which works because text is anchored at its middle unless told otherwise.
      const x = 55 + index * 92;
      return (
        disc(x, 50, 25, '#FFFFFF') + icon(`fill/${source}`, x, 50, 30, 'url(#brand)') + text(x, 98, 13, name, '#4A6B60')
      );
    }),
  ),
};

/**
 * `header` already returns a whole picture, so the dialog heads stand here as they are, whereas
 * `offer` takes only its body to set it into a taller card. In `oftenError` the sheet and the
 * strokes on it are turned in two separate groups, and both need the same angle and pivot or the
 * writing slides off the paper. The shadow wraps the turned sheet from outside, so it still falls
 * straight down. The three rows there step by 56: tops at 504, 560 and 616, with the last ending
 * at 660.
 */
const questionBank: Record<string, Picture> = {
  'rn/app/tiku/exclamationPoint': header(
    329,
    125,
    8,
    sparks(164.5, 56, 80),
    subject(164.5, 58, 68, 'fill/warning-circle', 'url(#orange)'),
  ),
  'rn/app/tiku/TipsModelTest': header(329, 125, 8, sparks(164.5, 56, 80), subject(164.5, 58, 68, 'fill/exam')),
  'rn/app/tiku/syncTranscript/tipsModel_del': header(
    329,
    125,
    8,
    sparks(164.5, 56, 80),
    subject(164.5, 58, 68, 'fill/trash', 'url(#red)'),
  ),
  'rn/app/tiku/sop01': offer('每日一练', 'fill/calendar-check'),
  'rn/app/tiku/sop02': offer('智能图谱', 'fill/graph', 'url(#blue)'),
  'rn/app/tiku/sop03': offer('错题回滚', 'fill/arrow-counter-clockwise', 'url(#red)'),
  'rn/app/tiku/sop04': offer('学习任务', 'fill/list-checks', 'url(#orange)'),
  'rn/app/tiku/vip': upgrade(301, 'brand', 'VIP智能题库', '海量好题，刷出高分', [
    ['target', '专项练习', '各个击破'],
    ['files', '精选试卷', '名师甄选'],
    ['warning-circle', '高频错题', '避开陷阱'],
    ['book-open-text', '章节练习', '夯实基础'],
  ]),
  'rn/app/tiku/svip': upgrade(396, 'orange', 'SVIP智能题库', '考前冲刺，直击考点', [
    ['graph', '智能图谱', '看清薄弱点'],
    ['list-checks', '学习任务', '每天有计划'],
    ['rocket-launch', '密训押题', '助力提分'],
    ['trend-up', '成绩预测', '心中有数'],
    ['target', '专项练习', '各个击破'],
    ['files', '精选试卷', '名师甄选'],
  ]),
  'rn/app/tiku/questionBankTask': picture(
    48,
    48,
    lifted('#00A37A', 2, disc(24, 22, 20, 'url(#brand)')),
    icon('fill/clipboard-text', 24, 22, 25, '#FFFFFF'),
  ),
  'rn/app/tiku/zhushou': plain(16, 'url(#brand)', 'fill/lightbulb'),
  'rn/app/tiku/heading': picture(
    12,
    12,
    box(0, 0, 12, 12, 3.6, 'url(#brand)'),
    box(3, 3.2, 6, 1.6, 0.8, '#FFFFFF'),
    box(3, 6.8, 4, 1.6, 0.8, '#FFFFFF'),
  ),
  'rn/app/tiku/level': plain(12, 'url(#gold)', 'fill/star'),
  'rn/app/tiku/videoCover': picture(
    320,
    160,
    box(0, 0, 320, 160, 0, 'url(#ink)'),
    disc(280, 20, 70, '#FFFFFF', { opacity: 0.05 }),
    box(34, 28, 252, 104, 8, '#FFFFFF', { opacity: 0.08 }),
    line('M56 52H150M56 72H190M56 92H130', '#FFFFFF', 6, { opacity: 0.16 }),
    line('M216 104 238 66 262 104Z', '#FFFFFF', 4, { opacity: 0.2 }),
  ),
  'rn/app/tiku/oftenError': page(
    disc(187.5, 240, 130, '#FFFFFF', { opacity: 0.7 }),
    lifted('#4FBF9C', 8, turned(-6, 187, 240, box(126, 150, 122, 162, 14, '#FFFFFF'))),
    turned(
      -6,
      187,
      240,
      line('M148 184H218M148 206H198', '#D3EBE2', 8),
      line('M148 236l14 14M162 236l-14 14', '#FF8A7A', 7),
      line('M180 243H222M180 280H210', '#D3EBE2', 8),
      line('M147 280l7 7 12-14', '#3DD3A0', 7),
    ),
    disc(262, 300, 34, 'url(#red)'),
    icon('fill/fire', 262, 299, 40, '#FFFFFF'),
    sparks(187, 150, 120),
    text(187.5, 432, 26, '高频错题', '#24413A', bold),
    text(187.5, 466, 14, '百万学员最容易出错的题，一次练会', '#6B8A80'),
    ...['错得多：按全站错误率挑选', '考得勤：紧扣历年高频考点', '讲得透：每题都有详细解析'].map(
      (words, index) =>
        box(52, 504 + index * 56, 271, 44, 22, '#FFFFFF') +
        disc(78, 526 + index * 56, 10, 'url(#brand)') +
        icon('bold/check', 78, 526 + index * 56, 13, '#FFFFFF') +
        text(100, 531 + index * 56, 14, words, '#4A6B60', { 'text-anchor': 'start' }),
    ),
  ),
  'rn/app/tiku/chapterPeriodicReport/bg01': picture(
    375,
    170,
    box(0, 0, 375, 170, 0, 'url(#brand)'),
    disc(340, 20, 80, '#FFFFFF', { opacity: 0.12 }),
    disc(270, 150, 46, '#FFFFFF', { opacity: 0.1 }),
    icon('fill/books', 312, 96, 86, 'rgba(255, 255, 255, 0.28)'),
  ),
  'rn/app/tiku/chapterPeriodicReport/icon01': plain(14, 'url(#gold)', 'fill/quotes'),
  'rn/app/tiku/chapterPeriodicReport/bg02': picture(
    375,
    230,
    box(0, 0, 375, 230, 0, 'url(#soft)'),
    disc(330, 40, 76, '#FFFFFF', { opacity: 0.5 }),
    lifted('#4FBF9C', 6, box(246, 58, 84, 84, 20, '#FFFFFF')),
    bars(254.5, 126, [24, 42, 56], 'url(#brand)'),
  ),
  'rn/app/taskList/ranking1': medal('gold', '1'),
  'rn/app/taskList/ranking2': medal('grey', '2'),
  'rn/app/taskList/ranking3': medal('orange', '3'),
  'rn/app/dailyPractice/modal_icon': picture(
    209,
    118,
    disc(104, 56, 52, 'url(#mist)'),
    `<ellipse cx="104" cy="106" rx="74" ry="7" fill="#E4F3EE"/>`,
    box(52, 92, 104, 14, 5, '#7CC8F8'),
    box(60, 95, 90, 8, 2, '#FFFFFF', { opacity: 0.85 }),
    disc(134, 66, 13, 'none', { stroke: '#3DD3A0', 'stroke-width': 6 }),
    shape('M72 48H136V74a18 18 0 0 1-18 18H90a18 18 0 0 1-18-18Z', 'url(#brand)'),
    line('M90 38c-6-7 6-11 0-18M104 38c-6-7 6-11 0-18M118 38c-6-7 6-11 0-18', '#BFEADC', 4),
    disc(40, 40, 4, '#BFEEDD'),
    disc(172, 30, 4, '#FFD08A'),
  ),
};

/**
 * The dashes are 5 long and start every 8, the last one ending at 126 of 128. With 1 free on the
 * left and 2 on the right, copies set side by side keep the gap of 3 across the seam. `letbg`
 * declares its gradient `row` itself, because that is not among the kit's; having no direction
 * given, it runs from left to right. The save button leaves 10 clear above and below its 40.
 */
const general: Record<string, Picture> = {
  'rn/app/upgrade01': picture(
    294,
    130,
    box(0, 0, 294, 130, 0, 'url(#brand)'),
    disc(250, 20, 60, '#FFFFFF', { opacity: 0.12 }),
    disc(36, 100, 40, '#FFFFFF', { opacity: 0.1 }),
    disc(147, 58, 46, '#FFFFFF', { opacity: 0.2 }),
    icon('fill/rocket-launch', 147, 58, 74, '#FFFFFF'),
    disc(66, 34, 4, '#FFFFFF', { opacity: 0.7 }),
    disc(226, 84, 5, '#FFE08A'),
    shape('M0 112C60 92 110 126 170 112S260 100 294 110V130H0Z', '#FFFFFF'),
  ),
  'rn/app/icon/dashed': picture(
    128,
    2,
    ...Array.from({ length: 16 }, (_, index) => box(index * 8 + 1, 0.5, 5, 1, 0.5, '#CCCCCC')),
  ),
  'rn/app/savingPictures/savingBtn': picture(
    218,
    60,
    box(0, 10, 218, 40, 20, 'url(#brand)'),
    icon('bold/download-simple', 62, 30, 18, '#FFFFFF'),
    text(120, 35.5, 15, '保存到相册', '#FFFFFF'),
  ),
  'rn/app/selectitem/title_l': ornament(false),
  'rn/app/selectitem/title_r': ornament(true),
  'rn/app/selectitem/letbg': picture(
    76,
    46,
    '<linearGradient id="row"><stop stop-color="#DDF8EE"/><stop offset="1" stop-color="#F8F8F8"/></linearGradient>',
    box(0, 0, 76, 46, 0, 'url(#row)'),
    box(0, 13, 3, 20, 1.5, 'url(#brand)'),
  ),
  'rn/app/login/bindWeChat': page(
    disc(340, 60, 120, '#FFFFFF', { opacity: 0.6 }),
    shape('M0 640C90 590 160 660 250 624S350 600 375 610V812H0Z', '#D3F4E8'),
    lifted('#4FBF9C', 10, box(128, 500, 120, 214, 20, '#FFFFFF')),
    box(138, 512, 100, 190, 12, 'url(#soft)'),
    shape(
      'M156 546H206a8 8 0 0 1 8 8V580a8 8 0 0 1-8 8H172L160 598V588H156a8 8 0 0 1-8-8V554a8 8 0 0 1 8-8Z',
      'url(#brand)',
    ),
    shape(
      'M178 606H220a8 8 0 0 1 8 8V636a8 8 0 0 1-8 8H216V654L206 644H178a8 8 0 0 1-8-8V614a8 8 0 0 1 8-8Z',
      '#FFFFFF',
    ),
    line('M162 562H198M162 574H186M184 620H214M184 631H204', '#BFEADC', 4),
    sparks(187, 520, 110),
  ),
  'rn/app/login/tick': picture(
    13,
    13,
    disc(6.5, 6.5, 6.5, 'url(#brand)'),
    line('M3.800 6.800 5.800 8.700 9.400 4.700', '#FFFFFF', 1.4),
  ),
};

/**
 * Later groups win where a key occurs twice, so a new key must differ from those in the other
 * groups too. The keys are typed as plain strings, which means a misspelt one passes the type
 * checker.
 */
export const hosted = { ...majors, ...features, ...atlas, ...questionBank, ...general };

/**
 * The order makes the face: shoulders, neck and head first, then the hair over the head, and the
 * eyes and mouth last. The group moves by nothing and scales by 1, so the numbers inside are those
 * of the 120 square; changing it shifts or resizes the figure without touching the background.
 */
export const avatar = picture(
  120,
  120,
  box(0, 0, 120, 120, 0, 'url(#soft)'),
  at(
    0,
    0,
    1,
    shape('M14 120C16 92 36 82 60 82S104 92 106 120Z', 'url(#brand)'),
    box(50, 68, 20, 24, 9, '#F7C9A3'),
    disc(60, 50, 25, '#FFD9B8'),
    shape('M34 52C30 20 48 16 62 17 82 17 90 32 86 54 82 44 78 38 68 38 54 40 40 38 34 52Z', '#3A4A54'),
    disc(51, 53, 2.6, '#3A4A54'),
    disc(69, 53, 2.6, '#3A4A54'),
    line('M53 63c4 4 10 4 14 0', '#E58F6B', 2.6),
  ),
);
