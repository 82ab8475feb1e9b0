import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TestPage } from '../../../components/testPage';
import { rnSensorsAnalytics } from '../../../core/analytics';
import { push, registerRoutes, reset } from '../../../core/navigation';
import { dispatch, getState } from '../../../core/store';
import { route, settled, startAnew } from '../../../models/testStore';
import { network } from '../../../platform/network';
import type { VideoProps } from '../../../player/videoProps';
import { Player } from './Player';
import type { PlayerParams } from './params';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
jest.mock('../../../core/analytics');

let mockVideo: VideoProps;
const mockHandle = { seekTo: jest.fn(), play: jest.fn(), pause: jest.fn() };
jest.mock('../../../player/InlineVideo', () => ({
  InlineVideo(props: VideoProps) {
    mockVideo = props;
    if (props.ref && 'current' in props.ref) props.ref.current = mockHandle as never;
    return null;
  },
}));

registerRoutes(['Player']);

const question = (id: string, video = '') => ({ id, unique_id: id, video_analysis_url: video && `${video}.mp4` });
const set = {
  testset: [
    { testlib: [question('1', 'a'), question('2')] },
    { testlib: [] },
    { testset: [{ testlib: [question('3', 'b'), question('4', 'b')] }] },
  ],
};

async function open(params: PlayerParams, played: object = {}) {
  const payload = { currentObj: { url: 'own.mp4', title: '视频' }, ...played };
  dispatch({ type: 'courseList/updateState', payload });
  dispatch(push('Player', params));
  const page = await render(<Player />, { wrapper: TestPage });
  await act(settled);
  return page;
}
const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));
const second = () => act(async () => void jest.advanceTimersByTime(1000));

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(network, 'kind').mockResolvedValue('wifi');
  startAnew();
  dispatch(reset('HomeNavigator'));
});
afterEach(() => {
  jest.useRealTimers();
  // The page counts study time, which else goes on.
  dispatch(reset('HomeNavigator'));
});

test('the next analysis follows after three seconds, unless the student chooses another one', async () => {
  const page = await open({ pageType: 'testVideoAnalysis' }, { chapterTestList: set, chapterTestUniqueId: '1' });
  jest.useFakeTimers();
  await act(async () => mockVideo.onEnd?.());
  expect(screen.queryByText(/跳转/)).toBeNull();
  await act(async () => void fireEvent.press(screen.getByLabelText('自动连播')));
  await act(async () => mockVideo.onEnd?.());
  screen.getByText('3秒后跳转到下一题');
  await second();
  await press('3');
  for (let count = 0; count < 4; count++) await second();
  expect(mockVideo).toMatchObject({ url: 'b.mp4', id: 3, isCovered: false });

  await press('1');
  await act(async () => mockVideo.onEnd?.());
  for (let count = 0; count < 3; count++) await second();
  expect(mockVideo).toMatchObject({ url: 'b.mp4', id: 2 });
  await act(async () => mockVideo.onFullScreen?.(true));
  await act(async () => mockVideo.onEnd?.());
  expect(mockVideo.id).toBe(3);
  await act(async () => page.unmount());
  expect(getState().courseList).toMatchObject({ chapterTestList: null, chapterTestUniqueId: '4' });
});

test('a clip stops at its end, and without one at that of the video', async () => {
  const clip = { pageType: 'knowledgePoint', startTime: 30 } as const;
  const page = await open({ ...clip, endTime: 40 });
  await act(async () => mockVideo.onLoad?.(180));
  expect(mockHandle.seekTo).toHaveBeenCalledWith(30);
  await act(async () => mockVideo.onProgress?.(39.9));
  await act(async () => mockVideo.onProgress?.(101));
  expect(mockHandle.pause).not.toHaveBeenCalled();
  await act(async () => mockVideo.onProgress?.(40));
  expect(mockHandle.pause).toHaveBeenCalledTimes(1);
  await press('重新播放');
  expect(mockHandle.seekTo.mock.calls).toEqual([[30], [30]]);
  expect(screen.queryByText('重新播放')).toBeNull();
  await act(async () => page.unmount());

  await open({ ...clip, startTime: 0, endTime: 0 });
  await act(async () => mockVideo.onProgress?.(10));
  expect(screen.queryByText('重新播放')).toBeNull();
  await act(async () => mockVideo.onEnd?.());
  screen.getByText('重新播放');
});

test('a video that is missing or fails can be left, and then counts as not watched', async () => {
  const goods = { goodsName: '精讲班', goodsId: 1, lessonId: 2, lessonName: '第1讲', subId: 3, subName: '实务' };
  await open({ pageType: 'audition', ...goods }, { currentObj: { url: '', title: '' } });
  await press('返回重试');
  expect(route().name).toBe('HomeNavigator');
  await act(async () => screen.unmount());

  const page = await open({ pageType: 'audition', ...goods });
  await act(async () => mockVideo.onError?.());
  screen.getByText('返回重试');
  await act(async () => page.unmount());
  expect(rnSensorsAnalytics).not.toHaveBeenCalled();

  const watched = await open({ pageType: 'audition', ...goods });
  mockVideo.onProgress?.(12.5);
  await act(async () => watched.unmount());
  expect(rnSensorsAnalytics).toHaveBeenCalledWith(
    'GoodAudition',
    expect.objectContaining({ goods_name: '精讲班', subject_id: 3, duration: 12.5 }),
  );
});

test('an analysis that has failed is tried again when the student chooses it', async () => {
  await open({ pageType: 'testVideoAnalysis' }, { chapterTestList: set, chapterTestUniqueId: '1' });
  await act(async () => mockVideo.onError?.());
  screen.getByText('返回重试');
  await press('1');
  expect(screen.queryByText('返回重试')).toBeNull();
});

test.each([
  ['wifi', {}, true, false],
  ['cellular', {}, false, true],
  ['none', {}, false, false],
  ['cellular', { pageType: 'testVideoAnalysis' }, true, true],
  ['cellular', { pageType: 'oaDownFileList' }, true, false],
] as const)('over %s %j plays by itself: %s, with a warning: %s', async (kind, params, plays, warns) => {
  jest.mocked(network.kind).mockResolvedValue(kind);
  await open(params);
  expect(mockVideo.autoPlay).toBe(plays);
  expect(!!screen.queryByText('您当前处于移动网络，将使用流量播放')).toBe(warns);
});
