import type { AnsweringWay } from '../../../components/question/frame/answeringWay';
import { filled, isAnswered, type QuestionSet, takesPhotos } from '../../../components/question/rules';
import { colors } from '../../../components/theme';
import { mapData, type Reply } from '../../../core/requests';
import { getState } from '../../../core/store';
import { wanExamPaper } from '../../../services/leagues';
import { ExamTest, examPaper } from '../../../services/papers';
import type { Id } from '../../../services/records';
import { getUserTaskPaperTask } from '../../../services/tasks';
import type { PaperKind, PaperTestParams } from './params';

interface Student {
  user_id: Id;
  subject_id: Id;
}

/** What the papers of one kind have of their own. */
interface PaperRow {
  /** The header's title, where it isn't the paper's. */
  title?: string;
  way: AnsweringWay;
  load(params: PaperTestParams, student: Student): Promise<Reply<QuestionSet>>;
  /** The row of the answer queue that hands it in. */
  save: 'ExamSave' | 'wanExamSave';
  /** The parameter that tells analytics where the paper was opened; a mock test is not counted when it begins. */
  opener?: 'originalPage' | 'chaptername';
}

const way: AnsweringWay = { setupType: 2, nextDelay: 500, kindFrom: 'group', card: { hasRules: true } };

const drawnWay: AnsweringWay = {
  ...way,
  header: [colors.card, '#2B333B'],
  nightPage: '#1F282F',
  setupIcon: 'lujing1108',
  whyNotScored({ answer_image_url, test_ans }) {
    if (takesPhotos(getState().app.currentMajor.majorId))
      return filled(answer_image_url) ? undefined : '请上传您的答案！';
    return filled(test_ans) ? undefined : '请输入您的答案！';
  },
};

const wholePaper: PaperRow = {
  way: { ...way, whyNotScored: (question) => (isAnswered(question) ? undefined : '请先给出您得答案！') },
  load: ({ chapterid, paperid, testType, testid }, { user_id }) =>
    examPaper({
      user_id,
      chapter_id: chapterid,
      paper_id: paperid,
      ...(testType !== 'cs' && { examtest_id: testid ?? null }),
    }),
  save: 'ExamSave',
  opener: 'chaptername',
};

export const paperRows: Record<PaperKind, PaperRow> = {
  mn: {
    title: '模拟试卷',
    way: drawnWay,
    load({ pageType, testType, testid }, student) {
      const isNew = pageType === 'syncTest' && testType !== 'cz';
      return ExamTest({ ...student, ...(!isNew && { exam_id: testid }) });
    },
    save: 'ExamSave',
  },
  ls: {
    title: '模考联赛',
    way: drawnWay,
    load: async ({ paperid }, student) =>
      mapData(await wanExamPaper({ ...student, paper_type: paperid }), ({ examdata }) => examdata),
    save: 'wanExamSave',
    opener: 'originalPage',
  },
  jx: wholePaper,
  task: {
    ...wholePaper,
    load: ({ taskId = '' }, { user_id }) => getUserTaskPaperTask({ taskId, userId: user_id }),
  },
  stageTestScore: wholePaper,
};

export const subjectOf = ({ subid, subjectid }: PaperTestParams) =>
  subid ?? subjectid ?? getState().app.currentMajor.subjectId ?? '';

export const loadPaper = (params: PaperTestParams) =>
  paperRows[params.istest].load(params, { user_id: getState().app.user.id ?? '', subject_id: subjectOf(params) });
