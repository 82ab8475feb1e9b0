import type { Id } from '../../../services/records';

/** Where the list of questions stands, for the page that asks the next one. */
export interface AnswersPlace {
  /** The place of the major's college among all colleges. */
  collegeDataIndex: number;
  /** The major's id. */
  majorIndex: Id;
  /** 已回复, 待解决, 我的收藏. */
  answerIndex: 0 | 1 | 2;
  /** The subject's id. */
  subjectIndex: Id | 'all';
}

export interface AnswerDetailParams {
  id: Id;
  /** The list that it was opened from; the last two show what others asked, too. */
  type: 'Replied' | 'Unresolved' | 'testAnswer' | 'collect';
  /** Who asked. */
  userIdType?: Id;
  localIndexData?: AnswersPlace | null;
  testQid?: Id | null;
}

export interface AskingParams {
  pageType: 'chapterAll' | 'answerList' | 'answerDetail';
  /** The question that is followed up. */
  parentId: Id | null;
  /** How often it still can be. */
  questionNum?: number;
  localIndexData?: AnswersPlace | null;
  /** The `qid` of the question-bank question that it is about. */
  testQid?: Id | null;
}
