/** The adverts of pages that show every major the same: 2 question bank. */
export const pageAdverts: Record<number, object> = {
  2: {
    swiper: [
      { id: 21, type: 9, value: '6', title: '学习中心', img: '/files/adverts/questions-1.png' },
      { id: 22, type: 1, value: '', title: '每日一练', img: '/files/adverts/questions-2.png' },
    ],
    zxbutton: { id: 23, type: 2, value: '', newValue: '29', title: '在线咨询', img: '/files/adverts/consult.png' },
    right_link: '',
  },
};

/** What the school announces on every page, by major. */
export const announcements: Record<number, object[]> = {
  9: [
    {
      id: 71,
      title: '一级建造师考前冲刺课今晚八点开讲',
      show_time: '2026-01-01 08:00:00',
      param: '1,2',
      type: 9,
      value: '2',
    },
  ],
};

const leaguePage = (subid: number, subject: string) => ({
  subid,
  title: `我参加了《${subject}》全真模考`,
  desc: '和全国考生一起检验复习成果，快来参加吧！',
  imgIcon: '/files/adverts/league.png',
  type: 'news',
  url: '/pages/league',
});

/** Records that screens ask for by slot. */
export const advertisements: Record<number, object> = {
  /** When the forecast papers are updated. */
  124: {
    updateTips: [
      {
        notice: '冲刺押题卷每周五更新，考前一周全部开放，请留意更新时间！',
        list: [
          '考前两个月起，每周五晚上八点更新一套押题卷。',
          '显示“暂未更新”的试卷会在考前一周内全部开放。',
          '每套试卷可反复练习，系统保留每次成绩。',
        ],
      },
    ],
  },
  /** What a student shares of the mock-exam league, by major and subject. */
  127: { Info: [{ majorid: 3, subInfo: [leaguePage(31, '中级会计实务'), leaguePage(32, '财务管理')] }] },
  /** Textbooks by major. */
  134: {
    data: {
      2: { type: 1, value: '', newValue: '', img: '/files/adverts/textbook-2.png' },
      3: { type: 3, value: '351', newValue: '', img: '/files/adverts/textbook-3.png' },
    },
  },
  /** What a test result advises, by the share of right answers. */
  156: {
    scoreGradeList: ['0.8', '0.6', '0.4'],
    analysisImg: [1, 2, 3, 4].map((grade) => `/files/adverts/analysis-${grade}.png`),
  },
};
