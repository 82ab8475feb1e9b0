import type { PublicLesson } from './publicLessons.ts';

interface SpecialCourseText {
  summary?: string;
  text?: string;
  /** Their places among the teachers. */
  teachers?: number[];
  lessons?: PublicLesson[];
}

/** What a special course's own page has besides; of those left out it is a recorded lesson. */
export const specialCourseTexts: Record<number, SpecialCourseText> = {
  801: {
    summary: '六次课，从初始计量讲到处置',
    text: '长期股权投资是中级实务分值最高的章节之一。\n\n本专题先用录播课打基础，再用直播课讲真题，每次课都有讲义。错过直播可以看回放。',
    teachers: [1, 5],
    lessons: [
      {
        id: 8011,
        name: '先导课：三种投资关系',
        teacher: 1,
        when: [-9, '19:30'],
        isRecorded: true,
        reserved: 318,
        handout: true,
      },
      { id: 8012, name: '初始计量', teacher: 1, when: [-2, '19:30'], reserved: 604, handout: true },
      { id: 8013, name: '成本法与权益法', teacher: 1, when: 'now', reserved: 877 },
      { id: 8014, name: '核算方法的转换', teacher: 5, when: 'next', reserved: 421 },
      { id: 8015, name: '处置与综合题', teacher: 5, when: [4, '19:30'], reserved: 0, hasCode: true },
      { id: 8016, name: '学员答疑专场', teacher: 5, when: [6, '19:30'], reserved: null, noReminder: true },
    ],
  },
  802: {
    summary: '三次课把难点讲明白',
    text: '抵销分录不用背，跟着合并思路走，一步一步写出来。',
    teachers: [5],
    lessons: [
      { id: 8021, name: '调整分录', teacher: 5, when: [3, '19:30'], reserved: 96 },
      { id: 8022, name: '抵销分录', teacher: 5, when: [5, '19:30'], reserved: 71, isOldRoom: true },
      { id: 8023, name: '综合题实战', teacher: 5, when: [7, '19:30'], reserved: 55 },
    ],
  },
  804: {
    lessons: [
      {
        id: 8041,
        name: '机考系统全流程',
        teacher: 6,
        when: [-9, '20:00'],
        isRecorded: true,
        noVideo: true,
        reserved: 12,
      },
    ],
  },
  805: {},
};
