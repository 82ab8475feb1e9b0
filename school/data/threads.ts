/** What students asked about a question, and what the teachers answered. */
export const threads = [
  {
    id: 5001,
    question: 3101001,
    question_desc: '合理损耗为什么不用从成本里减掉？',
    answer_desc: '合理损耗是采购过程中难以避免的，属于取得存货的必要代价，所以总成本不变，只是单位成本提高了。',
    answer_time: '2026-11-03 20:15:00',
    likes_count: 128,
    collect_count: 36,
  },
  {
    id: 5002,
    question: 3101001,
    question_desc: '挑选整理费是入库前还是入库后计入成本？',
    answer_desc: '入库前的挑选整理费计入采购成本；入库后的费用一般计入当期损益。',
    answer_time: '2026-10-21 09:42:00',
    likes_count: 54,
    collect_count: 12,
  },
  {
    id: 5003,
    question: 3102005,
    question_desc: '双倍余额递减法最后两年为什么要改用直线法？',
    answer_desc: '这样可以在使用期满时，使账面净值正好等于预计净残值。',
    answer_time: '2026-12-08 18:30:00',
    likes_count: 99,
    collect_count: 41,
  },
];
