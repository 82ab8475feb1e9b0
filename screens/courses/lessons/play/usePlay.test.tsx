import { act, renderHook } from '@testing-library/react-native';
import { TestPage } from '../../../../components/testPage';
import { getActiveRoute, push, registerRoutes, reset } from '../../../../core/navigation';
import { dispatch, getState } from '../../../../core/store';
import { laterReply, route, startAnew } from '../../../../models/testStore';
import { newAdjustSaveRecord } from '../../../../services/courses';
import { getPublicLiveCloudUserAccess, type Lesson } from '../../../../services/lessons';
import { homeWorkerAddRecord } from '../../../../services/lessonTests';
import type { LessonListParams } from '../params';
import { openOfficePart } from './openOfficePart';
import { usePlay } from './usePlay';

jest.mock('../../../../services/courses');

jest.mock('../../../../services/lessons');
jest.mock('../../../../services/lessonTests');
registerRoutes(['Livelist', 'VideoPlayer', 'LiveWebview']);

const stage = { shiftid: 53, courseid: 53, stageid: 55, lastCourseId: 52, xkID: '', isLive: 1 } as LessonListParams;
const lesson = {
  id: 5101,
  lesson_name: '存货',
  ishuantuo: '0',
  start_time: '',
  end_time: '',
  video_url: 'a.mp4',
  play_time: 61,
  has_home_worker: 1,
  has_home_work_privilege: '1',
} as Lesson;

async function listOf(majorId = 3) {
  const { app } = getState();
  dispatch({
    type: 'app/updateState',
    payload: { user: { id: 7 }, currentMajor: { ...app.currentMajor, majorId, subjectId: 31 } },
  });
  const { result } = await renderHook(usePlay, { wrapper: TestPage });
  return (played: Lesson) => act(async () => result.current(played));
}

beforeEach(() => {
  jest.clearAllMocks();
  for (const service of [newAdjustSaveRecord, homeWorkerAddRecord])
    jest.mocked(service).mockResolvedValue({ ret: 200 });
  jest.spyOn(console, 'log').mockImplementation(() => {});
  startAnew();
  dispatch(reset('HomeNavigator'));
  dispatch(push('Livelist', stage));
});

test('a recorded lesson goes on where it was left; the list then hands on that it was no live one', async () => {
  const play = await listOf();
  await play(lesson);
  expect(route()).toMatchObject({
    name: 'VideoPlayer',
    params: { videoData: { url: 'a.mp4', playTime: '61', id: 5101 }, courseId: 52 },
  });
  expect(getState().router.routes.at(-2)?.params).toEqual({ ...stage, isLive: 0 });
  expect(newAdjustSaveRecord).toHaveBeenCalledWith(expect.objectContaining({ subject_id: 31, lesson_id: 5101 }));
  expect(homeWorkerAddRecord).toHaveBeenCalledWith({ lesson_id: 5101, user_id: 7, type: 'record_time' });
});

test('a lesson without a video is recorded and opens nothing; three seconds later the next one starts', async () => {
  const now = jest.spyOn(performance, 'now').mockReturnValue(1_000_000);
  const play = await listOf(17);
  await play({ ...lesson, video_url: '' });
  await play(lesson);
  expect(newAdjustSaveRecord).toHaveBeenCalledTimes(1);
  expect(route()).toMatchObject({ name: 'Livelist', params: { isLive: 1 } });
  now.mockReturnValue(1_003_000);
  await play(lesson);
  expect(route().name).toBe('VideoPlayer');
  now.mockRestore();
});

test('a live lesson that is no live-cloud one is recorded, and asks for no room', async () => {
  const play = await listOf();
  await play({ ...lesson, ishuantuo: 5, start_time: '2020-01-01 10:00:00', end_time: '2020-01-01 11:00:00' });
  expect(newAdjustSaveRecord).toHaveBeenCalledTimes(1);
  expect(getPublicLiveCloudUserAccess).not.toHaveBeenCalled();
  expect(getActiveRoute(getState().router)?.routeName).toBe('Livelist');
});

test('a recorded lesson opens while the live cloud is awaited, whose answer then opens nothing', async () => {
  const now = jest.spyOn(performance, 'now').mockReturnValue(1_000_000);
  const { reply, answer } = laterReply<object>();
  jest.mocked(getPublicLiveCloudUserAccess).mockReturnValue(reply);
  const play = await listOf();
  await play({ ...lesson, ishuantuo: 100 });
  now.mockReturnValue(1_003_000);
  await play({ ...lesson, ishuantuo: 100 });
  expect(newAdjustSaveRecord).toHaveBeenCalledTimes(1);
  await play(lesson);
  expect(route().name).toBe('VideoPlayer');
  await act(async () => answer({ ret: 200, data: { liveUrl: 'https://live/room' } }));
  expect(route().name).toBe('VideoPlayer');
  now.mockRestore();
});

test('the parts of an office lesson each have their video', () => {
  const office = { ...lesson, courseware_url: 'b.mp4', handout_url: '' };
  openOfficePart(office, 2, stage);
  expect(route().name).toBe('Livelist');
  openOfficePart(office, 1, stage);
  expect(route().params).toMatchObject({ videoData: { url: 'b.mp4' }, courseId: 53 });
});
