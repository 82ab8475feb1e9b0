import type { When } from '../courses/clock.ts';

export interface SpecialCourse {
  id: number;
  title: string;
  cover: number | '';
  /** When its latest lesson is, if it has one. */
  last?: When;
}

/** The special courses by major, those of the home tab. */
export const specialCourses: Record<number, SpecialCourse[]> = {
  3: [
    { id: 801, title: '长期股权投资一讲通', cover: 1, last: 'next' },
    { id: 802, title: '合并报表专题：从调整分录到抵销分录，三次课把难点讲明白', cover: 5, last: [3, '19:30'] },
    { id: 803, title: '财务管理公式串讲', cover: 4, last: [-2, '19:30'] },
    { id: 804, title: '机考操作演示', cover: '', last: [-9, '20:00'] },
    { id: 805, title: '考前心态调整', cover: 3 },
  ],
  2: [{ id: 811, title: '初级会计三天入门', cover: 1, last: [-1, '19:00'] }],
};

/** Those that only the whole list has, by major: the title and how many days ago the last lesson was. */
const earlier: Record<number, [title: string, days: number][]> = {
  3: [
    ['存货跌价准备专题', 16],
    ['固定资产折旧四法', 23],
    ['借款费用资本化', 30],
    ['所得税：暂时性差异', 37],
    ['债务重组与非货币性资产交换', 44],
    ['收入准则案例十讲', 51],
    ['政府补助怎么入账', 58],
    ['外币折算', 65],
    ['租赁准则入门', 72],
    ['差错更正与日后事项', 79],
    ['本量利分析', 86],
    ['资本成本计算', 93],
    ['预算编制', 100],
    ['合同法条对比', 107],
    ['公司法高频题', 114],
    ['票据法一小时', 121],
    ['增值税实务', 128],
    ['答题卡与草稿纸', 135],
  ],
};

export const specialMajors = Object.keys(specialCourses).map(Number);

/** All of them, those that are over behind the others. */
export const allSpecialCourses = (major: number): SpecialCourse[] => [
  ...(specialCourses[major] ?? []),
  ...(earlier[major] ?? []).map(
    ([title, days], place): SpecialCourse => ({
      id: 820 + place,
      title,
      cover: 1 + (place % 6),
      last: [-days, '19:30'],
    }),
  ),
];
