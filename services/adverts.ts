import { adverRequest } from '../core/requests';
import type { Shape } from '../core/requests/shape';
import { post } from './build';
import type { DocumentCategory } from './gateway/articles';
import type { GoodsItem } from './gateway/shop';
import type { Count, Flag, Id, Outcome } from './records';

// `power_id` is 6 for a normal user, 7 for a VIP, 8 for a visitor; `client_id` 2 is iOS, 1 Android. Before any sign-in
// the message centre sends the device's id as `user_id`.

/** What a tap on an advert, a shortcut or a card does, as the servers say it. */
export interface AdvJumpItem {
  id?: Id;
  /** 1, or left out: nothing. */
  type?: Id | null;
  /** Where the jump leads; its form depends on the type. */
  value?: string | number | null;
  /** Type 2: the consultation group. */
  newValue?: Id | null;
  title?: string | null;
  /** Type 8. */
  corporate_id?: string | null;
  /** Type 4. */
  softids?: string;
}

export interface PictureAdvert extends AdvJumpItem {
  img: string;
}

/** One that its page opens over itself. */
export interface PopupAdvert extends PictureAdvert {
  /** Seconds until it shows. */
  delay_time?: Count | null;
  /** A coupon's: of the button that stays once the pop-up is closed. */
  fixed_img?: string;
}

/** The adverts of a page, by their places on it. Each page has some of these. */
export interface PageAdverts {
  /** The pictures that turn at its top. */
  swiper: PictureAdvert[];
  /** The shortcuts below them. */
  top_swiper: PictureAdvert[];
  /** Tiles among the page's own, and the place beside them, where the page has a picture for one without. */
  fix_swiper: PictureAdvert[];
  banner?: AdvJumpItem & { img?: string };
  /** Above an article, and among the details of a lesson. */
  top_img?: PictureAdvert;
  kcnotice?: PictureAdvert;
  /** The one that floats over the page; a live room's page draws it. */
  fixedimg?: PictureAdvert;
  zxbutton?: PictureAdvert;
  pop?: PopupAdvert;
  /** Beside a block's title, or at the foot of an advert's own article. */
  left_link?: PictureAdvert;
  right_link?: PictureAdvert;
  /** Notices that pass by, as texts. */
  kswiper: AdvJumpItem[];
  /** What the page draws by itself: customer service in its header, questions on a lesson, help to find a course. */
  right_service?: AdvJumpItem & { img?: string };
  notice?: AdvJumpItem;
  not_found_course?: AdvJumpItem;
}

export const noAdverts: PageAdverts = { swiper: [], top_swiper: [], fix_swiper: [], kswiper: [] };

const withPicture = { img: 'needed' } as const;
const withPlace = { type: 'needed' } as const;

export const pageAdverts: Shape<PageAdverts> = {
  swiper: [withPicture],
  top_swiper: [withPicture],
  fix_swiper: [withPicture],
  banner: {},
  top_img: withPicture,
  kcnotice: withPicture,
  fixedimg: withPicture,
  zxbutton: withPicture,
  pop: withPicture,
  left_link: withPicture,
  right_link: withPicture,
  kswiper: [{}],
  right_service: withPlace,
  notice: withPlace,
  not_found_course: withPlace,
};

/** What an advert slot holds, as JSON text. */
export const GetAdvertisement = post<'id'>(adverRequest, '/?service=App.Advertisement.GetAdvertisement').gives<{
  fomat_text: string;
}>({});
export const getAdvBysoft = post<string>(adverRequest, '/?service=App.Advertisement.GetAdvBysoft');
/** `pk_id` 1 home, 2 question bank, 5 mall, 6 learning centre. */
export const GetNewAdvShow = post<'user_id' | 'pk_id' | 'major_id' | 'power_id' | 'client_id'>(
  adverRequest,
  '/?service=NApp.Advmsg.GetNewAdvShow',
).gives<PageAdverts>(pageAdverts);

/** What goes with a lesson's video. */
export interface CourseOffers {
  goods?: { has_goods?: Flag; data: GoodsItem[] };
  /** Its documents. */
  categories?: { has_download?: Flag; data: DocumentCategory[] };
}

export const courseOffers: Shape<CourseOffers> = { goods: { data: [{}] }, categories: { data: [{}] } };

/** `is_open` is 0 for a lesson of a course, 1 for a public lesson, 2 for one of a special course. */
export const getNewCourse = post<'major_id' | 'course_id' | 'shift_id' | 'is_open' | 'client_id'>(
  adverRequest,
  '/?service=NApp.Advmsg.getNewCourse',
).gives<CourseOffers>(courseOffers);
/** A course's advert: the text of its button, and its jump. */
export interface CourseAdvert {
  has_adv: boolean;
  title: string;
  data?: AdvJumpItem;
}

export const getNewAdvTogether = post<'major_id' | 'soft_id' | 'client_id'>(
  adverRequest,
  '/?service=NApp.Advmsg.getNewAdvTogether',
).gives<CourseAdvert>({ data: {} });
export const AddStatisticsDetail = post<string>(adverRequest, '/?service=App.StatisticsDetail.addStatisticsDetail');
export const AddGroupStatistics = post<'goods_id' | 'user_id'>(
  adverRequest,
  '/?service=App.StatisticsDetail.addGroupStatistics',
).gives<{ id?: Id }>({});

// Feedback

/** What a student can complain about; an `id` of 0 stands for no choice. */
export interface FeedbackType {
  id: Id;
  name: string;
}

/** What a student wrote, with the school's reply. Pictures are joined by ",". */
export interface FeedbackItem {
  id: Id;
  /** The message that brings the reply. */
  msg_id: Id;
  content: string;
  type_name?: string | null;
  img: string;
  add_date: string;
  /** 0 in progress, 1 replied. */
  status: Count;
  /** 0 while the reply is unread. */
  is_read: Count;
  replyinfo?: string | null;
  res_img: string;
  reply_date?: string | null;
}

export interface Feedback {
  feed_back_list: FeedbackItem[];
  feed_type: FeedbackType[];
}

export const feedback: Shape<Feedback> = { feed_back_list: [{ img: '', res_img: '' }], feed_type: [{}] };

/** `img` joins the pictures' addresses by ","; `product` 1 is iOS, 2 Android. */
export const AddFeedback = post<'phone' | 'img' | 'content' | 'product' | 'type'>(
  adverRequest,
  '/?service=App.FeedBack.AddFeedback',
);
export const GetFeedbackByPhone = post<'phone'>(
  adverRequest,
  '/?service=App.FeedBack.GetFeedbackByPhoneNew',
).gives<Feedback>(feedback);

// Message centre

/** A kind of messages; 9 is the customer service. */
export interface MessageType {
  id: Id;
  name: string;
  desc?: string;
  img_url?: string;
  /** Of the list that it opens. */
  title: string;
  unreadNum?: Count;
}

export interface Message {
  id: Id;
  title: string;
  content?: string;
  start_time?: string;
  /** "personal_msg", or where it leads: 1 to 8. */
  link_type: Id;
  value?: string;
  /** The consultation group. */
  newValue?: Id | null;
  softids?: string;
  /** 0 or 1. */
  is_read: Count;
  /** The account that serves the student of a personal message. */
  service_id?: string;
  major_id?: Id;
}

export const GetMessageCenter = post<'user_id' | 'major_id' | 'power_id' | 'client_id'>(
  adverRequest,
  '/?service=NApp.Advmsg.AdvmsgTypeList',
).gives<MessageType[]>([{}]);
export const GetMessageList = post<'user_id' | 'major_id' | 'power_id' | 'client_id' | 'type_id' | 'page' | 'pageSize'>(
  adverRequest,
  '/?service=NApp.Advmsg.getAdvmsgListNew',
).gives<{ list: Message[]; total?: Count }>({ list: [{}] });
/** Code 0 done, 1 failed, 2 no messages, 3 none unread. */
export const GetOneClickRead = post<'user_id' | 'major_id' | 'power_id' | 'client_id' | 'type_id'>(
  adverRequest,
  '/?service=NApp.Advmsg.SetReadAll',
).gives<Outcome>({});
/** `type` "personal_msg" or "adv_msg"; code 0: marked read. */
export const GetOneMsgRead = post<'user_id' | 'msg_id' | 'type'>(
  adverRequest,
  '/?service=NApp.Advmsg.setReadStatusNew',
).gives<Outcome>({});
export interface UnreadCounts {
  allUnreadMsgCt?: Count;
  feedbackUnreadMsgCt?: Count;
}

export const GetUnReadNum = post<'user_id' | 'major_id' | 'power_id' | 'client_id'>(
  adverRequest,
  '/?service=NApp.Advmsg.unreadNewMsgNum',
).gives<UnreadCounts>({});
/** The code of the major's customer-service page. */
export const GetServiceLink = post<'major_id'>(adverRequest, '/?service=NApp.Advmsg.GetServiceLink').gives<{
  xn_url2: string;
}>({ xn_url2: '' });
/** Hands the messages of a device to the user who has signed in on it. */
export const UpdateByUserid = post<'userid' | 'deviceid'>(adverRequest, '/?service=NApp.Advmsg.UpdateByUserid');
