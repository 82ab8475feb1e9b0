import {
  accuracy,
  chapterTestAnswers,
  countRight,
  type Question,
  type QuestionSet,
} from '../../../components/question/rules';
import { rnSensorsAnalytics } from '../../../core/analytics';
import { replace } from '../../../core/navigation';
import { pageTitle } from '../../../core/pages';
import type { Reply } from '../../../core/requests';
import { dispatch, getState } from '../../../core/store';
import { answerQueue, type OnWait } from '../../../models/answerQueue';
import { sameId } from '../../../models/ids';
import { chapterTest, syncTest } from '../../../services/chapterTests';
import { getEveryDayQuestionList, getEveryDayReTest } from '../../../services/daily';
import type { Id } from '../../../services/records';
import { type ChapterTestParams, severalChapters } from './params';

type Kind = 'chapter' | 'sync' | 'daily';

/** On which page its report is found. */
const reportPages: Record<Kind, string> = { chapter: '章节测试', sync: '同步测试', daily: '每日一练' };

export function kindOf({ chapterid, examType }: ChapterTestParams): Kind {
  if (sameId(chapterid, severalChapters)) return 'sync';
  return examType === '每日一练' ? 'daily' : 'chapter';
}

export const titles: Record<Kind, string> = { chapter: '整章测试', sync: '同步测试', daily: '每日一练' };

const isNew = ({ testType }: ChapterTestParams) => testType === 'cs';

const loaders: Record<Kind, (params: ChapterTestParams, userId: number | string) => Promise<Reply<QuestionSet>>> = {
  chapter: (params, user_id) =>
    chapterTest({ chapter_id: params.chapterid, user_id, ...(!isNew(params) && { testid: params.testid }) }),

  sync: (params, user_id) =>
    syncTest({
      subject_id: getState().app.currentMajor.subjectId,
      user_id,
      ...(isNew(params)
        ? { chapter_id: params.chapterid, test_count: params.test_count }
        : { testid: params.testid, test_count: '' }),
      alias_id: params.alias_id ?? '',
      chapterSet: params.chapterSet ?? '',
      test_does: params.test_does ?? '',
      test_level: params.test_level ?? '',
      user_true: params.userTrue ?? false,
    }),

  daily: (params, userId) =>
    isNew(params)
      ? getEveryDayQuestionList({ chapterId: params.chapterid, userId, date: params.date ?? '' })
      : getEveryDayReTest({ testId: params.testid ?? '', userId }),
};

export const loadTest = (params: ChapterTestParams) => loaders[kindOf(params)](params, getState().app.user.id ?? '');

function reportHandIn({ examType = '' }: ChapterTestParams, count: number, answered: number, right: number) {
  const { app, tiku } = getState();
  rnSensorsAnalytics('ExamSubmit', {
    question_count: count,
    question_finish_count: answered,
    accuracy: accuracy(right, count),
    exam_use_time: tiku.testTimeState.takeTime,
    exam_type: examType,
    major_name: app.currentMajor.majorName,
    subject_name: app.currentMajor.subjectName,
  });
}

export function openReport(params: ChapterTestParams, set: QuestionSet) {
  const { pageType = '', chapterid, examType, examName, isTestType, originalPage, typeName, date = '' } = params;
  const { user, currentMajor } = getState().app;
  const report = {
    pageType,
    userid: user.id,
    testid: set.testid,
    chapterid,
    subjectid: currentMajor.subjectId,
    examType,
    examName,
    isTestType,
    originalPage,
    istest: typeName,
    date,
    sensorsdataparams: pageTitle('测试报告'),
  };
  dispatch(replace('ExamTestresult', report));
}

interface TakenTest {
  set: QuestionSet;
  questions: readonly Question[];
  /** Who began the test: it stays his when his sign-in has ended meanwhile. */
  userId: Id | undefined;
}

/** Puts the answers into the answer queue, on their way to the school. */
export function handInTest(params: ChapterTestParams, { set, questions, userId }: TakenTest, onWait: OnWait) {
  const save = chapterTestAnswers(questions);
  const right = countRight(questions);
  reportHandIn(params, Number(set.testcount) || questions.length, save.length, right);
  const test = {
    ...(save.length > 0 && { save }),
    chaptertestid: set.testid ?? '',
    user_id: userId,
    chapter_id: params.chapterid,
    testvalue: right,
    test_name: params.examName,
    report_page: reportPages[kindOf(params)],
  };
  return answerQueue.add(kindOf(params) === 'daily' ? 'everyDayTestSave' : 'ChapterTestSave', test, onWait);
}
