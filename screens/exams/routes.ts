import { type RouteRecord, type RouteTable, titleOf } from '../../components/shell/routeRecord';
import type { PageTitle } from '../../core/navigation';
import type { AnalysisParams } from './analysis/params';
import type { AtlasParams } from './atlas/cards/atlasParams';
import type { MockTestParams, PaperListParams, PaperTestParams } from './papers/params';
import type { TestResultParams } from './result/params';
import type { PointExplanationParams, PointListParams, SpecialParams, SpecialTestParams } from './special/params';
import type { SyncTestParams } from './sync/params';

declare module '../../core/navigation/types' {
  interface RouteParams {
    TikuExamtest: PaperTestParams;
    Papertestlist: PaperListParams;
    PaperTestDettagliView: PaperTestParams | MockTestParams;
    ExamPaper: PaperTestParams;
    ExamTestresult: TestResultParams;
    ExamAnalysis: AnalysisParams;
    IntelligentAtlasView: AtlasParams;
    IntelligentScorePredictionView: undefined;
    IntelligentResultView: undefined;
    SyncTest: SyncTestParams;
    SyncTranscriptView: undefined;
    SpecialPractice: SpecialParams;
    SpecialPracticeListView: PointListParams;
    SpecialPracticeAnalysisView: PointExplanationParams;
    SpecialPracticeTest: SpecialTestParams;
    ExamLeagueList: { sensorsdataparams?: PageTitle } | undefined;
    /** Takes the parameters of the report that opens it. */
    ExamLeagueRanjingList: TestResultParams;
  }
}

/** The name of what a page of the special practice shows. */
const nameOf = ({ headName }: { headName?: unknown }) => String(headName || '专项练习');

const paperTest: RouteRecord = {
  load: async () => (await import('./papers/PaperTest')).PaperTest,
  header: 'own',
  foot: 'own',
  swipeBack: false,
};

export const examsRoutes = {
  TikuExamtest: paperTest,
  Papertestlist: {
    load: async () => (await import('./papers/Papertestlist')).Papertestlist,
    title: titleOf<'Papertestlist'>('name'),
    header: 'own',
  },
  PaperTestDettagliView: {
    load: async () => (await import('./papers/PaperTestDettagliView')).PaperTestDettagliView,
    title: '试卷详情',
  },
  ExamPaper: paperTest,
  ExamTestresult: {
    load: async () => (await import('./result/ExamTestresult')).ExamTestresult,
    title: '测试报告',
    header: 'own',
    swipeBack: false,
  },
  ExamAnalysis: {
    load: async () => (await import('./analysis/ExamAnalysis')).ExamAnalysis,
    header: 'own',
    foot: 'own',
    swipeBack: false,
  },
  IntelligentAtlasView: {
    load: async () => (await import('./atlas/IntelligentAtlasView')).IntelligentAtlasView,
    title: '智能图谱',
    header: 'own',
    foot: 'own',
    swipeBack: false,
  },
  IntelligentScorePredictionView: {
    load: async () => (await import('./atlas/IntelligentScorePredictionView')).IntelligentScorePredictionView,
    title: '考试分数预测',
    header: 'own',
    foot: 'own',
  },
  IntelligentResultView: {
    load: async () => (await import('./atlas/IntelligentResultView')).IntelligentResultView,
    title: '考分预测结果',
    header: 'own',
  },
  SyncTest: {
    load: async () => (await import('./sync/setUp/SyncTest')).SyncTest,
    title: '同步测试',
    header: 'own',
  },
  SyncTranscriptView: {
    load: async () => (await import('./sync/transcript/SyncTranscriptView')).SyncTranscriptView,
    title: '成绩单',
    header: 'own',
    swipeBack: false,
  },
  SpecialPractice: {
    load: async () => (await import('./special/SpecialPractice')).SpecialPractice,
    title: '专项练习',
    header: 'own',
  },
  SpecialPracticeListView: {
    load: async () => (await import('./special/SpecialPracticeListView')).SpecialPracticeListView,
    title: nameOf,
  },
  SpecialPracticeAnalysisView: {
    load: async () => (await import('./special/SpecialPracticeAnalysisView')).SpecialPracticeAnalysisView,
    title: nameOf,
  },
  SpecialPracticeTest: {
    load: async () => (await import('./special/SpecialPracticeTest')).SpecialPracticeTest,
    title: '基础练习',
    header: 'own',
    foot: 'own',
    swipeBack: false,
  },
  ExamLeagueList: {
    load: async () => (await import('./leagues/ExamLeagueList')).ExamLeagueList,
    title: '模考联赛',
    header: 'own',
    swipeBack: false,
  },
  ExamLeagueRanjingList: {
    load: async () => (await import('./leagues/ExamLeagueRanjingList')).ExamLeagueRanjingList,
    title: '模考联赛',
    header: 'own',
  },
} satisfies RouteTable;
