/*
 * Draws the shop's artwork: campaign backgrounds, coupons, group strips and small marks. Many
 * pieces are backgrounds only, with room for amounts and words that the page sets itself, so
 * moving an ornament can put it under that text. Variants share one helper and differ in colours
 * or size, as the current and the past coupon do. Besides two tables by key, it exports the coupon
 * button as an array whose order is the order of its animation frames.
 */
import { at, bold, box, disc, icon, inBox, left, line, type Picture, picture, shape, text, turned } from './kit.ts';

/**
 * Returns raw SVG for a diagonal gradient, since the colours differ per campaign. The first stop
 * has no offset, which SVG takes as 0. The definition has to be among the pieces of the picture
 * that refers to it, and its id has to match the `url(#…)` there. Both campaigns use the id
 * `campaign` with different colours, which works as long as they are not put inline into one
 * document.
 */
const tone = (id: string, from: string, to: string) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

/** Behind the price of goods in a campaign; its words stand at both sides. */
const campaign = (from: string, to: string, glyph: string, ink: string) =>
  picture(
    375,
    96,
    tone('campaign', from, to),
    box(0, 0, 375, 96, 0, 'url(#campaign)'),
    disc(352, 90, 74, '#FFFFFF', { opacity: 0.4 }),
    disc(216, -18, 44, '#FFFFFF', { opacity: 0.35 }),
    icon(`fill/${glyph}`, 196, 54, 62, ink),
  );

/**
 * Fill of the open place in a team. Its ring has radius 21 and a stroke of 1.4, so it reaches 21.7
 * from the centre and stays just inside the 44 square.
 */
const light = '#FFF8F2';

/** A coupon with a dented edge between its amount and its words. */
const coupon = (edge: string, fill: string, tint: string) =>
  picture(
    327,
    80,
    shape(
      'M8 0.500H94a6 6 0 0 0 12 0H319a7.500 7.500 0 0 1 7.500 7.500V72a7.500 7.500 0 0 1-7.500 7.500H106a6 6 0 0 0-12 0H8A7.500 7.500 0 0 1 0.500 72V8A7.500 7.500 0 0 1 8 0.500Z',
      fill,
      { stroke: edge },
    ),
    shape('M8 1H94a6 6 0 0 0 6 5.500V73.500a6 6 0 0 0-6 5.500H8A7 7 0 0 1 1 72V8A7 7 0 0 1 8 1Z', tint),
    line('M100 13V67', edge, 1.2, { 'stroke-dasharray': '2 5' }),
  );

/**
 * In both coupons the dents run from x 94 to 106, and the tinted part and the dotted line meet at
 * their middle, 100; moving the divide means changing the outline, the tint and the line together.
 * The tint starts at 1 to leave the outline visible, which is centred on 0.5. `ownCoupon` draws
 * its border after the clipped part and half a unit inside: 326 by 79 with a stroke of 1 ends
 * exactly at the edge of 327 by 80.
 */
export const mall: Record<string, Picture> = {
  'rn/app/mall/underline': picture(18, 6, line('M2 1.500C6 5.500 12 5.500 16 1.500', '#00CC99', 2.4)),
  'rn/app/mall/groupCampaign': campaign('#FFFAEE', '#FFE7BD', 'users-three', '#FFE9C6'),
  'rn/app/mall/campaign': campaign('#FFF6F1', '#FFDDCF', 'seal-percent', '#FFE3D7'),
  'rn/app/mall/trial': picture(
    26,
    14,
    shape('M7 0H19a7 7 0 0 1 0 14H3a3 3 0 0 1-3-3V7a7 7 0 0 1 7-7Z', 'url(#red)'),
    text(13, 10.4, 9, '试听', '#FFFFFF', bold),
  ),
  /** The place in a team that a friend may take. */
  'rn/app/mall/member': picture(
    44,
    44,
    disc(22, 22, 21, light, { stroke: '#F0C98B', 'stroke-width': 1.4, 'stroke-dasharray': '3 3' }),
    icon('bold/plus', 22, 22, 17, '#D9A24E'),
  ),
  'rn/app/mall/countdown': picture(20, 20, icon('fill/alarm', 10, 10, 20, 'url(#red)')),
  'rn/app/mall/stage': picture(16, 16, icon('fill/books', 8, 8, 15, '#FFFFFF')),
  'rn/app/mall/play': picture(18, 18, icon('fill/play-circle', 9, 9, 18, 'url(#brand)')),
  'rn/app/mall/star': picture(12, 12, icon('fill/star', 6, 6, 12, 'url(#gold)')),
  'rn/app/mall/couponHead': picture(
    375,
    64,
    turned(-14, 56, 36, box(26, 20, 62, 34, 6, 'url(#orange)'), text(57, 43, 17, '¥', '#FFFFFF', bold)),
    turned(12, 318, 34, box(288, 16, 62, 34, 6, 'url(#red)'), text(319, 39, 17, '券', '#FFFFFF', bold)),
    disc(120, 18, 4, '#FFC06B') +
      disc(262, 52, 3, '#FF9A8B') +
      disc(244, 12, 5, '#FFD9B0') +
      disc(140, 50, 3, '#FF9A8B'),
    icon('fill/gift', 187.5, 34, 46, 'url(#red)'),
  ),
  'rn/app/mall/coupon': coupon('#F8CDBD', '#FFFBF9', '#FFEFE8'),
  'rn/app/mall/couponPast': coupon('#DDDDDD', '#FAFAFA', '#F0F0F0'),
  /** Of goods that have one of their own: its amount stands at the right. */
  'rn/app/mall/ownCoupon': picture(
    327,
    80,
    inBox(
      0,
      0,
      327,
      80,
      8,
      box(0, 0, 327, 80, 0, '#FFF3EC'),
      disc(300, 76, 66, '#FFE3D5'),
      disc(20, -6, 34, '#FFEADF'),
    ),
    box(0.5, 0.5, 326, 79, 8, 'none', { stroke: '#F8CDBD' }),
  ),
};

/** The button that opens the coupons, in the frames of its movement. */
export const couponButton: Picture[] = [0, 1, 2, 3, 4, 5, 6, 7].map((frame) => {
  // One full swing in the first four frames, then four at rest: 0, 12, 0, -12 degrees (apart from
  // rounding), then 0. Frames 7 and 0 are both upright, so a loop has no jump. Only the voucher
  // and its sign are turned; the discs and the label stay still.
  const swing = frame < 4 ? Math.sin((frame / 4) * Math.PI * 2) * 12 : 0;
  return picture(
    55,
    55,
    disc(27.5, 27.5, 26, '#FF6B5A'),
    disc(27.5, 27.5, 22, '#FF8A72'),
    turned(swing, 27.5, 27, box(10, 14, 35, 22, 4, '#FFF3D6'), text(27.5, 30.5, 15, '¥', '#E0402F', bold)),
    box(11, 38, 33, 13, 6.5, '#FFFFFF'),
    text(27.5, 48, 9.5, '领券', '#E0402F', bold),
  );
});

/** A group's strip; its words lie at the left and the right, the members between them. */
const group = (width: number, radius: number) =>
  picture(
    width,
    60,
    inBox(
      0,
      0,
      width,
      60,
      radius,
      box(0, 0, width, 60, 0, 'url(#soft)'),
      disc(width - 40, 70, 62, '#FFFFFF', { opacity: 0.45 }),
      disc(30, -14, 44, '#FFFFFF', { opacity: 0.4 }),
    ),
  );

/** Those that the client carries. */
export const carriedMall: Record<string, Picture> = {
  'goods/goodsDetailArrow': picture(7, 12, line('M1.200 1.200 5.800 6 1.200 10.800', '#AAAAAA', 1.4)),
  'goods/goodsServiceClose': picture(16, 16, line('M3 3l10 10M13 3 3 13', '#999999', 1.6)),
  'goods/goodsServiceNike': picture(
    16,
    16,
    disc(8, 8, 8, 'url(#brand)'),
    line('M4.600 8.300 7 10.600 11.500 5.800', '#FFFFFF', 1.6),
  ),
  'goods/goodsHotStudyFeeling': picture(
    40,
    18,
    box(0, 0, 40, 18, 9, 'url(#red)'),
    icon('fill/fire', 11, 9, 11, '#FFFFFF'),
    text(17, 12.8, 10.5, '热评', '#FFFFFF', { ...bold, ...left }),
  ),
  'goods/studyFeelingPlaceHolder': picture(
    200,
    130,
    `<ellipse cx="100" cy="118" rx="82" ry="7" fill="#E4F3EE"/>`,
    disc(100, 62, 54, 'url(#mist)'),
    shape(
      'M50 26H134a10 10 0 0 1 10 10V76a10 10 0 0 1-10 10H84L66 102V86H50A10 10 0 0 1 40 76V36A10 10 0 0 1 50 26Z',
      'url(#brand)',
    ),
    ...[68, 92, 116].map((x) => disc(x, 56, 5.5, '#FFFFFF')),
    turned(
      38,
      148,
      88,
      box(143, 58, 10, 46, 3, '#FFC95C'),
      shape('M143 104H153L148 114Z', '#FFE9C2'),
      box(143, 54, 10, 8, 3, '#FF9A8B'),
    ),
    at(24, 20, 0.5, shape('M10 0 13 7 20 10 13 13 10 20 7 13 0 10 7 7Z', '#FFD08A')),
    at(160, 22, 0.7, shape('M10 0 13 7 20 10 13 13 10 20 7 13 0 10 7 7Z', '#BFEEDD')),
  ),
  'groupBuy/groupBuyBackGround': group(375, 0),
  'groupBuy/groupBuyBack': group(345, 8),
  'groupBuy/groupBuyUser': picture(
    30,
    30,
    disc(15, 15, 14, '#FFFFFF', { stroke: '#9ADFC8', 'stroke-dasharray': '3 2.4' }),
    icon('bold/plus', 15, 15, 12, '#4CC7A0'),
  ),
};
