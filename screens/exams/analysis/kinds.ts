import type { AnsweringWay } from '../../../components/question/frame/answeringWay';
import type { StarSource } from '../../../components/question/frame/sendStar';
import type { Question, QuestionSet } from '../../../components/question/rules';
import type { FinishedKind } from '../../../services/questions';
import type { AnalysisParams } from './params';

type Star = (question: Question, set: QuestionSet, params: AnalysisParams) => StarSource;

/** How the analysis of one kind of test differs from another's. */
interface AnalysisKind {
  /** The school names the wrong questions in a set of their own. */
  hasWrongSet?: boolean;
  /** Where a collected question was met; without it none can be collected. */
  star?: Star;
  card: AnsweringWay['card'];
  /** Said where nothing was answered wrong: as the page opens, and when the student asks for his mistakes. */
  noneAtOpening?: string;
  noneOnTap?: string;
}

const inPaper: Star = (_, { testid, examinfo }) => ({
  source_type: 'exam',
  source_id: testid,
  paper_id: examinfo?.paper_id,
});
const inPractice =
  (source_type: string): Star =>
  ({ chapter_id }, { testid }, { chapterid }) => ({
    source_type,
    source_id: testid,
    chapter_id: chapter_id || chapterid,
  });

const marked = { startsMarked: true };
const withRules = { startsMarked: true, hasRules: true };

const none = '当前试卷暂无错题';
const paper: AnalysisKind = {
  hasWrongSet: true,
  star: inPaper,
  card: withRules,
  noneAtOpening: none,
  noneOnTap: none,
};
const paperWithoutPoints = { ...paper, card: { ...withRules, withoutPoints: true } };

export const analysisKinds: Record<FinishedKind, AnalysisKind> = {
  zj: { star: inPractice('chapter'), card: marked },
  dailyPractice: {
    star: (_, { testid }, { chapterid }) => ({ source_type: 'chapter', source_id: testid, chapter_id: chapterid }),
    card: marked,
  },
  homework: { star: inPractice('chapter'), card: marked, noneAtOpening: '暂无错题' },
  ls: { star: inPaper, card: withRules },
  mn: paper,
  jx: paperWithoutPoints,
  task: paper,
  stageTestScore: paperWithoutPoints,
  stageTest: { card: withRules, noneOnTap: '暂无错题' },
  fillWeakness: { star: inPractice('short_board'), card: withRules },
  FillWeaknessDailyPractice: { star: inPractice('everyday_short_board'), card: withRules },
};
