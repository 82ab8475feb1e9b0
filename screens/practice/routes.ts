/*
 * Declares the parameters of the practice pages and the table that tells how to load and frame
 * each of them. The declarations are merged into RouteParams of the navigation types, so a call
 * that opens a page is checked against them. The table pairs the same route names with a loader, a
 * title and options for the header, the foot and the swipe back. A new page with parameters needs
 * an entry in both, under the same name.
 */
import { type RouteTable, titleOf } from '../../components/shell/routeRecord';
import type { PageTitle } from '../../core/navigation';
import type { Id } from '../../services/records';
import type { ExercisesParams } from './exercises/params';
import type { PracticeParams } from './practising/params';
import type { ChapterTestParams } from './timedTest/params';

/**
 * The imports above make this a module, so the block extends the existing types instead of
 * replacing them. An entry declared elsewhere under the same name must have the same type, or the
 * compiler refuses it.
 */
declare module '../../core/navigation/types' {
  interface RouteParams {
    /** Opened from the preschool guide, it leads back there with what the guide needs. */
    LearningAssistanceDom: { pageType: '题库' | '学前必读' };
    /** The points of a question, or one point. */
    KnowledgePointView:
      | { sourcePage: 'testQuestion'; testQid: Id }
      | { sourcePage: 'knowledgeNote'; testQid: Id; knowledgeId: Id }
      | { sourcePage: 'errorExercises'; knowledgeId: Id };
    /** 0 opens the notes on questions, 1 those on knowledge points. */
    MyNotesDetails: { typeInx: 0 | 1; sensorsdataparams?: PageTitle };
    NoteAnalysisDetails: { testQid: Id; noteId: Id; sourceId?: Id };
    /** `isExercisesMode` false: reciting. */
    ErrorQuestionType: { pageName?: 'ErrorQuestionType'; isExercisesMode?: boolean };
    /**
     * An entry of undefined is for a page that takes no parameters. A union with undefined, as for
     * TikuChapterlist, leaves the choice to the caller.
     */
    ChapterExerciseReport: undefined;
    ErrorExercises: ExercisesParams;
    /**
     * Every id but sectionId has to be passed, and headName too, as the title of the page is taken
     * from it.
     */
    ErrcountDetail: {
      headName: string;
      typeId: Id;
      subTypeId: Id;
      tagId: Id;
      chapterId: Id;
      knowledgeId: Id;
      paperId: Id;
      sectionId?: Id;
    };
    CollectQuestionTypeView: undefined;
    /**
     * paperId may be null but not left out, so a caller without a paper has to say so.
     */
    CollectDetailNew: { chapterId: Id; chapterName: string; paperId: Id | null; sectionId: Id };
    TikuChapterlist: { sensorsdataparams?: PageTitle } | undefined;
    ChapterPeriodicReport: undefined;
    TikuChapertest: ChapterTestParams;
    /** The tests of a chapter, by its id and name. */
    TikuChapterTestRecord: { chapterid: Id; examName: string; sensorsdataparams?: PageTitle };
    /** Whether the student has the right to them, and which upgrade is offered. */
    OftenError: { isStatus: boolean; pop_type?: Id };
    Teaching: undefined;
    TikuChapterall: PracticeParams;
  }
}

/**
 * With satisfies the table is checked against RouteTable and still keeps its exact keys, so that
 * other code can derive the route names from it.
 */
export const practiceRoutes = {
  TiKuIndex: { load: async () => (await import('./tab/TikuIndex')).TikuIndex },
  LearningAssistanceDom: {
    // The import runs when load is called, so listing a page here does not load its code. The
    // named export is picked out because load has to give the component, not the module around it.
    load: async () => (await import('./learningAssistant/LearningAssistant')).LearningAssistant,
    title: '学习助手',
    header: 'own',
    swipeBack: false,
  },
  KnowledgePointView: {
    load: async () => (await import('./knowledge/KnowledgePointView')).KnowledgePointView,
    title: '知识点扩展',
    header: 'own',
    swipeBack: false,
  },
  MyNotesDetails: {
    load: async () => (await import('./notes/MyNotesDetails')).MyNotesDetails,
    title: '我的笔记',
    header: 'own',
  },
  NoteAnalysisDetails: {
    load: async () => (await import('./notes/NoteAnalysisDetails')).NoteAnalysisDetails,
    title: '全部解析',
    header: 'own',
    swipeBack: false,
  },
  ErrorQuestionType: {
    load: async () => (await import('./wrong/ErrorQuestionType')).ErrorQuestionType,
    title: '我的错题',
    header: 'own',
    swipeBack: false,
  },
  ChapterExerciseReport: {
    load: async () => (await import('./chapters/ChapterExerciseReport')).ChapterExerciseReport,
    title: '章节练习报告',
    header: 'centred',
    swipeBack: false,
  },
  ErrorExercises: {
    // This route has no fixed title, and neither have TiKuIndex and TikuChapterall.
    load: async () => (await import('./exercises/ErrorExercises')).ErrorExercises,
    header: 'own',
    foot: 'own',
    swipeBack: false,
  },
  ErrcountDetail: {
    // The title comes from a parameter here. The type argument ties the name to the parameters of
    // this route, so renaming headName above means changing it here too.
    load: async () => (await import('./wrong/ErrcountDetail')).ErrcountDetail,
    title: titleOf<'ErrcountDetail'>('headName'),
    header: 'own',
    swipeBack: false,
  },
  CollectQuestionTypeView: {
    load: async () => (await import('./collected/CollectQuestionTypeView')).CollectQuestionTypeView,
    title: '我的收藏',
    header: 'own',
    swipeBack: false,
  },
  CollectDetailNew: {
    load: async () => (await import('./collected/CollectDetailNew')).CollectDetailNew,
    title: titleOf<'CollectDetailNew'>('chapterName'),
    header: 'own',
    swipeBack: false,
  },
  TikuChapterlist: {
    load: async () => (await import('./chapters/TikuChapterlist')).TikuChapterlist,
    title: '章节练习',
    header: 'own',
  },
  ChapterPeriodicReport: {
    load: async () => (await import('./chapters/ChapterPeriodicReport')).ChapterPeriodicReport,
    title: '章节练习小节',
    header: 'own',
    swipeBack: false,
  },
  TikuChapertest: {
    load: async () => (await import('./timedTest/TikuChapertest')).TikuChapertest,
    title: '整章测试',
    header: 'own',
    foot: 'own',
    swipeBack: false,
  },
  TikuChapterTestRecord: {
    load: async () => (await import('./chapters/TikuChapterTestRecord')).TikuChapterTestRecord,
    title: '章节测试',
    header: 'own',
    swipeBack: false,
  },
  OftenError: {
    load: async () => (await import('./practising/OftenError')).OftenError,
    title: '高频错题',
    header: 'own',
  },
  Teaching: {
    // The route name differs from the component it loads: Teaching opens Textbooks.
    load: async () => (await import('./learningAssistant/Textbooks')).Textbooks,
    title: '配套教材',
    header: 'centred',
  },
  TikuChapterall: {
    load: async () => (await import('./practising/TikuChapterall')).TikuChapterall,
    header: 'own',
    foot: 'own',
    swipeBack: false,
  },
} satisfies RouteTable;
