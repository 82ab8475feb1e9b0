import { navigate, registerRoutes } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { route, startAnew } from '../../../models/testStore';
import { accuracyHead, usedTime } from './heads';
import { resultKinds } from './kinds';
import type { TestResultParams } from './params';

jest.mock('../../../services/tikuReading');
registerRoutes(['ExamTestresult', 'TikuChapertest', 'TikuChapterTestRecord', 'SyncTest', 'SyncTranscriptView']);

const chapterTest: TestResultParams = {
  istest: 'zj',
  testid: 700001,
  chapterid: 3101,
  examName: '第一章 存货',
  examType: '章节测试',
  isTestType: '抽测',
  originalPage: '章节测试',
};
const severalChapters = { ...chapterTest, chapterid: '999998', originalPage: 'syncTest' };

beforeEach(() => {
  startAnew();
  dispatch(navigate('ExamTestresult', chapterTest));
});

test.each([
  [chapterTest, 'TikuChapterTestRecord'],
  [severalChapters, 'SyncTest'],
  [{ ...severalChapters, originalPage: 'syncTranscript' }, 'SyncTranscriptView'],
])('the report of %j goes back to where the test belongs', (params, name) => {
  resultKinds.zj?.back(params);
  expect(route().name).toBe(name);
});

test('a test is taken again with its own id', () => {
  resultKinds.zj?.retake(chapterTest);
  const params = { testid: 700001, chapterid: 3101, testType: 'cz', typeName: 'zj', originalPage: '章节测试' };
  expect(route()).toMatchObject({ name: 'TikuChapertest', params });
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

test('a test without questions has an accuracy of 0', () => {
  expect(accuracyHead({ id: 1, test_value: 0, testcount: 0, usetime: 5 }).fill).toBe(0);
  expect(accuracyHead({ id: 1, test_value: '2', testcount: '3' }).fill).toBe(67);
});
