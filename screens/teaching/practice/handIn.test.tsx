import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { uploadPictures } from '../../../components/pictureUpload';
import { TestPage, tapSlowly } from '../../../components/testPage';
import { currentOverlay, modelHide } from '../../../core/messages/overlay';
import { currentToast, hideToast } from '../../../core/messages/toast';
import { push, registerRoutes, reset } from '../../../core/navigation';
import type { Reply } from '../../../core/requests/types';
import { dispatch, getState } from '../../../core/store';
import { laterReply, route, settled, startAnew } from '../../../models/testStore';
import { pickImageByGallery, videoByPicker } from '../../../platform/pickers';
import { wechat } from '../../../platform/wechat';
import { AddTask, getTaskTemp, submitExam } from '../../../services/teaching';
import { DoQuestion } from './DoQuestion';
import { sendVideo } from './lectureVideo';
import type { SubmissionParams } from './params';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
jest.mock('../../../platform/keepAwake');
jest.mock('../../../components/pictureUpload', () => ({
  ...jest.requireActual('../../../components/pictureUpload'),
  uploadPictures: jest.fn(),
}));
jest.mock('../../../platform/compressor');
jest.mock('../../../platform/pickers');
jest.mock('../../../services/teaching');
jest.mock('./lectureVideo', () => ({ ...jest.requireActual('./lectureVideo'), sendVideo: jest.fn() }));
registerRoutes(['DoQuestion', 'MyComments']);

const question: SubmissionParams = {
  type: '1',
  id: '',
  questionid: 1503,
  teacherid: 1,
  userid: 5008,
  student: 8,
  count: 2,
  isOpen: '1',
  testtitle: '《爷爷的工具箱》',
  testdemand: '基本要求:\n有师生互动。',
  testmaterial: '<p>爷爷眯起一只眼。</p>',
};
const uploaded = { step: 'uploaded', address: 'https://v/1.mp4', sent: 4, total: 4 } as const;
const returns = (extMsg?: string) => jest.spyOn(wechat, 'launchMiniProgram').mockResolvedValue({ extMsg });
const said = () => currentToast.get()?.msg;
const pressArea = (name: string) => act(async () => void fireEvent.press(screen.getByLabelText(name)));
const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));
const handIn = () => press('试讲提交');

async function open(params: Partial<SubmissionParams> = {}) {
  dispatch(reset('HomeNavigator'));
  dispatch(push('DoQuestion', { ...question, ...params }));
  await render(<DoQuestion />, { wrapper: TestPage });
  await press('上传文件');
}

async function choose(slot: string, source = '从手机的相册选择') {
  await pressArea(`上传${slot}`);
  await pressArea(source);
  await act(settled);
}

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  tapSlowly();
  startAnew();
  hideToast();
  modelHide();
  const currentMajor = { ...getState().app.currentMajor, subjectId: 215 };
  dispatch({ type: 'app/updateState', payload: { currentMajor, user: { id: 8 } } });
  const picture = { path: 'plan.png', data: 'cGxhbg==', mime: 'image/png', size: 4, width: 3, height: 4 };
  jest.mocked(pickImageByGallery).mockResolvedValue(picture);
  jest.mocked(videoByPicker).mockResolvedValue({ path: 'a.mp4' });
  jest.mocked(sendVideo).mockImplementation((_path, _user, onStep) => {
    onStep(uploaded);
    return () => {};
  });
  jest.mocked(uploadPictures).mockResolvedValue(['https://p/plan']);
  jest.spyOn(wechat, 'isInstalled').mockResolvedValue(true);
  jest.mocked(AddTask).mockResolvedValue({ ret: 200 });
  jest.mocked(submitExam).mockResolvedValue({ ret: 200 });
});

test.each([
  [{ count: 0 }, '您已无点评机会可使用!'],
  [{ isOpen: '0' }, '您已超过点评的时间段'],
  [{ isOpen: false, count: 0 }, '您已超过点评的时间段'],
])('with %j nothing can be handed in', async (params, text) => {
  await open(params);
  expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryByText('试讲提交')).toBeNull();
});

test('a lecture is handed in once, and leads to the student’s own right over the question bank', async () => {
  const { reply, answer } = laterReply<Reply<unknown>>();
  jest.mocked(AddTask).mockReturnValue(reply as never);
  await open();
  await choose('教案文件');
  await handIn();
  expect(said()).toBe('教案文件跟试讲视频缺一不可');
  await choose('试讲视频');
  await press('允许分享您的试讲文件详情查看');
  const button = screen.getByText('试讲提交');
  await act(async () => void fireEvent.press(button));
  await act(async () => void fireEvent.press(button));
  expect(screen.getByText('正在提交，请耐心等待...')).toBeTruthy();
  await act(async () => answer({ ret: 200 }));
  expect(jest.mocked(AddTask).mock.calls).toEqual([
    [
      {
        question_id: 1503,
        user_id: 5008,
        belong_teacher: 1,
        subject_id: 215,
        teaching_plan_url: 'https://p/plan',
        video_url: uploaded.address,
        task_temp_id: '',
        isshare: 1,
      },
    ],
  ]);
  await press('我知道了');
  expect(route()).toMatchObject({ name: 'MyComments', params: { subjectid: 215, initialPage: 0 } });
});

test('without an answer the lecture may have been taken; a refusal says why and leaves the form as it was', async () => {
  await open();
  await choose('教案文件');
  await choose('试讲视频');
  jest.mocked(uploadPictures).mockRejectedValueOnce(new Error('提交失败'));
  await handIn();
  expect([said(), jest.mocked(AddTask).mock.calls.length]).toEqual(['提交失败，请重新提交或联系客服', 0]);
  jest.mocked(AddTask).mockResolvedValueOnce({ ret: 400, msg: '点评次数已用完' });
  await handIn();
  expect([said(), currentOverlay.get()]).toEqual(['提交失败，点评次数已用完', null]);
  jest.mocked(AddTask).mockRejectedValueOnce(new TypeError('Failed to fetch'));
  await handIn();
  expect(JSON.stringify(currentOverlay.get())).toContain('我的点评');
  expect(screen.getByText('视频上传完成')).toBeTruthy();
});

test.each([
  ['0', '传输参数错误'],
  ['1', '用户没有录制'],
  [undefined, '用户没有录制'],
  ['cancel', '用户没有录制'],
])('WeChat gives %j in place of a recording', async (extMsg, text) => {
  returns(extMsg);
  await open();
  await choose('试讲视频', '录制');
  expect([said(), jest.mocked(getTaskTemp).mock.calls]).toEqual([text, []]);
  expect(screen.getByLabelText('上传试讲视频')).toBeTruthy();
});

test('a recording stays where its task can not be had, and is handed in only with one', async () => {
  const launch = returns('12');
  jest.mocked(getTaskTemp).mockRejectedValue(new TypeError('Failed to fetch'));
  await open({ type: '0', questionid: 4001, teacherid: '' });
  await choose('教案文件');
  await choose('试讲视频', '录制');
  expect(launch.mock.calls[0]?.[0].path).toMatch(/\?userid=5008&kinds=2&questionid=4001$/);
  await handIn();
  expect([said(), jest.mocked(submitExam).mock.calls.length]).toEqual(['视频上传失败，请重新提交', 0]);
  jest.mocked(getTaskTemp).mockResolvedValue({ ret: 200, data: { id: 880012 } });
  await handIn();
  expect(jest.mocked(getTaskTemp)).toHaveBeenLastCalledWith({
    question_id: 4001,
    user_id: 5008,
    kinds: 2,
    recordid: 12,
  });
  const files = { teaching_plan_url: 'https://p/plan', video_url: '', task_temp_id: 880012, isshare: 0 };
  expect(jest.mocked(submitExam).mock.calls).toEqual([[{ task_id: 4001, ...files }]]);
});

test('the newest video takes the place of the former', async () => {
  const { reply, answer } = laterReply<Reply<{ id: number }>>();
  jest.mocked(getTaskTemp).mockReturnValue(reply as never);
  jest.mocked(sendVideo).mockImplementationOnce((_path, _user, onStep) => {
    onStep({ step: 'failed', sent: 1, total: 4 });
    return () => {};
  });
  returns('12');
  await open();
  await choose('教案文件');
  await choose('试讲视频');
  expect(screen.getByText('视频上传失败')).toBeTruthy();
  await choose('试讲视频', '录制');
  expect(screen.queryByText(/^视频上传/)).toBeNull();
  await pressArea('删除试讲视频');
  await act(async () => void fireEvent.press(screen.getAllByText('删除').at(-1) as never));
  await choose('试讲视频');
  await act(async () => answer({ ret: 200, data: { id: 880012 } }));
  await handIn();
  expect(jest.mocked(AddTask).mock.calls[0]?.[0]).toMatchObject({ video_url: uploaded.address, task_temp_id: '' });
});
