export interface CouponClass {
  id: number;
  title: string;
  about: string;
  /** 1 without a threshold, 2 from an amount on, 3 a share of the price. */
  type: 1 | 2 | 3;
  /** What it takes off, or at most takes off. */
  off: number;
  from?: number;
  rate?: number;
  /** From when it is claimed on: days, or seconds where its end is to be seen. */
  days?: number;
  seconds?: number;
  /** Or for everyone the same: from one day to another, told from today. */
  period?: [number, number];
  /** The only subjects that it is for. */
  skus?: number[];
  isGone?: true;
  /** Left out: for the goods of its promotion alone. */
  covers?: 'courses' | 'books';
  /** Its validity can't be read. */
  isUnclear?: true;
}

export interface Promotion {
  id: number;
  goods: number[];
  /** Offered in a picture so many seconds after the goods were opened. Left out: in a list. */
  popup?: { picture: string; after: number };
  /** The goods' page shows it to the newcomer alone, or only to who has claimed it elsewhere. */
  for?: 'newcomer' | 'owner';
  classes: CouponClass[];
}

/** Of those for the same goods the first one that the student may see is offered. */
export const promotions: Promotion[] = [
  {
    id: 7001,
    goods: [602],
    popup: { picture: 'coupon', after: 3 },
    for: 'newcomer',
    classes: [{ id: 70011, title: '新人优惠券', about: '会计中级考前冲刺班可用', type: 1, off: 200, days: 7 }],
  },
  {
    id: 7101,
    goods: [602],
    popup: { picture: 'coupon-50', after: 3 },
    for: 'owner',
    classes: [{ id: 71010, title: '直播间专享券', about: '会计中级考前冲刺班可用', type: 1, off: 50, days: 3 }],
  },
  {
    id: 7102,
    goods: [602],
    for: 'owner',
    classes: [
      { id: 71020, title: '直播间秒杀券', about: '会计中级考前冲刺班可用', type: 1, off: 100, days: 1, isGone: true },
    ],
  },
  {
    id: 7103,
    goods: [604],
    popup: { picture: 'coupon-30', after: 3 },
    for: 'owner',
    classes: [{ id: 71030, title: '直播间专享券', about: '财务管理公式速记营可用', type: 1, off: 30, days: 3 }],
  },
  {
    id: 7201,
    goods: [603],
    classes: [
      { id: 72011, title: '专项突破通用券', about: '专项突破课程可用', type: 1, off: 20, days: 7 },
      { id: 72012, title: '满减券', about: '单笔满199元可用', type: 2, off: 50, from: 199, period: [-5, 20] },
      { id: 72013, title: '折扣券', about: '专项突破课程可用', type: 3, off: 60, rate: 0.83, days: 15 },
      { id: 72014, title: '收入与所得税专用券', about: '仅限一个专题', type: 1, off: 30, days: 7, skus: [60323] },
      { id: 72015, title: '限量秒杀券', about: '专项突破课程可用', type: 1, off: 100, days: 1, isGone: true },
      { id: 72016, title: '开学季优惠券', about: '专项突破课程可用', type: 1, off: 40, period: [-30, -2] },
    ],
  },
  {
    id: 7202,
    goods: [604],
    popup: { picture: 'coupon-30', after: 3 },
    classes: [{ id: 72021, title: '公式速记营立减券', about: '财务管理公式速记营可用', type: 1, off: 30, days: 2 }],
  },
  {
    id: 7203,
    goods: [607],
    popup: { picture: 'coupon-30', after: 1 },
    classes: [{ id: 72031, title: '限时立减券', about: '经济法案例精讲课可用', type: 1, off: 30, seconds: 20 }],
  },
  {
    id: 7204,
    goods: [608],
    classes: [{ id: 72041, title: '突破班满减券', about: '单笔满300元可用', type: 2, off: 40, from: 300, days: 10 }],
  },
  {
    id: 7205,
    goods: [612],
    classes: [{ id: 72051, title: '拼团加码券', about: '初级会计冲刺拼团课可用', type: 1, off: 10, days: 5 }],
  },
  {
    id: 7206,
    goods: [699],
    popup: { picture: 'coupon-30', after: 1 },
    classes: [{ id: 72061, title: '优惠券', about: '', type: 1, off: 30, isUnclear: true }],
  },
  /** Over; those who claimed its coupons still have them. */
  {
    id: 7301,
    goods: [],
    classes: [
      { id: 73011, title: '老学员感恩券', about: '全部课程可用', covers: 'courses', type: 1, off: 100, days: 60 },
      {
        id: 73012,
        title: '图书满减券',
        about: '会计中级图书可用',
        covers: 'books',
        type: 2,
        off: 20,
        from: 99,
        days: 90,
      },
      {
        id: 73013,
        title: '打卡奖励券',
        about: '全部课程可用，最高抵扣80元',
        covers: 'courses',
        type: 3,
        off: 80,
        rate: 0.85,
        days: 60,
      },
      {
        id: 73014,
        title: '开学季优惠券',
        about: '全部课程可用',
        covers: 'courses',
        type: 2,
        off: 50,
        from: 500,
        period: [-40, -10],
      },
      { id: 73015, title: '周年庆优惠券', about: '活动已取消', type: 3, off: 30, rate: 0.9, days: 60 },
      {
        id: 73016,
        title: '长期有效券',
        about: '报名任意课程可用',
        covers: 'courses',
        type: 1,
        off: 5,
        isUnclear: true,
      },
      { id: 73017, title: '每月学习券', about: '全部课程可用', covers: 'courses', type: 1, off: 20, days: 30 },
    ],
  },
];

/** What the student has who came weeks ago: claimed so many days ago, and what became of some. */
export const earlierCoupons: [id: number, days: number, end?: 'used' | 'withdrawn'][] = [
  [73017, 3],
  [73012, 20],
  [73013, 5],
  [73016, 30],
  [73011, 25, 'used'],
  [73014, 15],
  [73015, 10, 'withdrawn'],
];
