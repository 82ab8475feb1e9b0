/*
 * Draws the pictures for articles, teachers, questions and messages, with a second table for those
 * the client carries. Banners, side buttons and pills come from local helpers that take a gradient
 * id, a glyph and words, while the pop-up, the chat share and the blank-page drawings are built by
 * helpers of neighbouring modules. Order decides depth throughout: in `defaultPage/message` the
 * sheet comes after the flap and before the envelope's front, so it seems to stick out of the
 * envelope.
 */
import { popup } from './adverts.ts';
import { empty } from './defaults.ts';
import { bold, box, disc, icon, inBox, left, lifted, line, type Picture, picture, shape, text, tiles } from './kit.ts';
import { shared } from './lessons.ts';

/**
 * Used where opacity is the only extra attribute, mostly for pale discs that run over the edge of
 * a picture. In `strip`, for example, the disc at y 84 with radius 62 begins at y 22 and is cut by
 * the lower edge at 80, so only its upper part shows.
 */
const veil = (opacity: number) => ({ opacity });

/** Across the top of an article; its right end is left free for the cross. */
const strip = (fill: string, title: string, details: string, glyph: string) =>
  picture(
    343,
    80,
    box(0, 0, 343, 80, 0, `url(#${fill})`),
    disc(300, 84, 62, '#FFFFFF', veil(0.14)),
    disc(20, -8, 44, '#FFFFFF', veil(0.1)),
    text(20, 38, 19, title, '#FFFFFF', { ...bold, ...left }),
    text(20, 60, 12.5, details, '#FFFFFF', { ...left, opacity: 0.92 }),
    icon(`fill/${glyph}`, 250, 40, 50, '#FFFFFF'),
  );

/** At the side of an article. */
const side = (fill: string, glyph: string, words: string) =>
  picture(
    50,
    50,
    disc(25, 25, 24, `url(#${fill})`),
    icon(`fill/${glyph}`, 25, 20, 24, '#FFFFFF'),
    text(25, 41, 9, words, '#FFFFFF', bold),
  );

/** A button at the foot of an advert's own article. */
const pill = (fill: string, words: string, glyph: string) =>
  picture(
    165,
    40,
    box(0, 0, 165, 40, 20, `url(#${fill})`),
    icon(`fill/${glyph}`, 46, 20, 19, '#FFFFFF'),
    text(93, 25.5, 15, words, '#FFFFFF', bold),
  );

/** The pictures of articles, teachers, questions and messages. */
export const letters: Record<string, Picture> = {
  ...tiles('messages', 43, [
    ['lessons', 'brand', 'graduation-cap'],
    ['service', 'blue', 'bell-ringing'],
    ['offers', 'orange', 'gift'],
    ['exams', 'violet', 'exam'],
    ['system', 'ink', 'speaker-high'],
    ['chat', 'red', 'headset'],
  ]),
  'adverts/article-top': strip('orange', '考前冲刺班', '限时优惠，名师带您直击考点', 'rocket-launch'),
  'adverts/article-plan': strip('blue', '三个月通关计划', '上班族每天一小时怎么分配', 'path'),
  'adverts/article-pop': popup({
    height: 400,
    top: 100,
    fill: 'blue',
    glyph: 'path',
    title: '三个月通关',
    details: '上班族每天一小时',
    gains: ['第一个月：过完全部考点', '第二个月：补上薄弱章节', '第三个月：限时做整套卷'],
    call: '查看计划',
  }),
  'adverts/side-teachers': side('violet', 'chalkboard-teacher', '名师'),
  'adverts/side-answers': side('orange', 'chat-circle-dots', '问老师'),
  'adverts/link-claim': pill('brand', '领取讲义', 'notebook'),
  'adverts/link-more': pill('blue', '报名提醒', 'calendar-check'),
  'rn/app/answers/share': shared('blue', 'chat-circle-dots', '答疑'),
  /** Behind a teacher's portrait and name. */
  'rn/app/teacher/background': picture(
    375,
    180,
    box(0, 0, 375, 180, 0, 'url(#soft)'),
    disc(330, 30, 96, '#FFFFFF', veil(0.5)),
    disc(30, 170, 70, '#FFFFFF', veil(0.4)),
    shape('M0 150C70 122 150 170 230 148S340 132 375 142V180H0Z', '#C6F1E2', veil(0.7)),
    icon('fill/quotes', 330, 44, 46, '#BFEADC'),
  ),
};

/**
 * Finished pieces shared by `noCourse` and `noContent`, so a change here alters both. The
 * coordinates are those of the drawing given to `empty`, without a placement of their own. The
 * inner panel is inset by 6 on each side, and the legs start at y 92, exactly where the frame ends
 * (24 + 68). Each caller spreads these first and adds its glyph last: centred at 146, 98 and 40
 * wide, it covers x 126 to 166 and so lies over the right leg.
 */
const easel = [
  box(56, 24, 98, 68, 6, '#4F8F7C'),
  box(62, 30, 86, 56, 3, '#5DA991'),
  line('M74 46H112M74 60H128M74 74H100', '#D5F6EC', 4),
  line('M80 92 68 118M130 92 142 118', '#D9B98F', 6),
];

/** Those that the client carries. */
export const carriedLetters: Record<string, Picture> = {
  'defaultPage/message': empty(
    shape('M46 52H164V110a8 8 0 0 1-8 8H54a8 8 0 0 1-8-8Z', 'url(#brand)'),
    shape('M46 52 105 92 164 52 105 16Z', '#BFEBDB'),
    box(66, 30, 78, 56, 5, '#FFFFFF'),
    line('M80 46H130M80 60H116', '#CFE3DB', 5),
    shape('M46 54 105 94 164 54V110a8 8 0 0 1-8 8H54a8 8 0 0 1-8-8Z', 'url(#brand)'),
    line('M50 114 92 82M160 114 118 82', '#FFFFFF', 2.5, { opacity: 0.6 }),
  ),
  'teacherDetail/noBlessing': empty(
    icon('fill/flower-tulip', 105, 66, 84, 'url(#brand)'),
    icon('fill/heart', 148, 42, 26, 'url(#red)'),
  ),
  'teacherDetail/noCourse': empty(...easel, icon('fill/video', 146, 98, 40, 'url(#brand)')),
  'teacherDetail/noContent': empty(...easel, icon('fill/pencil-line', 146, 98, 40, 'url(#orange)')),
  'teacherDetail/hot': picture(20, 20, icon('fill/fire', 10, 10, 20, 'url(#red)')),
  'teacherDetail/llfs': picture(
    170,
    41,
    box(0, 0, 170, 41, 20.5, 'url(#brand)'),
    icon('fill/paper-plane-tilt', 52, 20.5, 18, '#FFFFFF'),
    text(97, 26, 15.5, '立即发送', '#FFFFFF', bold),
  ),
  /** Behind the head of an account; it is stretched when the page is pulled down. */
  userDetail: picture(
    375,
    274,
    inBox(
      0,
      0,
      375,
      274,
      0,
      box(0, 0, 375, 274, 0, 'url(#soft)'),
      disc(320, 50, 110, '#FFFFFF', veil(0.5)),
      disc(40, 220, 90, '#FFFFFF', veil(0.4)),
      lifted('#4FBF9C', 4, icon('fill/newspaper', 310, 110, 84, '#9FE3C8')),
      shape('M0 236C80 204 160 256 250 232S345 214 375 222V274H0Z', '#F9F9FB'),
    ),
  ),
};
