import { tikuRequest } from '../core/requests';
import { get, post } from './build';
import type { ReviewGroup } from './mistakes';
import { type QuestionGroup, questionGroup } from './questions';

export const getMyCollectList = get(
  tikuRequest,
  '/app/Intelligent/MyCollect/getCollectListV41?subject_id={subId}&user_id={userId}',
).gives<{ commen: ReviewGroup[]; paper: ReviewGroup[] }>({ commen: [{}], paper: [{}] });
export const getMyCollectQuestionList = get(
  tikuRequest,
  '/app/Intelligent/MyCollect/getQuestionListV41?subject_id={subId}&user_id={userId}&chapter_id={chapterId}&paper_id={paperId}&section_id={sectionId}',
).gives<QuestionGroup[]>([questionGroup]);
export const myCollectSaveCollectQuestion = post<
  'user_id' | 'question_id' | 'collect_id' | 'test_result' | 'test_answer' | 'answer_image_url'
>(tikuRequest, '/app/Intelligent/MyCollect/saveCollectQuestion');
/** `source_type` is "chapter", "exam", "short_board", "everyday_short_board" or what the question itself says. */
export const chapterTestSaveCollect = post<
  'user_id' | 'subject_id' | 'question_id' | 'source_type' | 'source_id' | 'chapter_id?' | 'paper_id?'
>(tikuRequest, '/app/ChapterTest/saveCollect');
export const chapterTestCancleCollect = post<'user_id' | 'subject_id' | 'question_id'>(
  tikuRequest,
  '/app/Intelligent/MyCollect/cancleCollect',
);
