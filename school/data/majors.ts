/**
 * Describes what the school teaches as a tree of colleges, majors and subjects, and adds tables
 * about the majors beside it. The tree is flattened once into a list of majors, which both lookups
 * search: `findMajor` by the major's own id, `majorOf` by the id of one of its subjects. The
 * question bank's features are numbered tuples, and a major names by those numbers the ones it
 * lacks. Exam days and expiring courses are keyed by the major's id and exist for some majors
 * only, so a reader must expect a missing entry.
 */
interface SampleSubject {
  /**
   * Must be unique among the subjects of all majors, because `majorOf` stops at the first match.
   * Its digits don't reliably tell the major: 203 belongs to major 20, and 215 to major 19.
   */
  id: number;
  name: string;
  /** Left out: it has both. */
  has?: 'course' | 'questions';
}

/**
 * The optional fields state exceptions: a major without them is open to everyone signed in and
 * lacks no feature.
 */
interface SampleMajor {
  /**
   * Unique across the colleges, since `findMajor` takes the first match. It is also the key of
   * `examDays` and `expiring`, so a changed id has to be changed there too.
   */
  id: number;
  name: string;
  /**
   * A subject listed under two majors would be found under the earlier one alone.
   */
  subjects: SampleSubject[];
  /** Who may practise without having bought anything. Left out: everyone who is signed in. */
  questionsFor?: 'vip';
  /** Features of the question bank that this major doesn't offer, by number. */
  without?: number[];
}

/**
 * Groups majors and nothing more: the lookups below return a major without saying which college it
 * came from.
 */
interface SampleCollege {
  /**
   * Numbered apart from the majors: 3 is a college here and, separately, a major of college 1.
   */
  id: number;
  name: string;
  majors: SampleMajor[];
}

/**
 * The ids don't follow the order, which runs 1, 4, 3, 2, 6, so a college can't be found by using
 * its id as an index. The numbers in `without` are the codes that open the tuples of `features`:
 * major 2 with 16 and 18 goes without `aiAtlas` and `sprintTask`.
 */
export const colleges: SampleCollege[] = [
  {
    id: 1,
    name: '会计学院',
    majors: [
      {
        id: 2,
        name: '会计初级',
        subjects: [
          { id: 21, name: '初级会计实务' },
          { id: 22, name: '经济法基础' },
        ],
        without: [16, 18],
      },
      {
        id: 3,
        name: '会计中级',
        subjects: [
          { id: 31, name: '中级会计实务' },
          { id: 32, name: '财务管理' },
          { id: 33, name: '经济法' },
        ],
      },
      {
        id: 4,
        name: '注册会计师',
        subjects: [
          { id: 41, name: '会计' },
          { id: 42, name: '审计' },
          { id: 43, name: '税法' },
          { id: 44, name: '财务成本管理' },
        ],
        questionsFor: 'vip',
      },
      {
        id: 14,
        name: '会计实训',
        subjects: [
          { id: 141, name: '出纳实务' },
          { id: 142, name: '全盘账务处理', has: 'course' },
        ],
        without: [4, 5, 6, 16, 17, 18],
      },
      {
        id: 20,
        name: '税务师',
        subjects: [
          { id: 20, name: '税法（一）' },
          { id: 202, name: '税法（二）' },
          { id: 203, name: '涉税服务实务' },
          { id: 204, name: '财务与会计' },
        ],
      },
    ],
  },
  {
    id: 4,
    name: '建工学院',
    majors: [
      {
        id: 9,
        name: '一级建造师',
        subjects: [
          { id: 91, name: '建设工程经济' },
          { id: 92, name: '建设工程项目管理' },
          { id: 93, name: '建设工程法规及相关知识' },
        ],
      },
      {
        id: 10,
        name: '二级建造师',
        subjects: [
          { id: 101, name: '建设工程施工管理' },
          { id: 102, name: '建筑工程管理与实务' },
        ],
      },
      {
        id: 15,
        name: '一级消防工程师',
        subjects: [
          { id: 151, name: '消防安全技术实务' },
          { id: 152, name: '消防安全案例分析' },
        ],
      },
    ],
  },
  {
    id: 3,
    name: '教师学院',
    majors: [
      {
        id: 11,
        name: '教师资格证（幼儿）',
        subjects: [
          { id: 111, name: '综合素质' },
          { id: 112, name: '保教知识与能力' },
        ],
      },
      {
        id: 12,
        name: '教师资格证（小学）',
        subjects: [
          { id: 121, name: '综合素质' },
          { id: 122, name: '教育教学知识与能力' },
        ],
      },
      {
        id: 13,
        name: '教师资格证（中学）',
        subjects: [
          { id: 131, name: '综合素质' },
          { id: 132, name: '教育知识与能力' },
        ],
      },
      {
        id: 18,
        name: '学科知识笔试',
        subjects: [
          { id: 181, name: '语文学科知识' },
          { id: 182, name: '数学学科知识' },
        ],
      },
      {
        id: 19,
        name: '教师资格面试',
        subjects: [
          { id: 215, name: '小学语文' },
          { id: 216, name: '初中数学' },
        ],
      },
    ],
  },
  {
    id: 2,
    name: '经济金融学院',
    majors: [
      {
        id: 5,
        name: '初级经济师',
        subjects: [
          { id: 51, name: '经济基础知识' },
          { id: 52, name: '人力资源管理' },
        ],
      },
      {
        id: 7,
        name: '银行从业资格',
        subjects: [
          { id: 71, name: '法律法规与综合能力' },
          { id: 72, name: '个人理财' },
        ],
      },
    ],
  },
  {
    id: 6,
    name: '计算机学院',
    majors: [{ id: 17, name: '计算机二级', subjects: [{ id: 171, name: 'MS Office高级应用' }] }],
  },
];

/**
 * Flattened once, when the module loads: a major pushed into a college later would be missing
 * here. The objects themselves are shared with `colleges`, so a change to one shows in both.
 */
const all = colleges.flatMap(({ majors }) => majors);

/**
 * Gives undefined for an unknown id. Don't pass a subject's id: 21 finds nothing here, while
 * `majorOf(21)` gives major 2. A mix-up can go unnoticed with 20, which is both a major and its
 * first subject.
 */
export const findMajor = (id: number) => all.find((major) => major.id === id);
/** The major to which a subject belongs. */
export const majorOf = (subject: number) => all.find(({ subjects }) => subjects.some(({ id }) => id === subject));

/**
 * The question bank's features: number, key, whether only a VIP may use it, and which offer those without the
 * right are shown.
 */
export const features: [code: number, key: string, vipOnly: boolean, offer: number][] = [
  [1, 'chapterExercise', false, 0],
  [4, 'pastExam', false, 1],
  [5, 'secretExam', true, 2],
  [6, 'selectedPapers', true, 1],
  [7, 'specialExercise', true, 1],
  [8, 'dailyPractice', false, 0],
  [9, 'myMistake', false, 0],
  [10, 'myCollection', false, 0],
  [11, 'similarQuestion', true, 1],
  [16, 'aiAtlas', true, 2],
  [17, 'task', false, 1],
  [18, 'sprintTask', true, 2],
  [19, 'chapterTest', false, 0],
  [20, 'myNotes', false, 0],
  [21, 'oftenErrorQuestion', false, 1],
];

/** The features of major 19, whose students practise trial lectures. */
export const interviewFeatures: typeof features = [
  [8, 'dailyPractice', false, 0],
  [30, 'structuredQuestion', false, 0],
  [31, 'trialDemo', false, 0],
  [32, 'sequentialExercise', false, 0],
  [33, 'Mese', true, 0],
  [34, 'myComments', false, 0],
];

/** Month and day of the yearly exam, by major. */
export const examDays: Record<number, [month: number, day: number]> = {
  2: [5, 17],
  3: [9, 6],
  4: [8, 23],
  9: [9, 13],
  10: [5, 31],
  20: [11, 15],
};

/** The courses of a major's students whose time is nearly over. */
export const expiring: Record<number, { course_name: string; sales_price: string }[]> = {
  14: [{ course_name: '会计实训班', sales_price: '880.00' }],
};
