import type { PublicLesson } from '../../../../components/live/publicLesson';
import type { LearningGuide, LessonDetail } from '../../../../services/gateway/courses';
import type { GoodsItem } from '../../../../services/gateway/shop';

/** A public lesson as its own page shows it. */
export interface WholeLesson extends PublicLesson {
  /** The page's title. */
  name?: string;
  teacherInfo?: LessonDetail['teacher'];
  video_coverss?: string | null;
  /** As HTML. */
  course_desc?: string | null;
  goods?: GoodsItem[] | null;
  learn_guide_teacher_all?: LearningGuide[] | null;
  share_image?: string | null;
}
