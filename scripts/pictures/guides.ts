/*
 * Makes the pictures of a guided tour: a sketched app page, darkened except for one lit area, with
 * a short explanation beside it. Small helpers return markup for bars, cards and signs, and pages
 * joins these into lists of strings once, when the module loads. Each entry of rows names a page
 * and an area, and guide lays the dark sheet, the dashed frame and the words over that page. The
 * sheet is a single path with the area as an inner outline, which the evenodd rule leaves open.
 * Nothing links an area to what it lights up, so positions in pages and rows have to be changed
 * together.
 */
import { bold, box, disc, icon, line, type Picture, picture, shape, text } from './kit.ts';

/**
 * Measured from the upper left corner of the 375 by 647 page. Both sides need at least 20, because
 * the cut-out has corners of radius 10 and its straight edges are the side less 20; the dashed
 * frame then lies 5 further out all round.
 */
type Area = [x: number, y: number, width: number, height: number];

/**
 * Makes x the left edge of the words; without it text in these pictures is placed around x.
 */
const start = { 'text-anchor': 'start' };
/**
 * Stands in for a line of words. The corner is half the height, which keeps the ends round at
 * whatever height is passed.
 */
const bar = (x: number, y: number, width: number, height = 8) => box(x, y, width, height, height / 2, '#E3E8EC');
const card = (x: number, y: number, width: number, height: number) => box(x, y, width, height, 8, '#FFFFFF');
/**
 * Here y is the baseline of the words, not the top of the heading. The green mark runs from 11
 * above it to 2 below, so heading(268, ...) has its mark from 257 to 270.
 */
const heading = (y: number, words: string) =>
  box(16, y - 11, 3, 13, 1.5, '#00CC99') + text(24, y, 14, words, '#333333', { ...start, ...bold });

/**
 * The point given is the middle of the icon, and the words have their baseline 30 lower. A sign at
 * y 200 thus has its icon from 186 to 214 and its words at 230, which an area must cover in full.
 */
const sign = (x: number, y: number, source: string, words: string, fill = 'url(#brand)') =>
  icon(`fill/${source}`, x, y, 28, fill) + text(x, y + 30, 11, words, '#333333');

/**
 * Shares the 343 between the side margins equally and puts each sign in the middle of its part.
 * Five signs get 68.6 each, so the first stands at 16 + 34.3 = 50.3 and the third at 187.5, the
 * middle of the page. A sign without a fill passes undefined on, which lets the default of sign
 * apply; null would not.
 */
const row = (y: number, signs: [source: string, words: string, fill?: string][]) =>
  signs
    .map(([source, words, fill], index) => sign(16 + (343 / signs.length) * (index + 0.5), y, source, words, fill))
    .join('');

/**
 * Shared by home, tiku, course and mall, while my and errors draw their own heads. The first tour
 * step lights 8 to 114 across and 24 to 58 down, which takes in the name and the caret at 98, so a
 * longer name would need a wider area.
 */
const top = [
  text(16, 46, 17, '初级会计', '#333333', { ...start, ...bold }),
  icon('bold/caret-down', 98, 41, 13, '#333333'),
  icon('fill/headset', 308, 41, 20, '#00CC99'),
  icon('bold/chat-circle-dots', 344, 41, 20, '#333333'),
];

/**
 * The cover and the first bar follow the width, but the second bar is fixed at 50. With 166 the
 * cover is 150 wide and the bar 126. Two such cards at x 16 and 193 fill the page from margin to
 * margin with 11 between them.
 */
const lesson = (x: number, y: number, width: number, fill: string) =>
  card(x, y, width, 92) +
  box(x + 8, y + 8, width - 16, 48, 6, `url(#${fill})`) +
  bar(x + 8, y + 64, width - 40) +
  bar(x + 8, y + 78, 50, 6);

/**
 * Always spans the full width, so only its height on the page and its colour are chosen. It is 98
 * high, and mall sets three of them 108 apart, which leaves gaps of 10.
 */
const goods = (y: number, fill: string) =>
  card(16, y, 343, 98) +
  box(26, y + 12, 124, 74, 6, `url(#${fill})`) +
  bar(162, y + 18, 170, 10) +
  bar(162, y + 38, 110) +
  text(162, y + 82, 16, '¥', '#FF6666', { ...start, ...bold }) +
  bar(176, y + 70, 40, 12) +
  box(282, y + 64, 62, 24, 12, 'url(#brand)');

/**
 * The strings of a page are drawn in order, so a card has to come before what lies on it. Lists
 * are placed by index, which ties their order to the tour: in my, 使用指南 is entry 1 and sits at 247
 * + 50 = 297, inside the lit area from 272 to 322. Moving it up or adding an entry before it would
 * light another line.
 */
const pages: Record<string, string[]> = {
  home: [
    ...top,
    box(16, 64, 343, 104, 8, 'url(#brand)'),
    text(36, 112, 20, '冲刺备考季', '#FFFFFF', { ...start, ...bold }),
    text(36, 136, 12, '名师带你梳理考点', '#FFFFFF', start),
    row(200, [
      ['book-open', '免费课'],
      ['exam', '真题', 'url(#orange)'],
      ['calendar-check', '打卡', 'url(#blue)'],
      ['newspaper', '资讯', 'url(#violet)'],
      ['headset', '咨询', 'url(#red)'],
    ]),
    heading(268, '专题课'),
    lesson(16, 280, 166, 'blue'),
    lesson(193, 280, 166, 'orange'),
    heading(402, '电子资料'),
    card(16, 414, 343, 76),
    icon('fill/file-pdf', 46, 452, 34, 'url(#red)') + bar(76, 438, 170) + bar(76, 458, 110),
    box(284, 440, 62, 24, 12, 'url(#brand)'),
  ],
  tiku: [
    ...top,
    text(16, 82, 15, '初级会计实务', '#00CC99', { ...start, ...bold }),
    text(126, 82, 14, '经济法基础', '#999999', start),
    icon('bold/caret-down', 346, 77, 14, '#999999'),
    heading(118, '同步学练'),
    box(16, 128, 165, 66, 8, 'url(#brand)') + text(30, 166, 15, '章节练习', '#FFFFFF', { ...start, ...bold }),
    box(194, 128, 165, 66, 8, 'url(#blue)') + text(208, 166, 15, '同步测试', '#FFFFFF', { ...start, ...bold }),
    heading(226, '集中提分'),
    row(256, [
      ['target', '专项练习'],
      ['calendar-check', '每日一练', 'url(#orange)'],
      ['warning-circle', '高频错题', 'url(#red)'],
      ['files', '精选试卷', 'url(#blue)'],
    ]),
    heading(322, '考前冲刺'),
    card(16, 332, 165, 58) +
      icon('fill/clock-counter-clockwise', 44, 361, 30, 'url(#violet)') +
      text(70, 366, 13, '历年真题', '#333333', start),
    card(194, 332, 165, 58) +
      icon('fill/rocket-launch', 222, 361, 30, 'url(#gold)') +
      text(248, 366, 13, '密训押题', '#333333', start),
    heading(420, '个人记录'),
    row(450, [
      ['graph', '智能图谱'],
      ['star', '我的收藏', 'url(#gold)'],
      ['file-x', '我的错题', 'url(#red)'],
      ['note-pencil', '我的笔记', 'url(#blue)'],
    ]),
  ],
  course: [
    ...top,
    heading(86, '我的课程'),
    card(16, 98, 343, 106) +
      box(28, 110, 118, 72, 6, 'url(#brand)') +
      bar(160, 114, 170, 10) +
      bar(160, 136, 120) +
      box(160, 158, 170, 6, 3, '#E3F7F0') +
      box(160, 158, 96, 6, 3, '#00CC99'),
    card(16, 216, 343, 50) +
      icon('fill/play-circle', 44, 241, 26, 'url(#brand)') +
      text(66, 246, 13, '上次学习：会计要素', '#333333', start) +
      box(278, 229, 68, 24, 12, 'url(#brand)') +
      text(312, 245, 11, '继续学习', '#FFFFFF'),
    card(16, 278, 343, 76),
    row(306, [
      ['calendar-dots', '课表'],
      ['file-x', '我的错题', 'url(#red)'],
      ['chart-bar', '学习报告', 'url(#blue)'],
      ['folder', '课程资料', 'url(#gold)'],
    ]),
    heading(384, '公开直播'),
    lesson(16, 396, 166, 'violet'),
    lesson(193, 396, 166, 'blue'),
  ],
  mall: [
    ...top,
    text(16, 86, 15, '全部', '#00CC99', { ...start, ...bold }),
    ...['系统班', '冲刺班', '题库', '图书'].map((words, index) =>
      text(74 + index * 66, 86, 14, words, '#999999', start),
    ),
    goods(106, 'brand'),
    goods(214, 'blue'),
    goods(322, 'orange'),
  ],
  my: [
    disc(46, 72, 26, 'url(#brand)') + icon('fill/user', 46, 72, 30, '#FFFFFF'),
    text(84, 70, 16, '小塔同学', '#333333', { ...start, ...bold }) +
      text(84, 90, 12, '个人资料', '#999999', start) +
      text(294, 78, 13, '个人主页', '#999999', start),
    card(16, 122, 343, 84),
    row(154, [
      ['clipboard-text', '我的订单'],
      ['chats', '我的答疑', 'url(#blue)'],
      ['download', '下载中心', 'url(#orange)'],
      ['bell', '我的消息', 'url(#red)'],
    ]),
    card(16, 222, 343, 250),
    ...['我的优惠券', '使用指南', '意见反馈', '学员心声', '关于我们'].map(
      (words, index) =>
        disc(42, 247 + index * 50, 9, '#D9F5EB') +
        text(62, 252 + index * 50, 14, words, '#333333', start) +
        icon('bold/caret-right', 340, 247 + index * 50, 13, '#CCCCCC'),
    ),
  ],
  errors: [
    icon('regular/caret-left', 22, 41, 20, '#333333'),
    text(187.5, 46, 17, '我的错题', '#333333', bold),
    text(262, 46, 12.5, '刷题模式', '#00CC99', start) + text(326, 46, 12.5, '管理', '#999999', start),
    text(56, 86, 14, '全部错题', '#333333', bold) + box(46, 93, 20, 3, 1.5, '#00CC99'),
    ...['错误次数', '题型错题', '标签错题'].map((words, index) => text(144 + index * 88, 86, 14, words, '#999999')),
    ...[0, 1, 2, 3].map(
      (index) =>
        card(16, 110 + index * 90, 343, 80) +
        text(
          32,
          142 + index * 90,
          14,
          ['第一章　总论', '第二章　资产', '第三章　负债', '第四章　所有者权益'][index] ?? '',
          '#333333',
          { ...start, ...bold },
        ) +
        bar(32, 160 + index * 90, 120) +
        icon('bold/caret-right', 336, 150 + index * 90, 14, '#CCCCCC'),
    ),
  ],
};

/** A page in the dark with one area lit and explained. */
function guide(page: string, [x, y, width, height]: Area, title: string, words: string) {
  // Decides on which side of the area the explanation goes. In tiku3 the area ends at 208 + 88 =
  // 296, so the words go below; in tiku4 it ends at 396, so they go above. An end of exactly 330
  // counts as above.
  const below = y + height < 330;
  // The baseline of the title, from which the dark box reaches 34 up and 42 down. Either way the
  // box starts where the pointer ends: 66 - 34 = 32 below the area, or 72 - 42 = 30 above it. The
  // offsets of the line and the dot further down repeat these 32 and 30, so they must change with
  // this line. Above needs a y of at least 106, or the box leaves the page at the top.
  const titleY = below ? y + height + 66 : y - 72;
  // The pointer aims at the middle of the area but stays 26 inside the ends of the box, which
  // spans 34 to 341. The small area of errorType3 has its middle at 318 + 22 = 340 and is held at
  // 315; that of index1, at 61, is left alone.
  const middle = Math.min(Math.max(x + width / 2, 60), 315);
  return picture(
    375,
    647,
    box(0, 0, 375, 647, 0, '#F9F9FB'),
    ...(pages[page] ?? []),
    shape(
      `M0 0H375V647H0ZM${x + 10} ${y}a10 10 0 0 0-10 10V${y + height - 10}a10 10 0 0 0 10 10H${x + width - 10}a10 10 0 0 0 10-10V${y + 10}a10 10 0 0 0-10-10Z`,
      '#000000',
      { opacity: 0.78, 'fill-rule': 'evenodd' },
    ),
    box(x - 5, y - 5, width + 10, height + 10, 14, 'none', {
      stroke: '#FFFFFF',
      'stroke-width': 1.5,
      'stroke-dasharray': '5 4',
    }),
    box(34, titleY - 34, 307, 76, 12, '#22332E'),
    line(`M${middle} ${below ? y + height + 12 : y - 12}v${below ? 20 : -18}`, '#FFFFFF', 2),
    disc(middle, below ? y + height + 32 : y - 30, 4, '#00CC99'),
    text(187.5, titleY, 20, title, '#FFFFFF', bold),
    text(187.5, titleY + 26, 14, words, '#FFFFFF', { opacity: 0.85 }),
  );
}

/**
 * Put before each path in rows and before nextBtn, but not before knowledgeGuide, whose key is
 * written out.
 */
const folder = 'rn/app/xueIndex/guide';
/**
 * The page is plain text to the type checker: a name that pages lacks raises no error and yields
 * an empty grey page under the dark sheet. Paths become keys and have to differ, since a repeated
 * one replaces the earlier picture. The title and the words are one line each and are not wrapped,
 * so they must fit the 307 wide box.
 */
const rows: [path: string, page: string, area: Area, title: string, words: string][] = [
  ['indexPage/new_24_04_17_guide/index1', 'home', [8, 24, 106, 34], '切换专业', '点这里选择您要备考的专业'],
  ['indexPage/new_24_04_17_guide/index2', 'home', [10, 178, 355, 62], '快捷入口', '常用功能一点就到'],
  ['indexPage/new_24_04_17_guide/index3', 'home', [10, 250, 355, 128], '专题课', '重点难点，单独讲透'],
  ['indexPage/new_24_04_17_guide/index4', 'home', [10, 384, 355, 112], '电子资料', '备考资料，随时查看'],
  ['tikuPage/new_24_04_17_guide/tiku1', 'tiku', [8, 62, 359, 32], '切换科目', '左右滑动，或展开全部科目'],
  ['tikuPage/new_24_04_17_guide/tiku2', 'tiku', [10, 100, 355, 100], '同步学练', '跟着章节边学边练'],
  ['tikuPage/new_24_04_17_guide/tiku3', 'tiku', [10, 208, 355, 88], '集中提分', '针对薄弱环节，集中突破'],
  ['tikuPage/new_24_04_17_guide/tiku4', 'tiku', [10, 304, 355, 92], '考前冲刺', '历年真题与押题，考前必做'],
  ['tikuPage/new_24_04_17_guide/tiku5', 'tiku', [10, 402, 355, 88], '个人记录', '错题、收藏和笔记都在这里'],
  ['coursePage/new_24_04_17_guide/curriculum3', 'course', [10, 68, 355, 142], '我的课程', '已购课程和学习进度一目了然'],
  ['coursePage/new_24_04_17_guide/curriculum1', 'course', [10, 212, 355, 58], '继续学习', '接着上次的地方往下学'],
  ['coursePage/new_24_04_17_guide/curriculum2', 'course', [10, 274, 355, 84], '学习工具', '课表、错题、报告和资料'],
  ['coursePage/new_24_04_17_guide/curriculum4', 'course', [10, 366, 355, 128], '公开直播', '名师公开课，预约不错过'],
  ['mallPage/new_24_04_17_guide/shoppingMall1', 'mall', [8, 66, 359, 32], '课程分类', '按班型挑选适合您的课程'],
  ['mallPage/new_24_04_17_guide/shoppingMall2', 'mall', [10, 102, 355, 106], '课程详情', '点开课程，了解内容和优惠'],
  ['myPage/new_24_04_17_guide/pCenter1', 'my', [8, 40, 359, 66], '个人资料', '完善资料，绑定手机和微信'],
  ['myPage/new_24_04_17_guide/pCenter2', 'my', [10, 118, 355, 92], '订单与消息', '订单、答疑、下载和消息'],
  ['myPage/new_24_04_17_guide/pCenter3', 'my', [10, 272, 355, 50], '使用指南', '忘了怎么用，随时回来看'],
  ['myPage/new_24_04_17_ios_guide/pCenter1', 'my', [8, 40, 359, 66], '个人资料', '完善资料，绑定手机和微信'],
  ['myPage/new_24_04_17_ios_guide/pCenter2', 'my', [10, 118, 355, 92], '订单与消息', '订单、答疑、下载和消息'],
  ['errorTypePage/new_25_07_11_guide/errorType1', 'errors', [8, 66, 359, 34], '错题分类', '按次数、题型或标签查看错题'],
  [
    'errorTypePage/new_25_07_11_guide/errorType2',
    'errors',
    [254, 26, 62, 30],
    '练习模式',
    '在刷题模式和背题模式之间切换',
  ],
  ['errorTypePage/new_25_07_11_guide/errorType3', 'errors', [318, 26, 44, 30], '错题管理', '设置做对几次后移出错题本'],
];

/**
 * The knowledgeGuide picture does not go through guide: it is 812 high, sketches its own page and
 * has two lines of explanation. Its cut-out is written as fixed numbers, 6 to 369 across and 90 to
 * 134 down, around the labels at 98 to 126, so moving the labels means editing that path. Index 0
 * counts as false there, which is why the first label alone gets the green look. The answer bars
 * shorten by 26 each, from 200 to 122.
 */
export const guides: Record<string, Picture> = {
  ...Object.fromEntries(
    rows.map(([path, page, area, title, words]) => [`${folder}/${path}`, guide(page, area, title, words)]),
  ),
  [`${folder}/nextBtn`]: picture(
    216,
    40,
    box(0, 0, 216, 40, 20, 'url(#brand)'),
    text(108, 25.5, 15, '下一步', '#FFFFFF'),
  ),
  'rn/app/tiku/knowledgeGuide': picture(
    375,
    812,
    box(0, 0, 375, 812, 0, '#F9F9FB'),
    icon('regular/caret-left', 22, 66, 20, '#333333'),
    text(187.5, 71, 17, '章节练习', '#333333', bold),
    ...['会计要素', '会计等式', '借贷记账法'].map(
      (words, index) =>
        box(16 + index * 104, 98, 94, 28, 14, index ? '#FFFFFF' : '#D9F5EB') +
        text(63 + index * 104, 117, 12.5, words, index ? '#666666' : '#00CC99'),
    ),
    text(16, 164, 14, '单选题', '#00CC99', start),
    bar(16, 184, 330, 10) + bar(16, 204, 220, 10),
    ...['A', 'B', 'C', 'D'].map(
      (letter, index) =>
        card(16, 236 + index * 56, 343, 46) +
        disc(42, 259 + index * 56, 13, '#F0F3F5') +
        text(42, 264 + index * 56, 13, letter, '#333333') +
        bar(66, 254 + index * 56, 200 - index * 26, 9),
    ),
    shape('M0 0H375V812H0ZM14 90a8 8 0 0 0-8 8V126a8 8 0 0 0 8 8H361a8 8 0 0 0 8-8V98a8 8 0 0 0-8-8Z', '#000000', {
      opacity: 0.78,
      'fill-rule': 'evenodd',
    }),
    line('M187.500 148v34', '#FFFFFF', 2) + disc(187.5, 184, 4, '#00CC99'),
    text(187.5, 224, 20, '知识点模式', '#FFFFFF', bold),
    text(187.5, 252, 14, '每道题考的知识点都在这里', '#FFFFFF', { opacity: 0.85 }),
    text(187.5, 274, 14, '点一下，看看它讲的是什么', '#FFFFFF', { opacity: 0.85 }),
  ),
};
