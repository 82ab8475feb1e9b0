import { dispatch } from '../../../core/store';
import type { Id } from '../../../services/records';
import type { Question } from '../rules';
import { studentOf } from '../studentOf';

interface Answer {
  result: string | null | undefined;
  /** The student leaves the question with it, or is about to. */
  isLeft: boolean;
  chapterId: Id;
}

/** Files the student's answer with the questions of a chapter. */
export const saveInChapter = (question: Question, { result, isLeft, chapterId }: Answer) =>
  dispatch({
    type: 'tiku/submitChapterTestSave',
    payload: {
      user_id: studentOf(question),
      id: question.id,
      aliasid: question.alias_id ?? '',
      savetype: 'test',
      testanswer: question.test_ans,
      qid: question.qid,
      strbak: isLeft,
      result,
      chapterid: chapterId,
      answerImageUrl: question.answer_image_url,
    },
  });
