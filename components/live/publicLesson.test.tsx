import { act, renderHook } from '@testing-library/react-native';
import { rnSensorsAnalytics } from '../../core/analytics';
import { currentToast, hideToast } from '../../core/messages/toast';
import { registerRoutes, reset } from '../../core/navigation';
import { dispatch, getState } from '../../core/store';
import { laterReply, route, startAnew } from '../../models/testStore';
import { getPublicLiveCloudUserAccess } from '../../services/lessons';
import { type ForecastLesson, publicCourseSubscribe, publicCourseUnsubscribe } from '../../services/publicLessons';
import { TestPage } from '../testPage';
import {
  forecastAsCaller,
  lessonPageAsCaller,
  type PublicCaller,
  publicBlockAsCaller,
  specialCourseAsCaller,
} from './publicCallers';
import { usePublicLesson } from './usePublicLesson';

jest.mock('../../core/analytics');
jest.mock('../../services/lessons');
jest.mock('../../services/publicLessons');
registerRoutes(['LiveWebview', 'NewPlayer']);

const lesson: ForecastLesson = {
  id: 9,
  lesson_id: 401,
  course_id: 6401,
  classroom_id: 6402,
  shift_id: 53,
  course_name: '长期股权投资',
  ishuantuo: '100',
  is_new_live: '1',
  start_time: '2027-03-05 19:00:00',
  end_time: '2027-03-05 20:30:00',
};

const access = jest.mocked(getPublicLiveCloudUserAccess);

async function use(caller: PublicCaller<ForecastLesson> = lessonPageAsCaller, rules = {}) {
  const { result } = await renderHook(() => usePublicLesson(caller, rules), { wrapper: TestPage });
  return (...[action, what = lesson]: [Parameters<typeof result.current.act>[0], ForecastLesson?]) =>
    act(async () => result.current.act(action, what));
}

beforeEach(() => {
  jest.resetAllMocks();
  hideToast();
  startAnew();
  const currentMajor = { ...getState().app.currentMajor, majorId: 3, subjectId: 31 };
  dispatch({ type: 'app/updateState', payload: { user: { id: 7 }, currentMajor } });
  dispatch(reset('HomeNavigator'));
});
afterAll(hideToast);

const user = '&user_id=7&major_id=3';
const phone = '&client_id=2&power_id=6';

test.each<[string, PublicCaller<ForecastLesson>, number, string, object]>([
  [
    'its page',
    lessonPageAsCaller,
    6401,
    `${user}&is_public=1&lesson_id=401&course_id=401${phone}`,
    { courseId: 401, isOpen: 1, sourcePage: 'publicReservation' },
  ],
  [
    'the live forecast',
    forecastAsCaller,
    6402,
    `${user}&is_public=0&lesson_id=9&course_id=null&shift_id=53${phone}`,
    { courseId: 401, isOpen: 1, sourcePage: 'courseIndex' },
  ],
  [
    'a special course',
    specialCourseAsCaller(801),
    6401,
    `${user}&is_public=1&lesson_id=401&course_id=801${phone}`,
    { courseId: 801, isOpen: 2, courseType: '专题课' },
  ],
  ['the block', publicBlockAsCaller, 6401, '', { courseId: 401, sourcePage: 'courseIndex' }],
])('from %s a lesson opens in its room, or as a recording', async (_, caller, classroom, query, room) => {
  access.mockResolvedValueOnce({ ret: 200, data: { liveUrl: 'https://live/room?id=1' } });
  const press = await use(caller);
  await press('live');
  expect(access).toHaveBeenCalledWith(expect.objectContaining({ course_id: classroom }));
  expect(route()).toMatchObject({
    name: 'LiveWebview',
    params: { path: `https://live/room?id=1${query}`, lessonId: 401, playback: null, videoType: '直播课', ...room },
  });
});

test('a replay is known by its room, a recorded lesson has none', async () => {
  access.mockResolvedValueOnce({ ret: 200, data: { video_url: 'a.mp4', course_name: '回放' } });
  await (await use())('replay');
  expect(access).toHaveBeenCalledWith(expect.objectContaining({ playback: 'pd' }));
  const replay = { classRoomId: 6401, isLiveStatus: 1, playback: 'pd', isLive: '直播回放' };
  expect(route()).toMatchObject({
    name: 'NewPlayer',
    params: { ...replay, videoData: { title: '回放', url: 'a.mp4', id: 0 } },
  });

  const press = await use(specialCourseAsCaller(801));
  await press('play', { ...lesson, video_url: 'b.mp4' });
  const recorded = { pageType: 'SpecialCourseDetails', courseId: 801, isLiveStatus: 0, isLive: '录播课' };
  expect(route().params).toMatchObject({ ...recorded, videoData: { title: '长期股权投资', url: 'b.mp4' } });
  await press('play');
  expect(currentToast.get()?.msg).toBe('无video_url数据！');
});

test.each([
  [{ ret: 200, data: { course_name: '一' } }, '暂时没有视频源,请联系客服'],
  [{ ret: 500 }, '暂无法播放,请联系客服'],
])('%j says "%s"', async (reply, msg) => {
  access.mockResolvedValueOnce(reply);
  await (await use())('live');
  expect(currentToast.get()?.msg).toBe(msg);
  expect(route().name).toBe('HomeNavigator');
});

test('a lesson is reserved once, however often it is tapped; what the school refuses changes nothing', async () => {
  const onChange = jest.fn();
  const { reply, answer } = laterReply<object>();
  jest.mocked(publicCourseSubscribe).mockReturnValue(reply);
  jest.mocked(publicCourseUnsubscribe).mockResolvedValueOnce({ ret: 500 }).mockResolvedValueOnce({ ret: 200 });
  const press = await use(lessonPageAsCaller, { onChange, cancelled: '已取消', isCounted: true });
  await press('reserve');
  await press('reserve');
  await act(async () => answer({ ret: 200, data: {} }));
  expect(publicCourseSubscribe).toHaveBeenCalledTimes(1);
  expect(rnSensorsAnalytics).toHaveBeenCalledTimes(1);
  expect(onChange.mock.calls).toEqual([[lesson, true]]);
  await press('cancel');
  expect(onChange).toHaveBeenCalledTimes(1);
  expect(currentToast.get()).toBeNull();
  await press('cancel');
  expect(onChange).toHaveBeenLastCalledWith(lesson, false);
  expect(currentToast.get()?.msg).toBe('已取消');
});
