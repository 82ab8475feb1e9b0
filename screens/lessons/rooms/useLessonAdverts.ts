import { type AdvJumpItem, pictureAdvert } from '../../../components/adverts/jump';
import { useLoaded } from '../../../components/loading/useLoaded';
import { filterDicisEmpty } from '../../../core/checks';
import { useSelector } from '../../../core/store';
import { clientId } from '../../../models/app/clientId';
import { newUserRights, powerId } from '../../../models/app/rights';
import { getNewAdvShow } from '../../../services/gateway/adverts';
import type { Id } from '../../../services/records';

/** The pages that adverts are written for. */
const [lessons, publicLessons] = [6, 68];

/**
 * The adverts of a lesson's page: `notice` is its consultation, `kcnotice` the picture among the details of a video,
 * `fixedimg` that of a live room. Public lessons have adverts of their own, by the lesson.
 */
export function useLessonAdverts(publicLesson?: Id) {
  const majorId = useSelector(({ app }) => app.currentMajor.majorId);
  const userId = useSelector(({ app }) => app.user.id);
  const power = useSelector(({ app }) => powerId(newUserRights(app)));
  const { data } = useLoaded(() => {
    const place = publicLesson ? { pkId: publicLessons, infoId: publicLesson, relation_type: '3' } : { pkId: lessons };
    return getNewAdvShow({ userId, majorId, powerId: power, clientId: clientId(), ...place });
  }, [userId, majorId, power, publicLesson]);
  // Where there is none, the school writes null, an empty text or an empty list.
  const notice = data?.notice as AdvJumpItem | null | undefined;
  return {
    notice: filterDicisEmpty(notice) ? (notice as AdvJumpItem) : null,
    kcnotice: pictureAdvert(data?.kcnotice),
    fixedimg: pictureAdvert(data?.fixedimg),
  };
}
