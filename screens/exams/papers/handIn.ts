import { type Question, type QuestionSet, testScoring } from '../../../components/question/rules';
import { rnSensorsAnalytics } from '../../../core/analytics';
import { replace } from '../../../core/navigation';
import { pageTitle } from '../../../core/pages';
import { dispatch, getState } from '../../../core/store';
import { answerQueue, type OnWait } from '../../../models/answerQueue';
import type { Id } from '../../../services/records';
import { paperRows, subjectOf } from './paperKinds';
import type { PaperTestParams } from './params';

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

/** The paper as its report names it: a task's is known only by what was loaded. */
const paperIds = ({ istest, chapterid, paperid }: PaperTestParams, { examinfo }: QuestionSet) =>
  istest === 'task' ? { chapterid: examinfo?.chapter_id, paperid: examinfo?.paper_id } : { chapterid, paperid };

/** On which page its report is found. */
function reportPage({ istest, originalPage, chaptername }: PaperTestParams) {
  if (istest === 'stageTestScore') return '阶段测试';
  return istest === 'mn' && originalPage !== '任务' ? '同步测试' : (chaptername ?? originalPage);
}

/** Puts the scored answers into the answer queue, on their way to the school. */
export function handInPaper(params: PaperTestParams, { set, questions, userId }: TakenPaper, onWait: OnWait) {
  const { tScore, testRecord } = testScoring(questions);
  const { save } = paperRows[params.istest];
  // Where nothing was answered, a league is told so.
  const nothing = save === 'wanExamSave' ? null : undefined;
  reportHandIn(params, set, testRecord.length, tScore);
  const paper = {
    save: testRecord.length > 0 ? testRecord : nothing,
    exam_id: set.examinfo?.id ?? '',
    user_id: userId,
    examvalue: tScore,
    paper_id: paperIds(params, set).paperid,
    subject_id: subjectOf(params),
    task_id: params.taskId,
    test_name: params.examName,
    report_page: reportPage(params),
  };
  return answerQueue.add(save, paper, onWait);
}

export function openReport(params: PaperTestParams, set: QuestionSet) {
  const report = {
    ...params,
    userid: getState().app.user.id,
    subjectid: subjectOf(params),
    // A league is known by its paper; a task's paper only by what was loaded.
    testid: params.istest === 'ls' ? undefined : set.examinfo?.id,
    ...paperIds(params, set),
    sensorsdataparams: pageTitle('测试报告'),
  };
  dispatch(replace('ExamTestresult', report));
}
