interface PaperQuestion {
  /** 1 one letter, 2 several, 3 one of two, 4 in words, 5 one to five stars. */
  type: 1 | 2 | 3 | 4 | 5;
  title: string;
  about?: string;
  options?: string[];
}

interface ExitPaper {
  /** 1 a questionnaire, 2 an evaluation. */
  type: 1 | 2;
  name: string;
  about: string;
  groups: { name: string; questions: [PaperQuestion, ...PaperQuestion[]] }[];
}

/** What students are asked when they leave a lesson; the client shows an evaluation's last group first. */
export const exitPapers: Record<'questionnaire' | 'evaluation', ExitPaper> = {
  questionnaire: {
    type: 1,
    name: '学习小调查',
    about: '只要一分钟，帮我们把课程安排得更合适。',
    groups: [
      {
        name: '学习习惯',
        questions: [
          { type: 1, title: '您通常什么时候听课？', options: ['上班路上', '午休', '晚上', '周末'] },
          { type: 2, title: '您听课时会用到哪些资料？（可多选）', options: ['讲义', '教材', '思维导图', '自己的笔记'] },
        ],
      },
      { name: '是否题', questions: [{ type: 3, title: '这节课的内容您都听懂了吗？', options: ['是', '否'] }] },
      { name: '打分', questions: [{ type: 5, title: '请为这节课的难度打分，五星为最难。' }] },
      { name: '建议', questions: [{ type: 4, title: '您还希望老师讲些什么？' }] },
    ],
  },
  evaluation: {
    type: 2,
    name: '课后评价',
    about: '您的评价会直接转给授课老师。',
    groups: [
      { name: '想对老师说的话', questions: [{ type: 4, title: '哪一段讲得最好？哪一段还可以更好？' }] },
      {
        name: '请为这节课打分',
        questions: [
          { type: 5, title: '讲解清晰' },
          { type: 5, title: '重点突出' },
          { type: 5, title: '课堂节奏', about: '<p>包括语速和例题的快慢</p>' },
        ],
      },
    ],
  },
};
