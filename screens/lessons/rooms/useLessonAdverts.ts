import { usePageAdverts } from '../../../components/adverts/usePageAdverts';
import type { PageAdverts } from '../../../services/adverts';
import type { Id } from '../../../services/records';

/** The pages that adverts are written for. */
const [lessons, publicLessons] = [6, 68];

/**
 * The adverts of a lesson's page: `notice` is its consultation, `kcnotice` the picture among the details of a video,
 * `fixedimg` that of a live room, whose page draws it. Public lessons have adverts of their own, by the lesson.
 */
export function useLessonAdverts(publicLesson?: Id): Partial<PageAdverts> {
  const place = publicLesson ? publicLessons : lessons;
  return usePageAdverts(place, publicLesson ? { infoId: publicLesson, relation_type: '3' } : {}).data ?? {};
}
