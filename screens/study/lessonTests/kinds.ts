import {
  accuracy,
  chapterTestAnswers,
  countRight,
  filled,
  isAnswered,
  type Question,
  type QuestionSet,
} from '../../../components/question/rules';
import { rnSensorsAnalytics } from '../../../core/analytics';
import { showToast } from '../../../core/messages';
import { replace } from '../../../core/navigation';
import { pageTitle } from '../../../core/pages';
import type { Reply } from '../../../core/requests';
import { dispatch, getState } from '../../../core/store';
import { answerQueue, type OnWait } from '../../../models/answerQueue';
import type { EventProperties } from '../../../platform/analytics';
import {
  getEveryDayShortBoardTest,
  homeWorkerTest,
  shortBoardChapterTest,
  viewExamStagePaper,
} from '../../../services/lessonTests';
import type { Id } from '../../../services/records';
import type { CourseHomeworkParams, CourseStageTestParams, Exercises, WeakPointTestParams } from '../params';

export interface TakenTest {
  set: QuestionSet;
  questions: readonly Question[];
  /** Who began the test: it stays his when his sign-in has ended meanwhile. */
  userId: Id | undefined;
}

/** What the tests beside a lesson have of their own. */
export interface LessonTestKind<Params> {
  load(params: Params, userId: Id | undefined): Promise<Reply<QuestionSet>>;
  /** Puts the answers into the answer queue, on their way to the school. */
  handIn(params: Params, test: TakenTest, onWait: OnWait): Promise<Reply>;
  openReport(params: Params, test: TakenTest): void;
}

/** Photos go along where the school has the field for them. */
const answersOf = (questions: readonly Question[]) =>
  chapterTestAnswers(questions).map((answer) => ({
    ...answer,
    answer_image_url: answer.answer_image_url ?? undefined,
  }));

/** The answers, where there are any. */
const saved = <Answer>(save: Answer[]) => (save.length > 0 ? { save } : {});

const drawnTest = ({ set, questions, userId }: TakenTest) => ({
  ...saved(answersOf(questions)),
  chaptertestid: set.testid,
  user_id: userId,
  testvalue: countRight(questions),
});

/** The report opens all the same, with nothing in it. */
function tellMissing({ set, questions, userId }: TakenTest) {
  if (!questions.some(isAnswered)) showToast({ msg: '您未提交答案！！！' });
  if (!filled(set.testid)) showToast({ msg: '缺少chaptertestId！！！' });
  if (!filled(userId)) showToast({ msg: '缺少userId！！！' });
}

function track(
  event: string,
  { softName, listparams }: Exercises,
  questions: readonly Question[],
  count: Id | null | undefined,
  about: EventProperties,
) {
  const { app, tiku } = getState();
  const right = countRight(questions);
  rnSensorsAnalytics(event, {
    question_count: Number(count),
    question_finish_count: questions.filter(isAnswered).length,
    right_test_count: right,
    right_rate: accuracy(right, count),
    subject_name: app.currentMajor.subjectName,
    major_name: app.currentMajor.majorName,
    exam_use_time: Math.abs(tiku.testTimeState.takeTime),
    soft_name: softName,
    course_name: listparams?.courseIndexName,
    stage_name: listparams?.stageName,
    soft_id: listparams?.shiftid,
    course_id: listparams?.courseIndexId,
    ...about,
  });
}

export const homework: LessonTestKind<CourseHomeworkParams> = {
  // Taken again, it is drawn anew.
  load: ({ lessonId }, user_id) => homeWorkerTest({ user_id, lesson_id: lessonId, testid: null }),
  handIn(params, test, onWait) {
    const { lessonId, examName } = params;
    track('HomeworkSubmission', params, test.questions, test.set.testcount, {
      lesson_name: examName,
      lesson_id: lessonId,
    });
    return answerQueue.add(
      'homeWorkerTestSave',
      { ...drawnTest(test), lesson_id: lessonId, test_name: examName, report_page: '课后作业' },
      onWait,
    );
  },
  openReport({ lessonId, examType, examName, isTestType, originalPage, listparams, softName }, test) {
    tellMissing(test);
    const about = { lessonId, examType, examName, isTestType, originalPage, listparams, softName };
    const sensorsdataparams = pageTitle('测试报告');
    dispatch(replace('ExamTestresult', { ...about, istest: 'homework', testid: test.set.testid, sensorsdataparams }));
  },
};

const openWeakPointReport: LessonTestKind<WeakPointTestParams>['openReport'] = (params, test) => {
  tellMissing(test);
  const sensorsdataparams = pageTitle('补短板测试报告');
  dispatch(replace('FillWeaknessTestResults', { ...params, testid: test.set.testid, sensorsdataparams }));
};

const weakPoints: Record<WeakPointTestParams['typeName'], LessonTestKind<WeakPointTestParams>> = {
  fillWeakness: {
    load: ({ lessonId, testCount }, user_id) =>
      shortBoardChapterTest({ user_id, lesson_knowledge_id: lessonId, test_count: testCount }),
    handIn: ({ lessonId, examName }, test, onWait) =>
      answerQueue.add(
        'shortBoardChapterTestSave',
        { ...drawnTest(test), lesson_knowledge_id: lessonId, test_name: examName, report_page: '补短板' },
        onWait,
      ),
    openReport: openWeakPointReport,
  },
  FillWeaknessDailyPractice: {
    load: ({ knowledgeId, testCount }, userId) =>
      getEveryDayShortBoardTest({ userId, chaptertestKnowledgeId: knowledgeId, testCount }),
    handIn: ({ knowledgeId, examName }, test, onWait) =>
      answerQueue.add(
        'everyDayShortBoardTestSave',
        { ...drawnTest(test), chaptertest_knowledge_id: knowledgeId, test_name: examName, report_page: '补短板' },
        onWait,
      ),
    openReport: openWeakPointReport,
  },
};

export const drawnTestKind = ({ typeName }: CourseHomeworkParams | WeakPointTestParams) =>
  (typeName === 'homework' ? homework : weakPoints[typeName]) as LessonTestKind<
    CourseHomeworkParams | WeakPointTestParams
  >;

export const stageTest: LessonTestKind<CourseStageTestParams> = {
  load: ({ chapterid, paperid, testid }, user_id) =>
    viewExamStagePaper({ user_id, chapter_id: chapterid, paper_id: paperid, examtest_id: testid }),
  handIn(params, { set, questions, userId }, onWait) {
    track('StageTestSubmission', params, questions, set.examinfo?.test_count, { exam_name: params.examName });
    const test = {
      exam_id: set.examinfo?.id,
      user_id: userId,
      paper_id: params.paperid,
      test_name: params.examName,
      report_page: '阶段测试',
    };
    return answerQueue.add('viewExamStageSave', { ...saved(chapterTestAnswers(questions)), ...test }, onWait);
  },
  openReport(params, { set }) {
    const sensorsdataparams = pageTitle('阶段测试报告');
    dispatch(replace('CourseStageTestResults', { ...params, testid: set.examinfo?.id, sensorsdataparams }));
  },
};
