import type { RouteTable } from '../../components/shell/routeRecord';
import type { LaterParams } from '../laterParams';

declare module '../../core/navigation/types' {
  interface RouteParams {
    TikuExamtest: LaterParams | undefined;
    Papertestlist: LaterParams | undefined;
    PaperTestDettagliView: LaterParams | undefined;
    ExamPaper: LaterParams | undefined;
    ExamTestresult: LaterParams | undefined;
    ExamAnalysis: LaterParams | undefined;
    IntelligentAtlasView: LaterParams | undefined;
    IntelligentScorePredictionView: LaterParams | undefined;
    IntelligentResultView: LaterParams | undefined;
    SyncTest: LaterParams | undefined;
    SyncTranscriptView: LaterParams | undefined;
    SpecialPractice: LaterParams | undefined;
    SpecialPracticeListView: LaterParams | undefined;
    SpecialPracticeAnalysisView: LaterParams | undefined;
    SpecialPracticeTest: LaterParams | undefined;
    ExamLeagueList: LaterParams | undefined;
    ExamLeagueRanjingList: LaterParams | undefined;
  }
}

export const examsRoutes = {
  TikuExamtest: {},
  Papertestlist: {},
  PaperTestDettagliView: {},
  ExamPaper: {},
  ExamTestresult: {},
  ExamAnalysis: {},
  IntelligentAtlasView: {},
  IntelligentScorePredictionView: {},
  IntelligentResultView: {},
  SyncTest: {},
  SyncTranscriptView: {},
  SpecialPractice: {},
  SpecialPracticeListView: {},
  SpecialPracticeAnalysisView: {},
  SpecialPracticeTest: {},
  ExamLeagueList: {},
  ExamLeagueRanjingList: {},
} satisfies RouteTable;
