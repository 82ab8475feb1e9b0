/*
 * Sample questions from students with the teachers' answers, in two lists of the same shape: those
 * shared under a question of the bank, and those that the earlier student has asked himself. A
 * thread is a question that may have an answer and follow-ups, and each follow-up may again have
 * an answer of its own. Times are kept as days before now, not as dates, so the threads don't age.
 * Subjects, questions, teachers and pictures are given by number or path, so these must agree with
 * the data they point to.
 */
import { earlierStudent } from './accounts.ts';

/**
 * An answer hangs on the question it belongs to; a question without one is still waiting, as 5101
 * is.
 */
interface Answer {
  /** Rich text. */
  text: string;
  /**
   * Paths as `picture` builds them, not bare names.
   */
  pictures?: string[];
  /**
   * The id of an entry in `teachers`.
   */
  teacher: number;
  /**
   * Counted back from now, so it must not be larger than the `days` of its question: asked 58 days
   * ago, answered 57 days ago.
   */
  days: number;
  /**
   * Set on the answers of 5102 and 5103, both in the earlier student's own list.
   */
  isUnread?: true;
}

/**
 * What a first question and a follow-up have in common. A follow-up therefore can't have
 * follow-ups itself; a longer talk is a flat list in the thread.
 */
interface Asked {
  text: string;
  pictures?: string[];
  /**
   * Days since it was asked; 0 is today. Along a thread the numbers fall, as in 5104: 12, then 10,
   * 9 and 8.
   */
  days: number;
  answer?: Answer;
}

/**
 * Ids begin at 5001 for shared threads and at 5101 for own ones. `keptAnswers` refers to shared
 * threads by id, so a changed id must be changed there too.
 */
export interface SampleThread extends Asked {
  id: number;
  student: number;
  major: number;
  /** 0 where the office has lost it. */
  subject: number;
  /** The question of the question bank that it is about. */
  question?: number;
  /**
   * In the order they were asked. The last may be unanswered while the thread itself has an
   * answer, as in 5105.
   */
  followUps?: Asked[];
  /** Shown to others under that question, with so many likes and stars. */
  likes?: number;
  stars?: number;
}

/**
 * `picture('map-2')` gives `/files/articles/map-2.png`.
 */
const picture = (name: string) => `/files/articles/${name}.png`;
/**
 * Spread into the threads of major 3 and subject 31; the others write out both numbers.
 */
const accounting = { major: 3, subject: 31 };

/** What others asked about a question, and what the teachers answered. */
export const sharedThreads: SampleThread[] = [
  {
    id: 5001,
    student: 20901,
    ...accounting,
    question: 3101001,
    text: '合理损耗为什么不用从成本里减掉？',
    days: 58,
    answer: {
      text: '合理损耗是采购过程中难以避免的，属于取得存货的必要代价，所以总成本不变，只是单位成本提高了。',
      teacher: 1,
      days: 57,
    },
    followUps: [
      {
        text: '那不合理的损耗记到哪里？',
        days: 56,
        answer: {
          text: '查明原因后，由责任人赔偿的记其他应收款，其余计入管理费用或营业外支出。',
          teacher: 1,
          days: 55,
        },
      },
    ],
    likes: 128,
    stars: 36,
  },
  {
    id: 5002,
    student: 20902,
    ...accounting,
    question: 3101001,
    text: '挑选整理费是入库前还是入库后计入成本？',
    days: 72,
    answer: { text: '入库前的挑选整理费计入采购成本；入库后的费用一般计入当期损益。', teacher: 1, days: 71 },
    likes: 54,
    stars: 12,
  },
  {
    id: 5003,
    student: 20903,
    ...accounting,
    question: 3102005,
    text: '双倍余额递减法最后两年为什么要改用直线法？',
    days: 24,
    answer: {
      text: '这样可以在使用期满时，使账面净值正好等于预计净残值。',
      pictures: [picture('map-2')],
      teacher: 2,
      days: 23,
    },
    likes: 99,
    stars: 41,
  },
  {
    id: 5004,
    student: 20904,
    major: 3,
    subject: 0,
    text: '考试能带计算器吗？',
    days: 90,
    answer: { text: '机考系统自带计算器，不能自带。', teacher: 6, days: 89 },
    likes: 3,
    stars: 1,
  },
];

/** The shared answers that a student has kept before the school opened. */
export const keptAnswers = [5001, 5003, 5004].map((id) => ({ student: earlierStudent, id }));

/**
 * Spread into each of the threads below, so that all belong to the same student as `keptAnswers`.
 */
const own = { student: earlierStudent };

/** What a student has asked himself, the newest first. */
export const ownThreads: SampleThread[] = [
  {
    id: 5101,
    ...own,
    ...accounting,
    question: 3101010,
    text: '期末计量时，可变现净值要不要减去估计的销售费用？我算出来和答案差了两万。',
    pictures: [picture('notebook'), picture('map-1')],
    days: 0,
  },
  {
    id: 5102,
    ...own,
    ...accounting,
    question: 3102000,
    text: '固定资产安装领用的原材料，进项税额要转出吗？',
    pictures: [picture('map-2')],
    days: 1,
    answer: {
      text: '<p>不需要转出。</p><p>自营建造<b>动产或不动产</b>领用的原材料，进项税额都可以抵扣，按成本计入在建工程：</p><p>借：在建工程<br>　贷：原材料</p>',
      pictures: [picture('map-2'), picture('notebook')],
      teacher: 2,
      days: 0,
      isUnread: true,
    },
  },
  {
    id: 5103,
    ...own,
    major: 3,
    subject: 32,
    text: '年金现值系数和普通年金终值系数怎么区分？总是查错表，有没有什么好记的办法？最好能举一个分期付款买设备的例子，我想看看每一步是怎么代入公式的，谢谢老师！',
    days: 3,
    answer: {
      text: '现值是“折到今天”，终值是“滚到将来”。分期付款买设备，问今天值多少钱，查现值系数表。',
      teacher: 4,
      days: 2,
      isUnread: true,
    },
  },
  {
    id: 5104,
    ...own,
    ...accounting,
    text: '长期股权投资什么时候用权益法？',
    days: 12,
    answer: { text: '有重大影响或者共同控制时用权益法；能够控制时，个别报表用成本法。', teacher: 1, days: 11 },
    followUps: [
      {
        text: '持股20%就一定有重大影响吗？',
        days: 10,
        answer: { text: '通常是，但要看实质，例如是否派驻董事。', teacher: 1, days: 10 },
      },
      {
        text: '派了董事但没有表决权呢？',
        pictures: [picture('map-3')],
        days: 9,
        answer: {
          text: '没有参与决策的权力，一般不认定为重大影响。',
          pictures: [picture('map-3')],
          teacher: 1,
          days: 8,
        },
      },
      {
        text: '明白了，那后来追加到60%怎么处理？',
        days: 8,
        answer: { text: '转为成本法，这一讲在第四章第三节，建议先听课再做题。', teacher: 1, days: 7 },
      },
    ],
  },
  {
    id: 5105,
    ...own,
    major: 3,
    subject: 33,
    text: '要约什么时候生效？',
    days: 20,
    answer: { text: '到达受要约人时生效。', teacher: 3, days: 19 },
    followUps: [{ text: '如果用电子邮件发出呢？', days: 0 }],
  },
  {
    id: 5106,
    ...own,
    major: 2,
    subject: 21,
    text: '借贷记账法里，“借”和“贷”到底是什么意思？',
    days: 200,
    answer: { text: '它们只是记账方向的符号，不再表示借钱和贷款。', teacher: 6, days: 199 },
  },
  { id: 5107, ...own, major: 2, subject: 21, text: '银行存款余额调节表需要入账吗？', days: 0 },
];

/** What everyone is answered who asks after that. */
export const standardAnswer =
  '<p>同学您好！您的问题老师看到了。</p><p>先回到讲义里找到对应的考点，再对照例题的每一步；如果还有不清楚的地方，可以继续追问。</p>';
