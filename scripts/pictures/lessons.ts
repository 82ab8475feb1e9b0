/*
 * Draws the pictures for lesson pages, their shares in a chat, live-room coupons and a special
 * course's cover. Helpers with a few parameters produce the variants, and `shared` is exported
 * because the letters' pictures use it too. The public classroom is drawn around the middle of
 * whatever size it gets; below a width of 300 it shrinks to 0.82, as its 256 wide desk would not
 * fit a 250 wide picture, while at 0.82 it takes about 210. `lessons` merges the page table with
 * the samples, whose entry would win if a key stood in both; `carriedLessons` stays a separate
 * table.
 */
import { at, bold, box, disc, icon, inBox, left, line, type Picture, picture, shape, text } from './kit.ts';

/** The small picture of a shared page in a chat. */
export const shared = (fill: string, glyph: string, title: string) =>
  picture(
    100,
    100,
    box(0, 0, 100, 100, 0, `url(#${fill})`),
    disc(88, 90, 48, '#FFFFFF', { opacity: 0.14 }),
    icon(`fill/${glyph}`, 50, 40, 50, '#FFFFFF'),
    text(50, 86, 15, title, '#FFFFFF', bold),
  );

/** The front of a room for public lessons: a board, a desk and a plant. */
const classroom = (width: number, height: number) =>
  picture(
    width,
    height,
    box(0, 0, width, height, 0, 'url(#blue)'),
    disc(width * 0.92, height * 0.1, height * 0.42, '#FFFFFF', { opacity: 0.12 }),
    disc(width * 0.06, height * 0.86, height * 0.3, '#FFFFFF', { opacity: 0.1 }),
    at(
      width / 2,
      height / 2,
      width < 300 ? 0.82 : 1,
      box(-104, -74, 208, 112, 10, '#FFFFFF', { opacity: 0.94 }),
      text(0, -24, 26, '公开课', '#2F7FDB', bold),
      text(0, 2, 13, '名师直播 · 免费听', '#6B93BF'),
      line('M-40 20h80', '#BFDDF9', 5),
      box(-128, 52, 256, 12, 6, '#FFFFFF', { opacity: 0.55 }),
      shape('M88 52l4-22h20l4 22Z', '#FFC681'),
      line('M102 30c-2-16-14-20-18-20M102 30c2-18 12-24 18-24', '#BFF0E0', 5),
    ),
  );

/**
 * Single glyphs are centred at half the picture's side, so a new size means changing the centre as
 * well. In `timeline` the bar spans x 1.5 to 2.5 and the dot is centred on it at x 2; the dot
 * comes second to lie over the bar, and the bar runs the full 142 so that stacked rows join into
 * one line. In `portrait` the square itself has no rounding, which comes from the 8 given to
 * `inBox`; the figure, 74 high around y 50, reaches 87 and is cut at the lower edge of 86, so the
 * shoulders leave no gap.
 */
const lessonPages: Record<string, Picture> = {
  'rn/app/course/lessonShare': shared('brand', 'play-circle', '精品课'),
  'rn/app/course/specialCourseShare': shared('orange', 'target', '专题课'),
  'rn/app/course/publicLessonShare': classroom(250, 200),
  'rn/app/course/publicLessonCover': classroom(375, 230),
  /** Beside each lesson of a special course: a dot on a line that goes on below. */
  'rn/app/course/timeline': picture(4, 142, box(1.5, 0, 1, 142, 0, '#DDE3EA'), disc(2, 10, 2, '#FF8A42')),
  'rn/app/course/portrait': picture(
    86,
    86,
    inBox(0, 0, 86, 86, 8, box(0, 0, 86, 86, 0, 'url(#soft)'), icon('fill/user', 43, 50, 74, '#7FCDB4')),
  ),
  'rn/app/course/knowledgePlay': picture(20, 20, icon('fill/play-circle', 10, 10, 20, 'url(#brand)')),
  'rn/app/course/knowledgeLine': picture(4, 80, line('M2 2V78', '#BFEADC', 1.4, { 'stroke-dasharray': '4 4' })),
  'rn/app/course/knowledgeLevel': picture(9, 9, icon('fill/star', 4.5, 4.5, 9, 'url(#gold)')),
  'rn/app/course/consult': picture(24, 24, icon('fill/headset', 12, 12, 22, 'url(#brand)')),
  'rn/app/course/discount': picture(24, 24, icon('fill/seal-percent', 12, 12, 23, 'url(#orange)')),
};

/** A coupon of a live room: its upper fifth closes it, the rest claims it. */
const coupon = (fill: string, title: string, call: string) =>
  picture(
    120,
    170,
    icon('fill/x-circle', 104, 17, 20, '#FFFFFF'),
    inBox(
      0,
      34,
      120,
      136,
      10,
      box(0, 34, 120, 136, 0, `url(#${fill})`),
      disc(104, 52, 40, '#FFFFFF', { opacity: 0.14 }),
      box(10, 44, 100, 74, 8, '#FFF7E8'),
      text(60, 84, 30, '¥50', '#E0503C', bold),
      text(60, 105, 11, title, '#A5532F'),
      disc(0, 126, 6, '#FFFFFF', { opacity: 0.35 }),
      disc(120, 126, 6, '#FFFFFF', { opacity: 0.35 }),
      box(18, 134, 84, 25, 12.5, 'url(#gold)'),
      text(60, 151, 12.5, call, '#7A4A00', bold),
    ),
  );

/** Of the sample school's live rooms and special courses. */
const samples: Record<string, Picture> = {
  'adverts/room-coupon': coupon('red', '冲刺班可用', '立即领取'),
  'adverts/room-coupon-claimed': coupon('orange', '已放入卡包', '去使用'),
  'adverts/room-coupon-icon': picture(
    46,
    46,
    disc(23, 23, 23, 'url(#red)'),
    icon('fill/ticket', 23, 18, 23, '#FFFFFF'),
    text(23, 38, 9.5, '优惠券', '#FFFFFF', bold),
  ),
  'covers/special': picture(
    375,
    180,
    box(0, 0, 375, 180, 0, 'url(#violet)'),
    disc(330, 160, 120, '#FFFFFF', { opacity: 0.12 }),
    disc(20, 20, 60, '#FFFFFF', { opacity: 0.08 }),
    text(28, 82, 27, '专题突破课', '#FFFFFF', { ...bold, ...left }),
    text(28, 112, 14, '一次讲透一个难点', '#FFFFFF', { ...left, opacity: 0.92 }),
    icon('fill/target', 300, 92, 104, '#FFFFFF'),
  ),
};

/** Pictures of lesson pages, live rooms, public lessons and special courses. */
export const lessons = { ...lessonPages, ...samples };

/** Those that the client carries. */
export const carriedLessons: Record<string, Picture> = {
  'goods/unload': picture(
    120,
    95,
    box(0, 0, 120, 95, 0, 'url(#soft)'),
    icon('fill/graduation-cap', 60, 48, 40, '#A9E6D2'),
  ),
  'goods/goodsDetailShareBlack': picture(14, 14, icon('bold/share-network', 7, 7, 14, '#333333')),
};
