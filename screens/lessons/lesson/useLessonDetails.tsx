import { StyleSheet } from 'react-native';
import { Spinner } from '../../../components/loading/Spinner';
import { useLoaded } from '../../../components/loading/useLoaded';
import { size } from '../../../components/theme';
import { getLessonDetailVideo } from '../../../services/lessons';
import type { Id } from '../../../services/records';
import { CourseDetailsView } from '../besideVideo/CourseDetailsView';
import type { SharedLesson } from '../besideVideo/lessonShare';
import { useLessonAdverts } from '../rooms/useLessonAdverts';
import type { LessonTab } from './LessonTabs';
import { openAdvert } from './openAdvert';
import type { LessonParams } from './params';

interface Details {
  lesson: LessonParams;
  isPublic: NonNullable<LessonParams['isPublic']>;
  shared: Partial<SharedLesson> & Pick<SharedLesson, 'position'>;
  /** A public lesson has adverts of its own. */
  publicLesson?: Id;
}

/** What the school tells of a lesson: a tab, and what the bar at the page's foot needs. */
export function useLessonDetails({ lesson, isPublic, shared, publicLesson }: Details) {
  const { lessonId, courseId, isLive, isLiveStatus, playback, classRoomId } = lesson;
  const { data: detail, isAwaited } = useLoaded(
    () => getLessonDetailVideo({ lessonId, isPublic }),
    [lessonId, isPublic],
  );
  const { notice, kcnotice } = useLessonAdverts(publicLesson);
  const tab: LessonTab = {
    name: '详情',
    // It stands before its content is here: the others would move aside below a finger. Once that has failed, it comes only
    // with its content.
    isThere: !!(detail || isAwaited),
    body: detail ? (
      <CourseDetailsView
        classRoomId={classRoomId}
        courseId={courseId}
        goAdv={openAdvert}
        isLive={isLive}
        isLiveStatus={isLiveStatus ?? 0}
        lessonDetail={detail}
        lessonDetailInfo={kcnotice}
        lessonId={lessonId}
        playback={playback}
        {...shared}
      />
    ) : (
      <Spinner style={styles.loading} />
    ),
  };
  return {
    tab,
    consultation: { newAdvData: notice, learnGuideTeacher: detail?.learn_guide_teacher_all },
  };
}

const styles = StyleSheet.create({ loading: { marginTop: size(60) } });
