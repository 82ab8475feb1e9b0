import { type Answers, type Asked, Refusal } from '../asked.ts';
import { announcements } from '../data/adverts.ts';
import { threads } from '../data/threads.ts';
import { accountEnd } from './accountEnd.ts';
import { signInGateway } from './accounts.ts';
import { advertsOfPage } from './adverts.ts';
import { afterSales } from './afterSales.ts';
import { agreementAnswers } from './agreements.ts';
import { feed } from './articles.ts';
import { coupons } from './coupons.ts';
import { evaluating } from './evaluations.ts';
import { exitPaperAnswers } from './exitPapers.ts';
import { goodsAppraising } from './goodsAppraisals.ts';
import { home } from './home.ts';
import { lessonPage } from './lessonPages.ts';
import { liveForecast } from './liveForecast.ts';
import { mall } from './mall.ts';
import { orders } from './orders.ts';
import { parcels } from './parcels.ts';
import { publicCourses } from './publicLessons.ts';
import { reminders } from './reminders.ts';
import { specialCourseAnswers } from './specialCourses.ts';

/** A thread as the user sees it, with the user's own like and star counted. */
function threadFor(asked: Asked, thread: (typeof threads)[number]) {
  const mark = (kind: string) => asked.school.marks.has(`${kind} ${asked.account.user.id} ${thread.id}`);
  return {
    ...thread,
    user_id: 0,
    answer_images: '',
    likes: mark('likes') ? '1' : '0',
    likes_count: thread.likes_count + (mark('likes') ? 1 : 0),
    collect: mark('collect') ? '1' : '0',
    collect_count: thread.collect_count + (mark('collect') ? 1 : 0),
  };
}

const setMark = (kind: 'likes' | 'collect') => (asked: Asked) => {
  const thread = threads.find(({ id }) => id === asked.number('qa_id'));
  if (!thread) throw new Refusal('没有这条答疑');
  const mark = `${kind} ${asked.account.user.id} ${thread.id}`;
  if (asked.number(kind) === 1) asked.school.marks.add(mark);
  else asked.school.marks.delete(mark);
  return 1;
};

/** The gateway in front of several back ends. */
export const gateway: Answers = {
  ...signInGateway,
  ...accountEnd,
  ...home,
  ...feed,
  ...publicCourses,
  ...reminders,
  ...evaluating,
  ...agreementAnswers,
  ...coupons,
  ...mall,
  ...goodsAppraising,
  ...orders,
  ...parcels,
  ...afterSales,
  ...lessonPage,
  ...exitPaperAnswers,
  ...liveForecast,
  ...specialCourseAnswers,

  '/answer/getRecommendAnswer': (asked) =>
    threads
      .filter(({ question }) => question === asked.number('question_id'))
      .map((thread) => threadFor(asked, thread)),
  '/answer/likesAnswer': setMark('likes'),
  '/answer/collectAnswer': setMark('collect'),
  '/answer/getUserUnreadStatus': () => 0,

  '/adv/?service=NApp.Advmsg.GetNewAdvShow': advertsOfPage,
  '/adv/?service=NApp.Advmsg.getGlobalAdv': (asked) => announcements[asked.number('major_id')] ?? [],
  '/adv/?service=NApp.Advmsg.saveGlobalAdvStatus': () => 1,
};
