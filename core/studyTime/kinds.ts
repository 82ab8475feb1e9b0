/** Study is counted as question-bank study or as lesson study. */
export type StudyKind = 'tiku' | 'live';

const kinds: Record<string, StudyKind> = {
  TikuChapterall: 'tiku',
  TikuChapertest: 'tiku',
  TikuExamtest: 'tiku',
  SpecialPracticeTest: 'tiku',
  SpecialPracticeAnalysisView: 'tiku',
  ExamPaper: 'tiku',
  CollectDetailNew: 'tiku',
  ErrorExercises: 'tiku',
  TaskExercisesView: 'tiku',
  CourseHomework: 'tiku',
  CourseStageTest: 'tiku',
  Player: 'tiku',
  QuestionAnswering: 'tiku',
  KnowledgePointView: 'tiku',
  VideoPlayer: 'live',
  LiveWebview: 'live',
};

/** What the time on a route counts as; null for a route without study. */
export const studyKindOf = (routeName?: string | null) => kinds[routeName ?? ''] ?? null;
