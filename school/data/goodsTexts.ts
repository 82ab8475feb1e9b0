import type { GoodsPage } from './goodsTypes.ts';

type Texts = [title: string, content: string][];

/** What comes with the goods, by the names under which their page has it. */
export const services: Record<'feture' | 'gift' | 'rights', Texts> = {
  feture: [
    ['名师直播', '每周三次直播，错过可看回放，回放不限次数。'],
    ['课后作业', '每讲配十五道题，交卷即出解析。'],
    ['当天答疑', '每天 9:00—22:00 有老师在线，当天的问题当天回复。'],
    ['阶段测试', '每章学完测一次，薄弱考点自动汇总。'],
    ['班主任督学', '按学习计划提醒进度，落下的课帮您补上。'],
  ],
  gift: [
    ['电子讲义', '与课程同步更新，可下载打印。'],
    ['公式速记卡', '考前随身翻看。'],
  ],
  rights: [
    ['七天可退', '开课七天内不满意可申请退款。'],
    ['免费重学', '当年未通过，凭成绩单可申请重学一年。'],
    ['手机电脑通用', '学习进度自动同步。'],
  ],
};

/** Whom a student reaches who asks about the goods. */
export const contacts: Record<NonNullable<GoodsPage['contact']>, object> = {
  group: { type: 1, value: '30', value_new: '', corporate_id: '' },
  account: { type: 1, value: '30', value_new: 'kfc0000000000000003', corporate_id: 'ww0000000000000000' },
  page: { type: 2, value: '/pages/study-group', value_new: '', corporate_id: '' },
  program: { type: 3, value: 'gh_000000000000,0,pages/index/index', value_new: '', corporate_id: '' },
  service: { type: 4, value: 'kfc0000000000000003', value_new: '', corporate_id: 'ww0000000000000000' },
};

export const ownCoupon = {
  name: '新学员立减券',
  exprie_desc: '报名前有效，每人一张',
  discount_rel: '50.00',
  use_desc: '使用说明：联系课程顾问后，由顾问在下单前为您改价。不与其他优惠券同时使用。',
};

export const studyPlan = [
  '<h3>第一阶段：打基础（第 1—8 周）</h3><p>每周三讲，当天听课当天做题，周末用阶段测试收尾。</p>',
  '<h3>第二阶段：练题型（第 9—14 周）</h3><p>按题型专项练习，错题每周回滚一次。</p>',
  '<h3>第三阶段：冲刺（最后 3 周）</h3><p>每两天一套整卷，严格计时；考前三天只看讲义和错题。</p>',
].join('');

/** The lessons that can be tried, by stage and subject; the last one has no teacher. */
export const trialStages: {
  name: string;
  about: string;
  subjects: { id: number; name: string; lessons: number; trials: string[]; isWithoutTeacher?: true }[];
}[] = [
  {
    name: '基础精讲',
    about: '从零开始，把每个考点讲透',
    subjects: [
      {
        id: 31,
        name: '中级会计实务',
        lessons: 46,
        trials: ['存货的初始计量', '固定资产的折旧方法', '长期股权投资入门'],
      },
      { id: 32, name: '财务管理', lessons: 38, trials: ['货币时间价值', '本量利分析'] },
    ],
  },
  {
    name: '考前冲刺',
    about: '直击高频考点，稳住会做的分',
    subjects: [{ id: 33, name: '经济法', lessons: 12, trials: ['公司法十大考点'], isWithoutTeacher: true }],
  },
];

/** Who has just bought something: the last digits of the phone, the minutes since, and a picture if there is one. */
export const buyers: [digits: string, minutes: number, picture?: number][] = [
  ['2046', 1, 1],
  ['7713', 3],
  ['0958', 8, 3],
  ['6620', 15, 2],
  ['3391', 26, 4],
  ['8104', 41],
];
