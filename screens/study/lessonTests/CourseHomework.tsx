import { useParams } from '../../../core/navigation';
import { drawnTestKind } from './kinds';
import { LessonTest } from './LessonTest';

/** The homework of a lesson, or a test about a weak point. */
export function CourseHomework() {
  const params = useParams<'CourseHomework'>();
  return <LessonTest kind={drawnTestKind(params)} params={params} title={params.examName} />;
}
