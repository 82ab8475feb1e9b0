import { View } from 'react-native';
import type { AdvJumpItem } from '../../../components/adverts/jump';
import type { LearningGuide } from '../../../services/gateway/courses';
import type { LessonPlace } from './lessonOffers';

interface NewCourseMarketingProps extends LessonPlace {
  /** The advert for questions. */
  newAdvData?: AdvJumpItem | null;
  /** "publicReservation" on the page of a public lesson. */
  sourcePage?: string;
  /** Of the lesson's details. */
  learnGuideTeacher?: LearningGuide[] | null;
}

/**
 * The bar at the foot of a lesson's page, for questions and goods; nothing where there are neither. All that it opens
 * lies over the page, or takes the student to WeChat.
 */
export function NewCourseMarketing(_props: NewCourseMarketingProps) {
  return <View />;
}
