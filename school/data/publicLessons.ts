import type { When } from '../courses/clock.ts';

export interface PublicLesson {
  id: number;
  name: string;
  /** Its place among the teachers. */
  teacher: number;
  when: When;
  /** A recorded lesson has no live room. */
  isRecorded?: true;
  /** Its cover; the client has one of its own for those without. */
  cover?: number;
  /** How many others are reminded of it. */
  reserved: number | null;
  /** Whoever reserves it follows a code. */
  hasCode?: true;
}

/** The public lessons by major. */
export const publicLessons: Record<number, PublicLesson[]> = {
  3: [
    { id: 401, name: '长期股权投资：一堂课理清成本法与权益法', teacher: 1, when: 'next', cover: 1, reserved: 862 },
    { id: 402, name: '固定资产折旧真题串讲', teacher: 2, when: 'now', cover: 5, reserved: 1340 },
    { id: 403, name: '财务管理公式怎么记', teacher: 4, when: [1, '19:30'], cover: 4, reserved: 215, hasCode: true },
    { id: 404, name: '经济法高频考点', teacher: 3, when: [-1, '19:30'], reserved: null },
    { id: 405, name: '上班族备考经验分享', teacher: 6, when: [-5, '20:00'], isRecorded: true, cover: 3, reserved: 0 },
  ],
  2: [{ id: 411, name: '初级会计报名与备考说明会', teacher: 6, when: 'next', cover: 1, reserved: 97 }],
  17: [{ id: 417, name: '二级考试环境介绍', teacher: 5, when: [2, '19:00'], cover: 6, reserved: 36 }],
};
