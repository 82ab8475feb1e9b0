import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TestPage } from '../../../components/testPage';
import { PageWriter } from '../../../components/writing/PageWriter';
import { signInEnd } from '../../../core/messages';
import { currentToast, hideToast } from '../../../core/messages/toast';
import { push, registerRoutes } from '../../../core/navigation';
import type { Reply } from '../../../core/requests/types';
import { dispatch } from '../../../core/store';
import { laterReply, route, settled, startAnew } from '../../../models/testStore';
import { pictureSize } from '../../../platform/pictureSize';
import { getNewAdvShow, noAdverts } from '../../../services/adverts';
import {
  AddInfoData,
  type ArticleLink,
  type ArticleDetail as Detail,
  getNewInfoDetailApi,
  saveInfoComment,
} from '../../../services/articles';
import { ArticleDetail } from './ArticleDetail';
import { ArticleLinks } from './ArticleLinks';

jest.mock('../../../services/articles');
jest.mock('../../../services/adverts');
jest.mock('../../../platform/pictureSize');
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
jest.mock('../../../player/InlineVideo', () => ({ InlineVideo: () => null }));

const article: Detail = {
  info_id: 40,
  info_type: 1,
  account_id: 12,
  account_name: '会计陈老师',
  major_id: 3,
  publish_time: '2026-03-09 10:00:00',
  info_title: '',
  content: '哪一科最难？',
  info_image: '',
  upvote_count: 5,
  count: 3,
  links: [],
  comments: [],
};
const page = (...texts: string[]) => ({
  ret: 200,
  data: {
    detail: {
      ...article,
      comments: texts.map((text) => ({ create_time: '2026-03-09 11:00:00', nick_name: '小满', comment_content: text })),
    },
  },
});

function scrollToEnd() {
  let view = screen.getByText('全部评论').parent;
  while (view && view.type !== 'RCTScrollView') view = view.parent;
  const contentOffset = { y: 900 };
  const nativeEvent = { contentOffset, layoutMeasurement: { height: 600 }, contentSize: { height: 1500 } };
  return view && fireEvent.scroll(view, { nativeEvent });
}
const wait = () => act(settled);

beforeEach(() => {
  jest.resetAllMocks();
  startAnew();
  registerRoutes(['ArticleDetail', 'newGoodsDetail', 'webview']);
  dispatch({ type: 'Navigation/RESET', payload: { routeName: 'HomeNavigator' } });
  dispatch({ type: 'app/updateState', payload: { user: { id: 7 } } });
  jest.mocked(getNewAdvShow).mockResolvedValue({ ret: 200, data: noAdverts });
});
afterAll(hideToast);

async function show() {
  dispatch(push('ArticleDetail', { infoId: 40 }));
  await render(
    <TestPage>
      <PageWriter>
        <ArticleDetail />
      </PageWriter>
    </TestPage>,
  );
  await wait();
}

test('a like given while older comments are on their way stays; a comment stands once', async () => {
  const older = laterReply<Reply<{ detail: Detail }>>();
  jest.mocked(getNewInfoDetailApi).mockResolvedValueOnce(page('甲', '乙')).mockReturnValueOnce(older.reply);
  jest.mocked(AddInfoData).mockResolvedValue({ ret: 200 });
  await show();
  await scrollToEnd();
  await fireEvent.press(screen.getByLabelText('点赞 5'));
  await wait();
  await act(async () => older.answer(page('乙', '丙')));
  expect(screen.getByLabelText('取消点赞 6')).toBeTruthy();
  expect(screen.getAllByText(/^[甲乙丙]$/).map(({ props }) => props.children)).toEqual(['甲', '乙', '丙']);
});

test('a comment that the school refuses stays in the sheet; a new one is listed, also behind older ones', async () => {
  const older = laterReply<Reply<{ detail: Detail }>>();
  jest.mocked(getNewInfoDetailApi).mockResolvedValueOnce(page('甲')).mockReturnValueOnce(older.reply);
  jest.mocked(getNewInfoDetailApi).mockResolvedValue(page('新', '甲'));
  jest.mocked(saveInfoComment).mockResolvedValueOnce({ ret: 500, msg: '含有联系方式' });
  jest.mocked(saveInfoComment).mockResolvedValue({ ret: 200, data: { id: 1 } });
  await show();
  const [write] = screen.getAllByText('说点什么...');
  const open = () => write && fireEvent.press(write);
  await open();
  await fireEvent.changeText(screen.getByPlaceholderText('请输入内容'), '新');
  await fireEvent.press(screen.getByText('添加'));
  await wait();
  expect(currentToast.get()?.msg).toBe('添加评论失败-含有联系方式');
  await open();
  expect(screen.getByPlaceholderText('请输入内容').props.value).toBe('新');

  await scrollToEnd();
  await fireEvent.press(screen.getByText('添加'));
  await wait();
  expect(currentToast.get()?.msg).toBe('添加评论成功！');
  await act(async () => older.answer(page()));
  await wait();
  expect(screen.getByText('新')).toBeTruthy();
  expect(jest.mocked(getNewInfoDetailApi).mock.calls.map(([{ page: asked }]) => asked)).toEqual([1, 2, 1]);
});

test('a comment that is being typed waits for its student when his sign-in ends, and is not for the next one', async () => {
  jest.mocked(getNewInfoDetailApi).mockResolvedValue(page('甲'));
  const enter = (id: number, fields = {}) =>
    act(async () => {
      dispatch({ type: 'app/updateState', payload: { user: { id, ...fields }, refresh_token: `r${id}` } });
      await settled();
    });
  const typed = () => screen.queryByPlaceholderText('请输入内容')?.props.value;
  await enter(7);
  await show();
  await fireEvent.press(screen.getAllByText('说点什么...')[0] as never);
  await fireEvent.changeText(screen.getByPlaceholderText('请输入内容'), '写到一半');
  await enter(900, { is_visitor: 1 });
  expect(typed()).toBe('写到一半');
  await enter(7);
  expect(typed()).toBe('写到一半');
  await enter(8);
  expect(typed()).toBeFalsy();
  const readers = jest.mocked(getNewInfoDetailApi).mock.calls.map(([{ customer_id }]) => customer_id);
  expect(readers).toEqual([7, 900, 7, 8]);
});

test('an advert waits for who is writing, also behind the end of his sign-in; closed once, it is gone', async () => {
  const pop = { id: 1, img: 'a.png' };
  jest.mocked(pictureSize).mockResolvedValue({ width: 600, height: 800 });
  jest.mocked(getNewAdvShow).mockImplementation(async () => ({ ret: 200, data: { ...noAdverts, pop: { ...pop } } }));
  jest.mocked(getNewInfoDetailApi).mockResolvedValue(page('甲'));
  const pass = () => act(() => new Promise((resolve) => setTimeout(resolve, 600)));
  const advert = () => screen.queryByLabelText('关闭');
  await show();
  await fireEvent.press(screen.getAllByText('说点什么...')[0] as never);
  await act(async () => signInEnd.set({ reason: '您已被迫下线', goOn() {} }));
  await pass();
  await act(async () => signInEnd.set(null));
  await pass();
  expect(advert()).toBeNull();
  await fireEvent.press(screen.getByText('取消'));
  await pass();
  expect(advert()).toBeTruthy();
  // It comes anew with the next comments.
  await scrollToEnd();
  await pass();
  await fireEvent.press(screen.getByLabelText('关闭'));
  await pass();
  expect(advert()).toBeNull();
});

test.each<[Partial<ArticleLink>, string, object?]>([
  [{ link_type: 4, value: '602', newValue: '603' }, 'newGoodsDetail', { goodsId: '603', originalPage: '资讯' }],
  [{ link_type: '5', value: 41, account_id: 12 }, 'ArticleDetail', { infoId: '41', accountId: '12' }],
  [{ link_type: 2, value: '' }, 'webview', { routeName: '资讯' }],
  [{ link_type: 5, value: null }, 'HomeNavigator'],
  [{ link_type: 7, value: 'a.png' }, 'HomeNavigator'],
])('the label %o leads to %s', async (link, name, params = {}) => {
  await render(
    <TestPage>
      <ArticleLinks links={[{ id: 1, link_title: '标签', link_type: 1, ...link }]} />
    </TestPage>,
  );
  await fireEvent.press(screen.getByText('标签'));
  expect(route()).toMatchObject({ name, ...(Object.keys(params).length > 0 && { params }) });
});
