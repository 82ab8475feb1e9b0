import { answerRequest, tikuRequest } from '../core/requests';
import type { Shape } from '../core/requests/shape';
import { get, post } from './build';
import type { Count, Flag, Id } from './records';

/** What some study came to; any of the figures may be missing. */
export interface StudySummary {
  learn_data?: {
    learn_time_second?: Count;
    new_knowledge_count?: Count;
    new_total_count?: Count;
    new_right_rate?: Count;
  };
  error_data?: { total?: Count; twice?: Count; above_twice?: Count };
}

/** Minutes of study and of lessons, and numbers of questions. */
interface PeriodFigures {
  today_study_time?: Count;
  today_time?: Count;
  today_error_count?: Count;
  today_count?: Count;
}

export interface StudyFigures {
  details_data: { listen_date: string; study_time: Count; listen_time: Count }[];
  /** Today, and the exam season. */
  stat_data?: PeriodFigures;
  all_data?: PeriodFigures;
  [field: string]: unknown;
}

export const studyFigures: Shape<StudyFigures> = { details_data: [{}], stat_data: {}, all_data: {} };

export const courseIndexGetIndexStat = get(
  tikuRequest,
  '/app/CourseIndex/getIndexStat?subject_id={subjectId}&user_id={userId}',
).gives<StudyFigures>(studyFigures);
export const getCourseIndexStat = get(
  tikuRequest,
  '/app/CourseIndex/getIndexStat?subject_id={subId}&user_id={userId}',
).gives<StudyFigures>(studyFigures);

/** The figures of an exam season; times are in seconds. */
export interface SeasonFigures {
  /** Null, also as a text, where there are scores in place of it. */
  learned_knowledge_count?: Count | null;
  test_average_score?: Count;
  right_rate?: Count;
  total_listen_time?: Count;
  total_learn_time?: Count;
  question_done_count?: Count;
}

export interface Suggestion {
  title: string;
  subTitle?: string;
  content?: string;
  /** It has a button. */
  visible?: Flag;
  buttonText?: string;
  jumpType?: Id;
}

export const getCourseIndexCapabilityForStudyReport = get(
  tikuRequest,
  '/app/Intelligent/IntelligentAtlas/getCapabilityForStudyReport?subject_id={subId}&user_id={userId}',
).gives<{ personal?: SeasonFigures; suggestion: Suggestion[] }>({ personal: {}, suggestion: [{}] });
/** Study time in seconds, with a `lesson_id` for lessons of regular courses. */
export const newReportUsageTime = post<
  'user_id' | 'subject_id' | 'stay_time' | 'report_date' | 'report_type' | 'lesson_id?'
>(answerRequest, '/testlibv4/app/Intelligent/IntelligentAtlas/ReportUsageTime');
/** `type` "enter" or "out". */
export const courseIndexSaveRecord = post<'subject_id' | 'user_id' | 'lesson_id' | 'time_value' | 'type'>(
  tikuRequest,
  '/app/CourseIndex/saveRecord',
);
