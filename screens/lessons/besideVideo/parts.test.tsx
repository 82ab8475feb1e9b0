import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TestPage } from '../../../components/testPage';
import { currentOverlay } from '../../../core/messages/overlay';
import { currentToast } from '../../../core/messages/toast';
import { back, push, registerRoutes, reset } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { route, settled, startAnew } from '../../../models/testStore';
import { wechat } from '../../../platform/wechat';
import { addLessonAppraise, type LessonAppraisal } from '../../../services/besideLessons';
import type { GoodsItem } from '../../../services/goods';
import { InteractEvaluateView } from './InteractEvaluateView';
import { filterKnowledgeTime } from './knowledgeTime';
import { lessonShare, type SharedLesson } from './lessonShare';
import { NewCourseMarketing } from './NewCourseMarketing';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
jest.mock('../../../services/besideLessons');

const goods: GoodsItem = { id: 602, name: '考前冲刺班', major_id: 3, after_discount_price: '199.00' };

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  startAnew();
  registerRoutes(['VideoPlayer', 'newGoodsDetail', 'webview']);
  dispatch(reset('HomeNavigator'));
  dispatch(push('VideoPlayer', {} as never));
  dispatch({ type: 'app/updateState', payload: { user: { id: 7 }, currentMajor: { majorId: 3 } as never } });
  currentToast.set(null);
});
// Ends the counting of study time.
afterEach(() => dispatch(reset('HomeNavigator')));

test.each([
  [0, '0分钟'],
  ['120', '2分钟'],
  [35.9, '35秒'],
  [3725, '2分钟5秒'],
  [null, '0分钟'],
])('%p seconds read %s', (duration, text) => expect(filterKnowledgeTime(duration)).toBe(text));

test.each<[SharedLesson, string]>([
  [{ position: 'shareRecording', courseId: 5, oldShiftId: 6, playback: 'pd' }, '&oldShiftId=6&courseId=5'],
  [{ position: 'publicClass', courseId: 5, AdvCourseId: 5 }, '&AdvCourseId=5'],
  [
    {
      position: 'publicClass',
      courseId: 5,
      AdvCourseId: 5,
      classRoomId: 8,
      isLiveStatus: 1,
      playback: 'pd',
      publicClass: 'publicClass',
    },
    '&courseId=8&AdvCourseId=5&playback=pd&classRoomId=8&isLive=1&publicClass=publicClass',
  ],
])('the link of the lesson %j', (lesson, rest) => {
  const target = new URL(lessonShare('存货', { lessonId: 9, ...lesson }).url).searchParams.get('targetPageUrl');
  expect(target).toBe(
    '/course/course-light-weight-video-play/course-light-weight-video-play' +
      `?lessonId=9&position=${lesson.position}&majorId=3&isSyncMajor=true${rest}`,
  );
});

describe('what students wrote', () => {
  const said = Array.from({ length: 25 }, (_, place): LessonAppraisal => ({ content: `第${place}条`, add_time: '' }));
  const shown = () => screen.queryAllByText(/^第\d+条$/).length;
  const reload = jest.fn();
  const open = (list: LessonAppraisal[]) =>
    render(<InteractEvaluateView getLessonAppraiseListData={reload} lessonAppraiseListData={list} lessonId={9} />, {
      wrapper: TestPage,
    });

  test('the list begins with ten, and ten more come at a time', async () => {
    jest.useFakeTimers();
    await open(said);
    const counts = [shown()];
    for (const _ of [1, 2]) {
      await fireEvent.press(screen.getByText('点击加载更多'));
      expect(screen.getByText('正在加载...')).toBeTruthy();
      await act(() => jest.advanceTimersByTime(500));
      counts.push(shown());
    }
    expect(counts).toEqual([10, 20, 25]);
    expect(screen.getByText('没有更多数据了')).toBeTruthy();
    jest.useRealTimers();
  });

  test('a refused text stays until it is taken; where no answer came, the list shows whether it is there', async () => {
    const send = jest.mocked(addLessonAppraise);
    await open([]);
    expect(screen.queryByText('没有更多数据了')).toBeNull();
    await fireEvent.press(screen.getByText('分享我的心得'));
    await fireEvent.changeText(screen.getByPlaceholderText('请输入内容'), '讲得好');
    const add = async (reply: Promise<object>) => {
      send.mockReturnValueOnce(reply as never);
      await fireEvent.press(screen.getByText('添加'));
      await act(settled);
      return currentToast.get()?.msg;
    };
    expect(await add(Promise.resolve({ ret: 500, msg: '系统繁忙' }))).toBe('提交失败msg---系统繁忙');
    expect(reload).not.toHaveBeenCalled();
    await add(Promise.reject(new TypeError('Failed to fetch')));
    expect(JSON.stringify(currentOverlay.get()?.element)).toContain('“讲得好”可能已经提交');
    expect(reload).toHaveBeenCalledTimes(1);
    await fireEvent.press(screen.getByText('分享我的心得'));
    expect(await add(Promise.resolve({ ret: 200, data: 1 }))).toBe('提交成功！');
    expect(send).toHaveBeenLastCalledWith({ lesson_id: 9, user_id: 7, content: '讲得好' });
    expect(reload).toHaveBeenCalledTimes(2);
    expect(screen.queryByPlaceholderText('请输入内容')).toBeNull();
  });
});

describe('the bar below a lesson', () => {
  const launch = jest.spyOn(wechat, 'launchMiniProgram').mockResolvedValue({});
  jest.spyOn(wechat, 'isInstalled').mockResolvedValue(true);
  const guide = (major_id: number, mini_link = `gh_${major_id},0,pages/guide`) => ({ major_id, mini_link });
  const consult = { type: 2, title: '咨询班主任' };
  type Props = Omit<Parameters<typeof NewCourseMarketing>[0], 'goods'>;
  const open = (props: Props, sold: GoodsItem[] = []) =>
    render(<NewCourseMarketing {...props} goods={sold} />, { wrapper: TestPage });

  test.each<[string[], Props, boolean]>([
    [[], { newAdvData: consult }, false],
    [[], { learnGuideTeacher: [guide(4)] }, false],
    [[], { learnGuideTeacher: [guide(3, ''), guide(2)] }, false],
    [['保过咨询'], { learnGuideTeacher: [guide(4), guide(2)] }, false],
    [['保过咨询'], { learnGuideTeacher: [guide(3)], newAdvData: { type: 2, title: '' } }, false],
    [['优惠课程'], { learnGuideTeacher: [] }, true],
    [['咨询班主任', '优惠课程'], { newAdvData: consult }, true],
  ])('offers %j', async (names, props, isSold) => {
    await open(props, isSold ? [goods] : []);
    expect(['保过咨询', '咨询班主任', '优惠课程'].filter((name) => screen.queryByText(name))).toEqual(names);
  });

  test("questions go to the major's guide, or where the advert leads", async () => {
    await open({ learnGuideTeacher: [guide(2), guide(3)] });
    await fireEvent.press(screen.getByText('保过咨询'));
    await act(settled);
    expect(launch).toHaveBeenCalledWith({ userName: 'gh_3', type: 0, path: 'pages/guide' });
    await screen.unmount();
    await open({ learnGuideTeacher: [guide(3)], newAdvData: consult });
    await fireEvent.press(screen.getByText('咨询班主任'));
    expect(route()).toMatchObject({ name: 'webview', params: { routeName: '咨询班主任' } });
  });

  test('the goods are still open when the student comes back from one of them', async () => {
    await open({}, [goods]);
    await fireEvent.press(screen.getByText('优惠课程'));
    await fireEvent.press(screen.getByText('考前冲刺班'));
    expect(route()).toMatchObject({ name: 'newGoodsDetail', params: { goodsId: 602, originalPage: '录播商品活动' } });
    await act(async () => dispatch(back()));
    expect(screen.getByText('售后保障')).toBeTruthy();
    await fireEvent.press(screen.getByLabelText('关闭'));
    expect(screen.queryByText('售后保障')).toBeNull();
  });
});
