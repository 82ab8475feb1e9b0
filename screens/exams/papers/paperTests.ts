import type { AnsweringWay } from '../../../components/question/frame/answeringWay';
import {
  filled,
  isAnswered,
  type Question,
  type QuestionSet,
  takesPhotos,
  testScoring,
} from '../../../components/question/rules';
import { colors } from '../../../components/theme';
import { rnSensorsAnalytics } from '../../../core/analytics';
import { replace } from '../../../core/navigation';
import { pageTitle } from '../../../core/pages';
import type { Reply } from '../../../core/requests';
import { dispatch, getState } from '../../../core/store';
import { answerQueue } from '../../../models/answerQueue';
import type { Id } from '../../../models/app/records';
import { ExamTest, examPaper, getUserTaskPaperTask, wanExamPaper } from '../../../services/tikuReading';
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
  /** The row of the answer queue that hands it in, and what that sends without an answer. */
  save: 'ExamSave' | 'wanExamSave';
  saveEmpty?: null;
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
    async load({ paperid }, student) {
      const reply = await wanExamPaper({ ...student, paper_type: paperid });
      return reply && { ...reply, data: reply.data?.examdata };
    },
    save: 'wanExamSave',
    saveEmpty: null,
    opener: 'originalPage',
  },
  jx: wholePaper,
  task: {
    ...wholePaper,
    load: ({ taskId = '' }, { user_id }) => getUserTaskPaperTask({ taskId, userId: user_id }),
  },
  stageTestScore: wholePaper,
};

const subjectOf = ({ subid, subjectid }: PaperTestParams) =>
  subid ?? subjectid ?? getState().app.currentMajor.subjectId ?? '';

export const loadPaper = (params: PaperTestParams) =>
  paperRows[params.istest].load(params, { user_id: getState().app.user.id ?? '', subject_id: subjectOf(params) });

const learned = () => {
  const { majorName, subjectName } = getState().app.currentMajor;
  return { major_name: majorName, subject_name: subjectName };
};

export function reportStart(params: PaperTestParams) {
  const { opener } = paperRows[params.istest];
  if (!opener) return;
  rnSensorsAnalytics('TExamStart', {
    is_restart: params.testType === 'cz',
    original_page: params[opener] ?? '',
    exam_name: params.examName ?? '',
    ...learned(),
  });
}

function reportHandIn(
  { istest, examType = '', examName = '' }: PaperTestParams,
  set: QuestionSet,
  count: number,
  score: number,
) {
  const { test_count, score: total } = set.examinfo ?? {};
  const [event, test] =
    istest === 'mn' ? ['ExamSubmit', { exam_type: examType }] : ['TExamSubmit', { exam_name: examName }];
  rnSensorsAnalytics(event, {
    ...test,
    question_count: Number(test_count) || 0,
    question_finish_count: count,
    total_score: Number(total) || 0,
    score,
    exam_use_time: getState().tiku.testTimeState.takeTime,
    ...learned(),
  });
}

interface TakenPaper {
  set: QuestionSet;
  questions: readonly Question[];
  /** Who began the test: it stays his when his sign-in has ended meanwhile. */
  userId: Id | undefined;
}

/** Puts the scored answers into the answer queue, on their way to the school. */
export function handInPaper(params: PaperTestParams, { set, questions, userId }: TakenPaper, onWait: () => void) {
  const { tScore, testRecord } = testScoring(questions);
  const { save, saveEmpty } = paperRows[params.istest];
  reportHandIn(params, set, testRecord.length, tScore);
  const paper = {
    save: testRecord.length > 0 ? testRecord : saveEmpty,
    exam_id: set.examinfo?.id ?? '',
    user_id: userId,
    examvalue: tScore,
  };
  return answerQueue.add(save, paper, onWait);
}

export function openReport(params: PaperTestParams, { examinfo }: QuestionSet) {
  const report = {
    ...params,
    userid: getState().app.user.id,
    subjectid: subjectOf(params),
    // A league is known by its paper; a task's paper only by what was loaded.
    testid: params.istest === 'ls' ? undefined : examinfo?.id,
    ...(params.istest === 'task' && { chapterid: examinfo?.chapter_id, paperid: examinfo?.paper_id }),
    sensorsdataparams: pageTitle('测试报告'),
  };
  dispatch(replace('ExamTestresult', report));
}
