/*
 * Describes courses as a tree of shifts, stages and lessons, the latter optionally grouped in
 * chapters, and builds the list of them all. Some courses are written out by hand; for course
 * goods whose `soft` number none of those carries, a small one is made from the goods themselves.
 * Both ways use the same helper for runs of recorded lessons. Lesson times are relative, not
 * dates. Everything is built once at load, so the goods and majors have to be ready by then.
 */
import type { When } from '../courses/clock.ts';
import { courseGoods } from './goods.ts';
import type { Goods } from './goodsTypes.ts';
import { findMajor } from './majors.ts';

export interface Lesson {
  /**
   * Distinct among the lessons written here, but not across kinds: in course 17100, 17111 is both
   * a stage and a lesson of another stage. Look an id up among its own kind only.
   */
  id: number;
  /**
   * Holds its number in the text, as in '第1讲 …'. Names handed to `recorded` come without it, since
   * that adds it.
   */
  name: string;
  /** Left out: the client can't tell when it is. */
  when?: When;
  /** Its place among the teachers. */
  teacher: number;
  /** Held in a live room; `new` in one that asks who comes. */
  live?: 'old' | 'new';
  /** Neither a video nor, once it is over, a replay. */
  noVideo?: true;
  /** Where it is a text, its address has that behind it. */
  handout?: true | string;
  /** What the address of the preview has behind it. */
  preview?: string;
  /** Its homework: open, with weak points to make up for or without; for a dearer course only; or not shown yet. */
  homework?: 'open' | 'plain' | 'locked' | 'hidden';
  /** Taught in three parts: word processing, spreadsheets and, unless it is short, slides. */
  office?: 'whole' | 'short';
}

/** A test of the stage, marked by the share of right answers or by points. */
export interface StageTest {
  /**
   * Tells a test from the other entries, for neither a lesson nor a card has this field. A test
   * has no `id`.
   */
  paper: number;
  name: string;
  by: 'share' | 'points';
}

/** An advert among the lessons. */
export interface Card {
  /**
   * Tells a card from lessons and tests, as `paper` does for a test.
   */
  card: number;
  title: string;
  subtitle: string;
  button: string;
  /**
   * How `value` is read depends on `type`. The cards with type 4 also give `softids`, where '301'
   * is the `soft` number of the full course; the card with type 9 does without. Both are strings,
   * even where they hold a number.
   */
  jump: { type: number; value: string; newValue?: string; softids?: string };
}

/**
 * There is no common tag, so find the kind by testing for `paper` or `card`; what has neither is a
 * lesson. The length of a list is not its number of lessons: the first chapter of stage 5111 has
 * five entries, of which three are lessons.
 */
export type Entry = Lesson | StageTest | Card;

/**
 * Its `content` comes in two shapes, which are told apart by whether an element has `entries`. An
 * empty array, as in stages 5113 and 5151, fits both, so handle it before looking at the first
 * element.
 */
export interface Stage {
  id: number;
  name: string;
  /**
   * Left out in the stages without content. It doesn't stand for the lessons' own teachers: stage
   * 5111 names teacher 1, while its lessons are held by 1, 2 and 3.
   */
  teacher?: number;
  isLive?: true;
  /** Its videos stay in the client. */
  noDownload?: true;
  /** Its students can be reminded of its live lessons: at once, or after following a code. */
  reminders?: 'plain' | 'code';
  /** The lessons in chapters, or one after the other. */
  content: { id: number; name: string; entries: Entry[] }[] | Entry[];
}

export interface Shift {
  id: number;
  name: string;
  isNew?: true;
  /** Only for computers. */
  noPhone?: true;
  /**
   * May be empty, as in shift 5160, so a first stage can't be taken for granted.
   */
  stages: Stage[];
}

export interface Course {
  id: number;
  /**
   * The major is not stored in the course; it has to be found through this subject. A generated
   * course gets 0 where its major is unknown or has no subjects.
   */
  subject: number;
  name: string;
  /** How many years ago it was sold. */
  yearsAgo: 0 | 1;
  /**
   * The number links a course with goods, and several courses may share it: 5100, 5400 and 5500
   * all have 301. A search by it has to expect more than one result. The name beside it is that of
   * the package, not of the course.
   */
  soft: [id: number, name: string];
  /** Open to visitors too; any other to a VIP of the major, and to who has bought it. */
  isFree?: true;
  /** Open only to who has bought it. */
  isExtra?: true;
  isNew?: true;
  about?: string[];
  video?: true;
  /** Whoever enters it for the first time sees its introduction. */
  introducedFirst?: true;
  isShared?: true;
  shifts: Shift[];
}

/**
 * Shared by three courses, so that number and name can't drift apart. The annotation keeps it a
 * tuple; a bare array literal would be inferred as a mix of numbers and strings and wouldn't fit
 * `soft`.
 */
const fullCourse: Course['soft'] = [301, '会计中级VIP全程班'];

/**
 * The stage with the most variety: past lessons, one that is on now, the next one and later ones,
 * both kinds of live room, all four states of homework, and a last chapter without entries. The
 * entries are listed in the order of their times, so moving one offset may mean moving its
 * neighbours.
 */
const firstStage: Stage = {
  id: 5111,
  name: '基础精讲',
  teacher: 1,
  isLive: true,
  reminders: 'plain',
  content: [
    {
      id: 51111,
      name: '第一章 存货',
      entries: [
        {
          id: 5101,
          name: '第1讲 存货的初始计量',
          when: [-34, '19:30'],
          teacher: 1,
          handout: true,
          preview: '',
          homework: 'open',
        },
        {
          id: 5102,
          name: '第2讲 发出存货的计价方法',
          when: [-32, '19:30'],
          teacher: 1,
          handout: true,
          homework: 'open',
        },
        { id: 5103, name: '第3讲 存货的期末计量与跌价准备', when: [-30, '19:30'], teacher: 1, homework: 'locked' },
        {
          card: 5901,
          title: '实务公式速记卡',
          subtitle: '随身带，随时背，考前不慌',
          button: '去看看',
          jump: { type: 4, value: '604', softids: '304' },
        },
        { paper: 71, name: '存货阶段测试', by: 'share' },
      ],
    },
    {
      id: 51112,
      name: '第二章 固定资产',
      entries: [
        {
          id: 5104,
          name: '第4讲 固定资产的入账价值',
          when: [-2, '19:30'],
          teacher: 2,
          live: 'old',
          handout: true,
          homework: 'plain',
        },
        { id: 5105, name: '第5讲 折旧方法与例题', when: [-1, '19:30'], teacher: 2, live: 'new', noVideo: true },
        {
          id: 5106,
          name: '第6讲 固定资产的后续支出',
          when: 'now',
          teacher: 2,
          live: 'new',
          handout: true,
          preview: '?title=100%预习',
          homework: 'open',
        },
        {
          id: 5107,
          name: '第7讲 固定资产的减值与处置',
          when: 'next',
          teacher: 2,
          live: 'old',
          preview: '',
          homework: 'open',
        },
        { paper: 72, name: '固定资产阶段考试', by: 'points' },
      ],
    },
    {
      id: 51113,
      name: '第三章 无形资产',
      entries: [
        {
          id: 5108,
          name: '第8讲 研发支出的处理',
          when: [1, '19:30'],
          teacher: 3,
          live: 'new',
          preview: '',
          homework: 'hidden',
        },
        { id: 5109, name: '第9讲 无形资产的摊销', when: [3, '19:30'], teacher: 3, live: 'old' },
      ],
    },
    { id: 51114, name: '第四章 长期股权投资', entries: [] },
  ],
};

/**
 * Its entries follow each other directly, without chapters. Lesson 5124 has no `when`, so code
 * that sorts or compares times has to cope with undefined. Lesson 5123 has a handout though it has
 * no video: the one doesn't imply the other.
 */
const exercises: Stage = {
  id: 5112,
  name: '习题强化',
  teacher: 4,
  reminders: 'code',
  content: [
    {
      id: 5121,
      name: '客观题解题技巧',
      when: [-20, '20:00'],
      teacher: 4,
      handout: '?title=100%技巧',
      homework: 'open',
    },
    { id: 5122, name: '计算分析题：从读题到列式', when: [-18, '20:00'], teacher: 4 },
    { id: 5123, name: '综合题：合并报表全流程', when: [-16, '20:00'], teacher: 4, noVideo: true, handout: true },
    { id: 5124, name: '加餐：答题卡与草稿纸怎么用', teacher: 4, homework: 'open' },
    {
      card: 5902,
      title: '做题遇到卡点？',
      subtitle: '一对一答疑，当天回复',
      button: '问老师',
      jump: { type: 9, value: '3' },
    },
    { paper: 73, name: '客观题限时测', by: 'share' },
    { paper: 74, name: '综合题模拟考', by: 'points' },
    { paper: 75, name: '无形资产小测', by: 'share' },
  ],
};

/**
 * Both lessons lie ahead, at offsets 20 and 22, so this stage has nothing to replay yet.
 */
const sprint: Stage = {
  id: 5131,
  name: '冲刺串讲',
  teacher: 5,
  isLive: true,
  noDownload: true,
  reminders: 'code',
  content: [
    { id: 5141, name: '高频考点串讲（一）', when: [20, '19:30'], teacher: 5, live: 'new' },
    { id: 5142, name: '高频考点串讲（二）', when: [22, '19:30'], teacher: 5, live: 'new' },
  ],
};

/** A plain course: recorded lessons one after the other, numbered on from the first. */
function recorded(first: number, teacher: number, names: string[]): Lesson[] {
  // `recorded(5301, 5, [...])` with three names gives the ids 5301 to 5303 and the offsets -60,
  // -58 and -56. The caller has to keep that run of ids free. Up to 30 names stay in the past; the
  // 31st would land on offset 0. Course 18100 continues such a run by hand: its second lesson has
  // the id and the offset, 18102 and -58, that this would have given it.
  return names.map((name, place) => ({
    id: first + place,
    name: `第${place + 1}讲 ${name}`,
    when: [place * 2 - 60, '19:30'],
    teacher,
    handout: true,
    homework: 'open',
  }));
}

/**
 * Besides being shown, these courses decide by their `soft` numbers which goods get no generated
 * course. Remove the last one with a certain number, and goods that carry it get a small course
 * instead.
 */
const taught: Course[] = [
  {
    id: 5100,
    subject: 31,
    name: '中级会计实务VIP全程班',
    yearsAgo: 0,
    soft: fullCourse,
    about: [
      '从零基础到上考场，一门课学完实务全部考点。',
      '基础精讲打底，习题强化提速，冲刺串讲抓分；每讲配讲义和课后作业。',
      '直播错过可看回放，有问题随时问老师。',
    ],
    video: true,
    isShared: true,
    shifts: [
      {
        id: 5110,
        name: '精讲班',
        stages: [firstStage, exercises, { id: 5113, name: '考前密训', content: [] }],
      },
      { id: 5130, name: '冲刺班', isNew: true, stages: [sprint] },
      { id: 5150, name: '电脑实操班', noPhone: true, stages: [{ id: 5151, name: '机考系统实操', content: [] }] },
      { id: 5160, name: '点题班', stages: [] },
    ],
  },
  {
    id: 5200,
    subject: 31,
    name: '中级会计实务体验课',
    yearsAgo: 0,
    soft: [309, '会计中级体验课'],
    isFree: true,
    isNew: true,
    shifts: [
      {
        id: 5210,
        name: '体验班',
        stages: [
          {
            id: 5211,
            name: '入门三讲',
            teacher: 6,
            isLive: true,
            reminders: 'plain',
            content: [
              {
                id: 5201,
                name: '第1讲 会计要素与会计等式',
                when: [-12, '19:30'],
                teacher: 6,
                handout: true,
                preview: '',
              },
              { id: 5202, name: '第2讲 借贷记账法', when: [-1, '20:00'], teacher: 6, live: 'old', homework: 'plain' },
              { id: 5203, name: '第3讲 会计分录实战', when: 'next', teacher: 6, live: 'new' },
              {
                card: 5903,
                title: '想系统学完全部章节？',
                subtitle: '全程班限时优惠中',
                button: '了解课程',
                jump: { type: 4, value: '601', softids: '301' },
              },
            ],
          },
        ],
      },
    ],
  },
  {
    id: 5300,
    subject: 31,
    name: '考前名师串讲营',
    yearsAgo: 0,
    soft: [302, '会计中级考前冲刺班'],
    about: ['六次课串起全书重点。', '第一次进入前，请先看完这段介绍，了解怎样安排复习。'],
    video: true,
    introducedFirst: true,
    shifts: [
      {
        id: 5310,
        name: '串讲营',
        stages: [
          {
            id: 5311,
            name: '重点串讲',
            teacher: 5,
            content: recorded(5301, 5, ['存货与固定资产', '无形资产', '收入']),
          },
        ],
      },
    ],
  },
  {
    id: 5400,
    subject: 31,
    name: '中级会计实务精品班',
    yearsAgo: 1,
    soft: fullCourse,
    about: ['往年课程，供复习时查漏补缺。'],
    shifts: [
      {
        id: 5410,
        name: '精品班',
        stages: [
          {
            id: 5411,
            name: '全书精讲',
            teacher: 3,
            content: [
              { id: 54111, name: '第一章 存货', entries: recorded(5401, 3, ['存货概述', '存货计量']) },
              { id: 54112, name: '第二章 固定资产', entries: recorded(5411, 3, ['折旧', '处置']) },
            ],
          },
        ],
      },
    ],
  },
  {
    id: 5500,
    subject: 32,
    name: '财务管理VIP全程班',
    yearsAgo: 0,
    soft: fullCourse,
    shifts: [
      {
        id: 5510,
        name: '精讲班',
        stages: [
          { id: 5511, name: '公式精讲', teacher: 4, content: recorded(5501, 4, ['时间价值', '资本成本', '杠杆效应']) },
        ],
      },
    ],
  },
  {
    id: 12100,
    subject: 121,
    name: '综合素质体验课',
    yearsAgo: 0,
    soft: [1209, '教师资格证体验课'],
    isFree: true,
    shifts: [
      {
        id: 12110,
        name: '体验班',
        stages: [{ id: 12111, name: '材料题入门', teacher: 6, content: recorded(12101, 6, ['怎样写好材料题']) }],
      },
    ],
  },
  {
    id: 14100,
    subject: 141,
    name: '出纳实务实训',
    yearsAgo: 0,
    soft: [1401, '会计实训班'],
    about: ['真账实操，跟着做一遍就会。'],
    shifts: [
      {
        id: 14110,
        name: '实训班',
        stages: [
          { id: 14111, name: '现金与银行', teacher: 2, content: recorded(14101, 2, ['点钞与验钞', '填写支票']) },
        ],
      },
    ],
  },
  {
    id: 17100,
    subject: 171,
    name: '二级MS Office通关班',
    yearsAgo: 0,
    soft: [1701, '计算机二级VIP班'],
    shifts: [
      {
        id: 17110,
        name: '通关班',
        stages: [
          {
            id: 17111,
            name: '真题精讲',
            teacher: 5,
            content: [
              { id: 17101, name: '真题第一套', when: [-15, '19:00'], teacher: 5, office: 'whole' },
              { id: 17102, name: '真题第二套', when: [-13, '19:00'], teacher: 5, office: 'whole' },
              { id: 17103, name: '真题第三套', when: [-11, '19:00'], teacher: 5, office: 'short' },
            ],
          },
          {
            id: 17112,
            name: '直播答疑',
            teacher: 5,
            isLive: true,
            content: [
              { id: 17111, name: '函数答疑专场', when: [-1, '19:00'], teacher: 5, live: 'old', handout: true },
              { id: 17112, name: '排版答疑专场', when: 'next', teacher: 5, live: 'new' },
            ],
          },
        ],
      },
    ],
  },
  {
    id: 18100,
    subject: 181,
    name: '语文学科知识精讲',
    yearsAgo: 0,
    soft: [1801, '学科知识VIP班'],
    shifts: [
      {
        id: 18110,
        name: '精讲班',
        stages: [
          {
            id: 18111,
            name: '文学常识',
            teacher: 6,
            content: [
              ...recorded(18101, 6, ['先秦文学']),
              { id: 18102, name: '第2讲 唐宋诗词', when: [-58, '19:30'], teacher: 6 },
            ],
          },
        ],
      },
    ],
  },
];

/** A small course for goods that have none among these, in the first subject of their major. */
function courseFor({ id, major, soft, name, page }: Goods): Course {
  // The first teacher of the goods' page. Without a page, without teachers or with an empty list
  // it is teacher 1.
  const [teacher = 1] = page?.teachers ?? [];
  // Leaves each of the goods a block of a hundred ids. Goods 603 would get course 60300, shift
  // 60301, stage 60302 and lessons 60303 and 60304, and goods 604 would start at 60400, so the
  // blocks can't overlap.
  const first = id * 100;
  // The full package of a major has its number times a hundred plus one: 301 for major 3, 1701 for
  // major 17. Any other number makes the course an extra one, which being a VIP of the major
  // doesn't open.
  const isFull = soft === major * 100 + 1;
  // Spreading `false` adds nothing, so a full course lacks `isExtra` altogether; the type allows
  // only true or absent.
  return {
    id: first,
    subject: findMajor(major)?.subjects[0]?.id ?? 0,
    name,
    yearsAgo: 0,
    soft: [soft, name],
    ...(!isFull && { isExtra: true }),
    shifts: [
      {
        id: first + 1,
        name: '标准班',
        stages: [
          { id: first + 2, name: '全部课程', teacher, content: recorded(first + 3, teacher, ['开班导学', '重点精讲']) },
        ],
      },
    ],
  };
}

/**
 * The handwritten courses come first, then the generated ones in the order of the goods. The
 * filter compares with `taught` alone, not with what it has let through, so two goods sharing a
 * new `soft` number would each get a course, with different ids. Goods with 301 get none, as
 * course 5100 already has that number.
 */
export const courses: Course[] = [
  ...taught,
  ...courseGoods.filter(({ soft }) => !taught.some((course) => course.soft[0] === soft)).map(courseFor),
];
