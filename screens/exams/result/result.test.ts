import { pictureFor } from '../../../components/report/GradePicture';
import { accuracyHead, scoreHead, usedTime } from '../../../components/report/heads';
import { navigate, push, registerRoutes, reset } from '../../../core/navigation';
import { dispatch, getState } from '../../../core/store';
import { route, startAnew } from '../../../models/testStore';
import { ViewExam } from '../../../services/papers';
import type { TestSummary } from '../../../services/questions';
import type { LessonListParams } from '../../courses/lessons/params';
import { homeworkColumns, paperColumns } from './EarlierTests';
import { resultKinds } from './kinds';
import { isShared, rememberShared } from './leagueShare';
import type { TestResultParams } from './params';

jest.mock('../../../services/chapterTests');

jest.mock('../../../services/papers');

const tasks = ['TaskListView', 'TaskCalendarView'] as const;
const dailyPractice = ['DailyPracticeIndex', 'DailyPracticeCalendarView'] as const;
const tests = ['TikuChapertest', 'TikuExamtest', 'ExamPaper', 'CourseHomework'] as const;
const lists = ['TikuChapterTestRecord', 'SyncTest', 'SyncTranscriptView', 'ExamLeagueList', 'Papertestlist'] as const;
registerRoutes(['ExamTestresult', 'Livelist', ...tasks, ...dailyPractice, ...tests, ...lists]);

const chapterTest: TestResultParams = {
  istest: 'zj',
  testid: 700001,
  chapterid: 3101,
  examName: '第一章 存货',
  originalPage: '章节测试',
};
const severalChapters = { ...chapterTest, chapterid: '999998', originalPage: 'syncTest' };
const listparams = { stageid: 5 } as LessonListParams;

beforeEach(() => {
  startAnew();
  dispatch(navigate('ExamTestresult', chapterTest));
});
// Ends the counting of study time.
afterEach(() => dispatch(reset('HomeNavigator')));

test.each<[TestResultParams, string, object?]>([
  [chapterTest, 'TikuChapterTestRecord', { chapterid: 3101 }],
  [severalChapters, 'SyncTest'],
  [{ ...severalChapters, originalPage: 'syncTranscript' }, 'SyncTranscriptView'],
  [{ istest: 'mn', pageType: 'syncTest' }, 'SyncTest'],
  [{ istest: 'mn', pageType: 'syncTranscript' }, 'SyncTranscriptView'],
  [{ istest: 'mn', taskId: 5 }, 'HomeNavigator'],
  [{ istest: 'dailyPractice', pageType: 'DailyPracticeIndex' }, 'DailyPracticeIndex'],
  [{ istest: 'dailyPractice' }, 'DailyPracticeCalendarView'],
  [{ istest: 'ls' }, 'ExamLeagueList'],
  [{ istest: 'jx', type: 2, chaptername: '历年真题' }, 'Papertestlist', { type: 2, name: '历年真题' }],
  [{ istest: 'homework', listparams }, 'Livelist', listparams],
  [{ istest: 'stageTestScore', listparams }, 'Livelist', listparams],
])('the report of %j goes back to %s', (params, name, shown = {}) => {
  resultKinds[params.istest].back(params);
  expect(route()).toMatchObject({ name, params: shown });
});

test('the set-up that a test began on is the one to which its report leads back', () => {
  dispatch(navigate('SyncTest'));
  const open = getState().router.routes;
  dispatch(push('ExamTestresult', severalChapters));
  resultKinds.zj.back(severalChapters);
  expect(getState().router.routes.map(({ key }) => key)).toEqual(open.map(({ key }) => key));
});

test.each<[TestResultParams, string, object]>([
  [chapterTest, 'TikuChapertest', { testid: 700001, chapterid: 3101, typeName: 'zj', originalPage: '章节测试' }],
  [{ istest: 'ls', paperid: 61 }, 'TikuExamtest', { istest: 'ls', paperid: 61 }],
  [{ istest: 'jx', testid: 5, type: '1' }, 'ExamPaper', { istest: 'jx', testid: null }],
  [{ istest: 'jx', testid: 5, type: 2 }, 'ExamPaper', { testid: 5 }],
  [{ istest: 'homework', testid: 5, lessonId: 9 }, 'CourseHomework', { testid: 5, lessonId: 9, typeName: 'homework' }],
])('the test of %j is taken again in %s', (params, name, test) => {
  resultKinds[params.istest].retake(params);
  expect(route()).toMatchObject({ name, params: { ...test, testType: 'cz' } });
});

test('a drawn paper without its record has no result, rather than a bad one', async () => {
  jest.mocked(ViewExam).mockResolvedValue({ ret: 200, data: { testset: [] } });
  await expect(resultKinds.mn.load({ istest: 'mn', testid: 5 })).resolves.toMatchObject({ data: [] });
});

test.each([
  [59, '00 : 59'],
  ['60', '01 : 00'],
  [3600, '60 : 00'],
  [0, '00 : 00'],
  ['', '00:00'],
  [undefined, '00:00'],
])('a used time of %s s', (seconds, text) => {
  expect(usedTime(seconds)).toBe(text);
});

test.each<[Partial<TestSummary>, number, string, number]>([
  [{ exam_value: '60', score: '100' }, 60, '合格', 0.6],
  [{ exam_value: 59, score: 100 }, 59, '不合格', 0.59],
  [{ exam_value: -70, score: 100 }, 70, '不合格', -0.7],
  [{ exam_value: 70 }, 70, '不合格', 0],
])('a paper with %j', (result, fill, verdict, share) => {
  const head = scoreHead({ id: 1, ...result });
  expect([head.fill, head.cells[1]?.value, head.share]).toEqual([fill, verdict, share]);
});

test('a test without questions has an accuracy of 0', () => {
  expect(accuracyHead({ id: 1, test_value: 3, testcount: 0, usetime: 5 })).toMatchObject({ fill: 0, share: 0 });
  expect(accuracyHead({ id: 1, test_value: '2', testcount: '3' }).fill).toBe(67);
});

test.each([
  [0.85, 0],
  [0.8, 1],
  [0.7, 1],
  [0.5, 2],
  [0.3, 3],
])('a result of %s gets picture %s', (share, picture) => {
  const analysisImg = ['0', '1', '2', '3'];
  expect(pictureFor(share, { scoreGradeList: ['0.8', 0.6, '0.4'], analysisImg })).toBe(`${picture}`);
  expect(pictureFor(share, { scoreGradeList: [], analysisImg })).toBeUndefined();
});

test('earlier results as they are listed', () => {
  const test: TestSummary = { id: 1, starttime: '2027-01-05 08:00:00', usetime: '3600', exam_value: -5 };
  const row = (columns: typeof paperColumns, fields = {}) => columns.map(([, text]) => text({ ...test, ...fields }));
  expect(row(paperColumns)).toEqual(['20270105', '5分', '01 : 00 : 00']);
  expect(row(paperColumns, { exam_value: null, usetime: 0 })).toEqual(['20270105', '0分', '00:00:00']);
  expect(row(homeworkColumns, { test_value: 2, test_count: '3' })).toEqual(['20270105', '67%', '01 : 00 : 00', '3题']);
});

test('a league paper that was shared stays so, for its subject', async () => {
  await rememberShared(31, 61);
  await rememberShared(31, 62);
  await rememberShared('32', 63);
  const papers = [61, '62', 63].map((paper) => isShared('31', paper));
  expect(await Promise.all(papers)).toEqual([true, true, false]);
  expect(await isShared(32, 63)).toBe(true);
});
