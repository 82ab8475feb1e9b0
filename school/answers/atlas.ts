import type { Answers } from '../asked.ts';

const personal = {
  total_learn_time: 43_260,
  test_average_score: 68,
  question_note_count: 12,
  knowledge_note_count: 7,
  learned_knowledge_count: 46,
  right_rate: 71,
  question_done_count: 380,
};

/** The intelligent atlas: what the school makes of a student's practice. */
export const atlas: Answers = {
  '/app/Intelligent/IntelligentAtlas/getCapability': () => ({
    personal,
    average: {
      ...personal,
      total_learn_time: 36_000,
      question_note_count: 20,
      right_rate: 64,
      question_done_count: 520,
    },
    suggestion: [
      { title: '做题数量偏少', content: '您的做题数量低于网校平均值，建议每天完成三十道题。', type: 2 },
      { title: '保持正确率', content: '您的正确率高于网校平均值，继续保持，并及时回看错题。', type: 2 },
    ],
  }),
  '/app/Intelligent/IntelligentAtlas/getErrorAnalysis': () => ({
    type_distribution: [
      { type_name: '单选题', q_count: 24 },
      { type_name: '多选题', q_count: 36 },
      { type_name: '判断题', q_count: 9 },
      { type_name: '计算分析题', q_count: 15 },
    ],
    level_distribution: [
      { level_name: '简单', rate: 0 },
      { level_name: '一般', rate: 58 },
      { level_name: '困难', rate: 42 },
    ],
    tag_distribution: {
      user_tag: [
        { tag_name: '粗心大意', rate: 45 },
        { tag_name: '概念混淆', rate: 35 },
        { tag_name: '计算错误', rate: 20 },
      ],
      sys_tag: [
        { label_name: '易错题', rate: 60 },
        { label_name: '高频考点', rate: 40 },
      ],
    },
    suggestion: [
      { title: '多选题失分较多', content: '多选题占全部错题的四成以上，建议进行专项练习。', type: 1 },
      { title: '错题需要回顾', content: '新建一个错题任务，系统会按遗忘规律安排复习。', type: 3 },
    ],
  }),
  '/app/Intelligent/IntelligentAtlas/getWeakPoint': () => ({
    has_knowledge: 1,
    chapter_knowledge: [
      { chapter_id: 3101, chapter_name: '第一章 总论', master_count: 12, not_master_count: 3, not_does_count: 5 },
      { chapter_id: 3102, chapter_name: '第二章 存货', master_count: 8, not_master_count: 0, not_does_count: 2 },
    ],
  }),
};
