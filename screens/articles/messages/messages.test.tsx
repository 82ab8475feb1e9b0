import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { TestPage } from '../../../components/testPage';
import { currentToast, hideToast } from '../../../core/messages/toast';
import { back, push, registerRoutes, reset } from '../../../core/navigation';
import { dispatch, getState } from '../../../core/store';
import { laterReply, route, settled, startAnew } from '../../../models/testStore';
import { wechat } from '../../../platform/wechat';
import { GetServiceLink } from '../../../services/adverts';
import {
  GetMessageCenter,
  GetMessageList,
  GetOneClickRead,
  GetOneMsgRead,
  GetUnReadNum,
  type Message,
} from '../../../services/messages';
import { MessageCenter } from './MessageCenter';
import { MessgeList } from './MessgeList';
import { openMessage } from './openMessage';

jest.mock('../../../services/messages');
jest.mock('../../../services/adverts');
registerRoutes([
  'MessageCenter',
  'MessgeList',
  'MessageDetail',
  'AnswerList',
  'MyCourse',
  'webview',
  'newGoodsDetail',
  'ArticleDetail',
]);

const metrics = { frame: { x: 0, y: 0, width: 375, height: 667 }, insets: { top: 20, right: 0, bottom: 0, left: 0 } };
async function draw(Page: ComponentType) {
  await render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Page />
    </SafeAreaProvider>,
    { wrapper: TestPage },
  );
  await act(settled);
}
const press = async (text: string) => {
  await fireEvent.press(screen.getByText(text));
  await act(settled);
};

const message = (id: number, fields: Partial<Message> = {}): Message => ({
  id,
  title: `消息${id}`,
  link_type: 1,
  is_read: 0,
  ...fields,
});
const page = (total: number, ...ids: number[]) => ({ ret: 200, data: { total, list: ids.map((id) => message(id)) } });
const unread = () => screen.queryAllByLabelText('未读').length;
const signedIn = (id: number, majorId: number) =>
  dispatch({
    type: 'app/updateState',
    payload: { user: { id }, currentMajor: { ...getState().app.currentMajor, majorId } },
  });

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  startAnew();
  dispatch(reset('HomeNavigator'));
  signedIn(7, 3);
  jest.mocked(GetUnReadNum).mockResolvedValue({ ret: 500 });
  jest.mocked(GetMessageCenter).mockResolvedValue({ ret: 500 });
});
afterAll(hideToast);

test.each([
  [{ link_type: 'personal_msg', title: '我的答疑' }, 'AnswerList', { localIndexData: null }],
  [{ link_type: 'personal_msg', title: '发票开具提醒' }, 'MyCourse', undefined],
  [{ link_type: 'personal_msg', title: '反馈回复' }, 'MessageDetail', { title: '通知' }],
  [{ link_type: '1', title: '我的答疑' }, 'MessageDetail', { title: '通知' }],
  [{ link_type: 2, newValue: '' }, 'webview', { type: 'zx', routeName: '资讯' }],
  [{ link_type: 3, value: '/guide' }, 'webview', { type: 'swiper', routeName: '资讯', path: '/guide' }],
  [
    { link_type: 4, value: '602', softids: '9' },
    'newGoodsDetail',
    { goodsId: '602', softId: '9', originalPage: '资讯' },
  ],
  [{ link_type: '5', value: '9001' }, 'ArticleDetail', { accountId: 1, infoId: '9001' }],
  [{ link_type: 7, value: 'picture' }, 'HomeNavigator', undefined],
  [{ link_type: 9, value: '7' }, 'HomeNavigator', undefined],
])('a message %j leads to %s', (fields, name, params) => {
  openMessage(message(1, fields), '通知');
  expect(route().name).toBe(name);
  if (params) expect(route().params).toMatchObject(params);
});

test('a message can open a chat in WeChat', async () => {
  jest.spyOn(wechat, 'supportsOpenApi').mockResolvedValue(true);
  const openChat = jest.spyOn(wechat, 'openChat').mockResolvedValue();
  openMessage(message(1, { link_type: 8, value: 'tarvel' }), '通知');
  await settled();
  expect(openChat).toHaveBeenCalledWith('tarvel');
});

test('a list goes on until a page is not full; a double tap on its foot asks once', async () => {
  jest
    .mocked(GetMessageList)
    .mockResolvedValueOnce(page(10, 1, 2, 3, 4, 5))
    .mockResolvedValueOnce(page(10, 6, 7, 8, 9, 10))
    .mockResolvedValueOnce(page(10));
  dispatch(push('MessgeList', { id: 3, title: '通知' }));
  await draw(MessgeList);
  const more = screen.getByText('更多精彩点击继续...');
  await fireEvent.press(more);
  await fireEvent.press(more);
  await act(settled);
  expect(screen.getAllByText(/^消息/)).toHaveLength(10);
  await press('更多精彩点击继续...');
  expect(screen.getByText('已经到底了哦')).toBeTruthy();
  expect(jest.mocked(GetMessageList).mock.calls.map(([asked]) => asked.page)).toEqual([1, 2, 3]);
});

test('only a number counts as a success; what has failed can be tried again', async () => {
  jest
    .mocked(GetMessageList)
    .mockResolvedValueOnce({ ...page(5, 1), ret: '200' })
    .mockResolvedValueOnce({ ret: 200 });
  dispatch(push('MessgeList', { id: 3, title: '通知' }));
  await draw(MessgeList);
  await press('重试');
  expect(screen.getByText('当前页面暂无消息提醒')).toBeTruthy();
});

test('a message loses its dot once the school has marked it, and then the counts load anew', async () => {
  jest.mocked(GetMessageList).mockResolvedValue(page(2, 1, 2));
  const late = laterReply<{ ret: number; data: { code: number } }>();
  jest
    .mocked(GetOneMsgRead)
    .mockResolvedValueOnce({ ret: 200, data: { code: 1 } })
    .mockReturnValueOnce(late.reply);
  dispatch(push('MessgeList', { id: 3, title: '通知' }));
  await draw(MessgeList);
  const open = async () => {
    await fireEvent.press(screen.getAllByText('查看详情')[0] as never);
    await act(settled);
    expect(route().name).toBe('MessageDetail');
    await act(async () => void dispatch(back()));
  };
  await open();
  expect(unread()).toBe(2);
  await open();
  expect(GetUnReadNum).not.toHaveBeenCalled();
  await act(async () => late.answer({ ret: 200, data: { code: 0 } }));
  await act(settled);
  expect(unread()).toBe(1);
  expect(GetUnReadNum).toHaveBeenCalledTimes(1);
  expect(GetMessageCenter).toHaveBeenCalledTimes(1);
  await open();
  expect(GetOneMsgRead).toHaveBeenCalledTimes(2);
});

test.each([
  [{ ret: 200, data: { code: 1 } }, '失败', 0],
  [{ ret: 200, data: { code: 3 } }, '当前没有未读消息', 0],
  [{ ret: 200 }, '成功', 0],
  [{ ret: '200', data: { code: 0 } }, undefined, 2],
])('all messages are marked with %j', async (reply, told, left) => {
  hideToast();
  jest.mocked(GetMessageList).mockResolvedValue(page(2, 1, 2));
  jest.mocked(GetOneClickRead).mockResolvedValue(reply);
  dispatch(push('MessgeList', { id: 3, title: '通知' }));
  await draw(MessgeList);
  await press('一键已读');
  expect(currentToast.get()?.msg).toBe(told);
  expect(unread()).toBe(left);
});

const kind = (id: number | string, unreadNum: number) => ({ id, name: `种类${id}`, title: `标题${id}`, unreadNum });

test("the kinds of messages stay for the next visit, but never for another user's", async () => {
  jest.mocked(GetMessageCenter).mockResolvedValueOnce({ ret: 200, data: [kind(1, 0), kind(2, 99), kind(3, 100)] });
  dispatch(push('MessageCenter'));
  await draw(MessageCenter);
  expect(screen.getAllByText(/^99/).map(({ children }) => children.join(''))).toEqual(['99', '99+']);
  expect(screen.queryByText('0')).toBeNull();
  await screen.unmount();
  expect(GetUnReadNum).toHaveBeenCalledTimes(1);

  await draw(MessageCenter);
  expect(screen.getByText('种类1')).toBeTruthy();
  await act(async () => signedIn(8, 3));
  await act(settled);
  expect(screen.queryByText('种类1')).toBeNull();
  expect(screen.getByText('重试')).toBeTruthy();
});

test('the customer service opens only while the student still waits for it', async () => {
  jest.mocked(GetMessageCenter).mockResolvedValue({ ret: 200, data: [kind('9', 0)] });
  const late = laterReply<{ ret: number; data: { xn_url2: string } }>();
  const link = { ret: 200, data: { xn_url2: '?g=3' } };
  jest.mocked(GetServiceLink).mockReturnValueOnce(late.reply).mockResolvedValueOnce(link);
  dispatch(push('MessageCenter'));
  await draw(MessageCenter);
  await press('种类9');
  await act(async () => void dispatch(push('MyCourse')));
  await act(async () => late.answer(link));
  expect(route().name).toBe('MyCourse');
  await act(async () => void dispatch(back()));
  await press('种类9');
  expect(route()).toMatchObject({
    name: 'webview',
    params: { type: 'swiper', path: expect.stringMatching(/kefu\?g=3$/) },
  });
});
