/*
 * Builds the descriptive part of a goods page: pictures, texts, appraisals, lecturers, trial
 * lessons, advert, sharing and contact. pageOf is the way in; it reads the optional settings in
 * goods.page and hands each to a small builder that turns it into the fields sent out. Whether
 * goods are a book decides which pictures appear, both in the gallery and in the introduction.
 * Prices and ownership play no part here.
 */
import { earlierAppraisals } from '../courses/appraisals.ts';
import { teacherOf } from '../courses/lessons.ts';
import { contacts, ownCoupon, services, studyPlan, trialStages } from '../data/goodsTexts.ts';
import type { Goods, GoodsPage } from '../data/goodsTypes.ts';
import { teachers } from '../data/teachers.ts';
import { lessonVideo, shortVideo } from '../questions.ts';
import { categoryOf, isBook } from './shelves.ts';

const picture = (name: string | number) => `/files/goods/${name}.png`;

/**
 * The trial video comes first, then the cover, then the inner pictures. A course with id 12, no
 * picture name and no trial lessons gets 12, lessons and service; a book gets its cover and pages.
 */
const images = (goods: Goods) => [
  ...(goods.page?.trialLessons ? [{ type: 'video', img: lessonVideo, videoPosterUrl: picture('video') }] : []),
  ...[goods.picture ?? goods.id, ...(isBook(goods) ? ['pages'] : ['lessons', 'service'])].map((name) => ({
    type: 'image',
    img: picture(name),
  })),
];

/** One has hidden his name, and one gave half a star. */
const appraisals = (count: number) =>
  earlierAppraisals()
    .slice(0, count)
    .map((appraisal, place) => ({
      ...appraisal,
      ...(place === 4 && { user_nicename: '' }),
      score: place === 2 ? 4.5 : appraisal.score,
      istop: place < 2 ? 1 : 0,
    }));

/** The last of several has no page of his own. */
const lecturers = (places: number[]) =>
  places.map((place, order) => {
    // Places count from one, hence the step back. A place beyond the list yields an entry with
    // undefined name and content instead of failing.
    const { id, nickname, content } = teachers[place - 1] ?? {};
    // The id is dropped from the fourth entry on, by order in the list and not by place. An odd
    // place gets both labels, an even one only the first.
    return {
      ...(order < 3 && { id }),
      teacher_name: nickname,
      label: ['注册会计师', '十年教龄'].slice(0, 1 + (place % 2)).map((lable_name) => ({ lable_name })),
      content,
      style_face_url: `/files/lecturers/${place}.png`,
    };
  });

/**
 * Built once on loading and shared by each page that shows it, so it must not be changed in place.
 * Subject 7's third lesson becomes 702; ids stay apart while a subject has at most 100 trials.
 */
const audition = trialStages.map(({ name, about, subjects }) => ({
  stage_name: name,
  stage_desc: about,
  stage_subject_set: subjects.map(({ id, name: subject, lessons, trials, isWithoutTeacher }) => ({
    stage_subject_id: id,
    stage_subject_name: subject,
    use_time: lessons,
    lesson_set: trials.map((lesson, place) => ({
      lesson_id: id * 100 + place,
      lesson_name: lesson,
      teacher_name: isWithoutTeacher ? '' : teacherOf(1 + place).teacher_name,
      video_url: place === 0 ? lessonVideo : shortVideo,
      stage_subject_id: id,
      stage_subject_name: subject,
    })),
  })),
}));

/**
 * Without a kind the result is undefined, which pageOf turns into an empty string.
 */
const advert = (kind: GoodsPage['advert']) =>
  kind && {
    id: 681,
    type: 4,
    value: '601',
    newValue: '',
    img_url: '/files/adverts/goods-advert.png',
    popup_status: kind === 'popup' ? 1 : 0,
  };

const introduction = (goods: Goods) =>
  [
    `<h3>${goods.name}</h3>`,
    `<p>${goods.about ?? '从考点到做题，跟着老师一步一步学。'}</p>`,
    ...(isBook(goods) ? ['pages'] : ['lessons', 'service']).map(
      (name) => `<p><img src="${picture(name)}" width="100%"></p>`,
    ),
    '<p>课程有效期内可反复学习，手机、平板、电脑进度同步。</p>',
  ].join('');

/**
 * Goods that name no services get all kinds, while an empty list gives none, since ?? replaces
 * only a missing list.
 */
const textsOf = (goods: Goods, kind: keyof typeof services) =>
  (goods.page?.services ?? Object.keys(services)).includes(kind)
    ? services[kind].map(([title, content]) => ({ title, content }))
    : [];

/** All that the page of goods says but what they cost and who has them. */
export const pageOf = (goods: Goods) => {
  // The empty default lets goods without page settings fall through to the fallbacks below.
  const { page = {} } = goods;
  return {
    desc: goods.about ?? '名师直播，配套题库与讲义，听练测一体，学完一章就掌握一章',
    category: { image: picture('category'), category_name: categoryOf(goods) },
    images: images(goods),
    feture: textsOf(goods, 'feture'),
    gift: textsOf(goods, 'gift'),
    rights: textsOf(goods, 'rights'),
    appraise: appraisals(page.appraisals ?? 0),
    teacher: lecturers(page.teachers ?? []),
    audition: page.trialLessons ? audition : [],
    detail: introduction(goods),
    test_plan: page.studyPlan ? studyPlan : '',
    has_coupon: !!page.coupon,
    coupon: page.coupon
      ? { ...ownCoupon, link: page.coupon === 'link' ? 'https://work.tarvel.invalid/ca/ca00000000000000' : '' }
      : null,
    adv: advert(page.advert) ?? '',
    share: {
      share_title: goods.name,
      share_desc: '我在 Tarvel网校发现一门好课，一起来学吧！',
      share_image: '/files/rn/app/course/lessonShare.png',
    },
    cs: contacts[page.contact ?? 'group'],
  };
};
