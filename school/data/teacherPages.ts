interface TeacherPage {
  /** His speciality in a line. */
  feature: string;
  /** The whole introduction; left out: as short as in the lists. */
  about?: string;
  majors: number[];
  /** The accounts whose articles are his. */
  accounts?: number[];
  /** How many students had blessed him before the school opened. */
  blessings: number;
  /** Recommends everything, not only his own courses. */
  recommendsAll?: true;
  /** Known to the list by his account alone. */
  isGuest?: true;
}

/** What the teachers' pages say, by their place among the teachers. */
export const teacherPages: Record<number, TeacherPage> = {
  1: {
    feature: '把长例题拆成三步的“拆题高手”',
    about:
      '注册会计师，十二年中级实务教学经验。先后在两家事务所从事审计工作，参与过三十多家企业的年度审计，习惯用真实的业务讲分录。她的课从不赶进度：每个考点先讲为什么，再讲怎么做，最后用一道真题收尾。课后她会亲自整理当天的高频疑问，第二天开课前先讲透。学员说，听她的课，最大的感受是踏实。',
    majors: [2, 3, 4],
    accounts: [11, 12],
    blessings: 12,
    recommendsAll: true,
  },
  2: { feature: '固定资产、无形资产专题', majors: [3], blessings: 4 },
  3: { feature: '用案例记法条', majors: [3, 2], blessings: 0 },
  4: { feature: '公式不用背，推一遍就会', majors: [3], accounts: [13], blessings: 11 },
  5: { feature: '考前冲刺，直击考点', majors: [3, 2, 4], blessings: 2 },
  6: { feature: '零基础入门', majors: [], accounts: [13], blessings: 0, isGuest: true },
};

/** In these majors the school presents no teachers. */
export const majorsWithoutTeachers = [9, 14, 17];

/** What students wish their teachers, the newest first. */
export const blessings = [
  '谢谢老师，终于听懂长期股权投资了！',
  '老师的课从不拖沓，每一分钟都有用。祝老师桃李满天下！',
  '一次过三科，特地回来报喜！',
  '声音好听，板书工整，笔记都不用补。',
  '跟着老师学了三个月，从四十分到七十二分。感谢您每天晚上的答疑，有一次我十一点多发的问题，您第二天一早就回复了，还附上了手写的推导过程。这份认真，我会带到工作里去。',
  '祝老师身体健康，工作顺利。',
  '例题讲得特别透，考试遇到了原型题。',
  '老师辛苦了！',
  '第二年跟着您学，今年一定行。',
  '最喜欢老师的口诀，忘不掉。',
  '感谢遇见。',
  '听您的课是每天最期待的事。',
];
