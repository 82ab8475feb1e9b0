import { useRef } from 'react';
import { isWindowOpen } from '../../../components/dialogs/windowOrder';
import { timeToSeconds } from '../../../core/dates';
import { showToast } from '../../../core/messages';
import { back, push, useParams } from '../../../core/navigation';
import { dispatch, useSelector } from '../../../core/store';
import { sameId } from '../../../models/ids';
import type { VideoHandle } from '../../../player/videoProps';
import type { LessonPoint } from '../../../services/besideLessons';
import { useLessonOffers } from '../besideVideo/lessonOffers';
import { NewCourseMarketing } from '../besideVideo/NewCourseMarketing';
import { useExitPaper } from '../exitPaper/useExitPaper';
import { LessonPage } from './LessonPage';
import { useQuiz } from './quiz/useQuiz';
import { useCourseTabs } from './useCourseTabs';
import { useLessonDetails } from './useLessonDetails';
import { useAttendance } from './visit/useAttendance';
import { usePlace } from './visit/usePlace';
import { useWatchTime } from './visit/useWatchTime';

/** Its lessons are videos alone. */
const officeMajor = 17;

const leave = () => void dispatch(back());

/** The practice lies over the lesson, which then plays on. */
const openPractice = ({ knowledge_name, chapter_id, knowledge_id }: LessonPoint) =>
  dispatch(push('CourseExercises', { chapterName: knowledge_name, chapterid: chapter_id, sectionid: knowledge_id }));

/** A lesson of a course: its video, which goes on where the student has stopped, and all that goes with it. */
export function VideoPlayer() {
  const lesson = useParams<'VideoPlayer'>();
  const { lessonId, videoData } = lesson;
  const isOffice = useSelector((state) => sameId(state.app.currentMajor.majorId, officeMajor));
  const video = useRef<VideoHandle>(null);
  const leaveFullScreen = () => {
    if (video.current?.fullScreen) video.current.toggleFS();
  };
  const place = usePlace(lesson);
  const goForNow = useAttendance(lessonId);
  useWatchTime(lesson);
  const paper = useExitPaper({ lessonId: videoData.id, showPopup: lesson.showPopup, lesson, onLeave: leave });
  const quiz = useQuiz(lesson, { onQuiz: leaveFullScreen, onLeave: leave });
  const details = useLessonDetails({
    lesson,
    isPublic: lesson.isPublic ?? 0,
    shared: { position: 'shareRecording', oldShiftId: lesson.oldShiftId },
  });
  const offers = useLessonOffers({ ...lesson, isOpen: 0 });
  const tabs = useCourseTabs(lesson, {
    offers,
    playPoint({ start_time }) {
      if (!start_time) return showToast({ msg: '暂未配置时间！' });
      video.current?.seekTo(timeToSeconds(start_time));
      video.current?.play();
    },
    practisePoint(point) {
      if (!(Number(point.total_count) > 0)) return showToast({ msg: '该知识点暂未配置题目!' });
      goForNow();
      openPractice(point);
    },
  });

  return (
    <LessonPage
      foot={<NewCourseMarketing {...details.consultation} goods={offers.goods} sourcePage={lesson.sourcePage} />}
      onBack={() => {
        if (!paper.offer()) leave();
      }}
      tabs={isOffice ? [] : [details.tab, ...tabs]}
      video={{
        ref: video,
        startTime: place.startTime,
        isCovered: quiz.isOpen || paper.isOpen,
        onProgress(position) {
          place.reach(position, video.current?.duration);
          quiz.reach(position);
        },
        onEnd() {
          place.end(video.current?.duration);
          // Whoever has a last quiz, or is still writing about the lesson, is asked when he leaves.
          const isBusy = quiz.reach(video.current?.duration ?? 0) || isWindowOpen();
          if (!isBusy && paper.offer()) leaveFullScreen();
        },
      }}
      videoData={videoData}
    >
      {quiz.window}
      {paper.window}
    </LessonPage>
  );
}
