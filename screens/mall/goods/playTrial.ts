import { playVideo } from '../../../models/courseList/playVideo';
import type { GoodsDetail, TrialLesson } from '../../../services/goodsDetail';

/** Plays a trial lesson of goods. */
export function playTrial(lesson: TrialLesson, goods: GoodsDetail) {
  const { video_url: url, lesson_name: title } = lesson;
  playVideo(
    { url, title },
    {
      pageType: 'audition',
      goodsName: goods.name,
      goodsId: goods.id,
      lessonId: lesson.lesson_id,
      lessonName: title,
      subId: lesson.stage_subject_id,
      subName: lesson.stage_subject_name,
    },
  );
}
