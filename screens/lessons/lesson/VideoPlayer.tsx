import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { DocumentCard } from '../../../components/documents/DocumentCard';
import { PdfView } from '../../../components/documents/PdfView';
import { useLoaded } from '../../../components/loading/useLoaded';
import { size } from '../../../components/theme';
import { timeToSeconds } from '../../../core/dates';
import { showToast } from '../../../core/messages';
import { back, push, useParams } from '../../../core/navigation';
import { dispatch, useSelector } from '../../../core/store';
import { isGranted } from '../../../models/app/rights';
import { sameId } from '../../../models/ids';
import { entries } from '../../../models/replies';
import type { VideoHandle } from '../../../player/videoProps';
import { type KnowledgePoint, lessonKnowledgeGetById } from '../../../services/course';
import { getLessonAppraiseList } from '../../../services/gateway/courses';
import { useExitPaper } from '../exitPaper/useExitPaper';
import { InteractEvaluateView } from '../parts/InteractEvaluateView';
import { askForOffers } from '../parts/lessonOffers';
import { NewCourseMarketing } from '../parts/NewCourseMarketing';
import { VideoKnowledgePoints } from '../parts/VideoKnowledgePoints';
import { LessonPage } from './LessonPage';
import type { LessonTab } from './LessonTabs';
import type { VideoPlayerParams } from './params';
import { useQuiz } from './quiz/useQuiz';
import { useLessonDetails } from './useLessonDetails';
import { trackLesson } from './visit/trackLesson';
import { useAttendance } from './visit/useAttendance';
import { usePlace } from './visit/usePlace';

/** Its lessons are videos alone. */
const officeMajor = 17;

const leave = () => void dispatch(back());

/** Tells analytics how long a student was in the lesson, once he has left it. */
function useWatchTime(lesson: VideoPlayerParams) {
  const [since] = useState(Date.now);
  const tell = useEffectEvent(() => {
    const { courseType: course_type, teacherName: teacher_name, videoType: video_type } = lesson;
    const duration = Math.round((Date.now() - since) / 1000);
    trackLesson('LessonEndWatch', lesson, { course_type, teacher_name, video_type, duration });
  });
  useEffect(() => () => tell(), []);
}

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
  const tabs = useCourseTabs(lesson, {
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
      foot={
        <NewCourseMarketing
          {...details.consultation}
          courseId={lesson.courseId}
          isOpen={0}
          oldShiftId={lesson.oldShiftId}
          sourcePage={lesson.sourcePage}
        />
      }
      isPending={details.isPending && !isOffice}
      onBack={() => {
        if (!paper.offer()) leave();
      }}
      tabs={isOffice ? [] : [details.tab, ...tabs]}
      video={{
        ref: video,
        startTime: Number(videoData.playTime) || 0,
        isCovered: quiz.isOpen || paper.isOpen,
        onProgress(position) {
          place.reach({ position, duration: video.current?.duration ?? 0 });
          quiz.reach(position);
        },
        onEnd() {
          place.end(video.current?.duration ?? 0);
          if (paper.offer()) leaveFullScreen();
        },
      }}
      videoData={videoData}
    >
      {quiz.window}
      {paper.window}
    </LessonPage>
  );
}

/** The practice lies over the lesson, which then plays on. */
const openPractice = ({ knowledge_name, chapter_id, knowledge_id }: KnowledgePoint) =>
  dispatch(push('CourseExercises', { chapterName: knowledge_name, chapterid: chapter_id, sectionid: knowledge_id }));

interface PointActions {
  playPoint: (point: KnowledgePoint) => void;
  practisePoint: (point: KnowledgePoint) => void;
}

/** What only lessons of a course have beside their details. */
function useCourseTabs(lesson: VideoPlayerParams, { playPoint, practisePoint }: PointActions): LessonTab[] {
  const { lessonId, courseId, oldShiftId, handoutUrl, teacherId = null } = lesson;
  const userId = useSelector((state) => state.app.user.id);
  const offers = useLoaded(() => askForOffers({ courseId, oldShiftId, isOpen: 0 }), [courseId, oldShiftId]);
  const points = useLoaded(() => lessonKnowledgeGetById({ lessonId, userId }), [lessonId, userId], { onReturn: true });
  const appraisals = useLoaded(
    () => getLessonAppraiseList({ userId, teacherId, lessonId }),
    [userId, teacherId, lessonId],
  );
  const { has_download, data } = offers.data?.categories ?? {};
  const categories = isGranted(has_download) ? entries(data) : null;
  const knowledge = entries(points.data);
  return [
    {
      name: '配套资料',
      isThere: !!categories,
      body: (
        <ScrollView contentContainerStyle={styles.list}>
          {categories?.map((category) => (
            <DocumentCard
              category={category}
              key={category.category_id}
              onPress={() => {
                const { category_id: categoryId, category_name: categoryName } = category;
                dispatch(push('pdfDownloadDetails', { categoryId, categoryName }));
              }}
            />
          ))}
        </ScrollView>
      ),
    },
    { name: '讲义', isThere: !!handoutUrl, body: <PdfView address={handoutUrl ?? ''} /> },
    {
      name: '知识点',
      isThere: !!knowledge,
      body: (
        <ScrollView>
          <VideoKnowledgePoints
            jumpKnowledgeChapterAll={practisePoint}
            jumpKnowledgePosition={playPoint}
            knowledgePointsStateDatas={knowledge ?? []}
          />
        </ScrollView>
      ),
    },
    {
      name: '互动',
      isThere: !!entries(appraisals.data),
      hasOwnFoot: true,
      body: (
        <InteractEvaluateView
          getLessonAppraiseListData={appraisals.reload}
          lessonAppraiseListData={appraisals.data}
          lessonId={lessonId}
        />
      ),
    },
  ];
}

const styles = StyleSheet.create({ list: { paddingHorizontal: size(16), paddingVertical: size(8) } });
