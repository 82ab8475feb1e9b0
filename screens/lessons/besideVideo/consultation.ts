import { clickAdvData } from '../../../components/adverts/jump';
import { newRoutePushMiniProgram } from '../../../components/customerService';
import { getState } from '../../../core/store';
import { sameId } from '../../../models/ids';
import type { AdvJumpItem } from '../../../services/adverts';
import type { LearningGuide } from '../../../services/lessons';

/** The mini program of the major's learning guide; those of major 2 serve the majors without one. */
export function guideLink(guides: readonly LearningGuide[] = []) {
  const { majorId } = getState().app.currentMajor;
  const guide =
    guides.find(({ major_id }) => sameId(major_id, majorId)) ?? guides.find(({ major_id }) => sameId(major_id, 2));
  return guide?.mini_link;
}

/** How analytics calls a lesson's page. */
const pageOf = (sourcePage?: string) => (sourcePage === 'publicReservation' ? 'publicCourseView' : 'liveCourseView');

interface Consultation {
  advert?: AdvJumpItem | null;
  guides?: readonly LearningGuide[];
  sourcePage?: string;
  /** The advert leads to the questions to the teachers, which the user may use or not. */
  answers: (isAllowed: boolean) => void;
}

/** Opens what answers a student's questions beside a lesson: the advert's place, or else the learning guide. */
export function consult({ advert, guides, sourcePage, answers }: Consultation) {
  const link = guideLink(guides);
  if (advert) clickAdvData(advert, pageOf(sourcePage), answers);
  else if (link) void newRoutePushMiniProgram(link.split(','));
}
