import { bold, box, disc, icon, inBox, left, type Picture, picture, text, tiles, turned } from './kit.ts';

const report: Record<string, Picture> = {
  ...tiles('rn/app/studyReport', 36, [
    ['studyTime', 'blue', 'clock'],
    ['lessonTime', 'brand', 'headphones'],
    ['mistakes', 'red', 'file-x'],
    ['questions', 'orange', 'pencil-line'],
  ]),
  /** Beside the way to a quick test: questions drawn from a pile. */
  'rn/app/studyReport/quickTest': picture(
    64,
    64,
    disc(32, 32, 32, 'url(#soft)'),
    turned(-14, 32, 34, box(14, 16, 26, 34, 5, '#9FE3CB')),
    turned(8, 32, 34, box(23, 15, 27, 36, 5, 'url(#brand)')),
    turned(8, 32, 34, icon('fill/lightning', 36.5, 33, 20, '#FFFFFF')),
  ),
};

type Lesson = [day: string, time: string, subject: string, teacher: string];

/** Large enough to be read when it is opened. */
const timetable = (fill: string, title: string, details: string, lessons: Lesson[]) => {
  const columns = [34, 150, 268, 560];
  const row = (cells: string[], y: number, more: (place: number) => object) =>
    cells
      .map((words, place) => text(columns[place] ?? 0, y, 21, words, '#3A4A54', { ...left, ...more(place) }))
      .join('');
  return picture(
    686,
    386,
    box(0, 0, 686, 386, 0, '#FFFFFF'),
    inBox(0, 0, 686, 82, 0, box(0, 0, 686, 82, 0, `url(#${fill})`), disc(640, 76, 70, '#FFFFFF', { opacity: 0.14 })),
    text(34, 52, 29, title, '#FFFFFF', { ...bold, ...left }),
    text(652, 51, 19, details, '#FFFFFF', { 'text-anchor': 'end' }),
    row(['日期', '时间', '内容', '老师'], 117, () => ({ fill: '#8A97A0' })),
    ...lessons.map(
      (lesson, place) =>
        box(18, 134 + place * 48, 650, 42, 8, place % 2 === 0 ? '#F3F8F6' : '#FFFFFF') +
        row(lesson, 162 + place * 48, (column) => (column === 2 ? bold : {})),
    ),
  );
};

/** The timetables of the sample school. */
const timetables: Record<string, Picture> = {
  'timetables/accounting': timetable('brand', '中级会计实务', '每周五次课', [
    ['周一', '19:30', '存货与固定资产', '陈静怡'],
    ['周二', '19:30', '无形资产', '周明远'],
    ['周四', '19:30', '长期股权投资', '陈静怡'],
    ['周六', '09:00', '客观题解题技巧', '许文博'],
    ['周日', '14:00', '本周答疑', '周明远'],
  ]),
  'timetables/finance': timetable('blue', '财务管理', '每周四次课', [
    ['周一', '20:30', '货币时间价值', '许文博'],
    ['周三', '19:30', '资本成本', '许文博'],
    ['周五', '19:30', '杠杆效应', '许文博'],
    ['周日', '09:00', '公式默写与答疑', '梁思齐'],
  ]),
  'timetables/sprint': timetable('orange', '考前名师串讲营', '考前两周', [
    ['第1天', '19:30', '存货与固定资产', '梁思齐'],
    ['第3天', '19:30', '无形资产', '梁思齐'],
    ['第5天', '19:30', '收入', '梁思齐'],
    ['第8天', '19:30', '综合题限时演练', '陈静怡'],
    ['第10天', '19:30', '考前答疑', '梁思齐'],
  ]),
  'timetables/training': timetable('violet', '出纳实务实训', '每周两次课', [
    ['周三', '20:00', '点钞与验钞', '周明远'],
    ['周六', '10:00', '填写支票', '周明远'],
  ]),
  'timetables/office': timetable('red', '二级MS Office', '每周三次课', [
    ['周二', '19:00', '文字处理真题', '梁思齐'],
    ['周四', '19:00', '电子表格真题', '梁思齐'],
    ['周六', '19:00', '演示文稿真题', '梁思齐'],
  ]),
};

export const study = { ...report, ...timetables };
