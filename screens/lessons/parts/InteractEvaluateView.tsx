import { View } from 'react-native';
import type { Appraisal } from '../../../services/gateway/courses';
import type { Id } from '../../../services/records';

interface InteractEvaluateViewProps {
  lessonId?: Id | null;
  lessonAppraiseListData: readonly Appraisal[] | null | undefined;
  /** Loads the list anew, after the student has added one. */
  getLessonAppraiseListData: () => void;
}

/** What students wrote about a lesson, and the window in which one writes more. */
export function InteractEvaluateView(_props: InteractEvaluateViewProps) {
  return <View />;
}
