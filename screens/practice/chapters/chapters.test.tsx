import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { hideToast } from '../../../core/messages/toast';
import { navigate, RouteContext, registerRoutes, reset } from '../../../core/navigation';
import { appStore, dispatch, getState } from '../../../core/store';
import { laterReply, route, startAnew } from '../../../models/testStore';
import {
  chapterReportPeriodReport,
  clearChapterTestInfo,
  getChapterList,
  getChapterReportSaveStartTime,
  getChapterTestRecord,
} from '../../../services/practice';
import type { Chapter } from '../../../services/questions';
import { progressBar } from './progressBar';
import { TikuChapterlist } from './TikuChapterlist';
import { accuracy } from './testRecords';

jest.mock('../../../services/practice');
registerRoutes(['TikuChapterlist', 'TikuChapterall', 'ChapterExerciseReport', 'ChapterPeriodicReport']);

const chapter = {
  id: 3101,
  chapter_name: '第一章 存货',
  doescount: 6,
  testcount: 20,
  diff: 3,
  exam_rate: 4,
  important_degree: 5,
  errorcount: 2,
  collectcount: 1,
  chaptertest_id: 77,
  sections: [],
} satisfies Chapter;
const record = {
  chapter_id: 3101,
  chapter_name: '第一章 存货',
  done_count: 6,
  error_count: 2,
  not_done_count: 14,
  total_count: 20,
  current_mode: 1,
};
const period = (new_total_count: number) => ({ ret: 200, data: { learn_data: { new_total_count } } });
const metrics = { frame: { x: 0, y: 0, width: 375, height: 667 }, insets: { top: 20, right: 0, bottom: 0, left: 0 } };

async function open() {
  dispatch(reset('HomeNavigator'));
  dispatch(navigate('TikuChapterlist'));
  const front = getState().router.routes.at(-1);
  if (!front) throw new Error('nothing is open');
  return render(
    <Provider store={appStore.getStore()}>
      <SafeAreaProvider initialMetrics={metrics}>
        <RouteContext value={front}>
          <TikuChapterlist />
        </RouteContext>
      </SafeAreaProvider>
    </Provider>,
  );
}
const goBack = () => fireEvent.press(screen.getByLabelText('返回'));

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  startAnew();
  const { app } = getState();
  dispatch({
    type: 'app/updateState',
    payload: { user: { id: 9 }, currentMajor: { ...app.currentMajor, subjectId: 31 } },
  });
  jest.mocked(getChapterList).mockResolvedValue({ ret: 200, data: [chapter] });
  jest.mocked(getChapterTestRecord).mockResolvedValue({ ret: 200, data: record });
  jest.mocked(getChapterReportSaveStartTime).mockResolvedValue({ ret: 200 });
  jest.mocked(chapterReportPeriodReport).mockResolvedValue(period(10));
});
afterEach(() => {
  jest.restoreAllMocks();
  hideToast();
});

test('ten new questions are not worth a summary: the period ends, and the next visit begins another', async () => {
  await open();
  await screen.findByText('继续答题：第一章 存货');
  expect(getState().tiku.chapterListReportStartTime).toMatch(/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/);
  await goBack();
  expect(route().tab).toBe('TiKuIndex');
  expect(getState().tiku).toMatchObject({ chapter: { chapterList: '0' }, chapterListReportStartTime: null });
});

test('eleven are: the summary is offered, and again without another call', async () => {
  jest.mocked(chapterReportPeriodReport).mockResolvedValue(period(11));
  await open();
  await screen.findByText('章节测试');
  await goBack();
  await screen.findByText('生成小节');
  await fireEvent.press(screen.getByLabelText('关闭'));
  expect(screen.queryByText('生成小节')).toBeNull();
  await goBack();
  await fireEvent.press(screen.getByText('生成小节'));
  expect(route().name).toBe('ChapterPeriodicReport');
  expect(chapterReportPeriodReport).toHaveBeenCalledTimes(1);
});

test('a summary that comes late does not close what was opened since; a second press does not wait for it', async () => {
  const late = laterReply<ReturnType<typeof period>>();
  jest.mocked(chapterReportPeriodReport).mockReturnValue(late.reply);
  await open();
  await screen.findByText('章节测试');
  await goBack();
  await fireEvent.press(screen.getByText('详细报告'));
  await act(async () => late.answer(period(3)));
  expect(route().name).toBe('ChapterExerciseReport');

  jest.mocked(chapterReportPeriodReport).mockReturnValue(laterReply<ReturnType<typeof period>>().reply);
  await act(async () => dispatch(navigate('TikuChapterlist')));
  await goBack();
  await goBack();
  // That was a double tap.
  expect(route().name).toBe('TikuChapterlist');
  const later = Date.now() + 1000;
  jest.spyOn(Date, 'now').mockReturnValue(later);
  await goBack();
  expect(route().tab).toBe('TiKuIndex');
});

test('a period ends with its subject: in another one its summary is not offered, and a new period begins', async () => {
  const held = { chapterListReportStartTime: '2027-01-01 08:00:00', chapterListReportPeriodReport: period(11).data };
  dispatch({ type: 'tiku/updateState', payload: held });
  await open();
  await screen.findByText('章节测试');
  expect(getChapterReportSaveStartTime).toHaveBeenCalledTimes(1);
  await goBack();
  expect(route().tab).toBe('TiKuIndex');
});

test('a subject without chapters is not asked for again and again', async () => {
  jest.mocked(getChapterList).mockResolvedValue({ ret: 200, data: [] });
  await open();
  await screen.findByText('详细报告');
  await act(async () => dispatch({ type: 'tiku/updateState', payload: { notDoneTaskCount: 3 } }));
  expect(getChapterList).toHaveBeenCalledTimes(1);
});

test('a record is cleared once, and only a true result counts as cleared', async () => {
  await open();
  await fireEvent.press(await screen.findByText('清空记录'));
  const reply = laterReply<{ ret: number; data: { result: boolean } }>();
  jest.mocked(clearChapterTestInfo).mockReturnValue(reply.reply);
  await fireEvent.press(screen.getByText('清除记录'));
  await fireEvent.press(screen.getByLabelText('正在提交'));
  await act(async () => reply.answer({ ret: 200, data: { result: false } }));
  expect(clearChapterTestInfo).toHaveBeenCalledTimes(1);
  expect(getChapterList).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('清除记录')).toBeNull();

  await fireEvent.press(screen.getByText('清空记录'));
  jest.mocked(clearChapterTestInfo).mockResolvedValue({ ret: 200, data: { result: true } });
  jest.mocked(getChapterTestRecord).mockResolvedValue({ ret: 200 });
  await fireEvent.press(screen.getByText('清除记录'));
  expect(getChapterList).toHaveBeenCalledTimes(2);
  expect(screen.queryByText('继续答题：第一章 存货')).toBeNull();
});

test.each([
  [{ done_count: 6, error_count: '2', not_done_count: 4, total_count: '10' }, [4, 2, 4], [40, 20, 40]],
  [{ done_count: 0, error_count: 0, not_done_count: 58, total_count: 58 }, [0, 0, 58], [10, 10, 80]],
  [{ done_count: 0, error_count: 0, not_done_count: 0, total_count: 0 }, [0, 0, 0], [10, 10, 80]],
])('the progress of %j', (counts, shown, widths) => {
  const bar = progressBar(counts);
  expect(bar.map(({ count }) => count)).toEqual(shown);
  expect(bar.map(({ width }) => width)).toEqual(widths);
});

test.each([
  [2, '3', 66.67],
  ['7', 10, 70],
  [3, null, 0],
  [0, 0, 0],
])('%s right answers of %s', (test_value, test_count, percent) => {
  expect(accuracy({ id: 1, test_value, test_count: test_count as number })).toBe(percent);
});
