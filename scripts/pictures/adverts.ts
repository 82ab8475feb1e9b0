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

const popup = ({ height, top, fill, glyph, title, details, gains, call }: Popup) =>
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

/** The pictures of the sample school's articles and documents. */
export const readings: Record<string, Picture> = {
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
