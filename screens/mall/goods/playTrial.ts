import { push } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import type { GoodsDetail, TrialLesson } from '../../../services/goodsDetail';

/** Plays a trial lesson of goods. */
export function playTrial(lesson: TrialLesson, goods: GoodsDetail) {
  const { video_url: url, lesson_name: title } = lesson;
  dispatch({ type: 'courseList/updateState', payload: { currentObj: { url, title } } });
  dispatch(
    push('Player', {
      pageType: 'audition',
      videoPath: url,
      videoName: title,
      goodsName: goods.name,
      goodsId: goods.id,
      lessonId: lesson.lesson_id,
      lessonName: title,
      subId: lesson.stage_subject_id,
      subName: lesson.stage_subject_name,
    }),
  );
}
