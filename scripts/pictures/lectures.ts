/*
 * Draws the artwork around teaching demonstrations and their comments, and collects it in two
 * tables of finished pictures under path-like keys. Small helpers return pieces of drawing as
 * strings, such as a blackboard with chalk strokes or a play button, and the larger helpers and
 * table entries arrange these pieces into a whole `Picture`. The order of arguments matters,
 * because a later piece lies over an earlier one: a background comes first and the writing after
 * it. The tables are filled while the module loads, so a helper held in a `const` has to stand
 * above the table that calls it.
 */
import { teacher } from './content.ts';
import { empty } from './defaults.ts';
import {
  at,
  bold,
  box,
  disc,
  icon,
  inBox,
  left,
  lifted,
  line,
  type Picture,
  picture,
  shape,
  text,
  turned,
} from './kit.ts';

/**
 * Goes in the last argument of a shape, where extra attributes are passed. A text that also needs
 * `left` spreads that object and writes `opacity` beside it instead.
 */
const veil = (opacity: number) => ({ opacity });

/**
 * Laid out in its own units and then placed by `at`, so a caller scales frame, writing and ledge
 * together: 1.6 makes the 120 wide frame 192 wide. The writing must keep to the green panel, x 5
 * to 115 and y 5 to 71. The ledge comes last and reaches y 78, two units below the frame.
 */
const board = (x: number, y: number, scale: number, ...writing: string[]) =>
  at(
    x,
    y,
    scale,
    box(0, 0, 120, 76, 6, '#D9B98F'),
    box(5, 5, 110, 66, 3, '#3F8A73'),
    ...writing,
    box(44, 72, 32, 6, 2, '#C29F70'),
  );

/**
 * One path may hold several strokes, each begun by its own `M`: `M20 24H70M20 38H56` gives two
 * lines, 50 and 36 long, 14 apart. Coordinates are those of the board the result is handed to.
 */
const chalk = (d: string) => line(d, '#D5F6EC', 3.5);

/** A page without anything yet, above a grey text. */
const prompt = (...object: string[]) => picture(198, 150, at(0, 10, 0.943, empty(...object).body));

/** In place of a video: a classroom, in which someone teaches or nobody does. */
const classroom = (fill: string, ...scene: string[]) =>
  picture(
    345,
    213,
    inBox(
      0,
      0,
      345,
      213,
      10,
      box(0, 0, 345, 213, 0, `url(#${fill})`),
      disc(320, 30, 90, '#FFFFFF', veil(0.25)),
      shape('M0 176H345V213H0Z', '#000000', veil(0.06)),
      ...scene,
    ),
  );

/**
 * Gives one stroke per entry, 22 apart, with `y` as the height of the first. The lower-case `h`
 * makes each number a width, not an end point: 250 runs from x 44 to 294. The sheet's right edge
 * is at 327, so a length has to stay below 283.
 */
const sheetLines = (y: number, lengths: number[]) =>
  lengths.map((length, row) => line(`M44 ${y + row * 22}h${length}`, '#B9C4CF', 3));

/** A lesson plan, written by hand and photographed. */
const plan = (title: string, parts: [string, number[]][]) => {
  // Height of the next heading, moved on by the callback below as it takes the parts in order. For
  // part sizes 2, 1, 4 and 2 the headings stand at 104, 182, 238 and 360, and `y` ends at 438,
  // just above the sheet's lower edge at 440. More rows than that would run off the paper.
  let y = 104;
  return picture(
    345,
    460,
    box(0, 0, 345, 460, 0, '#D9B98F'),
    turned(
      -1.2,
      172,
      230,
      lifted('#8A6A42', 5, box(18, 20, 309, 420, 3, '#FFFFFF')),
      text(172, 62, 20, title, '#24324A', bold),
      ...parts.flatMap(([name, lengths]) => {
        // Kept before `y` moves on, since heading and strokes are both placed from it. With two
        // strokes and a top of 104, they lie at 124 and 146 and the next heading at 182, 36 below
        // the last stroke.
        const top = y;
        y += 34 + lengths.length * 22;
        return [text(44, top, 15, name, '#24324A', { ...bold, ...left }), ...sheetLines(top + 20, lengths)];
      }),
      line('M232 404c8-12 12-14 12-3s-5 12 4 3 11-12 11-2 5 7 11-2 9-7 16-2', '#D83A3A', 2.4),
    ),
  );
};

/**
 * Both pieces are joined into one string, and every size follows from the radius. The triangle
 * sits 6% of the radius to the right, because one centred by its bounds looks shifted to the left:
 * for radius 27 that is 1.62.
 */
const play = (x: number, y: number, radius: number) =>
  disc(x, y, radius, '#FFFFFF', veil(0.92)) + icon('fill/play', x + radius * 0.06, y, radius * 1.05, 'url(#brand)');

/** The pictures of demonstrations and comments. */
export const lectures: Record<string, Picture> = {
  'rn/app/Demonstrate/btn': picture(16, 16, icon('fill/play-circle', 8, 8, 16, 'url(#brand)')),
  'rn/app/Demonstrate/dividing_line': picture(2, 50, line('M1 2V48', '#BECBC5', 1.05, { 'stroke-dasharray': '3 4' })),
  'rn/app/tiku/commentDetails/icon01': picture(
    56,
    56,
    disc(28, 28, 25, 'none', { stroke: '#FF8833', 'stroke-width': 2.2 }),
    disc(28, 28, 21, 'none', { stroke: '#FF8833', 'stroke-width': 1 }),
    turned(-16, 28, 28, text(28, 33, 14, '优秀', '#FF8833', bold)),
    icon('fill/star', 28, 13.5, 7, '#FF8833'),
  ),
  /** No comment or lesson plan yet. */
  'rn/app/Commentdetails/commentDetails01': prompt(
    box(58, 22, 80, 96, 8, 'url(#paper)', { stroke: '#D3E3DD', 'stroke-width': 2 }),
    line('M74 44H122M74 60H122M74 76H100', '#CFE3DB', 5),
    disc(138, 92, 22, '#FFFFFF'),
    disc(138, 92, 18, 'url(#brand)'),
    line('M138 82V93L145 97', '#FFFFFF', 3.6),
  ),
  /** No excellent lecture on the question. */
  'rn/app/Commentdetails/commentDetails02': prompt(
    board(45, 30, 1, chalk('M20 24H70M20 38H56')),
    icon('fill/medal', 148, 92, 50, 'url(#gold)'),
  ),
  /** No exam, and no practice yet. */
  'rn/app/Commentdetails/commentDetails03': prompt(
    board(45, 28, 1, chalk('M20 24H60M20 38H48')),
    icon('fill/timer', 146, 90, 48, 'url(#orange)'),
  ),
  'rn/app/Commentdetails/commentDetails04': prompt(
    board(45, 28, 1, chalk('M20 24H60M20 38H48')),
    at(118, 50, 0.62, teacher(0, 0, 1, '#00B386', '#3A4A54')),
  ),
  /** No video, and the cover of one. */
  'rn/app/Commentdetails/commentDetails05': classroom(
    'pale',
    icon('fill/video-camera-slash', 172, 92, 68, '#B8C3CE'),
    text(172, 154, 14, '没有上传试讲视频', '#8A97A3'),
  ),
  'rn/app/Commentdetails/commentDetails06': classroom(
    'soft',
    board(34, 30, 1.6, chalk('M18 22H62M18 36H50M18 50H58')),
    teacher(212, 72, 1.26, '#FF8833', '#3A4A54'),
    play(172, 106, 27),
  ),
  /** The lesson plans of the sample school. */
  'lectures/plan-kite': plan('《山坡上的风筝》教案', [
    ['一、教学目标', [250, 214]],
    ['二、重点难点', [236]],
    ['三、教学过程', [252, 244, 226, 178]],
    ['四、板书设计', [130, 96]],
  ]),
  'lectures/plan-lane': plan('教学设计', [
    ['导入', [246, 170]],
    ['初读感知', [252, 230]],
    ['精读品味', [250, 238, 120]],
    ['小结与作业', [206]],
  ]),
};

/**
 * `fill` is the bare id of a gradient, not a colour, since it is wrapped in `url(#…)`; `source`
 * likewise comes without its `fill/` prefix. The disc touches all four edges of the 44 square.
 */
const glyph = (fill: string, source: string) =>
  picture(44, 44, disc(22, 22, 22, `url(#${fill})`), icon(`fill/${source}`, 22, 22, 26, '#FFFFFF'));

/** Those that the client carries. */
export const carriedLectures: Record<string, Picture> = {
  'orderPractice/orderPractice': picture(
    345,
    120,
    inBox(
      0,
      0,
      345,
      120,
      10,
      box(0, 0, 345, 120, 0, 'url(#brand)'),
      disc(300, 110, 92, '#FFFFFF', veil(0.14)),
      text(22, 56, 23, '顺序练习', '#FFFFFF', { ...bold, ...left }),
      text(22, 82, 13, '逐题试讲，名师一对一点评', '#FFFFFF', { ...left, opacity: 0.92 }),
      board(206, 22, 0.78, chalk('M18 22H62M18 36H50')),
      teacher(262, 34, 0.78, '#FFFFFF', '#3A4A54'),
    ),
  ),
  'orderPractice/interviewIcon': glyph('blue', 'path'),
  'orderPractice/etiquette': glyph('orange', 'handshake'),
  'orderPractice/topLine': picture(2, 44, line('M0.5 2V42', '#D3DDD8', 1.05)),
  'orderPractice/itemLine': picture(2, 50, line('M0.5 2V48', '#BECBC5', 1.05, { 'stroke-dasharray': '3 4' })),
  'orderPractice/trumpet': picture(18, 18, icon('fill/megaphone', 9, 9, 17, 'url(#orange)')),
  /** Under the words of buttons. */
  'orderPractice/startPractise': picture(82, 30, box(0, 0, 82, 30, 15, 'url(#brand)')),
  'orderPractice/practicalTestButton': picture(
    160,
    46,
    box(0, 3, 160, 43, 21.5, '#D96A1C'),
    box(0, 0, 160, 43, 21.5, 'url(#orange)'),
  ),
  /** Its middle is left free for what the page writes over it. */
  'orderPractice/practicalTest': picture(
    345,
    420,
    inBox(
      0,
      0,
      345,
      420,
      12,
      box(0, 0, 345, 420, 0, 'url(#blue)'),
      disc(320, 60, 110, '#FFFFFF', veil(0.12)),
      disc(10, 330, 90, '#FFFFFF', veil(0.1)),
      text(172, 52, 25, '实战模拟', '#FFFFFF', bold),
      text(172, 78, 13, '随机抽题，还原真实考场', '#FFFFFF', veil(0.92)),
      board(76, 100, 1.36, chalk('M18 22H62M18 36H50M18 50H56')),
      teacher(184, 116, 0.92, '#FFFFFF', '#3A4A54'),
    ),
  ),
  'orderPractice/uploadImageIcon': picture(
    100,
    100,
    box(1, 1, 98, 98, 8, '#F7FAF9', { stroke: '#BFD8CF', 'stroke-width': 1.5, 'stroke-dasharray': '5 4' }),
    line('M50 34V66M34 50H66', '#00B386', 4),
  ),
  'orderPractice/videoUploadPlace': picture(
    100,
    100,
    box(0, 0, 100, 100, 8, 'url(#soft)'),
    icon('fill/film-strip', 50, 50, 46, 'url(#brand)'),
  ),
};
