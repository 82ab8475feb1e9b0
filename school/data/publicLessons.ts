import type { When } from '../courses/clock.ts';

export interface PublicLesson {
  id: number;
  name: string;
  /** Its place among the teachers. */
  teacher: number;
  when: When;
  /** A recorded lesson has no live room. */
  isRecorded?: true;
  /** Neither a video nor, once it is over, a replay. */
  noVideo?: true;
  /** A room of the old kind; its replay is shown in the room too. */
  isOldRoom?: true;
  /** Its cover; the client has one of its own for those without. */
  cover?: number;
  /** How many others are reminded of it. */
  reserved: number | null;
  /** Whoever reserves it follows a code. */
  hasCode?: true;
  /** Nobody can be reminded of it. */
  noReminder?: true;
  about?: string[];
  /** Sold beside it. */
  goods?: number[];
  handout?: true;
}

/** The public lessons by major. */
export const publicLessons: Record<number, PublicLesson[]> = {
  3: [
    {
      id: 401,
      name: '长期股权投资：一堂课理清成本法与权益法',
      teacher: 1,
      when: 'next',
      cover: 1,
      reserved: 862,
      about: [
        '成本法和权益法什么时候用、怎么转换，是中级实务每年都考的内容。',
        '这堂课用一张表、两道真题，把六种转换一次讲清。',
        '课前请准备好纸笔，老师会现场带大家写分录。',
      ],
      goods: [602, 603, 604],
      handout: true,
    },
    {
      id: 402,
      name: '固定资产折旧真题串讲',
      teacher: 2,
      when: 'now',
      cover: 5,
      reserved: 1340,
      about: ['近五年折旧真题，一小时全部过一遍。'],
      goods: [601],
      handout: true,
    },
    {
      id: 403,
      name: '财务管理公式怎么记',
      teacher: 4,
      when: [1, '19:30'],
      cover: 4,
      reserved: 215,
      hasCode: true,
      goods: [604],
    },
    { id: 404, name: '经济法高频考点', teacher: 3, when: [-1, '19:30'], reserved: null },
    {
      id: 405,
      name: '上班族备考经验分享',
      teacher: 6,
      when: [-5, '20:00'],
      isRecorded: true,
      cover: 3,
      reserved: 0,
      about: ['三位上班族学员聊聊怎样每天挤出一小时。'],
      handout: true,
    },
    {
      id: 406,
      name: '合并报表入门',
      teacher: 5,
      when: [1, '21:00'],
      cover: 2,
      reserved: 48,
      about: ['零基础也能听。'],
    },
    { id: 407, name: '收入准则五步法', teacher: 1, when: [3, '19:30'], cover: 6, reserved: 12, isOldRoom: true },
    { id: 408, name: '应收账款与坏账准备', teacher: 2, when: [-1, '21:30'], reserved: 530, isOldRoom: true },
    { id: 409, name: '考试大纲变化解读', teacher: 5, when: [-2, '19:30'], cover: 2, reserved: 2210, noVideo: true },
    { id: 410, name: '机考操作演示', teacher: 6, when: [-8, '20:00'], isRecorded: true, noVideo: true, reserved: 5 },
  ],
  2: [{ id: 411, name: '初级会计报名与备考说明会', teacher: 6, when: 'next', cover: 1, reserved: 97 }],
  17: [{ id: 417, name: '二级考试环境介绍', teacher: 5, when: [2, '19:00'], cover: 6, reserved: 36 }],
};
