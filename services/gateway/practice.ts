import { answerRequest } from '../../core/requests';
import { get, post } from '../build';
import type { QuestionSet } from '../questions';

export const getSpecialChapterInfo = post<'user_id' | 'subject_id'>(
  answerRequest,
  '/testlibv4/app/ChapterTest/getSpecialChapterInfo',
);
export const getConfusionPointList = post<'user_id' | 'section_id' | 'chapter_id'>(
  answerRequest,
  '/testlibv4/app/ChapterTest/getConfusionPointList',
);
export const viewConfusionPointTest = post<'chapter_id' | 'section_id' | 'point_id' | 'user_id'>(
  answerRequest,
  '/testlibv4/app/ChapterTest/viewConfusionPointTest',
)<QuestionSet>;
export const getReportCardWithExam = get(
  answerRequest,
  '/testlibv4/app/SyncTest/getReportCardWithExam?subject_id={subject_id}&user_id={user_id}',
);
/** Study time in seconds, with a `lesson_id` for lessons of regular courses. */
export const newReportUsageTime = post<
  'user_id' | 'subject_id' | 'stay_time' | 'report_date' | 'report_type' | 'lesson_id?'
>(answerRequest, '/testlibv4/app/Intelligent/IntelligentAtlas/ReportUsageTime');
