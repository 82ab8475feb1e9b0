/*
 * Turns short tables of courses and books into shop pictures, and adds detail pages, coupons and
 * adverts. Each table row goes through named twice, once for the 375 square and once for the 130
 * by 75 card, and the resulting pairs become record entries through Object.fromEntries. Both sizes
 * of a book reuse the same drawing at different scales, whereas a course is laid out anew for its
 * card. Keys are built from the row's name, so two rows with one name would leave only the later
 * picture.
 */
import { popup } from './adverts.ts';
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
  mark,
  type Picture,
  picture,
  shape,
  text,
  turned,
} from './kit.ts';

/**
 * One object for the big pale discs of the course squares, the course cards and the goods advert,
 * so a change here shows on all three.
 */
const glow = { opacity: 0.14 };

/**
 * The parts are read by position, in bookCard even by number, so a new part belongs at the end.
 * The name goes into the key, fill has to be the id of a gradient because it is put into
 * url(#...), and glyph is written without its "fill/" prefix, which the drawing functions add.
 */
type Look = [name: string, fill: string, title: string, details: string, glyph: string];

/**
 * The details carry meaning in their form: the square shows them whole, while the card keeps what
 * stands before " · ". For 601 the card shows 会计中级 alone; membership has no such mark, so its card
 * shows the full sentence. A mark without the spaces around it would not split.
 */
const courses: Look[] = [
  ['601', 'brand', 'VIP全程班', '会计中级 · 三科联报', 'graduation-cap'],
  ['602', 'orange', '考前冲刺班', '会计中级 · 最后二十一天', 'rocket-launch'],
  ['603', 'blue', '不定项专项', '中级会计实务 · 逐题带练', 'list-checks'],
  ['604', 'violet', '公式速记营', '财务管理 · 每天五条', 'function'],
  ['605', 'ink', '七天体验营', '会计中级 · 先听后买', 'hand-waving'],
  ['606', 'red', '刷题拼团营', '会计中级 · 三人成团', 'users-three'],
  ['607', 'blue', '案例精讲课', '经济法 · 用案例记法条', 'scales'],
  ['608', 'violet', '计算题突破', '财务管理 · 列式不丢分', 'calculator'],
  ['611', 'brand', 'VIP全程班', '会计初级 · 零基础', 'graduation-cap'],
  ['612', 'red', '冲刺拼团课', '会计初级 · 两人成团', 'users-three'],
  ['613', 'orange', '入门体验课', '税务师 · 组队免费领', 'receipt'],
  ['614', 'blue', '笔试一站通', '教师资格 · 两科齐备', 'chalkboard-teacher'],
  ['membership', 'brand', '智能题库', '练得准，学得快', 'exam'],
];

/**
 * The tile and its icon are turned by the same -7 degrees about the same point, 232 262. The tile
 * spans 166 to 308 and 196 to 328, so its middle is 237 262, where the icon sits; turning either
 * one alone, or about another point, would shift the icon off the middle. The three labels stand
 * 40 apart from y 206, and the name membership, compared as text, picks the other set of words, so
 * renaming that row changes the picture too.
 */
const course = ([name, fill, title, details, glyph]: Look) =>
  picture(
    375,
    375,
    box(0, 0, 375, 375, 0, `url(#${fill})`),
    disc(330, 330, 170, '#FFFFFF', glow),
    disc(30, 40, 80, '#FFFFFF', { opacity: 0.1 }),
    at(30, 30, 0.34, mark('#FFFFFF')),
    text(72, 54, 17, 'Tarvel网校', '#FFFFFF', { ...bold, ...left }),
    text(30, 126, 44, title, '#FFFFFF', { ...bold, ...left }),
    text(31, 160, 18, details, '#FFFFFF', { ...left, opacity: 0.94 }),
    lifted('#24413A', 8, turned(-7, 232, 262, box(166, 196, 142, 132, 18, '#FFFFFF'))),
    turned(-7, 232, 262, icon(`fill/${glyph}`, 237, 262, 100, `url(#${fill})`)),
    ...(name === 'membership' ? ['练习', '试卷', '图谱'] : ['直播', '题库', '答疑']).map(
      (words, place) =>
        box(30, 206 + place * 40, 74, 30, 15, '#FFFFFF', { opacity: 0.22 }) +
        text(67, 226.5 + place * 40, 15, words, '#FFFFFF', bold),
    ),
  );

/** In a list a strip with the number of buyers lies over its foot. */
const courseCard = ([, fill, title, details, glyph]: Look) =>
  picture(
    130,
    75,
    box(0, 0, 130, 75, 0, `url(#${fill})`),
    disc(116, 64, 42, '#FFFFFF', glow),
    text(9, 26, 15, title, '#FFFFFF', { ...bold, ...left }),
    text(9, 42, 8, details.split(' · ')[0] ?? '', '#FFFFFF', { ...left, opacity: 0.94 }),
    icon(`fill/${glyph}`, 111, 37, 27, 'rgba(255, 255, 255, 0.9)'),
  );

/**
 * A title longer than four characters is set smaller. 必刷六百题 has five and gets size 22 on the
 * cover, about 110 wide, while the others have four and get 27, about 108 wide. Unlike a course's,
 * these details are printed whole on the card as well.
 */
const books: Look[] = [
  ['621', 'brand', '应试指南', '会计中级', 'book-open-text'],
  ['622', 'orange', '必刷六百题', '中级会计实务', 'pencil-line'],
  ['623', 'violet', '速记手册', '会计初级', 'lightning'],
  ['624', 'blue', '上机题库', '计算机二级', 'desktop'],
];

/** A book that stands, 150 wide and 204 high. */
const book = ([, fill, title, details, glyph]: Look) =>
  [
    shape('M150 6 162 14V210L150 204Z', '#E3E9E7'),
    line('M154 14V204M158 17V206', '#C9D3D0', 1),
    box(0, 0, 152, 206, 5, `url(#${fill})`),
    box(0, 0, 12, 206, 4, '#000000', { opacity: 0.1 }),
    text(82, 46, 13, details, '#FFFFFF', { opacity: 0.95 }),
    text(82, 78, title.length > 4 ? 22 : 27, title, '#FFFFFF', bold),
    line('M60 94h44', '#FFFFFF', 2, { opacity: 0.6 }),
    icon(`fill/${glyph}`, 82, 138, 62, '#FFFFFF'),
    text(82, 193, 11, 'Tarvel网校', '#FFFFFF', { opacity: 0.9 }),
  ].join('');

/**
 * The ellipse is the ground under the book and is drawn before it. The book's lowest point is 214
 * in its own units, so at scale 1.32 from y 50 it ends near 332, within the ellipse's 314 to 338.
 * A change of scale or start needs the ellipse moved along.
 */
const standing = (look: Look) =>
  picture(
    375,
    375,
    box(0, 0, 375, 375, 0, 'url(#mist)'),
    disc(187, 180, 150, '#FFFFFF', { opacity: 0.8 }),
    `<ellipse cx="190" cy="326" rx="120" ry="12" fill="#CFE3DC"/>`,
    at(96, 50, 1.32, book(look)),
  );

/**
 * At scale 0.3 the book, 162 wide with its pages, ends at 10 + 48.6 = 58.6, just before the words
 * at 66. That leaves 64 for the title: five characters at size 13 would take 65, so longer titles
 * drop to 11 and take 55.
 */
const bookCard = (look: Look) =>
  picture(
    130,
    75,
    box(0, 0, 130, 75, 0, 'url(#soft)'),
    disc(30, 40, 44, '#FFFFFF', { opacity: 0.5 }),
    at(10, 5, 0.3, book(look)),
    text(66, 27, look[2].length > 4 ? 11 : 13, look[2], '#24413A', { ...bold, ...left }),
    text(66, 42, 8, look[3], '#5B776D', left),
  );

/**
 * Returns pairs of key and picture for Object.fromEntries. Row 601 gives goods/601 with an empty
 * kind and goods/601-card with "-card".
 */
const named = (looks: Look[], kind: string, draw: (look: Look) => Picture) =>
  looks.map((look) => [`goods/${look[0]}${kind}`, draw(look)]);

/** What a course has, four things each on a card. */
const contents = (title: string, rows: [glyph: string, fill: string, name: string, details: string][]) =>
  picture(
    375,
    375,
    box(0, 0, 375, 375, 0, 'url(#soft)'),
    text(187.5, 52, 25, title, '#24413A', bold),
    line('M168 68h39', '#00CC99', 4),
    ...rows.map(([glyph, fill, name, details], place) => {
      // Cards are 57 high and start 67 apart, which leaves gaps of 10. Four rows start at 90, 157,
      // 224 and 291, and the last ends at 348 of 375; a fifth would run out of the picture.
      const y = 90 + place * 67;
      return (
        box(26, y, 323, 57, 12, '#FFFFFF') +
        disc(60, y + 28.5, 19, `url(#${fill})`) +
        icon(`fill/${glyph}`, 60, y + 28.5, 23, '#FFFFFF') +
        text(92, y + 25, 16, name, '#24413A', { ...bold, ...left }) +
        text(92, y + 44, 12, details, '#6B8A80', left)
      );
    }),
  );

/**
 * The two sheets of goods/pages are mirror images about x 188, for instance 32 and 344 or 186 and
 * 190, so a change to one curve needs its counterpart in the other. The ground ellipse comes
 * before them and the printed lines after, or the white sheets would cover the lines.
 */
const about: Record<string, Picture> = {
  'goods/lessons': contents('跟着学，四步拿分', [
    ['video', 'blue', '听', '直播讲考点，回放不限次'],
    ['pencil-line', 'orange', '练', '每讲十五题，当天巩固'],
    ['exam', 'violet', '测', '每章一测，找准薄弱点'],
    ['chat-circle-dots', 'brand', '问', '随时提问，当天答复'],
  ]),
  'goods/service': contents('全程陪伴', [
    ['headset', 'brand', '班主任督学', '按计划提醒，不掉队'],
    ['files', 'blue', '同步讲义', '可下载，可打印'],
    ['arrow-counter-clockwise', 'orange', '免费重学', '未通过可申请再学一年'],
    ['shield-check', 'violet', '七天可退', '不满意，开课七天内可退'],
  ]),
  'goods/pages': picture(
    375,
    375,
    box(0, 0, 375, 375, 0, 'url(#mist)'),
    `<ellipse cx="188" cy="300" rx="160" ry="12" fill="#CFE3DC"/>`,
    shape('M186 104C150 84 90 82 32 92V284C90 274 150 278 186 298Z', '#FFFFFF', { stroke: '#D7E6E0' }),
    shape('M190 104C226 84 286 82 344 92V284C286 274 226 278 190 298Z', '#FFFFFF', { stroke: '#D7E6E0' }),
    text(108, 126, 17, '考点一 存货', '#24413A', bold),
    line('M56 148H160M56 166H160M56 184H136', '#D3EBE2', 7),
    box(52, 204, 112, 46, 6, 'url(#soft)') + text(108, 232, 13, '扫码听讲解', '#00A37A', bold),
    text(266, 126, 17, '真题演练', '#24413A', bold),
    line('M214 148H318M214 166H290', '#DDE3EA', 7),
    ...[196, 220, 244].map(
      (y, place) => disc(222, y, 7, place === 1 ? 'url(#brand)' : '#E7EBF0') + line(`M240 ${y}H312`, '#E7EBF0', 6),
    ),
    text(187.5, 52, 22, '考点随书标注', '#24413A', bold),
  ),
  'goods/video': picture(
    375,
    360,
    box(0, 0, 375, 360, 0, 'url(#ink)'),
    disc(320, 320, 150, '#FFFFFF', { opacity: 0.05 }),
    text(187.5, 92, 28, '三分钟看懂这门课', '#FFFFFF', bold),
    text(187.5, 122, 15, '老师带您走一遍', '#FFFFFF', { opacity: 0.75 }),
  ),
  'goods/category': picture(
    16,
    16,
    box(0, 0, 16, 16, 4, 'url(#brand)'),
    icon('fill/graduation-cap', 8, 8, 11, '#FFFFFF'),
  ),
};

/**
 * Fixes the size, glyph and button words for coupon pop-ups, so they differ in colour, amount,
 * details and gains alone. The amount comes without its unit: "50" becomes 50元优惠券.
 */
const couponPopup = (fill: string, amount: string, details: string, gains: string[]) =>
  popup({ height: 392, top: 98, fill, glyph: 'ticket', title: `${amount}元优惠券`, details, gains, call: '立即领取' });

/** What is left of a coupon's pop-up once the coupon is claimed: a line over the foot of the page. */
const claimed = (fill: string, words: string) =>
  picture(
    375,
    40,
    box(0, 0, 375, 40, 0, `url(#${fill})`),
    icon('fill/ticket', 30, 20, 24, '#FFFFFF'),
    text(52, 25.5, 15, words, '#FFFFFF', { ...bold, ...left }),
    box(288, 8, 70, 24, 12, '#FFF7E8'),
    text(323, 24.5, 12.5, '去使用', '#D94848', bold),
  );

/**
 * The words for claimed are written out in full and not derived from the pop-up, so a new amount
 * has to be changed in both entries. In goods-advert the middle line is y 150: the small button
 * spans 138 to 162 around it, and the closing cross at y 26 lies within the upper fifth, which
 * ends at 60. In team the first two places show a person and the third, paler, a plus, in keeping
 * with the words that one more is wanted.
 */
const promotions: Record<string, Picture> = {
  'adverts/coupon-claimed': claimed('red', '200元优惠券已到账'),
  'adverts/coupon-50': couponPopup('orange', '50', '直播间专享，下单立减', [
    '领取后三天内有效',
    '可与限时优惠同时使用',
    '每人限领一张',
  ]),
  'adverts/coupon-50-claimed': claimed('orange', '50元优惠券已到账'),
  'adverts/coupon-30': couponPopup('red', '30', '课程专享，下单立减', [
    '数量有限，先到先得',
    '名额优惠可叠加',
    '每人限领一张',
  ]),
  'adverts/coupon-30-claimed': claimed('red', '30元优惠券已到账'),
  /** Its middle line alone is seen in the strip at a page's foot; a tap on its upper fifth closes it. */
  'adverts/goods-advert': picture(
    375,
    300,
    inBox(0, 0, 375, 300, 0, box(0, 0, 375, 300, 0, 'url(#orange)'), disc(330, 270, 130, '#FFFFFF', glow)),
    icon('bold/x', 350, 26, 18, '#FFFFFF'),
    icon('fill/graduation-cap', 187.5, 82, 84, 'rgba(255, 255, 255, 0.92)'),
    text(20, 156.5, 18, '升级VIP全程班，三科一次学完', '#FFFFFF', { ...bold, ...left }),
    box(292, 138, 66, 24, 12, '#FFFFFF') + text(325, 154.5, 12.5, '去看看', '#E86A1C', bold),
    text(187.5, 204, 14, '已报课程可抵学费 · 讲义教材免费寄', '#FFFFFF'),
    box(67, 226, 241, 46, 23, '#FFF7E8') + text(187.5, 255.5, 18, '查看全程班', '#E86A1C', bold),
  ),
  'adverts/team': picture(
    250,
    200,
    box(0, 0, 250, 200, 0, 'url(#gold)'),
    disc(220, 180, 90, '#FFFFFF', { opacity: 0.2 }),
    text(125, 48, 25, '组队免费领', '#7A4A00', bold),
    text(125, 72, 13, '差你一个，快来加入', '#8F5E10'),
    ...[74, 125, 176].map(
      (x, place) =>
        disc(x, 128, 22, '#FFFFFF', { opacity: place < 2 ? 1 : 0.55 }) +
        icon(
          place < 2 ? 'fill/user' : 'bold/plus',
          x,
          128,
          place < 2 ? 28 : 20,
          place < 2 ? 'url(#orange)' : '#FFFFFF',
        ),
    ),
  ),
};

/** Pictures of what the sample school sells, and of its coupons. */
export const goods: Record<string, Picture> = {
  ...Object.fromEntries([
    ...named(courses, '', course),
    ...named(courses, '-card', courseCard),
    ...named(books, '', standing),
    ...named(books, '-card', bookCard),
  ]),
  ...about,
  ...promotions,
};
