/*
 * Lists what students say of a course and takes new evaluations. Each one is pushed onto its
 * writer's own learning record, and the list gathers them from all records of the school, so a new
 * evaluation appears at the next request. Both directions pass through courseAsked, which refuses
 * unknown courses.
 */
import { type Answers, type Asked, Refusal } from '../asked.ts';
import { earlierAppraisals } from '../courses/appraisals.ts';
import { learningOf } from '../courses/learning.ts';
import { courses } from '../data/courses.ts';
import { holdsContacts } from '../messages/checks.ts';
import { findAccount } from '../school.ts';
import { timeText } from '../times.ts';

/**
 * The one course whose list also gets the earlier appraisals.
 */
const evaluated = 5100;

function courseAsked(asked: Asked) {
  const course = courses.find(({ id }) => id === asked.number('course_id'));
  if (!course) throw new Refusal('没有这门课程');
  return course.id;
}

/** What students wrote since the school opened, the newest first. */
const written = ({ school }: Asked, course: number) =>
  [...school.learning]
    .flatMap(([id, { evaluations }]) => evaluations.map((evaluation) => ({ ...evaluation, id })))
    .filter((evaluation) => evaluation.course === course)
    .sort((one, other) => other.time - one.time)
    .map(({ id, score, text, pictures, time }) => {
      // The writer is looked up at listing time, so a changed name or picture shows on old
      // evaluations too. If no account is found, the text is still listed without them.
      const user = findAccount(school, id)?.user;
      return {
        user_nicename: user?.user_nicename,
        image_icon: user?.image_icon,
        score,
        create_time: timeText(time),
        content: text,
        image_url: pictures,
      };
    });

/** The course server's part: what students say of a course. */
export const evaluations: Answers = {
  '/app/courseAppraise/getListNew': (asked) => {
    const course = courseAsked(asked);
    // The earlier appraisals are appended after sorting, so they stand below what students wrote,
    // whatever their dates.
    const appraise_list = [...written(asked, course), ...(course === evaluated ? earlierAppraisals() : [])];
    return { appraise_list, appraise_count: appraise_list.length };
  },
};

/** The gateway's part: a student writes one. */
export const evaluating: Answers = {
  '/course/app/courseAppraise/add': (asked) => {
    const text = asked.text('content');
    if (holdsContacts(text)) throw new Refusal('评价中含有联系方式，请修改后再提交');
    // The fields are worked out before the push, so an unknown course stores nothing. Empty pieces
    // of the picture list are dropped: 'a,,b' gives two pictures.
    learningOf(asked, 'id').evaluations.push({
      course: courseAsked(asked),
      score: asked.number('score'),
      text,
      pictures: asked.optional('image_url').split(',').filter(Boolean),
      time: Date.now(),
    });
    return 1;
  },
};
