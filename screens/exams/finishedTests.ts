import { mapData, type Reply } from '../../core/requests';
import type { Student } from '../../models/app/currentStudent';
import { viewChapterTest } from '../../services/chapterTests';
import { getEveryDayViewTest } from '../../services/daily';
import { viewWanExam } from '../../services/leagues';
import {
  getEveryDayShortBoardViewTest,
  homeWorkerViewTest,
  shortBoardViewChapterTest,
  viewExamStageTest,
} from '../../services/lessonTests';
import { ViewExam } from '../../services/papers';
import type { FinishedKind, QuestionSet, TestSummary } from '../../services/questions';
import type { Id } from '../../services/records';

/** By what the school knows a finished test: which of the ids there are depends on its kind. */
export interface FinishedTest {
  testid?: Id | null;
  chapterid?: Id;
  paperid?: Id;
  lessonId?: Id;
  knowledgeId?: Id;
}

type Finished = QuestionSet & Partial<TestSummary>;
type Load = (test: FinishedTest, student: Student) => Promise<Reply<Finished>>;

const paper: Load = ({ testid }, { userId, subjectId }) =>
  ViewExam({ subject_id: subjectId, examtest_id: testid, user_id: userId });

/** Fetches a finished test of each kind: its questions as the student answered them, and its figures. */
export const finishedTests: Record<FinishedKind, Load> = {
  zj: ({ chapterid, testid }, { userId }) => viewChapterTest({ chapter_id: chapterid, user_id: userId, testid }),
  dailyPractice: ({ testid }, { userId }) => getEveryDayViewTest({ testId: testid, userId }),
  homework: ({ lessonId, testid }, { userId }) => homeWorkerViewTest({ lesson_id: lessonId, user_id: userId, testid }),
  ls: async ({ paperid }, { userId, subjectId }) =>
    mapData(
      await viewWanExam({ subject_id: subjectId, paper_type: paperid, user_id: userId }),
      (data) => data.examdata,
    ),
  mn: paper,
  jx: paper,
  task: paper,
  stageTestScore: paper,
  stageTest: ({ testid }, { userId, subjectId }) =>
    viewExamStageTest({ subject_id: subjectId, examtest_id: testid, user_id: userId }),
  fillWeakness: ({ lessonId, testid }, { userId }) =>
    shortBoardViewChapterTest({ lesson_knowledge_id: lessonId, user_id: userId, testid }),
  FillWeaknessDailyPractice: ({ knowledgeId, testid }, { userId }) =>
    getEveryDayShortBoardViewTest({ testId: testid, userId, chaptertestKnowledgeId: knowledgeId }),
};
