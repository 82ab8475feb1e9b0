export type Amount = string | number;

export interface Campaign {
  /** 1 for a limited time, 2 for few places, 3 a discount, 4 for groups, 5 free for who gathers friends. */
  type: 1 | 2 | 3 | 4 | 5;
  /** In so many days, at midnight. */
  ends?: number;
  /** Offered, and taken. */
  places?: [number, number];
  /** How many make a group or a team. */
  friends?: number;
}

export interface Subject {
  name: string;
  price: Amount;
  /** Left out: the same as the price. */
  pays?: Amount;
  campaign?: Campaign;
}

export interface GoodsType {
  name: string;
  subjects: Subject[];
  /** It can't be bought any more. */
  isClosed?: true;
}

/** What the goods' page has besides its price. */
export interface GoodsPage {
  /** How many learners' appraisals. */
  appraisals?: number;
  /** By their place among the teachers. */
  teachers?: number[];
  trialLessons?: true;
  studyPlan?: true;
  /** Left out: all three. */
  services?: ('feture' | 'gift' | 'rights')[];
  contact?: 'group' | 'account' | 'page' | 'program' | 'service';
  /** Opens by itself, or stays at the foot of the page. */
  advert?: 'popup' | 'strip';
  /** A coupon of its own: with a link, or for who asks the customer service. */
  coupon?: 'link' | 'service';
  /** Nobody has bought it lately. */
  isQuiet?: true;
}

export interface Goods {
  id: number;
  major: number;
  /** The course that it opens. */
  soft: number;
  name: string;
  about?: string;
  /** Of the goods whose pictures it shows, in place of its own. */
  picture?: string;
  types: GoodsType[];
  /** What is sent costs 1 nothing, 2 something in some provinces, 3 the same everywhere. Left out: nothing is sent. */
  parcel?: 1 | 2 | 3;
  /** In the last 24 hours. */
  sold?: number;
  /** Without any buyers yet. */
  isNew?: true;
  page?: GoodsPage;
  /** Fields that its office forgot. */
  without?: string[];
}

/** Goods of one type and subject. */
export const single = (price: Amount, more: Partial<Subject> = {}): GoodsType[] => [
  { name: '标准班', subjects: [{ name: '全部课程', price, ...more }] },
];
