import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { getActiveRoute, RouteContext, registerRoutes } from '../../../core/navigation';
import { appStore, dispatch, getState } from '../../../core/store';
import { laterReply, settled, startAnew } from '../../../models/testStore';
import { AddInfoData, type Article, getInfoByCategory } from '../../../services/articles';
import { ArticleFeed } from './ArticleFeed';

jest.mock('../../../services/articles');

const category_list = [
  { cid: 7, name: '指南' },
  { cid: 12, name: '动态' },
  { cid: 20, name: '方法' },
];
const article = (info_id: number): Article => ({
  info_id,
  account_id: 1,
  info_type: 3,
  info_title: `文章${info_id}`,
  content: '',
  info_image: '',
});
const page = (...ids: number[]) => ({ ret: 200, data: { info: ids.map(article), category_list } });
const ask = jest.mocked(getInfoByCategory);
const asked = () => ask.mock.calls.map(([{ cid, page }]) => [cid, page]);
const seen = () => screen.queryAllByText(/^文章/).map(({ children }) => children.join(''));
const more = '更多精彩点击继续...';
const press = async (text: string) => {
  await fireEvent.press(screen.getByText(text));
  await act(settled);
};

const feed = (presses: number) => (
  <Provider store={appStore.getStore()}>
    <RouteContext value={getActiveRoute(getState().router) ?? { key: '', routeName: 'XueIndex' }}>
      <ArticleFeed onRetry={() => {}} presses={presses} />
    </RouteContext>
  </Provider>
);

async function open() {
  const { rerender } = await render(feed(0));
  await act(settled);
  return async (presses: number) => {
    await rerender(feed(presses));
    await act(settled);
  };
}

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  startAnew();
  registerRoutes(['XueIndex']);
  dispatch({ type: 'Navigation/RESET', payload: { routeName: 'HomeNavigator' } });
  const currentMajor = { ...getState().app.currentMajor, majorId: 3, subjectId: 31 };
  dispatch({ type: 'app/updateState', payload: { user: { id: 7 }, currentMajor } });
  ask.mockResolvedValue(page());
});

test('each category is read page by page, until one has no articles', async () => {
  ask.mockResolvedValueOnce(page(1, 2)).mockResolvedValueOnce(page(3)).mockResolvedValueOnce(page(4, 5));
  await open();
  await press(more);
  expect(seen()).toEqual(['文章1', '文章2', '文章3']);
  await press('动态');
  expect(seen()).toEqual(['文章4', '文章5']);
  await press(more);
  expect(screen.getByText('已经到底了哦')).toBeTruthy();
  expect(asked()).toEqual([0, 0, 12, 12].map((cid, place) => [cid, (place % 2) + 1]));
});

test('a press on the tab begins anew with the first category; what was here stays until that has come', async () => {
  ask.mockResolvedValueOnce(page(1)).mockResolvedValueOnce(page(2)).mockResolvedValueOnce(page(3));
  const pressTab = await open();
  await press(more);
  await press('动态');
  expect(seen()).toEqual(['文章3']);
  ask.mockRejectedValueOnce(new Error('no network'));
  await pressTab(1);
  expect(seen()).toEqual(['文章1', '文章2']);
  ask.mockResolvedValueOnce(page(4));
  await pressTab(2);
  expect(seen()).toEqual(['文章4']);
  expect(screen.getByText(more)).toBeTruthy();
  await press('动态');
  expect(asked().slice(3)).toEqual([
    [0, 1],
    [0, 1],
    [12, 1],
  ]);
});

test('a late reply never puts articles of an earlier choice under the newest', async () => {
  ask.mockResolvedValueOnce(page(1));
  await open();
  const late = laterReply<ReturnType<typeof page>>();
  ask.mockReturnValueOnce(late.reply).mockResolvedValueOnce(page(9));
  await press('动态');
  await press('方法');
  late.answer(page(2));
  await act(settled);
  expect(seen()).toEqual(['文章9']);
});

test('a like that is given while more articles load stays', async () => {
  jest.mocked(AddInfoData).mockResolvedValue({ ret: 200, status: 200 });
  ask.mockResolvedValueOnce(page(1));
  await open();
  const late = laterReply<ReturnType<typeof page>>();
  ask.mockReturnValueOnce(late.reply);
  await press(more);
  await fireEvent.press(screen.getByLabelText('点赞 0'));
  await act(settled);
  late.answer(page(2));
  await act(settled);
  expect(seen()).toEqual(['文章1', '文章2']);
  expect(screen.getByLabelText('取消点赞 1')).toBeTruthy();
});

test('without an answer nobody reads that there are no articles', async () => {
  ask.mockRejectedValueOnce(new Error('no network'));
  await open();
  expect(screen.queryByText('当前没有资讯内容！')).toBeNull();
  await press('重试');
  expect(screen.getByText('当前没有资讯内容！')).toBeTruthy();
});
