import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { TestPage } from '../../../components/testPage';
import { currentToast, hideToast } from '../../../core/messages/toast';
import { type RouteName, registerRoutes } from '../../../core/navigation';
import { dispatch, getState } from '../../../core/store';
import { laterReply, route, settled, startAnew } from '../../../models/testStore';
import { saveToAlbum } from '../../../platform/album';
import { viewPicture } from '../../../platform/viewPicture';
import {
  everyDayUserClockIn,
  getChapterIdBySubject,
  getEveryDayCalendar,
  getEveryDayRank,
  getEveryDayShareData,
  getEveryDayTodayIndex,
  getQuestionList,
  type PracticeDay,
  testSave,
} from '../../../services/daily';
import { DailyPracticeCalendarView } from './DailyPracticeCalendarView';
import { DailyPracticeIndex } from './DailyPracticeIndex';
import { DailyPracticeShareView } from './DailyPracticeShareView';
import { practiceSubject } from './daySet';
import { invitation } from './invitation';
import { DailyPractice } from './question/DailyPractice';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
jest.mock('../../../platform/album');
jest.mock('../../../platform/viewPicture');
jest.mock('../../../services/daily');

const major = { majorId: 3, majorName: '会计中级', subjectId: 31, subjectName: '中级会计实务' };

async function open(Screen: ComponentType, routeName: RouteName, params?: object) {
  await act(async () => {
    dispatch({ type: 'Navigation/RESET', payload: { routeName: 'HomeNavigator' } });
    dispatch({ type: 'Navigation/PUSH', payload: { routeName: 'ExamTestresult' } });
    dispatch({ type: 'Navigation/PUSH', payload: { routeName, params } });
  });
  await render(<Screen />, { wrapper: TestPage });
  await act(settled);
}
const toast = () => currentToast.get()?.msg;
const press = (text: string) => fireEvent.press(screen.getByText(text));
const pressLabel = (label: string) => fireEvent.press(screen.getByLabelText(label));

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.useFakeTimers({ now: new Date(2027, 0, 15), doNotFake: ['setTimeout', 'clearTimeout', 'setImmediate'] });
  startAnew();
  registerRoutes([
    'ExamTestresult',
    'TikuChapertest',
    'DailyPracticeIndex',
    'DailyPracticeCalendarView',
    'DailyPracticeShareView',
    'DailyPractice',
  ]);
  const currentMajor = { ...getState().app.currentMajor, ...major };
  dispatch({ type: 'app/updateState', payload: { user: { id: 7 }, currentMajor } });
});
afterEach(() => {
  hideToast();
  jest.useRealTimers();
  dispatch({ type: 'Navigation/RESET', payload: { routeName: 'HomeView' } });
});

test('major 19 keeps its daily practice under a subject of its own; friends are invited to the current one', () => {
  const current = { ...getState().app.currentMajor, ...major };
  expect(practiceSubject(current)).toBe(31);
  expect(practiceSubject({ ...current, majorId: '19' })).toBe('215');

  const { title, url } = invitation({ ...current, majorId: 19 }, 'wx');
  expect(title).toBe('中级会计实务01月15日每日一练');
  const asked = '?sharingDate=2027-01-15&sharingSubjectId=31&sharingSubjectName=中级会计实务';
  expect(url.endsWith(`${asked}&sharingMajorName=会计中级`)).toBe(true);
  expect(invitation(current, 'pyq').url.endsWith(asked)).toBe(true);
});

describe('the sign-in calendar', () => {
  const day = (date: string, fields: Partial<PracticeDay> = {}): PracticeDay => ({
    date,
    status: 1,
    question_status: 2,
    done_count: 0,
    total_count: 5,
    ...fields,
  });
  const month = (...list: PracticeDay[]) => ({ ret: 200, data: { list } });

  test('an older month that comes late changes nothing, and a month without an answer is shown all the same', async () => {
    jest.mocked(getEveryDayCalendar).mockResolvedValueOnce(month(day('2027-01-15')));
    await open(DailyPracticeCalendarView, 'DailyPracticeCalendarView');
    screen.getByText('任务列表');

    const later = laterReply<ReturnType<typeof month>>();
    jest
      .mocked(getEveryDayCalendar)
      .mockReturnValueOnce(later.reply)
      .mockResolvedValueOnce({ ret: 500, msg: '系统繁忙' });
    await pressLabel('上个月');
    await pressLabel('上个月');
    await act(async () => later.answer(month(day('2026-12-01'))));
    screen.getByText('2026.11');
    screen.getByText('30');
    expect(toast()).toBe('系统繁忙');
    expect(screen.queryByText('每日一练')).toBeNull();
  });

  test('a day to come is not chosen: the one before stays, also under the next month', async () => {
    const january = month(day('2027-01-15', { done_count: 3 }), day('2027-01-16'));
    jest.mocked(getEveryDayCalendar).mockResolvedValue(january);
    await open(DailyPracticeCalendarView, 'DailyPracticeCalendarView');
    await pressLabel('2027年01月16日');
    expect(toast()).toBe('还没有到时间哦~');
    hideToast();
    await pressLabel('2027年01月20日');
    expect(toast()).toBeUndefined();

    jest.mocked(getEveryDayCalendar).mockResolvedValue(month(day('2027-02-01')));
    await pressLabel('下个月');
    expect(toast()).toBe('还没有到时间哦~');
    screen.getByText('2027.02');
    screen.getByText('3/5');
  });

  test('a day without a set is signed in only when the school says so', async () => {
    const free = day('2027-01-15', { question_status: 1 });
    jest.mocked(getEveryDayCalendar).mockResolvedValue(month(free));
    await open(DailyPracticeCalendarView, 'DailyPracticeCalendarView');
    expect(screen.queryByText('去邀请')).toBeNull();
    jest.mocked(everyDayUserClockIn).mockResolvedValueOnce({ ret: 400, msg: '重复签到' });
    await press('去签到');
    await press('确定');
    expect(toast()).toBe('签到失败，重复签到');
    expect(getEveryDayCalendar).toHaveBeenCalledTimes(1);

    jest.mocked(everyDayUserClockIn).mockResolvedValueOnce({ ret: '200' });
    jest.mocked(getEveryDayCalendar).mockResolvedValue(month({ ...free, status: 2 }));
    await press('去签到');
    await press('确定');
    expect(everyDayUserClockIn).toHaveBeenLastCalledWith({ user_id: 7, subject_id: 31, date: '2027-01-15' });
    await act(settled);
    screen.getByText('已完成');
  });

  test('a sign-in that is answered late leaves the month that the student has opened since', async () => {
    const free = day('2027-01-15', { question_status: 1 });
    jest.mocked(getEveryDayCalendar).mockResolvedValue(month(free, day('2026-12-01', { done_count: 2 })));
    await open(DailyPracticeCalendarView, 'DailyPracticeCalendarView');
    const later = laterReply<{ ret: number }>();
    jest.mocked(everyDayUserClockIn).mockReturnValueOnce(later.reply);
    await press('去签到');
    await press('确定');
    await pressLabel('上个月');
    await act(async () => later.answer({ ret: 200 }));
    await act(settled);
    screen.getByText('2026.12');
    screen.getByText('2/5');
  });
});

test("at midnight the new day comes with a set of its own, and yesterday's is never sent under its date", async () => {
  jest.setSystemTime(new Date(2027, 0, 15, 23, 59, 59, 900));
  jest.mocked(getEveryDayRank).mockResolvedValue({ ret: 200 });
  jest.mocked(getEveryDayTodayIndex).mockImplementation(async ({ date }) => {
    const isFirst = date === '2027-01-15';
    return { ret: 200, data: { has_question: 1, has_done_test: isFirst ? 1 : 2, chapter_id: isFirst ? 15 : 16 } };
  });
  await open(DailyPracticeIndex, 'DailyPracticeIndex');
  screen.getByText('已完成');
  jest.setSystemTime(new Date(2027, 0, 16));
  await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
  await act(settled);
  screen.getByText('未完成');
  await press('去签到');
  expect(route()).toMatchObject({ name: 'TikuChapertest', params: { chapterid: 16, date: '2027-01-16' } });
});

describe('the picture of a day', () => {
  const result = { date: '2027-01-14', clock_in_data: { clock_in_count: 3 }, test_data: { done_count: 5 } };
  const drawn = async () => {
    for (const image of screen.container.queryAll(({ props }) => 'onLoadEnd' in props)) {
      await act(async () => image.props.onLoadEnd());
    }
  };
  const avatars = () => screen.container.queryAll(({ props }) => 'onError' in props && 'onLoad' in props);
  const openPicture = () => open(DailyPracticeShareView, 'DailyPracticeShareView', { date: '2027-01-14' });

  test('is made once, when its own pictures have come, and saved', async () => {
    jest.mocked(getEveryDayShareData).mockResolvedValue({ ret: 200, data: result });
    jest.mocked(viewPicture).mockResolvedValue('file:///card.png');
    await openPicture();
    expect(viewPicture).not.toHaveBeenCalled();
    await drawn();
    await drawn();
    expect(viewPicture).toHaveBeenCalledTimes(1);
    await press('保存到相册');
    expect(saveToAlbum).toHaveBeenCalledWith('file:///card.png');
    expect([toast(), route().name]).toEqual(['保存成功，请到相册查看分享！', 'ExamTestresult']);
  });

  test("is made with the school's picture where the student's own does not come", async () => {
    const clock_in_data = { image_icon: 'https://example.com/gone.png' };
    jest.mocked(getEveryDayShareData).mockResolvedValue({ ret: 200, data: { ...result, clock_in_data } });
    jest.mocked(viewPicture).mockResolvedValue('file:///card.png');
    await openPicture();
    await drawn();
    expect(viewPicture).not.toHaveBeenCalled();
    for (const avatar of avatars()) await act(async () => avatar.props.onError());
    await drawn();
    expect(viewPicture).toHaveBeenCalledTimes(1);
  });

  test('can be left while it is made; what fails by then says nothing and leaves no other page', async () => {
    jest.mocked(getEveryDayShareData).mockResolvedValue({ ret: 200, data: result });
    const later = laterReply<string>();
    jest.mocked(viewPicture).mockReturnValue(later.reply.then(() => Promise.reject(new Error('not drawn'))));
    await openPicture();
    await drawn();
    await pressLabel('关闭');
    expect(route().name).toBe('ExamTestresult');
    await act(async () => later.answer(''));
    await act(settled);
    expect([toast(), route().name]).toEqual([undefined, 'ExamTestresult']);
  });

  test('is not made without a result', async () => {
    jest.mocked(getEveryDayShareData).mockResolvedValue({ ret: 200 });
    await openPicture();
    expect([toast(), route().name]).toEqual(['获取数据失败，请稍后再试', 'ExamTestresult']);
  });
});

test.each([[{ ret: 200, data: {} }], [{ ret: 500, msg: '暂无数据' }]])(
  'a month without questions says so',
  async (reply) => {
    (getQuestionList as jest.Mock).mockResolvedValue(reply);
    await open(DailyPractice, 'DailyPractice');
    screen.getByText('当前日期暂无试题！');
  },
);

test('the question of the day counts as handed in only once the school has the answer', async () => {
  jest.mocked(getChapterIdBySubject).mockResolvedValue({ ret: 200, data: { id: 9 } });
  const record = { every_date: '2027-01-15', test_type: '5', test_answer: 'AC', test_op1: '甲', test_op3: '丙' };
  (getQuestionList as jest.Mock).mockResolvedValue({
    ret: 200,
    data: { '2027-01-15': { ...record, id: 1, test_info_id: 4, test_result: null, test_tab: '0' } },
  });
  await open(DailyPractice, 'DailyPractice');
  await press('查看解析');
  expect(toast()).toBe('您还未答题，请答题后再查看答案');
  await press('丙');
  await press('甲');
  jest.mocked(testSave).mockRejectedValueOnce(new Error('Failed to fetch'));
  await press('查看解析');
  expect(toast()).toMatch('提交失败，请咨询客服！');
  // Away and back: it is still open.
  await pressLabel('2027年01月14日');
  screen.getByText('当前日期暂无试题！');
  await pressLabel('2027年01月15日');
  expect(screen.queryByText('正确答案：')).toBeNull();

  jest.mocked(testSave).mockResolvedValueOnce({ ret: 200, data: { code: 0 } });
  await press('查看解析');
  expect(testSave).toHaveBeenLastCalledWith(
    expect.objectContaining({ test_info_id: 4, test_answer: 'AC', test_result: '1' }),
  );
  screen.getByText(/正确答案/);
});
