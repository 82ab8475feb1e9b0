import { adverRequest, answerRequest, systemRequest } from '../core/requests';
import type { Shape } from '../core/requests/shape';
import { get, post } from './build';
import type { Count, Id } from './records';

// `power_id` is 6 for a normal user, 7 for a VIP, 8 for a visitor; `client_id` 2 is iOS, 1 Android.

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

export const noAdverts: PageAdverts = { swiper: [], top_swiper: [], fix_swiper: [], kswiper: [] };

/** A course's advert: the text of its button, and its jump. */
export interface CourseAdvert {
  has_adv: boolean;
  title: string;
  data?: AdvJumpItem;
}

/** What an advert slot holds, as JSON text. */
export const GetAdvertisement = post<'id'>(adverRequest, '/?service=App.Advertisement.GetAdvertisement').gives<{
  fomat_text: string;
}>({});
/** `pk_id` 1 home, 2 question bank, 5 mall, 6 learning centre. */
export const GetNewAdvShow = post<'user_id' | 'pk_id' | 'major_id' | 'power_id' | 'client_id'>(
  adverRequest,
  '/?service=NApp.Advmsg.GetNewAdvShow',
).gives<PageAdverts>(pageAdverts);
/** The adverts of the page `pkId`; `infoId` is what the page shows, of the kind `relation_type`. */
export const getNewAdvShow = get(
  answerRequest,
  '/adv/?service=NApp.Advmsg.GetNewAdvShow&major_id={majorId}&power_id={powerId}&pk_id={pkId}&client_id={clientId}&user_id={userId}&info_id={infoId?}&relation_type={relation_type?}',
).gives<PageAdverts>(pageAdverts);
export const getNewAdvTogether = post<'major_id' | 'soft_id' | 'client_id'>(
  adverRequest,
  '/?service=NApp.Advmsg.getNewAdvTogether',
).gives<CourseAdvert>({ data: {} });
export const AddGroupStatistics = post<'goods_id' | 'user_id'>(
  adverRequest,
  '/?service=App.StatisticsDetail.addGroupStatistics',
).gives<{ id?: Id }>({});

/** An announcement, for every page. */
export interface GlobalAdvert extends AdvJumpItem {
  id: Id;
  title: string;
  /** From when on it may show, local time. */
  show_time: string;
  /** Fields joined by ","; 2 as the second asks for the view to be reported. */
  param?: string | null;
}

/** `userLoginTime` is in ms. */
export const getGlobalAdv = get(
  answerRequest,
  '/adv/?service=NApp.Advmsg.getGlobalAdv&major_id={majorId}&user_id={userId}&client_id={clientId}&power_id={powerId}&user_login_time={userLoginTime}',
).gives<GlobalAdvert[]>([{}]);
export const saveGlobalAdvStatus = get(
  answerRequest,
  '/adv/?service=NApp.Advmsg.saveGlobalAdvStatus&user_id={userId}&adv_id={advId}',
);
/** `source_type` is "visitor", "login_1" or "login_2"; any other means no pop-up. */
export const getIndexPop = get(
  systemRequest,
  '/app/newUserRun/getIndexPop?udid={udid}&major_id={majorId}&client={client}&user_id={userId}',
).gives<{
  index_pop?: { source_type: string; pop_image: string; link_url: string };
}>({ index_pop: { pop_image: 'needed', link_url: '' } });
export const getTestlibPop = get(
  systemRequest,
  '/app/newUserRun/getTestlibPop?major_id={majorId}&user_id={userId}',
).gives<{
  testlib_pop?: { action: string; desc: string };
}>({ testlib_pop: {} });
/** The code of the major's customer-service page. */
export const GetServiceLink = post<'major_id'>(adverRequest, '/?service=NApp.Advmsg.GetServiceLink').gives<{
  xn_url2: string;
}>({ xn_url2: '' });
