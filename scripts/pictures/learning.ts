/*
 * Draws the pictures of the learning screens as SVG bodies and exports them in three forms: a
 * table keyed by server-like paths, a second table with short keys, and a list of six frames that
 * make up one moving banner. Small builders hold the layouts that recur, and the tables fill them
 * with words, glyphs and gradients. All of it runs while the module loads, including the reading
 * of glyph files, so the exports are finished values that depend on nothing passed in later.
 */
import { largeAdvert, smallAdvert } from './adverts.ts';
import { sparks } from './dialogs.ts';
import {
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
  tiles,
  turned,
} from './kit.ts';

/**
 * Text is centred on its x by default; spreading `left` into the extra attributes replaces that
 * anchor, because the kit writes them after its own. That is why the words here can share x 24 as
 * their left edge. The adverts take a bare gradient name and a bare glyph name, while direct calls
 * to `box` and `icon` need `url(#brand)` and `fill/newspaper` in full.
 */
const home: Record<string, Picture> = {
  'rn/app/xueIndex/essentials': largeAdvert('brand', '通关必备', '跟着计划稳步学', 'books'),
  'rn/app/xueIndex/dailyPractice': smallAdvert('orange', '每日一练', '每天十分钟', 'calendar-check'),
  'rn/app/xueIndex/shareArticle': picture(
    250,
    200,
    box(0, 0, 250, 200, 0, 'url(#brand)'),
    disc(222, 26, 84, '#FFFFFF', { opacity: 0.14 }),
    text(24, 62, 26, '备考资讯', '#FFFFFF', { ...bold, ...left }),
    text(24, 90, 13, 'Tarvel网校', '#FFFFFF', { ...left, opacity: 0.9 }),
    icon('fill/newspaper', 176, 142, 88, '#FFFFFF'),
  ),
  'rn/app/xueIndex/aiAtlas': smallAdvert('blue', '智能图谱', '看清薄弱点', 'graph'),
};

/**
 * A small label 14 high whose corners are rounded by 7, except the lower left one with only 2,
 * which gives it a slight point. The width is chosen by hand and not measured from the words: four
 * Chinese characters at 9.5 take 38, so 44 leaves 3 on each side. A longer label needs a larger
 * width, and below 14 the outline would fold over itself.
 */
const words = (width: number, fill: string, label: string) =>
  picture(
    width,
    14,
    shape(`M7 0H${width - 7}a7 7 0 0 1 0 14H2a2 2 0 0 1-2-2V7a7 7 0 0 1 7-7Z`, `url(#${fill})`),
    text(width / 2, 10.5, 9.5, label, '#FFFFFF', bold),
  );

/** The head of the window that shows a code for reminders; its lower edge is the card's. */
const reminder = (fill: string, title: string, details: string, glyph: string) =>
  picture(
    329,
    198,
    inBox(
      0,
      70,
      329,
      140,
      16,
      box(0, 70, 329, 140, 0, `url(#${fill})`),
      disc(284, 176, 84, '#FFFFFF', { opacity: 0.14 }),
    ),
    text(24, 128, 22, title, '#FFFFFF', { ...bold, ...left }),
    text(24, 155, 13, details, '#FFFFFF', { ...left, opacity: 0.94 }),
    turned(8, 256, 80, icon(`fill/${glyph}`, 250, 92, 104, 'url(#gold)')),
  );

/**
 * A full-screen picture on the green ground. The scene and whatever follows it are painted in the
 * order given, above the faint disc.
 */
const hero = (scene: string, ...more: string[]) =>
  picture(
    375,
    812,
    box(0, 0, 375, 812, 0, 'url(#brand)'),
    disc(330, 120, 150, '#FFFFFF', { opacity: 0.1 }),
    scene,
    ...more,
  );

/**
 * The clipping box of `header` is 62 high although the picture ends at 48. Its lower corners of 14
 * begin exactly at 62 - 14 = 48 and so fall outside, which leaves only the upper corners round. In
 * `teacher` a radius of 20 on a box of 40 makes the clip a circle that trims the shoulders of the
 * glyph. In `guideEnd` the white box is there to cast the shadow, and the second box of the same
 * size covers it with the paper gradient; the two must be moved together.
 */
const course: Record<string, Picture> = {
  'rn/app/course/header': picture(
    343,
    48,
    inBox(
      0,
      0,
      343,
      62,
      14,
      box(0, 0, 343, 48, 0, '#DDF9F2'),
      shape('M0 0H262C248 0 250 48 228 48H0Z', 'url(#brand)'),
      disc(190, 52, 34, '#FFFFFF', { opacity: 0.12 }),
    ),
  ),
  'rn/app/course/new': words(34, 'orange', 'NEW'),
  'rn/app/course/live': words(26, 'red', '直播'),
  'rn/app/course/ready': words(44, 'gold', '即将开课'),
  'rn/app/course/teacher': picture(
    40,
    40,
    disc(20, 20, 20, 'url(#soft)'),
    inBox(0, 0, 40, 40, 20, icon('fill/user', 20, 23, 34, '#7FCDB4')),
  ),
  'rn/app/course/preview': picture(
    24,
    24,
    disc(12, 12, 12, 'url(#brand)'),
    icon('fill/book-open-text', 12, 12, 14, '#FFFFFF'),
  ),
  'rn/app/course/chosen': picture(24, 10, line('M3 3C8 9 16 9 21 3', '#00CC99', 3.4)),
  'rn/app/course/notice': picture(
    44,
    18,
    icon('fill/megaphone-simple', 9, 9, 16, 'url(#orange)'),
    text(31, 13.5, 12.5, '通知', '#FF8833', bold),
  ),
  'rn/app/course/publicCover': picture(
    120,
    75,
    box(0, 0, 120, 75, 0, 'url(#blue)'),
    disc(104, 66, 42, '#FFFFFF', { opacity: 0.14 }),
    text(12, 30, 15, '公开课', '#FFFFFF', { ...bold, ...left }),
    text(12, 47, 9, 'Tarvel网校', '#FFFFFF', { ...left, opacity: 0.9 }),
    icon('fill/chalkboard-teacher', 92, 46, 38, '#FFFFFF'),
  ),
  'rn/app/course/star': picture(14, 14, icon('fill/star', 7, 7, 14, 'url(#gold)')),
  ...tiles('rn/app/course/functions', 44, [
    ['live', 'blue', 'broadcast'],
    ['tasks', 'brand', 'clipboard-text'],
    ['answers', 'orange', 'chat-circle-dots'],
    ['report', 'violet', 'chart-bar'],
    ['mistakes', 'red', 'file-x'],
  ]),
  'rn/app/course/reservePublic': reminder('blue', '预约公开课', '关注公众号，开课前提醒您', 'bell-ringing'),
  'rn/app/course/subscribeStage': reminder('brand', '订阅直播提醒', '关注公众号，开播前30分钟通知', 'bell-ringing'),
  /** Points at the bell in the lesson list's header. */
  'rn/app/course/subscribeTips': picture(
    375,
    812,
    box(0, 0, 375, 812, 0, '#000000', { opacity: 0.72 }),
    line('M206 156C264 154 304 132 315 88M304 97 315 85 324 99', '#FFFFFF', 2.4),
    text(187.5, 190, 20, '订阅直播提醒', '#FFFFFF', bold),
    text(187.5, 218, 14, '点这里，每次开播前都会通知您', '#FFFFFF', { opacity: 0.88 }),
    box(127.5, 250, 120, 38, 19, 'none', { stroke: '#FFFFFF', 'stroke-width': 1.4 }),
    text(187.5, 274.5, 14.5, '我知道了', '#FFFFFF'),
  ),
  'rn/app/course/guideEnd': hero(
    lifted('#007A5A', 8, box(87, 210, 200, 250, 18, '#FFFFFF')),
    box(87, 210, 200, 250, 18, 'url(#paper)'),
    icon('fill/student', 187, 290, 104, 'url(#brand)'),
    line('M122 372H252M122 394H252M122 416H200', '#D3EBE2', 9),
    sparks(187, 190, 130),
    text(187.5, 536, 26, '准备好了', '#FFFFFF', bold),
    text(187.5, 568, 15, '从今天起，每天进步一点点', '#FFFFFF', { opacity: 0.92 }),
  ),
  'rn/app/course/openClass': picture(
    356,
    96,
    inBox(
      0,
      0,
      356,
      96,
      12,
      box(0, 0, 356, 96, 0, 'url(#ink)'),
      disc(320, 90, 76, '#FFFFFF', { opacity: 0.08 }),
      icon('fill/chalkboard-teacher', 308, 50, 62, 'rgba(255, 255, 255, 0.3)'),
    ),
  ),
  'rn/app/course/openClassPlay': picture(28, 28, icon('fill/play-circle', 14, 14, 28, '#FFFFFF')),
  'rn/app/course/welfare': picture(
    214,
    98,
    inBox(0, 0, 214, 98, 10, box(0, 0, 214, 98, 0, 'url(#violet)'), disc(186, 84, 58, '#FFFFFF', { opacity: 0.14 })),
  ),
  'rn/app/course/welfareMark': picture(
    68,
    18,
    box(0, 0, 68, 18, 9, 'url(#gold)'),
    text(34, 13, 10.5, '福利课程', '#7A4A00', bold),
  ),
  'rn/app/course/welfareEmpty': picture(
    356,
    107,
    box(0, 0, 356, 107, 12, 'url(#soft)'),
    icon('fill/gift', 84, 54, 58, 'url(#brand)'),
    text(134, 50, 16, '福利课程准备中', '#24413A', { ...bold, ...left }),
    text(134, 72, 12, '上新后第一时间告诉您', '#6B8A80', left),
  ),
};

/** Pictures of the picture server for the home tab, the learning centre and the lesson list. */
export const learning = { ...home, ...course };

/** Those that the client carries. */
export const carriedLearning: Record<string, Picture> = {
  upvote: picture(18, 18, icon('regular/thumbs-up', 9, 9, 17, '#999999')),
  cancelZan: picture(18, 18, icon('fill/thumbs-up', 9, 9, 17, '#00CC99')),
  'course/videoPlayIcon': picture(
    42,
    42,
    disc(21, 21, 20, '#000000', { opacity: 0.35, stroke: '#FFFFFF', 'stroke-width': 2 }),
    shape(
      'M17 13.500a1.500 1.500 0 0 1 2.300-1.300L30 19.700a1.500 1.500 0 0 1 0 2.600L19.300 29.800A1.500 1.500 0 0 1 17 28.500Z',
      '#FFFFFF',
    ),
  ),
  'course/coursebg': picture(
    375,
    214,
    box(0, 0, 375, 214, 0, 'url(#brand)'),
    disc(320, 30, 110, '#FFFFFF', { opacity: 0.12 }),
    disc(60, 190, 80, '#FFFFFF', { opacity: 0.1 }),
  ),
  'xue/subjects': picture(15, 15, icon('bold/squares-four', 7.5, 7.5, 15, '#848C97')),
  'teacherDetail/cancel': picture(17, 17, disc(8.5, 8.5, 8, '#C3CCD6'), line('M6 6l5 5M11 6l-5 5', '#FFFFFF', 1.6)),
};

/** The banner that invites to a free lesson, in the frames of its movement. */
export const freeLesson: Picture[] = [0, 1, 2, 3, 4, 5].map((frame) => {
  // One full wave over six frames: 0, 0.87, 0.87, 0, -0.87, -0.87. Frame 6 would equal frame 0, so
  // the list stops at 5 and can loop without a doubled frame. The divisor has to match the number
  // of frames, here and in the line below.
  const pulse = Math.sin((frame / 6) * Math.PI * 2);
  // Five bar heights that swing around 16 by at most 11, hence between 5 and 27. The step of 1.7
  // frames per place puts the bars out of phase: in frame 0 they are about 16, 26.8, 11.5, 7.1 and
  // 24.2. The lower limit matters, as a bar is 5 wide with corners of 2.5 and would lose its round
  // ends if it were shorter.
  const heights = [0, 1, 2, 3, 4].map((place) => 16 + 11 * Math.sin(((frame + place * 1.7) / 6) * Math.PI * 2));
  // Only the bars and the ring differ from frame to frame. Half of the height is taken off 62, so
  // the bars grow up and down from a fixed middle. The ring's radius runs from about 33.7 to 42.3,
  // so it stays visible around the white disc of 30 and clear of the last bar, which ends at 241.
  return picture(
    375,
    140,
    box(0, 0, 375, 140, 0, '#00C292'),
    disc(330, 128, 104, '#14CC9F'),
    text(24, 62, 24, '免费试听', '#FFFFFF', { ...bold, ...left }),
    text(24, 90, 13.5, '先听一节，再决定要不要学', '#E5FAF5', left),
    ...heights.map((height, place) => box(200 + place * 9, 62 - height / 2, 5, height, 2.5, '#BFF0E0')),
    disc(304, 70, 38 + pulse * 5, '#4FDDBA'),
    disc(304, 70, 30, '#FFFFFF'),
    shape('M296 56v28l22-14Z', '#00C292'),
  );
});
