import { advert } from './homeAdverts.ts';

const course = advert(661, 4, '602', '考前冲刺班', 'adverts/article-top');
const article = advert(662, 5, '9002_11', '三个月通关计划', 'adverts/article-plan');
const consult = advert(663, 2, '', '在线咨询', 'adverts/consult', { newValue: '29' });

/** Over an article's page: at its top, at its side, and a pop-up after so many seconds. */
export const articleAdverts: Record<number, object> = {
  9001: {
    top_img: course,
    fixedimg: consult,
    pop: advert(664, 5, '9002_11', '三个月通关计划', 'adverts/article-pop', { delay_time: 3 }),
  },
  9002: { top_img: course },
  9005: { top_img: article, fixedimg: advert(665, 9, '7', '名师风采', 'adverts/side-teachers') },
  /** The office forgot where the first leads. */
  9007: {
    top_img: { ...article, id: 667, value: '' },
    fixedimg: advert(666, 9, '3', '问老师', 'adverts/side-answers'),
  },
};

const claim = advert(701, 2, '', '领取讲义', 'adverts/link-claim', { newValue: '30' });
const more = advert(702, 14, '9004', '报名提醒', 'adverts/link-more');

/** The buttons at the foot of an advert's own article. */
export const advertLinks: Record<number, object> = {
  9003: { left_link: more, right_link: claim },
  9004: { right_link: claim },
};

/** Over a category of documents. */
export const documentAdverts: Record<number, object> = {
  31: { fixedimg: advert(671, 9, '3', '问老师', 'adverts/side-answers') },
  34: { fixedimg: advert(672, 4, '602', '考前冲刺班', 'adverts/side-course') },
};
