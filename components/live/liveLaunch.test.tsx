import { act, renderHook } from '@testing-library/react-native';
import { currentToast, hideToast } from '../../core/messages/toast';
import { back, registerRoutes, reset } from '../../core/navigation';
import { dispatch, getState } from '../../core/store';
import { laterReply, route, settled, startAnew } from '../../models/testStore';
import { getPublicLiveCloudUserAccess } from '../../services/lessons';
import { TestPage } from '../testPage';
import { lessonListAsCaller } from './callers';
import type { CourseLesson } from './courseLesson';
import { useLiveLaunch } from './liveLaunch';
import { liveLessonState, livePart } from './liveTime';
import { courseLive } from './playRecorded';

jest.mock('../../services/lessons');
registerRoutes(['LiveWebview', 'VideoPlayer']);

const times = { start_time: '2027-03-05 19:00:00', end_time: '2027-03-05 20:30:00' };
const at = (time: string) => jest.spyOn(Date, 'now').mockReturnValue(new Date(`2027-03-05T${time}`).getTime());

test('a live lesson can be entered from 5 minutes before it until 5 minutes after it, then its recording', () => {
  const parts = ['18:54:59.999', '18:55:00', '20:34:00', '20:36:00'].map((time) => {
    at(time);
    return livePart(times);
  });
  expect(parts).toEqual([undefined, '直播课', '直播课', '回放课']);
});

test.each([
  ['100', '18:54:59', 1],
  ['100', '18:55:00', 2],
  ['100', '20:30:00', 0],
  ['100', '20:30:01', 3],
  [100, '19:30:00', 4],
])('a public lesson of kind %j stands at %s as %j', (ishuantuo, time, state) => {
  expect(liveLessonState({ ...times, ishuantuo }, new Date(`2027-03-05T${time}`).getTime())).toBe(state);
});

describe('entering a lesson', () => {
  const lesson = {
    ...times,
    id: 5106,
    lesson_name: '长期股权投资',
    ishuantuo: 100,
    classroom_id: 605106,
  } as CourseLesson;
  const caller = lessonListAsCaller({
    courseIndexId: 51,
    courseIndexName: '全程班',
    lastCourseId: 52,
    softName: 'VIP',
    shiftid: 53,
    oldShiftId: 54,
    stageid: 55,
    stageName: '基础精讲',
  });
  const access = jest.mocked(getPublicLiveCloudUserAccess);
  const enter = async (entered = lesson) => {
    const { result } = await renderHook(useLiveLaunch, { wrapper: TestPage });
    await act(async () => result.current.enter(courseLive(entered, caller), '直播课'));
    return result;
  };

  beforeEach(() => {
    jest.restoreAllMocks();
    access.mockReset();
    hideToast();
    startAnew();
    dispatch({
      type: 'app/updateState',
      payload: {
        user: { id: 7, user_phone: '13800000005' },
        currentMajor: { ...getState().app.currentMajor, majorId: 3 },
      },
    });
    dispatch(reset('HomeNavigator'));
    dispatch({ type: 'Navigation/PUSH', payload: { routeName: 'UserInfo' } });
  });
  afterAll(hideToast);

  test.each([
    [0, 'https://live/room?id=1&app=2'],
    [
      '1',
      'https://live/room?id=1&user_id=7&major_id=3&is_public=0&lesson_id=5106&course_id=52&shift_id=54&client_id=2&power_id=6',
    ],
  ])('the room of live service %j gets its address, and leads back', async (is_new_live, path) => {
    access.mockResolvedValue({ ret: 200, data: { liveUrl: 'https://live/room?id=1' } });
    await enter({ ...lesson, is_new_live });
    expect(access).toHaveBeenCalledWith(expect.objectContaining({ nickname: '138*****005', course_id: 605106 }));
    expect(route()).toMatchObject({ name: 'LiveWebview', params: { path, playback: null, sourcePage: 'courseList' } });
  });

  test('a recording goes before the room', async () => {
    access.mockResolvedValue({
      ret: 200,
      data: { liveUrl: 'https://live/room', video_url: 'a.mp4', lesson_name: '一' },
    });
    await enter();
    expect(route()).toMatchObject({
      name: 'VideoPlayer',
      params: { videoData: { title: '一', url: 'a.mp4', playTime: '0', id: 5106 }, classRoomId: 605106, stageId: 55 },
    });
  });

  test.each([
    ['nothing to open', { ret: 200, data: { lesson_name: '一' } }],
    ['a refusal', { ret: 500, msg: '直播还没有开始' }],
  ])('%s is said', async (_, reply) => {
    access.mockResolvedValue(reply);
    await enter();
    expect(currentToast.get()?.msg).toBe('暂无法播放,请联系客服');
    expect(route().name).toBe('UserInfo');
  });

  test.each([
    ['a refusal, whose reason then stands', { ret: 500 }, '暂无法播放,请联系客服'],
    ['the room', { ret: 200, data: { liveUrl: 'https://live/room' } }, undefined],
  ])('whoever waits for %s sees that it is on its way', async (_, late, said) => {
    jest.useFakeTimers();
    const { reply, answer } = laterReply<object>();
    access.mockReturnValue(reply);
    await enter();
    expect(currentToast.get()).toBeNull();
    await act(() => jest.advanceTimersByTimeAsync(5000));
    expect(currentToast.get()?.msg).toBe('正在加载，请稍后！');
    await act(async () => answer(late));
    await act(() => jest.advanceTimersByTimeAsync(0));
    expect(currentToast.get()?.msg).toBe(said);
    jest.useRealTimers();
  });

  test.each([{ ret: 200, data: { liveUrl: 'https://live/room' } }, { ret: 500 }])(
    'whoever has left before the answer stays where they are, and one lesson is entered at a time: %j',
    async (late) => {
      const { reply, answer } = laterReply<object>();
      access.mockReturnValue(reply);
      const result = await enter();
      await act(async () => result.current.enter(courseLive(lesson, caller), '直播课'));
      expect(access).toHaveBeenCalledTimes(1);
      await act(async () => dispatch(back()));
      await act(async () => answer(late));
      await act(settled);
      expect(route().name).toBe('HomeNavigator');
      expect(currentToast.get()).toBeNull();
    },
  );
});
