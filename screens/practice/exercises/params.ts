import type { RouteParams } from '../../../core/navigation';
import type { Id } from '../../../services/records';

interface WrongQuestions {
  /** The entry of the wrong-question book; what it does not have is left out or empty. */
  typeIdData: Id;
  tagId?: Id;
  subTypeId?: Id;
  chapterId?: Id;
  sectionId?: Id;
  paperId?: Id;
  knowledgeId?: Id;
  /** The question to begin with; empty: the first. */
  selectid?: Id;
  /** False: reciting. */
  isExercisesMode?: boolean;
  /** The opener's own parameters, handed back to it. */
  pageSourceParams?: RouteParams['ErrorQuestionType'];
}

/** Wrong questions, questions similar to one of them, or collected questions. */
export type ExercisesParams =
  | ({ typeid: 'err' } & WrongQuestions)
  | ({ typeid: 'similar'; questionId: Id } & WrongQuestions)
  | {
      typeid: 'collect';
      chapterId: Id;
      sectionId?: Id;
      paperId?: Id | null;
      selectid?: Id;
      pageSourceParams: RouteParams['CollectDetailNew'];
    };
