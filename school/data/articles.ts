/**
 * Holds the sample articles together with the accounts and categories they point to by number. An
 * article joins the common fields with one of four bodies, and `type` tells which body it has, so
 * check it before reading pictures, a cover or options. Its age is kept in hours instead of a
 * date. The main list runs from the smallest age to the greatest, and a new article has to go in
 * at its place; the articles for adverts stand in a list of their own.
 */
export const accounts: Record<number, string> = { 11: 'Tarvel备考', 12: '会计陈老师', 13: '学员说' };

/**
 * No article in the main list has cid 0: they carry 7, 12, 20 or 31. Comparing cids alone would
 * therefore leave the first category empty, and in the second list it would match both advert
 * articles.
 */
export const categories = [
  { cid: 0, name: '推荐' },
  { cid: 7, name: '备考指南' },
  { cid: 12, name: '考试动态' },
  { cid: 20, name: '学习方法' },
  { cid: 31, name: '学员故事' },
  { cid: 45, name: '政策解读' },
];

interface Common {
  /**
   * Unique across both lists, because the texts, labels, adverts and comment counts are keyed by
   * this number alone.
   */
  id: number;
  /** The category; nothing stands in 45 yet. */
  cid: number;
  /**
   * A key of `accounts`. Some adverts repeat it behind the article's id, as '9002_11' does for
   * article 9002 of account 11, so changing it here means changing them too.
   */
  account: number;
  /** Hours since it was published. */
  hours: number;
  /**
   * A plain number, not yet shortened for display; the samples include 9999 and 10000, on both
   * sides of the step to five digits.
   */
  views: number;
  /**
   * Zero is a real value: both advert articles have it.
   */
  likes: number;
  /** Only for this major. Left out: for all that have articles. */
  major?: number;
  /**
   * Optional here, but a body of type 3 demands it, and the intersection of the two makes it
   * required there. None of the samples of the other types has one, so code that shows a title
   * needs another way for them.
   */
  title?: string;
  /**
   * Every article has this, whatever its type. In a poll it is the question; for 9001, 9002, 9003
   * and 9010 a longer rich text exists besides, under the same id.
   */
  text: string;
}

/** What an article is: 1 pictures, 3 a text with a small picture, 4 a video, 5 a poll. */
type Body =
  | { type: 1; pictures: string[] }
  | { type: 3; picture: string; title: string }
  | { type: 4; cover: string }
  | { type: 5; options: [text: string, votes: number][] };

/**
 * The union survives the intersection, so a check of `type` narrows the whole article. A list of
 * pictures may be empty, as in 9015; don't count on a first one.
 */
export type SampleArticle = Common & Body;

/**
 * `photo('plan')` gives '/files/articles/plan.png', and several articles may share one picture. It
 * has to stand above both lists, which call it while the module loads.
 */
const photo = (name: string) => `/files/articles/${name}.png`;

/** The newest first. */
export const articles: SampleArticle[] = [
  {
    id: 9001,
    cid: 12,
    account: 11,
    hours: 2,
    views: 23860,
    likes: 312,
    type: 3,
    title: '今年考试报名时间公布，这几步别漏掉',
    text: '报名分为注册、核对信息、上传照片和缴费四步。照片要求白底、免冠，缴费成功才算报名完成，请在截止日前再登录核对一次。',
    picture: photo('calendar'),
  },
  {
    id: 9005,
    cid: 7,
    account: 12,
    hours: 6,
    views: 4210,
    likes: 99,
    major: 3,
    type: 1,
    text: '实务前三章的思维导图整理好了。先看框架，再补细节：存货看计量，固定资产看折旧，长投看转换。点开大图就能保存，打印出来贴在书桌前，每天过一遍，比反复翻教材省时间。做题时遇到不会的，回到导图上找它属于哪一支，再去翻对应的讲义。',
    pictures: [photo('map-1'), photo('map-2'), photo('map-3'), photo('map-4')],
  },
  {
    id: 9006,
    cid: 20,
    account: 11,
    hours: 9,
    views: 9999,
    likes: 100,
    type: 5,
    text: '您每天什么时候学习效率最高？',
    options: [
      ['清晨，头脑最清楚', 286],
      ['午休，见缝插针', 97],
      ['下班后到睡前', 512],
    ],
  },
  {
    id: 9007,
    cid: 7,
    account: 12,
    hours: 20,
    views: 10000,
    likes: 87,
    type: 4,
    text: '三分钟讲清楚：权责发生制和收付实现制到底差在哪里？',
    cover: photo('video-1'),
  },
  {
    id: 9002,
    cid: 7,
    account: 11,
    hours: 27,
    views: 15320,
    likes: 641,
    type: 3,
    title: '三个月通关计划：上班族每天一小时怎么分配',
    text: '第一个月打基础，按章节听课做题；第二个月抓重点，专攻错题；第三个月做整套卷，练速度，查漏洞。',
    picture: photo('plan'),
  },
  {
    id: 9008,
    cid: 31,
    account: 13,
    hours: 30,
    views: 762,
    likes: 45,
    type: 1,
    text: '带娃两年，今年终于拿到证书。最想说的一句话是：别等有空了再学，碎片时间加起来比想象的多。',
    pictures: [photo('desk')],
  },
  {
    id: 9009,
    cid: 20,
    account: 11,
    hours: 50,
    views: 3390,
    likes: 58,
    type: 5,
    text: '备考路上最难的是哪一关？',
    options: [
      ['坚持不下来', 733],
      ['听得懂，做不对', 894],
      ['记了又忘', 655],
      ['没有整块时间', 421],
      ['不知道重点在哪', 268],
    ],
  },
  {
    id: 9010,
    cid: 12,
    account: 11,
    hours: 54,
    views: 5120,
    likes: 33,
    major: 3,
    type: 3,
    title: '中级考试大纲变化一览',
    text: '今年大纲整体平稳，收入和政府补助两章调整较多，已经学过的同学只需补看新增的例题。',
    picture: photo('outline'),
  },
  {
    id: 9011,
    cid: 20,
    account: 12,
    hours: 75,
    views: 2874,
    likes: 61,
    type: 3,
    title: '错题本不是抄题本',
    text: '只写三样：错在哪一步、正确的思路、下次怎么提醒自己。每周重做一遍，做对三次就划掉。',
    picture: photo('notebook'),
  },
  {
    id: 9012,
    cid: 31,
    account: 13,
    hours: 98,
    views: 1205,
    likes: 72,
    type: 4,
    text: '四十岁考下第一本证书，她是怎么做到的？听听学员李姐的一天。',
    cover: photo('video-2'),
  },
  {
    id: 9013,
    cid: 7,
    account: 12,
    hours: 110,
    views: 1986,
    likes: 40,
    major: 3,
    type: 1,
    text: '财务管理常用公式，考前每天默写一遍。',
    pictures: [photo('map-2'), photo('map-3')],
  },
  {
    id: 9014,
    cid: 12,
    account: 11,
    hours: 130,
    views: 8450,
    likes: 24,
    type: 3,
    title: '准考证打印前，先检查这三项',
    text: '姓名、证件号和考点地址。信息有误请尽快联系当地考试管理机构更正，考试当天无法修改。',
    picture: photo('ticket'),
  },
  {
    id: 9015,
    cid: 20,
    account: 11,
    hours: 150,
    views: 640,
    likes: 18,
    type: 1,
    text: '今天的打卡主题：把昨天的错题讲给家人听。能讲明白，才算真的会了。',
    pictures: [],
  },
  {
    id: 9016,
    cid: 7,
    account: 12,
    hours: 190,
    views: 3021,
    likes: 77,
    type: 3,
    title: '机考界面长什么样？提前熟悉不慌张',
    text: '左侧是题号，右上角是倒计时，公式用工具栏输入。考前至少完整模拟两次，把操作练成习惯。',
    picture: photo('screen'),
  },
  {
    id: 9017,
    cid: 31,
    account: 13,
    hours: 230,
    views: 1540,
    likes: 66,
    type: 3,
    title: '从连续两年差三分，到一次过两科',
    text: '我的改变只有一个：不再只听课，每听完一讲就做完当讲的作业，不懂的当天问老师。',
    picture: photo('desk'),
  },
  {
    id: 9018,
    cid: 20,
    account: 12,
    hours: 260,
    views: 912,
    likes: 29,
    type: 4,
    text: '多选题怎么选更稳？先排除，再验证，拿不准的宁可少选。',
    cover: photo('video-1'),
  },
  {
    id: 9019,
    cid: 12,
    account: 11,
    hours: 300,
    views: 4470,
    likes: 12,
    type: 3,
    title: '成绩公布后，合格证怎么领',
    text: '一般在成绩公布两到三个月后开始领取，部分地区支持邮寄，电子证书可以在官网下载。',
    picture: photo('certificate'),
  },
  {
    id: 9020,
    cid: 7,
    account: 11,
    hours: 340,
    views: 2208,
    likes: 51,
    type: 1,
    text: '新学员看这里：第一周只做三件事。选好科目，定好每天的时间，听完第一章。',
    pictures: [photo('plan'), photo('calendar'), photo('notebook')],
  },
];

/** Articles that only adverts lead to. */
export const advertArticles: SampleArticle[] = [
  {
    id: 9003,
    cid: 0,
    account: 11,
    hours: 40,
    views: 3260,
    likes: 0,
    type: 3,
    title: '学员福利：配套讲义免费领',
    text: '凡在读学员，均可免费领取本季配套讲义一份。联系在线客服，报上手机号码即可。',
    picture: photo('plan'),
  },
  {
    id: 9004,
    cid: 0,
    account: 11,
    hours: 12,
    views: 980,
    likes: 0,
    type: 3,
    title: '税务师报名提醒',
    text: '报名通常在五月开始，持续两个月左右。提前准备好学历证明和电子照片。',
    picture: photo('calendar'),
  },
];
