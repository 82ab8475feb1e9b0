import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { Keyboard } from 'react-native';
import { TestPage } from '../../../components/testPage';
import { rnSensorsAnalytics } from '../../../core/analytics';
import { back, navigate, push, registerRoutes, reset } from '../../../core/navigation';
import type { Reply } from '../../../core/requests';
import { dispatch } from '../../../core/store';
import { answerQueue } from '../../../models/answerQueue';
import { laterReply, route, settled, startAnew } from '../../../models/testStore';
import * as appState from '../../../platform/appState';
import type { VideoProps } from '../../../player/videoProps';
import { getNewAdvShow } from '../../../services/adverts';
import {
  getCourseModal,
  getCourseTestModal,
  getLessonAppraiseList,
  getNewCourse,
  lessonKnowledgeGetById,
  SubmitCourseModal,
} from '../../../services/besideLessons';
import { getLessonDetailVideo, type PlayRecord, saveRecord } from '../../../services/lessons';
import { courseIndexSaveRecord } from '../../../services/studyReport';
import { NewPlayer } from './NewPlayer';
import type { VideoPlayerParams } from './params';
import { VideoPlayer } from './VideoPlayer';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
jest.mock('../../../core/analytics');
jest.mock('../../../services/besideLessons');
jest.mock('../../../services/lessons');
jest.mock('../../../services/adverts');
jest.mock('../../../services/studyReport');
jest.mock('../../../components/documents/PdfView', () => ({ PdfView: () => null }));

let mockVideo: VideoProps;
const mockHandle = { duration: 180, fullScreen: false, seekTo: jest.fn(), play: jest.fn(), toggleFS: jest.fn() };
jest.mock('../../../player/InlineVideo', () => ({
  InlineVideo(props: VideoProps) {
    mockVideo = props;
    if (props.ref && 'current' in props.ref) props.ref.current = mockHandle as never;
    return null;
  },
}));

registerRoutes(['VideoPlayer', 'NewPlayer', 'CourseExercises', 'newGoodsDetail', 'Livelist']);

const lesson: VideoPlayerParams = {
  lessonId: 5101,
  videoData: { title: '第1讲', url: 'a.mp4', playTime: '75', id: 5101 },
  courseId: 52,
  courseIndexId: 51,
  shiftId: 53,
  stageId: 55,
  showPopup: 1,
  showQuePopup: 1,
  handoutUrl: 'a.pdf',
};
const point = { chapter_id: 1, knowledge_id: 2, knowledge_name: '存货', start_time: '01:02:03', total_count: 4 };
const detail = { name: '第1讲', start_time: '', end_time: '', learn_guide_teacher_all: [] };

const sent = (service: unknown) => jest.mocked(service as () => void).mock.calls.map(([fields]: unknown[]) => fields);
const comings = () => sent(courseIndexSaveRecord).map((fields) => (fields as { type: string }).type);
const places = () => sent(saveRecord).flatMap((fields) => (fields as { save: object[] }).save);
const endings = () => jest.mocked(rnSensorsAnalytics).mock.calls.filter(([event]) => event === 'LessonEndWatch').length;

async function open(params: Partial<VideoPlayerParams> = {}) {
  dispatch(push('VideoPlayer', { ...lesson, ...params }));
  const page = await render(<VideoPlayer />, { wrapper: TestPage });
  await act(settled);
  return page;
}
const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const fine = { ret: 200, data: undefined };
  for (const service of [getNewCourse, getNewAdvShow, getLessonAppraiseList, getCourseTestModal, getCourseModal])
    jest.mocked(service as () => Promise<object>).mockResolvedValue(fine);
  jest.mocked(saveRecord).mockResolvedValue(fine);
  jest.mocked(SubmitCourseModal).mockResolvedValue(fine);
  jest.mocked(courseIndexSaveRecord).mockResolvedValue(fine);
  jest.mocked(getLessonDetailVideo).mockResolvedValue({ ret: 200, data: detail });
  jest.mocked(lessonKnowledgeGetById).mockResolvedValue({ ret: 200, data: [point] });
  startAnew();
  dispatch({ type: 'app/updateState', payload: { user: { id: 7 }, access_token: 'a', refresh_token: 'b' } });
  dispatch(reset('HomeNavigator'));
});

test('the place is saved whenever the lesson is covered, left or in the background, and never without having played', async () => {
  let toBackground = () => {};
  jest.spyOn(appState, 'onAppState').mockImplementation((heard) => {
    toBackground = () => heard('background');
    return () => {};
  });
  await open();
  expect(mockVideo.startTime).toBe(75);
  await act(async () => dispatch(push('newGoodsDetail', { goodsId: 1 })));
  await act(async () => dispatch(back()));
  expect(places()).toEqual([]);

  mockVideo.onProgress?.(80.5);
  await act(async () => dispatch(push('newGoodsDetail', { goodsId: 1 })));
  await act(settled);
  const place = { user_id: 7, course_id: 52, stage_id: 55, lesson_id: 5101, total_time: 180 };
  expect(places()).toMatchObject([{ ...place, play_time: 80.5 }]);
  await act(async () => dispatch(back()));
  mockVideo.onProgress?.(90);
  await act(async () => toBackground());
  await act(settled);
  mockVideo.onEnd?.();
  await act(settled);
  expect(places().slice(1)).toMatchObject([
    { ...place, play_time: 90 },
    { ...place, play_time: 180, course_id: 51, shift_id: 53 },
  ]);
});

/** What is done once a minute waits for the test; all else takes its time. */
const holdMinutes = () =>
  jest.useFakeTimers({ doNotFake: ['Date', 'performance', 'setTimeout', 'clearTimeout', 'setImmediate', 'nextTick'] });
afterEach(() => void jest.useRealTimers());
async function passMinute() {
  jest.advanceTimersByTime(60_000);
  await act(settled);
}

test('while a lesson plays, its place is saved once a minute, as a phone may end the client without a word', async () => {
  holdMinutes();
  await open();
  for (const position of [80, 139.5]) mockVideo.onProgress?.(position);
  await passMinute();
  expect(places()).toMatchObject([{ play_time: 139.5 }]);
  await passMinute();
  expect(places()).toHaveLength(1);
});

test('a lesson opened again goes on where it was left, also before the school names that place', async () => {
  holdMinutes();
  const opened = (playTime: string) => open({ videoData: { ...lesson.videoData, playTime, id: 6 } });
  await opened('20');
  mockVideo.onProgress?.(50.4);
  await passMinute();
  mockVideo.onProgress?.(70);
  await screen.unmount();
  // The list was loaded before the last place was there.
  for (const [named, begins] of [
    ['20', 70],
    ['50', 70],
    ['60', 60],
  ] as const) {
    await opened(String(named));
    expect([named, mockVideo.startTime]).toEqual([named, begins]);
    await screen.unmount();
  }
});

test('a place from before a new start holds although the school has yet to hear of it', async () => {
  const taken = laterReply<Reply<undefined>>();
  jest.mocked(saveRecord).mockReturnValueOnce(taken.reply);
  void answerQueue.add('saveRecord', { user_id: 7, lesson_id: 8, play_time: 151 } as PlayRecord);
  await open({ videoData: { ...lesson.videoData, id: 8 } });
  expect(mockVideo.startTime).toBe(151);
  await act(async () => taken.answer({ ret: 200 }));
});

test('an office lesson has a place in each of its parts, though the school keeps only the latest', async () => {
  const opened = (part: number, playTime: string) =>
    open({ videoData: { ...lesson.videoData, playTime, id: 17101 }, part });
  await opened(0, '0');
  mockVideo.onProgress?.(50);
  await screen.unmount();
  await opened(1, '50');
  expect(mockVideo.startTime).toBe(0);
  mockVideo.onProgress?.(10);
  await screen.unmount();
  await opened(0, '10');
  expect(mockVideo.startTime).toBe(50);
});

const paper = { id: 1, is_first: 1, paper_info: { popup_name: '调查', popup_content: '', paper_type: 1 }, testset: [] };

test('who is in a window of the page as the video ends keeps it, and is asked when he leaves', async () => {
  jest.mocked(getCourseModal).mockResolvedValue({ ret: 200, data: paper });
  await open();
  await press('分享好友');
  await act(async () => mockVideo.onEnd?.());
  expect(screen.queryByText('调查')).toBeNull();
  await press('取消');
  await act(async () => void fireEvent.press(screen.getByLabelText('返回')));
  screen.getByText('调查');
});

test("a lesson's end is told once, also where the student leaves by the paper after the video, or by a jump", async () => {
  jest.mocked(getCourseModal).mockResolvedValue({ ret: 200, data: paper });
  const page = await open();
  await act(async () => mockVideo.onEnd?.());
  expect(mockVideo.isCovered).toBe(true);
  await press('提交');
  expect(route().name).toBe('HomeNavigator');
  await page.unmount();
  expect([comings(), endings()]).toEqual([['enter', 'out'], 1]);

  jest.mocked(getCourseModal).mockResolvedValue({ ret: 200, data: undefined });
  const other = await open();
  await act(async () => dispatch(push('newGoodsDetail', { goodsId: 1 })));
  await act(async () => dispatch(navigate('XueIndex')));
  await other.unmount();
  expect([comings().slice(2), endings()]).toEqual([['enter', 'out'], 2]);
});

test('a knowledge point is practised over the lesson, which counts as entered anew and loads its points', async () => {
  await open();
  await press('知识点');
  // Nobody knows where it ends.
  screen.getByText('01:02:03');
  await press('存货');
  expect(route()).toMatchObject({ name: 'CourseExercises', params: { sectionid: 2 } });
  expect(comings()).toEqual(['enter', 'out']);
  await act(async () => dispatch(back()));
  await act(settled);
  expect(comings()).toEqual(['enter', 'out', 'enter']);
  expect(lessonKnowledgeGetById).toHaveBeenCalledTimes(2);
  await act(async () => void fireEvent.press(screen.getByLabelText('播放存货')));
  expect(mockHandle.seekTo).toHaveBeenCalledWith(3723);
});

test('the student stays on his tab when the details come late; until he chooses, they open by themselves', async () => {
  const late = laterReply<object>();
  jest.mocked(getLessonDetailVideo).mockReturnValue(late.reply as never);
  await open();
  const chosen = () => screen.getByRole('tab', { selected: true });
  expect(chosen()).toHaveTextContent('详情');
  await press('知识点');
  await act(async () => late.answer({ ret: 200, data: detail }));
  expect(chosen()).toHaveTextContent('知识点');

  jest.mocked(getLessonDetailVideo).mockResolvedValue({ ret: 500 });
  await screen.unmount();
  await open();
  expect(chosen()).toHaveTextContent('讲义');
  const again = laterReply<object>();
  jest.mocked(getLessonDetailVideo).mockReturnValue(again.reply as never);
  await act(async () => dispatch({ type: 'app/updateState', payload: { access_token: 'b' } }));
  expect(getLessonDetailVideo).toHaveBeenCalledTimes(3);
  expect(screen.queryByText('详情')).toBeNull();
  await act(async () => again.answer({ ret: 200, data: detail }));
  screen.getByText('详情');
  expect(chosen()).toHaveTextContent('讲义');
  jest.mocked(getLessonDetailVideo).mockResolvedValue({ ret: 500 });
  await screen.unmount();
  await open({ handoutUrl: null });
  expect(chosen()).toHaveTextContent('知识点');
});

test('the tabs that the school fills come together', async () => {
  const late = laterReply<object>();
  jest.mocked(getLessonAppraiseList).mockReturnValue(late.reply as never);
  await open();
  const names = () => screen.getAllByRole('tab').map((tab) => within(tab).getByText(/./).props.children);
  expect(names()).toEqual(['详情', '讲义']);
  await act(async () => late.answer({ ret: 200, data: [{ content: '很有用' }] }));
  expect(names()).toEqual(['详情', '讲义', '知识点', '互动']);
});

test('a quiz comes at its second, out of full screen, and the lesson goes on once it is closed', async () => {
  const closeKeyboard = jest.spyOn(Keyboard, 'dismiss');
  const question = { id: 1, lesson_id: 5101, popup_time: '00:00:08', test_type: '1', test_answer: 'A', test_op1: '甲' };
  jest.mocked(getCourseTestModal).mockResolvedValue({ ret: 200, data: [question] });
  await open();
  mockHandle.fullScreen = true;
  await act(async () => mockVideo.onProgress?.(7.6));
  expect(mockVideo.isCovered).toBe(false);
  await act(async () => mockVideo.onProgress?.(8.1));
  expect([mockVideo.isCovered, mockHandle.toggleFS.mock.calls.length]).toEqual([true, 1]);
  expect(closeKeyboard).toHaveBeenCalled();
  await press('提交');
  expect(rnSensorsAnalytics).toHaveBeenCalledWith(
    'CourseQuestionModal',
    expect.objectContaining({ question_id: 1, has_ans: false, is_right: false }),
  );
  await press('关闭');
  expect(mockVideo.isCovered).toBe(false);
  for (const position of [3, 7.5, 8.5]) await act(async () => mockVideo.onProgress?.(position));
  expect(mockVideo.isCovered).toBe(false);
});

test('a quiz at the very end of the video comes, and the paper after it', async () => {
  const question = { id: 1, lesson_id: 5101, popup_time: '00:03:00', test_type: '1', test_answer: 'A', test_op1: '甲' };
  jest.mocked(getCourseTestModal).mockResolvedValue({ ret: 200, data: [question] });
  jest.mocked(getCourseModal).mockResolvedValue({ ret: 200, data: paper });
  await open();
  await act(async () => mockVideo.onProgress?.(179.7));
  await act(async () => mockVideo.onEnd?.());
  expect(screen.queryByText('调查')).toBeNull();
  await press('提交');
  await press('关闭');
  await act(async () => void fireEvent.press(screen.getByLabelText('返回')));
  screen.getByText('调查');
});

test('a public lesson keeps no place, and its coming and going are told; a special one tells nothing', async () => {
  const opened = { videoData: { title: '公开课', url: 'a.mp4', id: 0 }, lessonId: 401 };
  for (const pageType of ['publicCourseIndexList', 'SpecialCourseDetails'] as const) {
    dispatch(push('NewPlayer', { ...opened, pageType, sourcePage: 'publicReservation' }));
    await render(<NewPlayer />, { wrapper: TestPage });
    await act(settled);
    mockVideo.onProgress?.(10);
    await screen.unmount();
  }
  await answerQueue.flush();
  expect([comings(), places(), endings()]).toEqual([['enter', 'out'], [], 0]);
});
