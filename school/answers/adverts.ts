import type { Answer, Answers, Asked } from '../asked.ts';
import { newcomer } from '../data/accounts.ts';
import { advertisements, pageAdverts } from '../data/adverts.ts';
import { advertLinks, articleAdverts, documentAdverts } from '../data/articleAdverts.ts';
import { coupon, courseAdverts, packageAdverts } from '../data/courseAdverts.ts';
import { homeAdverts, newcomersPop, plainHome } from '../data/homeAdverts.ts';
import { lessonAdverts, membersAdverts, publicLessonAdverts } from '../data/lessonAdverts.ts';
import { besideVideo } from './besideVideo.ts';

const home = (major: number, isNewcomer: boolean) => ({
  ...(homeAdverts[major] ?? plainHome),
  ...(isNewcomer && major === 3 && { pop: newcomersPop }),
});

/** The places whose adverts depend on who asks. */
const places: Record<number, (major: number, isNewcomer: boolean) => object> = {
  1: home,
  6: (major) => courseAdverts[major] ?? { kswiper: [], right_service: '', not_found_course: false },
  69: (major, isNewcomer) => (isNewcomer && major === 3 ? { pop: coupon } : {}),
};

/** Those beside lessons depend on the student's rights; others on the article, the documents or the public lesson. */
function ofWhatIsShown(asked: Asked, place: number) {
  if (place === 66) return articleAdverts[asked.number('info_id')];
  if (place === 67) return documentAdverts[asked.number('info_id')];
  if (place === 70) return advertLinks[asked.number('info_id')];
  if (place === 68) return publicLessonAdverts[asked.number('info_id')];
  const major = Number(asked.optional('major_id'));
  return place === 6 && { ...lessonAdverts[major], ...(asked.optional('power_id') === '7' && membersAdverts[major]) };
}

export const advertsOfPage: Answer = (asked) => {
  const place = asked.number('pk_id');
  const isNewcomer = Number(asked.optional('user_id')) === newcomer;
  const data = places[place]?.(Number(asked.optional('major_id')), isNewcomer) ?? pageAdverts[place];
  return { ...data, ...ofWhatIsShown(asked, place) };
};

function packageAdvert(asked: Asked) {
  const data = packageAdverts[asked.number('soft_id')];
  return data ? { has_adv: true, title: data.title, data } : { has_adv: false };
}

export const adverts: Answers = {
  '/?service=NApp.Advmsg.GetNewAdvShow': advertsOfPage,
  '/?service=NApp.Advmsg.getNewAdvTogether': packageAdvert,
  '/?service=App.Advertisement.GetAdvertisement': (asked) => ({
    fomat_text: JSON.stringify(advertisements[asked.number('id')] ?? {}),
  }),
  '/?service=NApp.Advmsg.getNewCourse': besideVideo,
};
