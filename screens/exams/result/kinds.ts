import { accuracyHead, leagueHead, type ResultHead, scoreHead } from '../../../components/report/heads';
import { back, replace, returnTo } from '../../../core/navigation';
import { pageTitle } from '../../../core/pages';
import { mapData, type Reply } from '../../../core/requests';
import { dispatch } from '../../../core/store';
import { findKept, findKeptLeague, findKeptPaper } from '../../../models/answerQueue/keptTests';
import { currentStudent } from '../../../models/app/currentStudent';
import { sameId } from '../../../models/ids';
import { getPaperTestCount } from '../../../services/papers';
import type { TestKind, TestSummary } from '../../../services/questions';
import type { LessonListParams } from '../../courses/lessons/params';
import { severalChapters } from '../../practice/timedTest/params';
import { finishedTests } from '../finishedTests';
import type { TestResultParams } from './params';

type Params = TestResultParams;

/** What the reports of one kind of test have of their own. */
interface ResultKind {
  /** The test's results, of which the first is the newest. */
  load(params: Params): Promise<Reply<TestSummary[]>>;
  /** The test, where it is still on its way to the school. */
  kept(params: Params): object | undefined;
  head(result: TestSummary): ResultHead;
  /** Opens the test once more. */
  retake(params: Params): void;
  /** Goes to the page that the test belongs to. */
  back(params: Params): void;
}

// Results

const loadFinished = (params: Params) => finishedTests[params.istest](params, currentStudent());

const loadTest = async (params: Params) => mapData(await loadFinished(params), (set) => [set as TestSummary]);

/** Drawn papers have it in a record beside the questions, without which nobody knows how the test went. */
const loadDrawnPaper = async (params: Params) =>
  mapData(await loadFinished(params), ({ examinfo }) => (examinfo ? [examinfo] : []));

const loadPaper = async ({ paperid }: Params) =>
  mapData(
    await getPaperTestCount({ paper_id: paperid, papercount: 99999, user_id: currentStudent().userId }),
    ({ papercount }) => papercount,
  );

const keptPaper = ({ paperid }: Params) => findKeptPaper(paperid);

/** Whether all results of the paper are listed. */
export const hasEarlierResults = ({ istest, type }: Params) => istest === 'jx' && Number(type) === 1;

// Retakes

/** The test is opened with what its report knows, and passes it on to the next one. */
const again = ({ originalPage = '', ...params }: Params) => ({
  ...params,
  originalPage,
  testType: 'cz' as const,
  sensorsdataparams: pageTitle(originalPage),
});

const retakeChapter = (typeName: 'zj' | 'dailyPractice') => (params: Params) =>
  dispatch(replace('TikuChapertest', { ...again(params), chapterid: params.chapterid ?? '', typeName }));

const retakeDrawn = (istest: 'mn' | 'ls') => (params: Params) =>
  dispatch(replace('TikuExamtest', { ...again(params), istest }));

const retakePaper = (istest: 'jx' | 'task' | 'stageTestScore') => (params: Params) =>
  dispatch(
    replace('ExamPaper', { ...again(params), istest, testid: hasEarlierResults(params) ? null : params.testid }),
  );

// Ways back

const backToSync = () => dispatch(returnTo('SyncTest', { sensorsdataparams: pageTitle('同步测试') }));
const backToTranscript = () => dispatch(returnTo('SyncTranscriptView'));

function backToChapter({ chapterid = '', examName = '', originalPage }: Params) {
  if (sameId(chapterid, severalChapters)) return originalPage === 'syncTranscript' ? backToTranscript() : backToSync();
  dispatch(returnTo('TikuChapterTestRecord', { chapterid, examName, sensorsdataparams: pageTitle('章节测试') }));
}

/** A study task's test lies over the page that opened it. */
const backToTask = () => dispatch(back());

function backToDrawn({ pageType }: Params) {
  if (pageType === 'syncTest') backToSync();
  else if (pageType === 'syncTranscript') backToTranscript();
  else backToTask();
}

const backToPapers = ({ type = '', chaptername = '', originalPage = '' }: Params) =>
  dispatch(returnTo('Papertestlist', { type, name: chaptername, sensorsdataparams: pageTitle(originalPage) }));

const backToLessons =
  ($title: string, $screen_name = `${$title}页面`) =>
  ({ listparams }: Params) =>
    dispatch(
      returnTo('Livelist', { ...(listparams as LessonListParams), sensorsdataparams: { $title, $screen_name } }),
    );

export const resultKinds: Record<TestKind, ResultKind> = {
  zj: {
    load: loadTest,
    kept: ({ testid }) => findKept('ChapterTestSave', { chaptertestid: testid }),
    head: accuracyHead,
    retake: retakeChapter('zj'),
    back: backToChapter,
  },
  dailyPractice: {
    load: loadTest,
    kept: ({ testid }) => findKept('everyDayTestSave', { chaptertestid: testid }),
    head: accuracyHead,
    retake: retakeChapter('dailyPractice'),
    back: ({ pageType }) =>
      dispatch(returnTo(pageType === 'DailyPracticeIndex' ? 'DailyPracticeIndex' : 'DailyPracticeCalendarView')),
  },
  homework: {
    load: loadTest,
    kept: ({ testid }) => findKept('homeWorkerTestSave', { chaptertestid: testid }),
    head: accuracyHead,
    retake: (params) => dispatch(replace('CourseHomework', { ...again(params), typeName: 'homework' })),
    back: backToLessons('课后作业', '课后作业测试页面'),
  },
  mn: {
    load: loadDrawnPaper,
    kept: ({ testid }) => findKept('ExamSave', { exam_id: testid }),
    head: scoreHead,
    retake: retakeDrawn('mn'),
    back: backToDrawn,
  },
  ls: {
    load: loadDrawnPaper,
    kept: ({ paperid }) => findKeptLeague(paperid),
    head: leagueHead,
    retake: retakeDrawn('ls'),
    back: () => dispatch(returnTo('ExamLeagueList', { sensorsdataparams: pageTitle('模考联赛') })),
  },
  jx: { load: loadPaper, kept: keptPaper, head: scoreHead, retake: retakePaper('jx'), back: backToPapers },
  task: { load: loadPaper, kept: keptPaper, head: scoreHead, retake: retakePaper('task'), back: backToTask },
  stageTestScore: {
    load: loadPaper,
    kept: keptPaper,
    head: scoreHead,
    retake: retakePaper('stageTestScore'),
    back: backToLessons('阶段测试'),
  },
};
