import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { uploadOwnPictures } from '../../../components/pictureUpload';
import { TestPage } from '../../../components/testPage';
import { useWriting } from '../../../components/writing/useWriting';
import { currentToast, hideToast } from '../../../core/messages/toast';
import { navigate, registerRoutes } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { route, settled, startAnew } from '../../../models/testStore';
import { uploadPicture } from '../../../models/uploadPicture';
import { postAddCourseAppraise } from '../../../services/courses';
import { type BoughtGoods, Getmygoods, postAddGoodSapPraise } from '../../../services/goods';
import { followAnswer } from './answers';
import { LearnExprience } from './LearnExprience';
import type { AppraisalParams } from './params';
import { sendAppraisal, tellRefusal } from './sendAppraisal';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
jest.mock('../../../platform/os', () => ({ os: 'ios' }));
jest.mock('../../../models/uploadPicture');
jest.mock('../../../services/courses');
jest.mock('../../../services/goods');

registerRoutes(['learnExprience', 'sendLearnExprience', 'newGoodsDetail']);

const said = () => currentToast.get()?.msg;

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  startAnew();
  hideToast();
  dispatch({ type: 'app/updateState', payload: { user: { id: 7 } } });
  dispatch(navigate('learnExprience'));
});

test.each([
  [0, 'sendLearnExprience', undefined],
  [-1, 'sendLearnExprience', undefined],
  [1, 'newGoodsDetail', undefined],
  [-2, 'learnExprience', '没有获取到对应的产品信息'],
  [-3, 'learnExprience', '没有激活该产品'],
  ['0', 'learnExprience', '已有学员评价'],
  [undefined, 'learnExprience', '已有学员评价'],
])('the answer %p to whether goods may be appraised leads to %s', (code, name, msg) => {
  followAnswer(601, code === undefined ? undefined : { code });
  expect(route().name).toBe(name);
  expect(said()).toBe(msg);
});

test('an iPhone lists the goods sold there; what can not be had is offered again', async () => {
  const goods = (id: number, platform: string | number[]) => ({ id, name: `课程${id}`, expire_time: '', platform });
  jest.mocked(Getmygoods).mockRejectedValueOnce(new Error('no network'));
  jest.mocked(Getmygoods).mockResolvedValue({
    ret: 200,
    data: [goods(1, '1'), goods(2, '1,2'), goods(3, [1, 2])] as BoughtGoods[],
  });
  await render(<LearnExprience />, { wrapper: TestPage });
  await act(settled);
  await act(async () => {
    fireEvent.press(screen.getByText('重试'));
    await settled();
  });
  expect(screen.queryAllByText(/^课程/).map(({ props }) => props.children)).toEqual(['课程2', '课程3']);
});

const pictures = ['one', 'two'].map((id) => ({ id, data: id, mime: '', path: '', size: 9, width: 3, height: 4 }));
const goods: AppraisalParams = { pageType: 'orderList', goodsId: 601 };
const course: AppraisalParams = { pageType: 'liveList', courseIndexId: 5100 };

test.each([
  ['goods', goods, { ret: 200, data: { code: 1, msg: '您已评价过该商品' } }, '您已评价过该商品'],
  ['goods, without a reason', goods, { ret: 200, data: { code: 1 } }, '发布失败，请检查网络'],
  ['a course', course, { ret: 500, msg: '评价中含有联系方式' }, '评价中含有联系方式'],
])('an appraisal of %s that is refused says why', async (_, about, reply, msg) => {
  jest.mocked(about === goods ? postAddGoodSapPraise : postAddCourseAppraise).mockResolvedValue(reply);
  tellRefusal(await sendAppraisal(about, { score: 4, content: '好', image_url: '' }));
  expect(said()).toBe(msg);
});

test('nothing is sent before all pictures are up; their addresses go out as the uploads end', async () => {
  jest.mocked(uploadPicture).mockRejectedValueOnce(new Error('no network'));
  const { result } = await renderHook(() => useWriting('appraisal'), { wrapper: TestPage });
  const send = () =>
    act(() =>
      result.current.send((image_url) => sendAppraisal(course, { score: 4, content: '好', image_url }), {
        upload: () => uploadOwnPictures(pictures),
        onFailure: tellRefusal,
      }),
    );
  await send();
  expect(said()).toBe('发布失败，请检查网络');
  expect(postAddCourseAppraise).not.toHaveBeenCalled();

  jest.mocked(uploadPicture).mockImplementation(async (key) => {
    if (key.endsWith('one')) await settled();
    return key;
  });
  await send();
  expect(postAddCourseAppraise).toHaveBeenCalledWith({
    course_id: 5100,
    id: 7,
    score: 4,
    content: '好',
    image_url: 'userImage/two,userImage/one',
  });
});
