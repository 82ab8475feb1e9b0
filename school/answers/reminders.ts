/*
 * Adds a stage's id to the set that learningOf finds, or takes it out. Both routes call stageAsked
 * before the set changes, so an unknown stage, or one without reminders, is refused and leaves it
 * as it was.
 */
import { type Answers, type Asked, Refusal } from '../asked.ts';
import { learningOf } from '../courses/learning.ts';
import { courses } from '../data/courses.ts';

function stageAsked(asked: Asked) {
  const stages = courses.flatMap(({ shifts }) => shifts.flatMap((shift) => shift.stages));
  const stage = stages.find(({ id, reminders }) => id === asked.number('stage_id') && reminders);
  if (!stage) throw new Refusal('这个阶段没有直播提醒');
  return stage;
}

/** Being reminded of the live lessons of a stage. */
export const reminders: Answers = {
  '/course/app/stageSubscribe/subscribe': (asked) => {
    const stage = stageAsked(asked);
    learningOf(asked, 'id').stages.add(stage.id);
    // Only reminders of the kind 'code' come with a picture; other kinds get an empty object.
    return stage.reminders === 'code' ? { qr_url: '/files/adverts/code.png' } : {};
  },
  '/course/app/stageSubscribe/unsubscribe': (asked) => {
    learningOf(asked, 'id').stages.delete(stageAsked(asked).id);
    return {};
  },
};
