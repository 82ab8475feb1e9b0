/*
 * Runs the list and the details page of special courses against mocked services, with the real
 * store and navigation. The first test covers paging with a refused page and the way from a card
 * to its course. The second reserves a lesson and takes it back, a refusal included, then moves a
 * fake clock on to see the buttons change. Each test starts from a new store and the home route.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { TestPage } from '../../../components/testPage';
import { currencyDate } from '../../../core/dates';
import { navigate, registerRoutes, reset } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { route, startAnew } from '../../../models/testStore';
import {
  getSpecialCourseDetail,
  getSpecialCourseList,
  publicCourseSubscribe,
  publicCourseUnsubscribe,
} from '../../../services/publicLessons';
import { SpecialCourseDetails } from './SpecialCourseDetails';
import { SpecialCourseList } from './SpecialCourseList';

// The module is mocked automatically, so its functions give undefined until a test sets their
// answers.
jest.mock('../../../services/publicLessons');
registerRoutes(['SpecialCourseList', 'SpecialCourseDetails', 'NewPlayer']);

/**
 * Given as initialMetrics, so that the provider draws its children at once and needn't wait for a
 * native measurement.
 */
const metrics = { frame: { x: 0, y: 0, width: 375, height: 667 }, insets: { top: 20, right: 0, bottom: 0, left: 0 } };
const draw = (Page: ComponentType) =>
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Page />
    </SafeAreaProvider>,
    { wrapper: TestPage },
  );

beforeEach(() => {
  startAnew();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  dispatch(reset('HomeNavigator'));
});

test('a page of the list that was refused comes with the next try; a course opens under its own name', async () => {
  // is_finish is a string here, as sameId has to match it with the number 1; a subscribe_count of
  // 0 is there to show that no number of reservations is drawn.
  const course = (id: number) => ({ id, special_title: `专题${id}`, is_finish: '1', subscribe_count: 0 });
  const page = (...ids: number[]) => ({ ret: 200, data: { list: ids.map(course) } });
  jest
    .mocked(getSpecialCourseList)
    .mockResolvedValueOnce(page(1, 2))
    .mockResolvedValueOnce({ ret: 500 })
    .mockResolvedValueOnce(page(3));
  dispatch(navigate('SpecialCourseList'));
  await draw(SpecialCourseList);
  await screen.findByText('专题1');
  expect(screen.getAllByText('已结课')).toHaveLength(2);
  expect(screen.queryByText(/人预约/)).toBeNull();
  // The event climbs from the text to the nearest parent that handles it, here the list's
  // onEndReached.
  await fireEvent(screen.getByText('专题1'), 'endReached');
  await fireEvent.press(await screen.findByText('加载失败了，点击重试'));
  await fireEvent.press(await screen.findByText('专题3'));
  // The refused second page is asked for again under the same number; a 3 here would mean that its
  // courses were skipped.
  expect(jest.mocked(getSpecialCourseList).mock.calls.map(([{ pageNum }]) => pageNum)).toEqual([1, 2, 2]);
  expect(route()).toMatchObject({ name: 'SpecialCourseDetails', params: { specialId: 3, title: '专题3' } });
});

const minute = 60_000;

test('a lesson is reserved and taken back; its button follows the clock', async () => {
  jest.useFakeTimers({ now: new Date(2027, 4, 10, 12) });
  const lesson = {
    lesson_id: '7',
    course_name: '核算方法的转换',
    ishuantuo: '100',
    start_time: currencyDate(Date.now() + 7 * minute),
    end_time: currencyDate(Date.now() + 90 * minute),
    subscribe_status: 2,
    subscribe_count: '421',
  };
  // The second lesson has the same times but an empty status and no count. It shows 播放, so the 预约
  // looked for below belongs to the first lesson alone.
  const course_list = [lesson, { ...lesson, lesson_id: 8, subscribe_status: '', subscribe_count: null }];
  jest.mocked(getSpecialCourseDetail).mockResolvedValue({
    ret: 200,
    data: { special_title: '专题', teacher_list: [], course_list },
  });
  jest.mocked(publicCourseSubscribe).mockResolvedValue({ ret: 200, data: {} });
  // The first try to take back is refused, the later ones succeed.
  jest.mocked(publicCourseUnsubscribe).mockResolvedValueOnce({ ret: 500 }).mockResolvedValue({ ret: 200 });
  dispatch(navigate('SpecialCourseDetails', { specialId: 801 }));
  await draw(SpecialCourseDetails);
  await fireEvent.press(await screen.findByText('课程目录'));
  screen.getByText('播放');
  // A string matches the whole text, so 预约 finds neither 已预约 nor 422人预约. The count comes from the
  // loaded 421 and one more.
  const reserve = async () => {
    await fireEvent.press(screen.getByText('预约'));
    await screen.findByText('422人预约');
  };
  await reserve();
  await fireEvent.press(screen.getByText('已预约'));
  // After the refused try the lesson still counts as reserved, with its number unchanged.
  screen.getByText('422人预约');
  await fireEvent.press(screen.getByText('已预约'));
  screen.getByText('421人预约');
  await reserve();
  // The lessons start 7 minutes after the clock's first setting. With a little over 2 minutes
  // gone, just under 5 are left, and both buttons turn to 直播中, whether the lesson was reserved or
  // not.
  await act(async () => jest.advanceTimersByTime(2 * minute + 100));
  expect(screen.getAllByText('直播中')).toHaveLength(2);
  expect(screen.queryByText('已预约')).toBeNull();
  jest.useRealTimers();
});
