/*
 * Checks the screens for public lessons against a mocked service: the list with its replays, the
 * forecast of live lessons, the page of one reserved lesson, and the block of lessons. The clock
 * is faked, so lessons are built by their distance in minutes from now, and a test moves time on
 * until a state changes. Store and navigation are the real ones: a test dispatches a route before
 * it draws the page that reads it, and later asks `route()` where a press has led.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { TestPage } from '../../../components/testPage';
import { currencyDate } from '../../../core/dates';
import { currentToast, hideToast } from '../../../core/messages/toast';
import { back, navigate, registerRoutes, reset } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { laterReply, route, startAnew } from '../../../models/testStore';
import { courseIndexGetLiveForcast, getPublicCourseDetail, getPublicCourseList } from '../../../services/publicLessons';
import { PublicCourseIndexList } from '../../unplaced/PublicCourseIndexList';
import { PublicDetails } from './days/PublicDetails';
import { PublicReservation } from './lesson/PublicReservation';

jest.mock('../../../services/publicLessons');
registerRoutes(['PublicDetails', 'PublicReservation', 'NewPlayer']);

const metrics = { frame: { x: 0, y: 0, width: 375, height: 667 }, insets: { top: 20, right: 0, bottom: 0, left: 0 } };
const draw = (Page: ComponentType) =>
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Page />
    </SafeAreaProvider>,
    { wrapper: TestPage },
  );

const minute = 60_000;
/**
 * The async variant lets promises settle between timers, and `act` flushes the renders that follow
 * from them.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** A lesson that starts so many minutes from now and lasts an hour. */
const lessonIn = <More extends object>(minutes: number, more = {} as More) => ({
  lesson_id: 401,
  course_name: '长期股权投资',
  ishuantuo: '100',
  start_time: currencyDate(Date.now() + minutes * minute),
  end_time: currencyDate(Date.now() + (minutes + 60) * minute),
  subscribe_status: 2,
  ...more,
});
const day = <Lesson,>(...course_list: Lesson[]) => ({ date: '2027-05-10', course_list });

const signIn = (is_visitor = 0) => dispatch({ type: 'app/updateState', payload: { user: { id: 7, is_visitor } } });

beforeEach(() => {
  // Months count from zero, so 4 is May and the clock stands at noon of the very day that `day`
  // writes.
  jest.useFakeTimers({ now: new Date(2027, 4, 10, 12) });
  jest.spyOn(console, 'log').mockImplementation(() => {});
  startAnew();
  hideToast();
  signIn();
  dispatch(reset('HomeNavigator'));
});
afterEach(() => {
  hideToast();
  jest.useRealTimers();
});

test('public lessons open on those to come, or else on the replays, and so does every return', async () => {
  const ask = jest.mocked(getPublicCourseList);
  // It began 90 minutes ago and lasts 60, so it has been over for 30.
  const replays = [day(lessonIn(-90, { course_name: '回看' }))];
  ask.mockResolvedValueOnce({ ret: 200, data: { publicCourses: [], live_data: [], playback_data: replays } });
  dispatch(navigate('PublicDetails', { sourcePage: 'xueIndex' }));
  await draw(PublicDetails);
  await fireEvent.press(await screen.findByText('回放'));
  expect(route()).toMatchObject({ name: 'PublicReservation', params: { lessonId: 401 } });

  // The reply is held back so that the tabs can be pressed while the list is still loading.
  const { reply, answer } = laterReply<object>();
  ask.mockReturnValueOnce(reply);
  await act(async () => dispatch(back()));
  await fireEvent.press(screen.getByText('直播预约'));
  await fireEvent.press(screen.getByText('查看回放'));
  // With a lesson 9 minutes ahead the page would open on those to come; the replay must show all
  // the same, because that tab was pressed last during the load.
  const data = { publicCourses: [], live_data: [day(lessonIn(9))], playback_data: replays };
  await act(async () => answer({ ret: 200, data }));
  // Chosen while it loaded.
  screen.getByText('回看');

  await fireEvent.press(screen.getByText('回放'));
  // This load fails, so what shows after the return comes from the reply before it, again with the
  // lesson to come in front although the replays were chosen last.
  ask.mockRejectedValueOnce(new Error('lost'));
  await act(async () => dispatch(back()));
  screen.getByText('预约');
});

test('a live lesson of the forecast needs its time and a sign-in, a recorded one neither', async () => {
  // The explicit undefined overwrites the 401 from `lessonIn`, so the `lessonId` of 2 expected at
  // the end can only come from `id`.
  const recorded = { id: 2, lesson_id: undefined, ishuantuo: '0', video_url: 'a.mp4' };
  const live_forcast = [day(lessonIn(10, { id: 1 }), lessonIn(10, recorded))];
  jest.mocked(courseIndexGetLiveForcast).mockResolvedValue({ ret: 200, data: { live_forcast } });
  dispatch(navigate('PublicDetails', { sourcePage: 'liveIndex' }));
  await draw(PublicDetails);
  await fireEvent.press(await screen.findByText('未开始'));
  expect(currentToast.get()?.msg).toBe('当前课程暂未开始！');
  hideToast();
  // From here on the user is a visitor: a press on the live lesson neither opens it nor shows the
  // toast about its time, while the recorded one still plays.
  signIn(1);
  // The lesson was 10 minutes away, so just under 5 remain; the forecast already calls it live.
  await pass(5 * minute + 100);
  await fireEvent.press(screen.getByText('直播中'));
  expect(currentToast.get()).toBeNull();
  expect(route().name).toBe('PublicDetails');
  await fireEvent.press(screen.getByText('播放'));
  expect(route()).toMatchObject({ name: 'NewPlayer', params: { lessonId: 2, sourcePage: 'livePreview' } });
});

test('who has reserved a lesson and waits for it can watch it when it starts', async () => {
  const lesson = {
    ...lessonIn(24 * 60 + 6, { subscribe_status: '1' }),
    name: '公开课',
    goods: [],
    learn_guide_teacher_all: [],
  };
  // The first reply fails to bring up the retry button, and every later one succeeds.
  jest
    .mocked(getPublicCourseDetail)
    .mockResolvedValueOnce({ ret: 500 })
    .mockResolvedValue({ ret: 200, data: { lesson } });
  dispatch(navigate('PublicReservation', { lessonId: 401 }));
  await draw(PublicReservation);
  // The way back is there even though no lesson has arrived yet.
  screen.getByLabelText('返回');
  await fireEvent.press(await screen.findByText('重试'));
  await screen.findByText('预约成功');
  screen.getByText('当前暂无内容！');
  // Of 1446 minutes, 5 minutes and 51.1 seconds pass: one day and about 8.9 seconds remain, which
  // the countdown rounds up to 9.
  await pass(5 * minute + 51_100);
  screen.getByText('直播倒计时：01天 00: 00: 09');
  // Now about 4 minutes and 9 seconds remain: the page already speaks of watching, but the play
  // button has to wait for the start itself.
  await pass(24 * 60 * minute - 4 * minute);
  screen.getByText('观看直播');
  expect(screen.queryByLabelText('播放')).toBeNull();
  await pass(5 * minute);
  screen.getByLabelText('播放');
});

test('in the block a room opens when its lesson starts, for who is signed in', async () => {
  const goLandingPage = jest.fn();
  const lesson = lessonIn(1);
  await draw(() => (
    <PublicCourseIndexList
      getPublicCourseInfo={() => {}}
      goLandingPage={goLandingPage}
      isLogin={false}
      publicInfoData={[lesson]}
    />
  ));
  // One millisecond before the start the lesson can still be reserved, and the step of 100 below
  // carries it 99 past the start. Unlike the forecast, the block gives no 5 minutes in advance.
  await pass(minute - 1);
  await fireEvent.press(screen.getByText('预约'));
  expect(goLandingPage).toHaveBeenCalledTimes(1);
  await pass(100);
  screen.getByText('直播中');
});
