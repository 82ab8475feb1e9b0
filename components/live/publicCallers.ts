import { rnSensorsAnalytics } from '../../core/analytics';
import type { RouteParams } from '../../core/navigation';
import { getState } from '../../core/store';
import { sameId } from '../../models/ids';
import type { ForecastLesson, PublicLesson } from '../../services/publicLessons';
import type { Id } from '../../services/records';
import type { LivePart } from './liveTime';

/** What opens public lessons, and what the live cloud, the live room and the player learn from it besides the lesson. */
export type PublicCaller<Lesson extends PublicLesson = PublicLesson> = (lesson: Lesson) => {
  /** The lesson's room in the live cloud. */
  classroom?: Id | null;
  /** For rooms of the new live service. */
  query: Record<string, Id | null | undefined>;
  /** The room's address, where it is made in another way. */
  address?: (liveUrl: string) => string;
  room: Partial<RouteParams['LiveWebview']>;
  player: Pick<RouteParams['NewPlayer'], 'pageType' | 'sourcePage' | 'courseId' | 'publicClass'>;
  /** Counts that the room was opened. */
  count?: (part: LivePart) => void;
};

const countWatch =
  ({ course_name: lesson_name, teacher_name = '' }: PublicLesson) =>
  (video_type: LivePart) =>
    rnSensorsAnalytics('LessonStartWatch', {
      soft_name: '',
      course_name: '',
      stage_name: '',
      course_type: '公开课程',
      lesson_name,
      teacher_name,
      video_type,
    });

/** The page of a public lesson. */
export const lessonPageAsCaller: PublicCaller = (lesson) => {
  const { lesson_id: id, course_id: classroom } = lesson;
  const page = { courseId: id, sourcePage: 'publicReservation', publicClass: 'publicClass' } as const;
  return {
    classroom,
    query: { is_public: 1, lesson_id: id, course_id: id },
    room: { ...page, AdvCourseId: id, isOpen: 1, courseType: '公开课程' },
    player: { ...page, pageType: 'publicCourseIndexList' },
    count: countWatch(lesson),
  };
};

export const forecastAsCaller: PublicCaller<ForecastLesson> = ({
  id,
  lesson_id: courseId,
  classroom_id,
  shift_id,
}) => ({
  classroom: classroom_id,
  query: { is_public: 0, lesson_id: id, course_id: null, shift_id },
  room: { courseId, AdvCourseId: courseId, isOpen: 1, courseType: '公开课程', sourcePage: 'courseIndex' },
  player: { courseId, pageType: 'publicCourseIndexList', sourcePage: 'livePreview' },
  count: () => rnSensorsAnalytics('LiveNotice', { major_name: getState().app.currentMajor.majorName }),
});

export const specialCourseAsCaller =
  (specialId: Id): PublicCaller =>
  ({ lesson_id, course_id: classroom }) => {
    const page = { courseId: specialId, sourcePage: 'SpecialCourseDetails', publicClass: 'publicClass' } as const;
    return {
      classroom,
      query: { is_public: 1, lesson_id, course_id: specialId },
      room: { ...page, AdvCourseId: specialId, isOpen: 2, courseType: '专题课' },
      player: { ...page, pageType: 'SpecialCourseDetails' },
    };
  };

/** The block of public lessons on another page; its rooms are not told who comes. */
export const publicBlockAsCaller: PublicCaller = (lesson) => {
  const page = lessonPageAsCaller(lesson);
  const isOldRoom = sameId(Number(lesson.is_new_live ?? Number.NaN), 0);
  return {
    ...page,
    address: (liveUrl) => (isOldRoom ? `${liveUrl}${liveUrl.includes('?') ? '&' : '?'}app=2` : liveUrl),
    room: { ...page.room, sourcePage: 'courseIndex' },
    player: { ...page.player, courseId: lesson.course_id ?? undefined },
  };
};
