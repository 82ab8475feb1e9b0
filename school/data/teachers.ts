/**
 * Lists the teachers with a nickname and a short introduction; their ids are the keys of
 * `teacherPages` and the `teacher` numbers in the sample threads.
 */
export const teachers = [
  { id: 1, nickname: '陈静怡', content: '注册会计师，十二年中级实务教学经验，擅长把长例题拆成三步。' },
  { id: 2, nickname: '周明远', content: '前上市公司财务经理，固定资产和无形资产专题主讲。' },
  { id: 3, nickname: '何佳', content: '经济法讲师，用案例记法条。' },
  { id: 4, nickname: '许文博', content: '财务管理讲师，公式推导一看就懂，学员叫他“公式先生”。' },
  {
    id: 5,
    nickname: '梁思齐',
    content:
      '冲刺班主讲，连续八年参与考前押题研讨。先讲考点怎么考，再讲考点是什么；每次课后都留十分钟答疑，当天的问题当天解决。',
  },
  { id: 6, nickname: '方若兰', content: '入门课讲师，最懂零基础学员卡在哪里。' },
];
