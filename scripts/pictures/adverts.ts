import { bold, box, disc, icon, inBox, left, lifted, line, type Picture, picture, text, tiles, turned } from './kit.ts';

const glow = { opacity: 0.14 };

/** Where a pop-up is closed: a cross in a ring, above the card. */
const closing = (x: number, y: number) =>
  disc(x, y, 14, 'none', { stroke: '#FFFFFF', 'stroke-width': 2 }) +
  line(`M${x - 5} ${y - 5}l10 10M${x + 5} ${y - 5}l-10 10`, '#FFFFFF', 2.4);

interface Popup {
  height: number;
  /** Where the card begins; above it the pop-up is closed. */
  top: number;
  fill: string;
  glyph: string;
  title: string;
  details: string;
  gains: string[];
  call: string;
}

export const popup = ({ height, top, fill, glyph, title, details, gains, call }: Popup) =>
  picture(
    300,
    height,
    closing(280, top - 30),
    box(0, top, 300, height - top, 16, '#FFFFFF'),
    inBox(
      0,
      top,
      300,
      height - top,
      16,
      inBox(0, top, 300, 118, 0, box(0, top, 300, 118, 0, `url(#${fill})`), disc(262, top + 104, 70, '#FFFFFF', glow)),
    ),
    text(22, top + 52, 24, title, '#FFFFFF', { ...bold, ...left }),
    text(22, top + 78, 13, details, '#FFFFFF', { ...left, opacity: 0.94 }),
    icon(`fill/${glyph}`, 246, top + 60, 70, '#FFFFFF'),
    ...gains.map(
      (words, place) =>
        disc(34, top + 146 + place * 30, 8, `url(#${fill})`) +
        icon('bold/check', 34, top + 146 + place * 30, 10, '#FFFFFF') +
        text(52, top + 151 + place * 30, 14, words, '#444444', left),
    ),
    box(40, height - 62, 220, 42, 21, `url(#${fill})`),
    text(150, height - 35.5, 16, call, '#FFFFFF', bold),
  );

/** One of the two small adverts beside the large one. */
export const smallAdvert = (fill: string, title: string, details: string, glyph: string) =>
  picture(
    180,
    66,
    inBox(0, 0, 180, 66, 10, box(0, 0, 180, 66, 0, `url(#${fill})`), disc(156, 56, 38, '#FFFFFF', glow)),
    text(14, 30, 16, title, '#FFFFFF', { ...bold, ...left }),
    text(14, 49, 11, details, '#FFFFFF', { ...left, opacity: 0.92 }),
    icon(`fill/${glyph}`, 150, 33, 36, '#FFFFFF'),
  );

export const largeAdvert = (fill: string, title: string, details: string, glyph: string) =>
  picture(
    155,
    140,
    inBox(0, 0, 155, 140, 10, box(0, 0, 155, 140, 0, `url(#${fill})`), disc(128, 118, 62, '#FFFFFF', glow)),
    text(14, 34, 17, title, '#FFFFFF', { ...bold, ...left }),
    text(14, 54, 11, details, '#FFFFFF', { ...left, opacity: 0.92 }),
    icon(`fill/${glyph}`, 106, 98, 62, '#FFFFFF'),
  );

const formulas = [
  '流动比率 = 流动资产 ÷ 流动负债',
  '应收账款周转率 = 收入 ÷ 平均应收',
  '权益乘数 = 资产 ÷ 权益',
  '边际贡献 = 收入 − 变动成本',
];

/** The adverts of the sample school's home tab and learning centre. */
export const adverts: Record<string, Picture> = {
  ...tiles('shortcuts', 44, [
    ['lessons', 'blue', 'video'],
    ['papers', 'violet', 'exam'],
    ['answers', 'orange', 'chat-circle-dots'],
    ['teachers', 'brand', 'chalkboard-teacher'],
    ['consult', 'red', 'headset'],
    ['sprint', 'gold', 'rocket-launch'],
    ['guide', 'blue', 'compass'],
    ['calendar', 'orange', 'calendar-dots'],
    ['program', 'brand', 'app-window'],
    ['picture', 'violet', 'image'],
    ['gift', 'red', 'gift'],
  ]),
  'adverts/service': picture(24, 24, icon('fill/headset', 12, 12, 22, 'url(#brand)')),
  'adverts/plan': largeAdvert('orange', '三个月通关', '每天一小时计划', 'path'),
  'adverts/formula-camp': smallAdvert('violet', '公式速记营', '财管高分捷径', 'function'),
  'adverts/full-course': smallAdvert('brand', 'VIP全程班', '从零基础到考证', 'graduation-cap'),
  'adverts/study-group': smallAdvert('blue', '加入学习群', '讲义每天更新', 'users-three'),
  'adverts/formulas': picture(
    300,
    420,
    inBox(0, 0, 300, 420, 14, box(0, 0, 300, 420, 0, '#FFFFFF'), box(0, 0, 300, 76, 0, 'url(#brand)')),
    text(150, 47, 21, '财务管理公式卡', '#FFFFFF', bold),
    ...formulas.map(
      (words, place) =>
        box(20, 98 + place * 64, 260, 50, 8, '#F1FAF7') + text(150, 128 + place * 64, 13.5, words, '#24413A', bold),
    ),
    text(150, 386, 12, 'Tarvel网校 · 考前每天默写一遍', '#999999'),
  ),
  'adverts/first-run': popup({
    height: 430,
    top: 86,
    fill: 'brand',
    glyph: 'hand-waving',
    title: '欢迎加入',
    details: '开启您的第一堂课',
    gains: ['先选科目，再定每天的学习时间', '课程、题库、答疑都在底部标签里', '加入新生群，领取学习计划'],
    call: '加入新生群',
  }),
  'adverts/home-welcome': popup({
    height: 400,
    top: 100,
    fill: 'orange',
    glyph: 'rocket-launch',
    title: '新人专享',
    details: '考前冲刺班限时优惠',
    gains: ['名师直播，直击考点', '配套题库与讲义', '开课前可随时退款'],
    call: '去看看',
  }),
  'adverts/home-registration': popup({
    height: 400,
    top: 100,
    fill: 'blue',
    glyph: 'calendar-check',
    title: '报名提醒',
    details: '税务师考试报名即将开始',
    gains: ['提前准备学历证明', '电子照片要求白底免冠', '缴费成功才算完成'],
    call: '查看指南',
  }),
  'adverts/coupon': popup({
    height: 392,
    top: 98,
    fill: 'red',
    glyph: 'ticket',
    title: '200元优惠券',
    details: '冲刺班专享，下单立减',
    gains: ['领取后七天内有效', '可与限时优惠同时使用', '每人限领一张'],
    call: '立即领取',
  }),
  'adverts/coupon-button': picture(
    64,
    64,
    lifted('#D94848', 2, disc(32, 30, 27, 'url(#red)')),
    turned(-12, 32, 26, icon('fill/ticket', 32, 25, 32, '#FFFFFF')),
    box(9, 42, 46, 16, 8, '#FFF0D6'),
    text(32, 54, 11, '领券', '#D94848', bold),
  ),
};
