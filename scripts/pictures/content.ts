import { at, bold, box, disc, icon, left, lifted, line, type Picture, picture, shape, text, turned } from './kit.ts';

/** A carousel picture: words at the left, a call under them, and a scene at the right. */
const banner = (fill: string, title: string, details: string, call: string, ...scene: string[]) =>
  picture(
    345,
    140,
    box(0, 0, 345, 140, 8, `url(#${fill})`),
    disc(300, 130, 96, '#FFFFFF', { opacity: 0.14 }),
    disc(214, -6, 40, '#FFFFFF', { opacity: 0.1 }),
    text(22, 46, 21, title, '#FFFFFF', { ...bold, ...left }),
    text(22, 70, 12.5, details, '#FFFFFF', { ...left, opacity: 0.92 }),
    box(22, 90, 82, 26, 13, '#FFFFFF'),
    text(63, 107.5, 12, call, '#3A4A54', bold),
    ...scene,
  );

const paper = (x: number, y: number, degrees: number, ...inside: string[]) =>
  turned(degrees, x + 34, y + 44, lifted('#24413A', 4, box(x, y, 68, 88, 7, '#FFFFFF')), ...inside);

const volume = (x: number, y: number, width: number, fill: string) =>
  box(x, y, width, 17, 4, fill) + box(x + 7, y + 4, width - 11, 9, 2, '#FFFFFF', { opacity: 0.9 });

export const teacher = (x: number, y: number, scale: number, coat: string, hair: string) =>
  at(
    x,
    y,
    scale,
    shape('M0 112C2 82 22 72 46 72S90 82 92 112Z', coat),
    shape('M34 72 46 92 58 72Z', '#FFFFFF'),
    box(37, 56, 18, 22, 8, '#F7C9A3'),
    disc(46, 40, 24, '#FFD9B8'),
    shape('M21 42C17 10 36 6 48 7 68 7 75 22 71 44 67 34 63 29 54 28 40 30 27 29 21 42Z', hair),
    disc(37, 43, 2.4, '#3A4A54'),
    disc(55, 43, 2.4, '#3A4A54'),
    line('M40 52c4 3.500 8 3.500 12 0', '#E58F6B', 2.4),
  );

/** The cover of a course: its name on its colour, and what it is about. */
const cover = (fill: string, title: string, details: string, source: string) =>
  picture(
    320,
    180,
    box(0, 0, 320, 180, 0, `url(#${fill})`),
    disc(270, 150, 100, '#FFFFFF', { opacity: 0.14 }),
    disc(30, 10, 50, '#FFFFFF', { opacity: 0.1 }),
    box(24, 34, 62, 22, 11, '#FFFFFF', { opacity: 0.25 }),
    text(55, 49.5, 12, 'Tarvel', '#FFFFFF', bold),
    text(24, 92, 25, title, '#FFFFFF', { ...bold, ...left }),
    text(24, 120, 14, details, '#FFFFFF', { ...left, opacity: 0.92 }),
    icon(`fill/${source}`, 258, 112, 84, '#FFFFFF'),
  );

/** Pictures for the sample school's home page, courses and goods. */
export const content: Record<string, Picture> = {
  'banners/1': banner(
    'brand',
    '初级会计冲刺季',
    '考前30天，名师带你划重点',
    '立即加入',
    paper(
      250,
      20,
      8,
      line('M264 42H300M264 56H288', '#D3EBE2', 5),
      line('M264 76l5 5 9-10M264 92l5 5 9-10', '#3DD3A0', 4),
    ),
    volume(212, 106, 104, '#FFC681'),
    volume(220, 88, 72, '#7CC8F8'),
  ),
  'banners/2': banner(
    'blue',
    '名师公开课',
    '每周三晚七点，免费直播',
    '预约直播',
    box(208, 26, 118, 88, 8, '#FFFFFF', { opacity: 0.22 }),
    teacher(232, 28, 0.768, '#FFFFFF', '#3A4A54'),
  ),
  'banners/3': banner(
    'orange',
    '三人成团更优惠',
    '系统班限时拼团，立省200元',
    '去拼团',
    ...(
      [
        [222, '#FFFFFF'],
        [262, '#FFE9C2'],
        [302, '#FFFFFF'],
      ] as const
    ).map(
      ([x, fill], index) =>
        disc(x, index === 1 ? 66 : 76, 25, fill) + icon('fill/user', x, index === 1 ? 66 : 76, 32, 'url(#orange)'),
    ),
  ),
  'banners/4': banner(
    'violet',
    '每日一练',
    '每天十分钟，坚持就有收获',
    '去打卡',
    icon('fill/calendar-check', 268, 72, 92, '#FFFFFF'),
  ),
  'banners/5': banner(
    'red',
    '历年真题全解析',
    '近五年真题，逐题视频讲解',
    '开始做题',
    paper(232, 26, -8, text(266, 62, 22, 'A+', '#FF6666', bold), line('M246 80H286M246 94H274', '#FFE0DC', 5)),
    icon('fill/pencil', 306, 92, 46, '#FFFFFF'),
  ),
  'covers/1': cover('brand', '初级会计实务', '系统精讲班', 'calculator'),
  'covers/2': cover('blue', '经济法基础', '系统精讲班', 'scales'),
  'covers/3': cover('orange', '考前冲刺班', '直击考点，稳步提分', 'rocket-launch'),
  'covers/4': cover('violet', '中级财务管理', '公式与例题精讲', 'chart-line-up'),
  'covers/5': cover('red', '历年真题解析', '逐题讲透，举一反三', 'exam'),
  'covers/6': cover('ink', '会计实训', '真账实操，上岗无忧', 'desktop'),
};
