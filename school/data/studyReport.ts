/** Minutes on each day until yesterday of the student who came weeks ago. */
export const minutesBefore = {
  practice: [80, 95, 60, 75, 66, 42, 55, 0, 70, 38, 85, 55],
  lessons: [90, 60, 90, 0, 45, 90, 30, 0, 60, 90, 20, 45],
};

interface Told {
  /** How many days of study times; a whole report has eight. */
  days: number;
  /** Without the figures of the exam season. */
  noSeason?: true;
  /** The points learned aren't counted, so the radar shows the average of the tests. */
  noPoints?: true;
  /** Neither a radar nor suggestions. */
  noAdvice?: true;
}

/** What the study report tells of a subject, where it isn't everything. */
export const toldOf: Record<number, Told> = {
  32: { days: 5, noSeason: true, noPoints: true },
  33: { days: 0, noAdvice: true },
};
export const everything: Told = { days: 8 };

interface Progress {
  done: number;
  right: number;
  minutes: number;
}

interface Suggestion {
  title: string;
  subTitle: string;
  content: (progress: Progress) => string;
  /** Left out: there is nothing to open. */
  button?: string;
  /** 101 question bank, 103 learning centre, 104 wrong questions in the atlas, 105 weak points there. */
  jump: number;
}

/** The last one is shown first. The client of today doesn't know where the first leads. */
export const suggestions: Suggestion[] = [
  {
    title: '结伴学',
    subTitle: '一个人走得快，一群人走得远',
    content: () => '和同期学员组成学习小组，每天互相打卡，三个月后一起上考场。',
    button: '去组队',
    jump: 102,
  },
  {
    title: '补弱项',
    subTitle: '先补最弱的，提分最快',
    content: () => '智能图谱已按章节标出您还没有掌握的知识点，每天补两个，考前就能补完。',
    button: '去巩固',
    jump: 105,
  },
  {
    title: '理错题',
    subTitle: '弄清楚为什么会错',
    content: ({ right }) =>
      `您的做题正确率为${right}%。看看错题集中在哪些题型上，${right < 80 ? '先攻一种，再换下一种。' : '考前再过一遍就好。'}`,
    button: '看分析',
    jump: 104,
  },
  {
    title: '多听课',
    subTitle: '听懂了，再做题',
    content: ({ minutes }) => `本考季您已听课${minutes}分钟。建议每周听完三讲，并在当天完成课后作业。`,
    button: '去听课',
    jump: 103,
  },
  {
    title: '勤做题',
    subTitle: '每天三十题，手不生',
    content: ({ done }) => `本考季您已完成${done}道题。坚持每天练习，答题速度会明显提高。`,
    button: '去做题',
    jump: 101,
  },
];

/** For a subject about which less is known. */
export const plainSuggestions: Suggestion[] = [
  {
    title: '定计划',
    subTitle: '从第一章开始',
    content: () => '先用一周时间通读教材目录，再按章节安排听课和练习。',
    jump: 101,
  },
];
