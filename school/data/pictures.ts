import { bold, box, disc, icon, left, line, type Picture, picture, text } from '../../scripts/pictures/kit.ts';

/** A banner: a title over a line of text, and a glyph at the right. */
const banner = (width: number, height: number, fill: string, title: string, details: string, source: string) =>
  picture(
    width,
    height,
    box(0, 0, width, height, 8, `url(#${fill})`),
    disc(width - 40, height * 0.9, height * 0.7, '#FFFFFF', { opacity: 0.14 }),
    text(22, height / 2 - 2, 20, title, '#FFFFFF', { ...bold, ...left }),
    text(22, height / 2 + 22, 13, details, '#FFFFFF', { ...left, opacity: 0.92 }),
    icon(`fill/${source}`, width - 62, height / 2, Math.min(height * 0.62, 76), '#FFFFFF'),
  );

/** What a device is depreciated by in each of five years, by three methods. */
const methods: [name: string, color: string, amounts: number[]][] = [
  ['甲', '#FF8833', [40, 24, 14.4, 8.8, 8.8]],
  ['乙', '#3D95FF', [32, 25.6, 19.2, 12.8, 6.4]],
  ['丙', '#00B386', [19.2, 19.2, 19.2, 19.2, 19.2]],
];
const yearAt = (year: number) => 50 + year * 52;
const amountAt = (amount: number) => 160 - amount * 3.2;

const depreciation = picture(
  300,
  190,
  box(0, 0, 300, 190, 0, '#FFFFFF'),
  ...[0, 10, 20, 30, 40].flatMap((amount) => [
    line(`M36 ${amountAt(amount)}H276`, '#E7EBF0', 1),
    text(30, amountAt(amount) + 4, 10, `${amount}`, '#666666', { 'text-anchor': 'end' }),
  ]),
  ...[0, 1, 2, 3, 4].map((year) => text(yearAt(year), 178, 10, `第${year + 1}年`, '#666666')),
  ...methods.flatMap(([name, color, amounts], place) => [
    line(`M${amounts.map((amount, year) => `${yearAt(year)} ${amountAt(amount)}`).join('L')}`, color, 2.5),
    ...amounts.map((amount, year) => disc(yearAt(year), amountAt(amount), 3, color)),
    line(`M${176 + place * 36} 12h12`, color, 2.5),
    text(197 + place * 36, 16, 11, name, '#333333'),
  ]),
  text(36, 16, 10, '折旧额（万元）', '#666666', left),
);

/** The pictures that the sample data names, by their place among the school's files. */
export const samplePictures: Record<string, Picture> = {
  'questions/depreciation': depreciation,
  'adverts/questions-1': banner(345, 90, 'blue', '名师直播课', '跟着学，少走弯路', 'graduation-cap'),
  'adverts/questions-2': banner(345, 90, 'orange', '每日一练', '每天十分钟，考前不慌张', 'calendar-check'),
  'adverts/lesson-sprint': banner(343, 90, 'orange', '考前冲刺班', '限时优惠，今晚截止', 'rocket-launch'),
  'adverts/lesson-guide': banner(343, 90, 'brand', '班主任一对一', '听不懂随时问，当天有回复', 'headset'),
  'adverts/lesson-course': banner(343, 90, 'blue', 'VIP全程班', '从零基础到考证，一门课学完', 'graduation-cap'),
  'adverts/consult': picture(50, 50, disc(25, 25, 24, 'url(#brand)'), icon('fill/headset', 25, 25, 30, '#FFFFFF')),
  'adverts/league': picture(
    100,
    100,
    box(0, 0, 100, 100, 0, 'url(#brand)'),
    icon('fill/trophy', 50, 46, 62, '#FFFFFF'),
    text(50, 92, 15, '全真模考', '#FFFFFF', bold),
  ),
  'adverts/textbook-2': banner(356, 150, 'brand', '会计初级配套教材', '考点随书标注，扫码看讲解', 'book-open-text'),
  'adverts/textbook-3': banner(356, 150, 'violet', '会计中级配套教材', '考点随书标注，扫码看讲解', 'book-open-text'),
  'adverts/analysis-1': banner(345, 140, 'brand', '掌握得很好', '保持节奏，向满分冲刺', 'trophy'),
  'adverts/analysis-2': banner(345, 140, 'blue', '基础扎实', '补上薄弱点，成绩更稳', 'trend-up'),
  'adverts/analysis-3': banner(345, 140, 'orange', '还差一点', '让老师帮您制定复习计划', 'target'),
  'adverts/analysis-4': banner(345, 140, 'red', '需要加油', '从基础开始，系统学一遍', 'lifebuoy'),
};
