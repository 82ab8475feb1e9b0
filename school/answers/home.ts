import type { Answers } from '../asked.ts';
import { timesOf } from '../courses/clock.ts';
import { learningOf } from '../courses/learning.ts';
import { newcomer } from '../data/accounts.ts';
import { documentsOf } from '../data/documents.ts';
import { firstRun } from '../data/homeAdverts.ts';
import { specialCourses } from '../data/specialCourses.ts';

/** The user server's part of the home tab: the first-run pop-up comes once in each major. */
export const firstVisits: Answers = {
  '/app/newUserRun/getIndexPop': (asked) => {
    const { welcomed } = learningOf(asked, 'user_id');
    const major = asked.number('major_id');
    if (asked.account.user.id !== newcomer || welcomed.has(major)) return {};
    welcomed.add(major);
    return { index_pop: firstRun };
  },
};

/** The gateway's part of the home tab. */
export const home: Answers = {
  '/content/Api/getDownloadListNew': (asked) => documentsOf(asked.number('major_id')),
  '/course/app/specialCourse/getIndex': (asked) =>
    (specialCourses[asked.number('major_id')] ?? []).map(({ id, title, cover, last }) => ({
      id,
      special_title: title,
      cover_img: cover && `/files/covers/${cover}.png`,
      last_lesson: last ? timesOf(asked.school, last) : null,
    })),
};
