import { useParams } from '../../../core/navigation';
import { stageTest } from './kinds';
import { LessonTest } from './LessonTest';

/** The test at the end of a course stage. */
export function CourseStageTest() {
  const params = useParams<'CourseStageTest'>();
  return <LessonTest kind={stageTest} params={params} title={params.examName} />;
}
