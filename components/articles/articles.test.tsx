import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Provider } from 'react-redux';
import { currentToast, hideToast } from '../../core/messages/toast';
import { registerRoutes } from '../../core/navigation';
import { appStore, dispatch } from '../../core/store';
import { laterReply, route, settled, startAnew } from '../../models/testStore';
import { analytics } from '../../platform/analytics';
import { type SharedMiniProgram, wechat } from '../../platform/wechat';
import { AddInfoData, type Article, Choose } from '../../services/articles';
import { colors } from '../theme';
import { ArticleCard } from './ArticleCard';
import { calculateProgress } from './ArticlePoll';

jest.mock('../../services/articles');

const article: Article = {
  info_id: 40,
  account_id: 12,
  account_name: '会计陈老师',
  major_id: 3,
  publish_time: '2026-03-09 10:00:00',
  info_title: '',
  content: '哪一科最难？',
  info_image: '',
};
const pollOf = (count: number) => ({
  items: Array.from({ length: count }, (_, place) => ({
    id: place + 1,
    info_id: 40,
    option_content: `选项${place + 1}`,
    choose_count: 2,
  })),
  total_choose_count: 2 * count,
});

const jumpFunction = jest.fn();
const show = (fields: Partial<Article>) =>
  render(
    <Provider store={appStore.getStore()}>
      <ArticleCard item={{ ...article, ...fields }} jumpFunction={jumpFunction} pageIndex={2} />
    </Provider>,
  );

beforeEach(() => {
  jest.resetAllMocks();
  startAnew();
  registerRoutes(['XueIndex', 'phoneLogin']);
  dispatch({ type: 'Navigation/RESET', payload: { routeName: 'HomeNavigator' } });
  dispatch({ type: 'app/updateState', payload: { user: { id: 7 } } });
});
afterAll(hideToast);

test.each([
  [9999, 99, '9999已看', '点赞 99'],
  [10000, 100, '1w+已看', '点赞 99+'],
])('%d views and %d likes read "%s" and "%s"', async (browse_count, upvote_count, views, likes) => {
  await show({ browse_count, upvote_count });
  expect(screen.getByText(views)).toBeTruthy();
  expect(screen.getByText('2026.03.09')).toBeTruthy();
  expect(screen.getByLabelText(likes)).toBeTruthy();
});

test('a tap opens the article and counts a view; a double tap on the thumb likes once', async () => {
  const reply = laterReply<{ ret: number; status: number }>();
  jest.mocked(AddInfoData).mockReturnValue(reply.reply);
  const track = jest.spyOn(analytics, 'track');
  await show({ info_type: 3, info_title: '大纲变化' });
  await fireEvent.press(screen.getByText('大纲变化'));
  expect(jumpFunction).toHaveBeenCalledWith('ArticleDetail', {
    accountId: 12,
    accountName: '会计陈老师',
    publishTime: '2026-03-09 10:00:00',
    majorId: 3,
    infoId: 40,
    fromPage: 2,
  });
  const thumb = screen.getByLabelText('点赞 0');
  await fireEvent.press(thumb);
  await fireEvent.press(thumb);
  await act(async () => reply.answer({ ret: 200, status: 200 }));
  expect(jest.mocked(AddInfoData).mock.calls.map(([{ type }]) => type)).toEqual([0, 2]);
  expect(track.mock.calls.map(([event]) => event)).toEqual(['UpArticle']);
});

test.each([
  [1, '大纲变化', '大纲变化'],
  [4, '', '会计陈老师'],
])('without a text an article of type %d has a name to open it by', async (info_type, info_title, name) => {
  await show({ info_type, info_title, content: '', info_image: 'a.png' });
  await fireEvent.press(screen.getByRole('button', { name }));
  expect(jumpFunction).toHaveBeenCalledTimes(1);
});

test('an option of a short poll takes the vote, one of a longer poll opens the article', async () => {
  jest.mocked(Choose).mockResolvedValue({ ret: 200, data: { code: 1 } });
  const { unmount } = await show({ info_type: 5, options: pollOf(4) });
  await fireEvent.press(screen.getByText('选项4'));
  expect(Choose).toHaveBeenCalledWith({ customer_id: 7, info_id: 40, option_id: 4 });
  expect(jumpFunction).not.toHaveBeenCalled();
  await unmount();

  await show({ info_type: 5, options: pollOf(5) });
  expect(screen.queryByText('选项4')).toBeNull();
  await fireEvent.press(screen.getByText('选项1'));
  await fireEvent.press(screen.getByText('> 查看更多选项'));
  expect(jumpFunction).toHaveBeenCalledTimes(2);
  expect(Choose).toHaveBeenCalledTimes(1);
});

test('while a vote is on its way no other is sent; a refused one is told', async () => {
  const reply = laterReply<{ ret: number }>();
  jest.mocked(Choose).mockReturnValue(reply.reply as never);
  await show({ info_type: 5, options: pollOf(2) });
  await fireEvent.press(screen.getByText('选项1'));
  await fireEvent.press(screen.getByText('选项2'));
  await act(async () => reply.answer({ ret: 500 }));
  expect(Choose).toHaveBeenCalledTimes(1);
  expect(currentToast.get()?.msg).toBe('数据异常，投票失败');
});

test('a poll whose options are gone still shows its question', async () => {
  await show({ info_type: 5 });
  expect(screen.getByText('哪一科最难？')).toBeTruthy();
});

test('a visitor is asked to sign in before he votes', async () => {
  dispatch({ type: 'app/updateState', payload: { user: { id: 8, is_visitor: 1 } } });
  await show({ info_type: 5, options: pollOf(2) });
  await fireEvent.press(screen.getByText('选项1'));
  await settled();
  expect(route().name).toBe('phoneLogin');
  expect(Choose).not.toHaveBeenCalled();
});

test("an option's bar is as wide as its part of the votes", () => {
  const [option] = pollOf(1).items as [ReturnType<typeof pollOf>['items'][number]];
  expect(calculateProgress({ items: [], total_choose_count: '4' }, option)).toBe(163.5);
  expect(calculateProgress({ items: [], total_choose_count: 0 }, option)).toBe(0);
});

test.each([
  [8, '#FFFFFF'],
  [1, colors.text],
])('with %d of 10 votes the chosen option of a longer poll is written in %s', async (choose_count, color) => {
  const items = pollOf(5).items.map((item, place) => (place === 0 ? { ...item, choose_count } : item));
  const options = { items, total_choose_count: 10 };
  await show({ info_type: 5, options: { ...options, choose_status: true, choose_option_id: 1 } });
  expect(StyleSheet.flatten(screen.getByText('选项1').props.style).color).toBe(color);
});

test('only a share that was sent is counted', async () => {
  jest.spyOn(wechat, 'isInstalled').mockResolvedValue(true);
  const share = jest.spyOn(wechat, 'shareMiniProgram');
  share.mockResolvedValueOnce({ errCode: -2 }).mockResolvedValueOnce({ errCode: 0 });
  await show({ info_type: 3, info_title: '大纲变化' });
  await fireEvent.press(screen.getByText('分享'));
  await settled();
  expect(AddInfoData).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText('分享'));
  await settled();
  expect(AddInfoData).toHaveBeenCalledWith(expect.objectContaining({ type: 1, information_id: 40 }));
  const [{ title, path }] = share.mock.calls[1] as [SharedMiniProgram];
  expect(title).toBe('大纲变化');
  expect(decodeURIComponent(path.split('targetPageUrl=')[1] ?? '')).toBe(
    '/home/home-information-detail/home-information-detail?accountId=12&infoId=40&majorId=3&isSyncMajor=true',
  );
});
