import type { When } from '../courses/clock.ts';

interface SpecialCourse {
  id: number;
  title: string;
  cover: number | '';
  /** When its latest lesson is, if it has one. */
  last?: When;
}

/** The special courses by major. */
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
