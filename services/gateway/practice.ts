import { answerRequest } from '../../core/requests';
import type { Shape } from '../../core/requests/shape';
import { get, post } from '../build';
import type { QuestionSet } from '../questions';
import { questionSet } from '../questions';
import type { Count, Id } from '../records';

/** A special practice of a subject. */
export interface SpecialSection {
  id: Id;
  chapter_id: Id;
  section_name: string;
  section_desc?: string | null;
  does_count: Count;
  total_count?: Count | null;
  /** 0: practised as a whole; 1: by points that are easily confused, each with its explanation; 2: by points alone. */
  is_special: Count;
}

/** A point that is easily confused. */
export interface ConfusionPoint {
  id: Id;
  knowledge_name: string;
  /** The explanation, rich text. */
  knowledge_desc?: string | null;
  does_count: Count;
  total_count: Count;
}

/** Code 400: the subject has no special practice. */
export const getSpecialChapterInfo = post<'user_id' | 'subject_id'>(
  answerRequest,
  '/testlibv4/app/ChapterTest/getSpecialChapterInfo',
).gives<{ sections: SpecialSection[] }>({ sections: [{}] });
export const getConfusionPointList = post<'user_id' | 'section_id' | 'chapter_id'>(
  answerRequest,
  '/testlibv4/app/ChapterTest/getConfusionPointList',
).gives<ConfusionPoint[]>([{}]);
export const viewConfusionPointTest = post<'chapter_id' | 'section_id' | 'point_id' | 'user_id'>(
  answerRequest,
  '/testlibv4/app/ChapterTest/viewConfusionPointTest',
).gives<QuestionSet>(questionSet);

/** A synchronised test, with its accuracy in per cent, or a mock test with its score. */
export interface TestReportRecord {
  id: Id;
  starttime?: string;
  right_rate?: Count | null;
  exam_value?: Count | null;
  done_question_count?: Count | null;
}
export interface ReportCard {
  /** `total_time` in minutes. */
  whole_stat?: { total_count?: Count; done_question_count?: Count; total_time?: Count };
  right_rate: Count[];
  exam_score: Count[];
  detail_stat_with_exam: TestReportRecord[];
}

export const reportCard: Shape<ReportCard> = {
  whole_stat: {},
  right_rate: [],
  exam_score: [],
  detail_stat_with_exam: [{}],
};
export const getReportCardWithExam = get(
  answerRequest,
  '/testlibv4/app/SyncTest/getReportCardWithExam?subject_id={subject_id}&user_id={user_id}',
).gives<ReportCard>(reportCard);

/** Study time in seconds, with a `lesson_id` for lessons of regular courses. */
export const newReportUsageTime = post<
  'user_id' | 'subject_id' | 'stay_time' | 'report_date' | 'report_type' | 'lesson_id?'
>(answerRequest, '/testlibv4/app/Intelligent/IntelligentAtlas/ReportUsageTime');
