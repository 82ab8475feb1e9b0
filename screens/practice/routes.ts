import type { RouteTable } from '../../components/shell/routeRecord';
import type { LaterParams } from '../laterParams';

declare module '../../core/navigation/types' {
  interface RouteParams {
    LearningAssistanceDom: LaterParams | undefined;
    KnowledgePointView: LaterParams | undefined;
    MyNotesDetails: LaterParams | undefined;
    NoteAnalysisDetails: LaterParams | undefined;
    ErrorQuestionType: LaterParams | undefined;
    ChapterExerciseReport: LaterParams | undefined;
    ErrorExercises: LaterParams | undefined;
    ErrcountDetail: LaterParams | undefined;
    CollectQuestionTypeView: LaterParams | undefined;
    CollectDetailNew: LaterParams | undefined;
    TikuChapterlist: LaterParams | undefined;
    ChapterPeriodicReport: LaterParams | undefined;
    TikuChapertest: LaterParams | undefined;
    TikuChapterTestRecord: LaterParams | undefined;
    OftenError: LaterParams | undefined;
    Teaching: LaterParams | undefined;
    TikuChapterall: LaterParams | undefined;
  }
}

export const practiceRoutes = {
  LearningAssistanceDom: {},
  KnowledgePointView: {},
  MyNotesDetails: {},
  NoteAnalysisDetails: {},
  ErrorQuestionType: {},
  ChapterExerciseReport: {},
  ErrorExercises: {},
  ErrcountDetail: {},
  CollectQuestionTypeView: {},
  CollectDetailNew: {},
  TikuChapterlist: {},
  ChapterPeriodicReport: {},
  TikuChapertest: { title: '整章测试' },
  TikuChapterTestRecord: { title: '整章测试' },
  OftenError: {},
  Teaching: {},
  TikuChapterall: {},
} satisfies RouteTable;
