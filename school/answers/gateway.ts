import type { Answers } from '../asked.ts';
import { announcements } from '../data/adverts.ts';
import { accountEnd } from './accountEnd.ts';
import { signInGateway } from './accounts.ts';
import { advertsOfPage } from './adverts.ts';
import { afterSales } from './afterSales.ts';
import { agreementAnswers } from './agreements.ts';
import { articlePages } from './articlePages.ts';
import { feed } from './articles.ts';
import { coupons } from './coupons.ts';
import { downloads } from './downloads.ts';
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
import { teacherAnswers } from './teacherPages.ts';
import { threadAnswers } from './threads.ts';

/** The gateway in front of several back ends. */
export const gateway: Answers = {
  ...signInGateway,
  ...accountEnd,
  ...home,
  ...feed,
  ...articlePages,
  ...downloads,
  ...teacherAnswers,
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
  ...threadAnswers,

  '/adv/?service=NApp.Advmsg.GetNewAdvShow': advertsOfPage,
  '/adv/?service=NApp.Advmsg.getGlobalAdv': (asked) => announcements[asked.number('major_id')] ?? [],
  '/adv/?service=NApp.Advmsg.saveGlobalAdvStatus': () => 1,
};
