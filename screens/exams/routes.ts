import type { AtlasParams } from '../../components/question/atlas/atlasParams';
import type { RouteTable } from '../../components/shell/routeRecord';
import type { LaterParams } from '../laterParams';
import type { TestResultParams } from './result/params';

declare module '../../core/navigation/types' {
  interface RouteParams {
    TikuExamtest: LaterParams | undefined;
    Papertestlist: LaterParams | undefined;
    PaperTestDettagliView: LaterParams | undefined;
    ExamPaper: LaterParams | undefined;
    ExamTestresult: TestResultParams;
    ExamAnalysis: LaterParams | undefined;
    IntelligentAtlasView: AtlasParams;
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
  ExamTestresult: {
    load: async () => (await import('./result/ExamTestresult')).ExamTestresult,
    title: '测试报告',
    header: 'own',
    swipeBack: false,
  },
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
