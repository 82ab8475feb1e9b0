/*
 * Draws the pictures of the account pages: list glyphs, rating stars, the partner poster, a
 * photographed agreement and vouchers. Rows of similar glyphs are generated from name lists and
 * spread into the tables, while larger scenes are composed piece by piece. The poster is built
 * once as a constant when the module loads, from the benefits listed above it and the body of a
 * ready-made code picture. Two tables result, one of them for what the client carries.
 */
import { empty } from './defaults.ts';
import {
  at,
  bold,
  box,
  disc,
  icon,
  left,
  lifted,
  line,
  mark,
  type Picture,
  picture,
  shape,
  text,
  tiles,
  turned,
} from './kit.ts';
import { code } from './samples.ts';

/** A glyph for a row of a list. */
const glyph = (source: string, size = 20) =>
  picture(size, size, icon(`fill/${source}`, size / 2, size / 2, size, 'url(#brand)'));

/**
 * Turns each row into an entry whose key is folder and name: `guide: 'compass'` under
 * `rn/app/my/index` becomes `rn/app/my/index/guide`, showing the `fill/compass` icon. No size is
 * passed on, so all of them get the default of 20. An empty list gives an empty object, which is
 * harmless to spread.
 */
const glyphs = (folder: string, rows: Record<string, string>) =>
  Object.fromEntries(Object.entries(rows).map(([name, source]) => [`${folder}/${name}`, glyph(source)]));

/**
 * Takes a complete paint, either `url(#gold)` or a plain colour, unlike the helpers that wrap a
 * bare id. Lit and unlit stars share one outline, so swapping them moves nothing.
 */
const star = (fill: string) => picture(30, 30, icon('fill/star', 15, 15, 30, fill));

/**
 * Read by position as icon, gradient id, title and details; `as const` keeps each row a tuple, so
 * the destructuring stays typed. The white panel on the poster has room for three rows.
 */
const benefits = [
  ['hand-coins', 'orange', '分享有收益', '好友报名成功，您就有奖励'],
  ['books', 'blue', '资料随时领', '课程海报和学习资料一键转发'],
  ['headset', 'violet', '专人来支持', '一对一顾问，全程答疑'],
] as const;

/** Fills whatever window it is stretched over. */
const partner = picture(
  375,
  812,
  box(0, 0, 375, 812, 0, 'url(#brand)'),
  disc(330, 70, 130, '#FFFFFF', { opacity: 0.12 }),
  disc(20, 250, 90, '#FFFFFF', { opacity: 0.1 }),
  at(32, 52, 0.3, mark('#FFFFFF')),
  text(70, 74, 18, 'Tarvel网校', '#FFFFFF', { ...bold, ...left }),
  text(32, 142, 36, '加入合伙人', '#FFFFFF', { ...bold, ...left }),
  text(32, 174, 16, '把好课分享给身边的人，一起成长', '#FFFFFF', { ...left, opacity: 0.92 }),
  icon('fill/handshake', 300, 128, 96, 'rgba(255, 255, 255, 0.9)'),
  lifted('#007A5C', 8, box(24, 214, 327, 286, 18, '#FFFFFF')),
  ...benefits.map(([source, fill, title, details], place) => {
    // Centre of the row's disc: 266, 356 and 446, inside a panel from 214 to 500. A fourth row
    // would land at 536, on the next panel. The divider lies 45 higher, halfway between two
    // centres, at 311 and 401; the first row has an empty string in its place.
    const y = 266 + place * 90;
    return [
      place ? line(`M48 ${y - 45}H327`, '#EEF3F1', 1.5) : '',
      disc(72, y, 26, `url(#${fill})`),
      icon(`fill/${source}`, 72, y, 30, '#FFFFFF'),
      text(114, y - 4, 18, title, '#24413A', { ...bold, ...left }),
      text(114, y + 20, 13.5, details, '#6B8A80', left),
    ].join('');
  }),
  lifted('#007A5C', 8, box(24, 526, 327, 234, 18, '#FFFFFF')),
  at(117.5, 548, 0.9, code.body),
  text(187.5, 718, 16, '微信扫码，联系合伙人顾问', '#24413A', bold),
  text(187.5, 741, 13, '审核通过后即可开始分享', '#6B8A80'),
);

/**
 * Generated groups are spread in beside single entries, and a later key would replace an equal
 * earlier one, so names under `rn/app/my/index` must not repeat. In `agreements/paper` the twelve
 * text lines lie 16 apart from y 90 to 266; rows 3, 7 and 11 stop at x 170 instead of 250, which
 * reads as the ends of three paragraphs. The upper-case `H` there makes these numbers end points,
 * not lengths.
 */
export const my: Record<string, Picture> = {
  ...tiles('rn/app/my/index', 30, [
    ['orders', 'brand', 'clipboard-text'],
    ['answers', 'blue', 'chat-circle-dots'],
    ['downloads', 'orange', 'download-simple'],
    ['messages', 'violet', 'envelope-simple'],
  ]),
  ...glyphs('rn/app/my/index', {
    timetable: 'calendar-dots',
    guide: 'compass',
    questions: 'question',
    coupons: 'ticket',
    protocols: 'signature',
    feedback: 'megaphone',
    about: 'info',
    partner: 'handshake',
    agreement: 'shield-check',
    information: 'identification-card',
  }),
  'rn/app/my/partner': partner,
  'rn/app/my/star': star('url(#gold)'),
  'rn/app/my/starUnlit': star('#E1E6EB'),
  /** Above what is lost with an account. */
  'rn/app/my/cancelAccount': picture(
    60,
    60,
    disc(30, 30, 30, '#FFF1EE'),
    icon('fill/user-minus', 31, 30, 36, 'url(#red)'),
  ),
  /** Who answers feedback. */
  'rn/app/my/department': picture(40, 40, disc(20, 20, 20, 'url(#brand)'), icon('fill/headset', 20, 20, 25, '#FFFFFF')),
  'rn/app/my/noAppraisals': picture(
    240,
    240,
    at(
      15,
      50,
      1,
      empty(
        turned(-5, 100, 70, box(62, 24, 80, 92, 8, 'url(#paper)', { stroke: '#D3E3DD', 'stroke-width': 2 })),
        turned(-5, 100, 70, line('M76 62H128M76 78H116M76 94H122', '#CFE3DB', 5)),
        ...[0, 1, 2].map((place) => icon('fill/star', 80 + place * 18, 44, 16, 'url(#gold)')),
        turned(40, 150, 84, box(144, 44, 13, 58, 3, 'url(#brand)'), shape('M144 102H157L150.500 116Z', '#FFE0B8')),
      ).body,
    ),
  ),
  /** A signed agreement, photographed on a desk. */
  'agreements/paper': picture(
    300,
    400,
    box(0, 0, 300, 400, 0, '#D9B98F'),
    turned(
      -2,
      150,
      200,
      lifted('#8A6A42', 5, box(28, 26, 244, 348, 3, '#FFFFFF')),
      text(150, 64, 17, '课程服务协议', '#333333', bold),
      ...Array.from({ length: 12 }, (_, row) =>
        line(`M50 ${90 + row * 16}H${row % 4 === 3 ? 170 : 250}`, '#C9CFD6', 3),
      ),
      text(50, 312, 12, '甲方（盖章）', '#333333', left),
      text(170, 312, 12, '乙方（签字）', '#333333', left),
      disc(84, 334, 22, 'none', { stroke: '#D83A3A', 'stroke-width': 2.5, opacity: 0.85 }),
      icon('fill/star', 84, 334, 18, '#D83A3A'),
      line('M178 338c8-14 12-16 12-4s-6 14 4 4 12-14 12-2 6 8 12-2 10-8 18-2', '#24324A', 2.4),
    ),
  ),
};

/** A coupon to tear off at the right. */
const voucher = (fill: string, worth: string, title: string, details: string) =>
  picture(
    355,
    120,
    box(0, 0, 355, 120, 0, `url(#${fill})`),
    disc(40, 118, 70, '#FFFFFF', { opacity: 0.1 }),
    disc(300, 4, 80, '#FFFFFF', { opacity: 0.12 }),
    text(70, 74, 38, worth, '#FFFFFF', bold),
    line('M132 18V102', '#FFFFFF', 1.5, { 'stroke-dasharray': '1 7', opacity: 0.8 }),
    text(154, 56, 20, title, '#FFFFFF', { ...bold, ...left }),
    text(154, 82, 13, details, '#FFFFFF', { ...left, opacity: 0.92 }),
  );

/** Those that the client carries. */
export const carriedMy: Record<string, Picture> = {
  'my/warnIcon': picture(16, 16, icon('fill/warning-circle', 8, 8, 16, 'url(#orange)')),
  'my/logo': picture(90, 90, box(0, 0, 90, 90, 24, 'url(#brand)'), at(8.5, 8.5, 0.73, mark('#FFFFFF'))),
  ...glyphs('my', {
    checkUpdate: 'arrow-circle-up',
    contact: 'headset',
    guideHome: 'house',
    guideQuestions: 'notebook',
    guideCourses: 'graduation-cap',
    guideMall: 'storefront',
    guideMy: 'user',
  }),
  'my/welfare1': voucher('orange', '¥50', '课程优惠券', '购买任意课程时抵扣'),
  'my/welfare2': voucher('violet', '免费', '直播课体验券', '本节课全程免费听'),
};
