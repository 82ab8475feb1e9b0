import { saveInChapter } from '../../../components/question/frame/saveInChapter';
import type { Question, QuestionGroup } from '../../../components/question/rules';
import { studentOf } from '../../../components/question/studentOf';
import { replace } from '../../../core/navigation';
import type { Reply } from '../../../core/requests';
import { dispatch } from '../../../core/store';
import type { Student } from '../../../models/app/currentStudent';
import { getMyCollectQuestionList } from '../../../services/collected';
import { myErrorGetErrorQuestionList, myErrorGetSimilar } from '../../../services/mistakes';
import type { ExercisesParams } from './params';

type ParamsOf<T extends ExercisesParams['typeid']> = Extract<ExercisesParams, { typeid: T }>;

interface Kind<T extends ExercisesParams['typeid']> {
  title: string;
  load(params: ParamsOf<T>, student: Student): Promise<Reply<QuestionGroup[]>>;
  /** An empty list is told like a refusal. */
  tellsNone: boolean;
  /** Said before the reason: of a refusal, and when no reply came. */
  refused: string;
  failed: string;
  /** The student begins with a clean sheet. */
  isAnew: boolean;
  /** Puts the student's answer into the queue. */
  save(question: Question): void;
  leave(params: ParamsOf<T>): void;
}

const answerOf = (question: Question) => ({
  user_id: studentOf(question),
  question_id: question.qid,
  test_result: question.test_result,
  test_answer: question.test_ans,
  answer_image_url: question.answer_image_url,
});

const kinds: { [T in ExercisesParams['typeid']]: Kind<T> } = {
  err: {
    title: '错题巩固',
    load: (params, { userId, subjectId: subId }) =>
      myErrorGetErrorQuestionList({
        userId,
        subId,
        typeId: params.typeIdData,
        tagId: params.tagId ?? '',
        subTypeId: params.subTypeId ?? '',
        chapterId: params.chapterId ?? '',
        knowledgeId: params.knowledgeId ?? '',
        paperId: params.paperId ?? '',
        sectionId: params.sectionId ?? '',
      }),
    tellsNone: true,
    refused: '暂无错题列表数据--msg--',
    failed: '错题详情列表获取失败--err--',
    isAnew: true,
    save: (question) => dispatch({ type: 'tiku/errorSaveResult', payload: answerOf(question) }),
    leave: ({ pageSourceParams = {} }) => dispatch(replace('ErrorQuestionType', pageSourceParams)),
  },
  similar: {
    title: '同类型题',
    load: ({ questionId }, { userId }) => myErrorGetSimilar({ userId, questionId }),
    tellsNone: true,
    refused: '暂无相似题列表数据--msg--',
    failed: '暂无相似题列表数据--msg--',
    isAnew: false,
    save: (question) =>
      saveInChapter(question, { result: question.test_result, isLeft: true, chapterId: question.chapter_id ?? '' }),
    // Back to the wrong question from which the student came.
    leave: (params) => dispatch(replace('ErrorExercises', { ...params, typeid: 'err' })),
  },
  collect: {
    title: '我的收藏',
    load: ({ chapterId, paperId, sectionId }, { userId, subjectId: subId }) =>
      getMyCollectQuestionList({ userId, subId, chapterId, paperId: paperId ?? '', sectionId: sectionId ?? '' }),
    tellsNone: false,
    refused: '收藏详情列表获取失败--msg--',
    failed: '收藏详情列表获取失败--err--',
    isAnew: true,
    save: (question) =>
      dispatch({
        type: 'tiku/collectSaveResult',
        payload: { ...answerOf(question), collect_id: question.collect_id ?? '' },
      }),
    leave: ({ pageSourceParams }) => dispatch(replace('CollectDetailNew', pageSourceParams)),
  },
};

/** Each kind takes the parameters of its own `typeid`. */
export const exerciseKind = (params: ExercisesParams) => kinds[params.typeid] as Kind<ExercisesParams['typeid']>;
