import { pictureAdvert } from '../../../components/adverts/jump';
import { usePageAdverts } from '../../../components/adverts/usePageAdverts';
import { filterDicisEmpty } from '../../../core/checks';
import type { AdvJumpItem } from '../../../services/adverts';
import type { Id } from '../../../services/records';

/** The pages that adverts are written for. */
const [lessons, publicLessons] = [6, 68];

/** Where there is none, the school writes null, an empty text or an empty list. */
const whole = (advert: unknown) => (filterDicisEmpty(advert as AdvJumpItem | null) ? (advert as AdvJumpItem) : null);

/**
 * The adverts of a lesson's page: `notice` is its consultation, `kcnotice` the picture among the details of a video,
 * `fixedimg` that of a live room, whose page draws it. Public lessons have adverts of their own, by the lesson.
 */
export function useLessonAdverts(publicLesson?: Id) {
  const place = publicLesson ? publicLessons : lessons;
  const { data } = usePageAdverts(place, publicLesson ? { infoId: publicLesson, relation_type: '3' } : {});
  return {
    notice: whole(data?.notice),
    kcnotice: pictureAdvert(data?.kcnotice),
    fixedimg: whole(data?.fixedimg),
  };
}
