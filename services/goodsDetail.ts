import type { Shape } from '../core/requests/shape';
import type { Count, Flag, Id } from './records';

/** What can be bought of goods: a subject of one of their types. */
export interface Sku {
  id: Id;
  /** The goods as which it is sold. */
  goods_id?: Id;
  name: string;
  price?: Count | null;
  /** What the buyer pays; 0: nothing. Where it is missing, nobody knows. */
  after_discount_price?: Count | null;
  /** Whether there is a campaign: 1 for a limited time, 2 for few places, 3 a discount, 4 for groups, 5 free for a team. */
  is_market?: Flag;
  market_type?: Count | null;
  end_date: string;
  /** Places offered and taken. */
  total?: Count | null;
  saled?: Count | null;
  /** How many friends a team needs, and has. */
  share_target_count?: Count | null;
  share_user_count?: Count | null;
  share_active_info: { image_icon: string }[];
  /** What the friends of a team get. */
  guide?: string;
  has_order?: Count;
  has_free_order?: Count;
  /** 2: to be bought; 1: bought; any other: bought in part. */
  sku_status?: Count;
}

export const sku: Shape<Sku> = { name: '', end_date: '', share_active_info: [{ image_icon: '' }] };

/** A type of goods. */
export interface SkuGroup {
  category_name?: string;
  /** 2: closed. */
  category_status?: Count;
  sku: Sku[];
}

export interface GoodsAppraisal {
  image_icon?: string;
  user_nicename?: string;
  create_time?: string;
  istop?: Count;
  score?: Count;
  content?: string;
  image_url: string[];
}

export interface Lecturer {
  id?: Id | null;
  teacher_name: string;
  label: { lable_name: string }[];
  content?: string;
  style_face_url?: string;
}

export interface TrialLesson {
  lesson_id: Id;
  lesson_name: string;
  teacher_name?: string;
  video_url: string;
  stage_subject_id: Id;
  stage_subject_name: string;
}

export interface TrialStage {
  stage_name: string;
  stage_desc?: string;
  stage_subject_set: {
    stage_subject_id: Id;
    stage_subject_name: string;
    /** The number of lessons. */
    use_time?: Count;
    lesson_set: TrialLesson[];
  }[];
}

export interface GoodsService {
  title: string;
  content: string;
}

/** A group of buyers that is still forming, or complete. */
export interface Groupon {
  /** 1: complete; 2: it has failed. */
  state?: Count;
  /** How many buyers it needs, and still lacks. */
  target?: Count | null;
  difference?: Count | null;
  /** Seconds: left, and taken. */
  difference_time?: Count;
  use_time?: Count;
  infos: { user_avater?: string | null }[];
  group_id?: Id;
  goods_id?: Id;
}

export const groupon: Shape<Groupon> = { infos: [{}] };

/** How to reach customer service, see `contactService`. */
export interface ServiceContact {
  type?: Count | null;
  value: string;
  value_new?: string | null;
  corporate_id?: string | null;
}

/** The coupon that belongs to the goods themselves. */
export interface OwnCoupon {
  name?: string;
  exprie_desc?: string;
  discount_rel?: Count;
  link?: string | null;
  use_desc?: string;
}

export interface GoodsAdvert {
  id?: Id;
  type?: Id | null;
  value?: string | number | null;
  newValue?: Id | null;
  corporate_id?: string | null;
  img_url?: string;
  /** It opens by itself. */
  popup_status?: Flag;
}

export interface GoodsImage {
  type: string;
  img: string;
  videoPosterUrl?: string;
}

export interface GoodsDetail {
  id: Id;
  name: string;
  desc?: string;
  category?: { image?: string; category_name: string };
  images: GoodsImage[];
  sku_group: SkuGroup[];
  /** The cheapest, with which the goods are advertised. */
  min_sku?: Sku;
  sku_count?: Count;
  /** 1 free, 2 partly paid by the buyer, 4 or 0 none, any other at one price. */
  express_type?: Count;
  need_express?: Flag;
  buy_count?: Count;
  feture: GoodsService[];
  gift: GoodsService[];
  rights: GoodsService[];
  appraise: GoodsAppraisal[];
  teacher: Lecturer[];
  audition: TrialStage[];
  /** HTML. */
  detail?: string | null;
  test_plan?: string | null;
  /** The user's open group. */
  activity?: Groupon;
  has_coupon?: Flag;
  coupon?: OwnCoupon;
  adv?: GoodsAdvert;
  major_id?: Id;
  share?: { share_title: string; share_desc: string; share_image: string };
  cs?: ServiceContact;
}

/** Somebody has just bought the goods. */
export interface PurchaseRecord {
  image_icon?: string | null;
  user_phone?: string;
  msg?: string;
}

/** What a student shares to gather a team. */
export interface TeamShare {
  is_zero_goods?: Flag;
  mini_share_image: string;
  share_title: string;
  share_user_id: Id;
  goods_id: Id;
}
