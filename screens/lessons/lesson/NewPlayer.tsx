import { PdfView } from '../../../components/documents/PdfView';
import { back, useParams } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { useLessonOffers } from '../besideVideo/lessonOffers';
import { NewCourseMarketing } from '../besideVideo/NewCourseMarketing';
import { Demonstration } from './demonstration/Demonstration';
import { LessonPage } from './LessonPage';
import { useLessonDetails } from './useLessonDetails';
import { useAttendance } from './visit/useAttendance';

const leave = () => void dispatch(back());

/** Who opens it decides: a public lesson, one of a special course, or a demonstration of teaching practice. */
export function NewPlayer() {
  const { pageType } = useParams<'NewPlayer'>();
  return pageType === 'teacherDemo' ? <Demonstration onBack={leave} /> : <OpenLesson />;
}

/** A lesson that isn't one of the student's courses. */
function OpenLesson() {
  const lesson = useParams<'NewPlayer'>();
  const { pageType, sourcePage, lessonId, courseId, handoutUrl, publicClass } = lesson;
  const isPublicLesson = pageType === 'publicCourseIndexList';
  useAttendance(isPublicLesson ? lessonId : null);
  const details = useLessonDetails({
    lesson,
    isPublic: lesson.isPublic ?? 1,
    publicLesson: sourcePage === 'publicReservation' ? lessonId : undefined,
    shared: { position: isPublicLesson ? 'publicClass' : 'topicCourses', AdvCourseId: courseId, publicClass },
  });
  const { goods } = useLessonOffers({ ...lesson, isOpen: isPublicLesson ? 1 : 2 });
  return (
    <LessonPage
      foot={<NewCourseMarketing {...details.consultation} goods={goods} sourcePage={sourcePage} />}
      onBack={leave}
      tabs={[details.tab, { name: '讲义', isThere: !!handoutUrl, body: <PdfView address={handoutUrl ?? ''} /> }]}
      videoData={lesson.videoData}
    />
  );
}
