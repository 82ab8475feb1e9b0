import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TestPage, tapSlowly } from '../../../components/testPage';
import { currentToast, hideToast } from '../../../core/messages/toast';
import { back, navigate, registerRoutes } from '../../../core/navigation';
import type { Reply } from '../../../core/requests/types';
import { dispatch } from '../../../core/store';
import { laterReply, route, settled, startAnew } from '../../../models/testStore';
import { AddFeedback, type Feedback, GetFeedbackByPhone } from '../../../services/feedback';
import { GetOneMsgRead } from '../../../services/messages';
import type { Outcome } from '../../../services/records';
import { Feedbook } from './Feedbook';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
jest.mock('../../../services/feedback');
jest.mock('../../../services/messages');

registerRoutes(['Feedbook', 'RecordDetail']);

const record = (id: number, status: string | number, content: string) => ({
  id,
  msg_id: 70 + id,
  content,
  img: '',
  res_img: '',
  add_date: '',
  status,
  is_read: '0',
});
const feedback: Feedback = {
  feed_type: [
    { id: '0', name: '未分类' },
    { id: '3', name: '功能异常' },
  ],
  feed_back_list: [record(1, '0', '进行中'), record(2, '1', '已答复')],
};
const said = () => currentToast.get()?.msg;
const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));
const write = (text: string) =>
  act(async () => void fireEvent.changeText(screen.getByLabelText('您的问题与意见'), text));

async function open() {
  dispatch(navigate('Feedbook'));
  await render(<Feedbook />, { wrapper: TestPage });
  await act(settled);
}

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  tapSlowly();
  startAnew();
  hideToast();
  dispatch({ type: 'app/updateState', payload: { user: { id: 7, user_phone: '13800000005' } } });
  jest.mocked(GetFeedbackByPhone).mockResolvedValue({ ret: 200, data: feedback });
});

test('where the problem types can not be had, they are offered again', async () => {
  jest.mocked(GetFeedbackByPhone).mockRejectedValueOnce(new Error('no network'));
  await open();
  await press('重试');
  await act(settled);
  await press('反馈记录');
  expect(screen.getByText('已答复')).toBeOnTheScreen();
});

test('only a type and a text make a complaint, which is sent once; where it failed, both are still there', async () => {
  const later = laterReply<Reply<unknown>>();
  jest.mocked(AddFeedback).mockReturnValueOnce(later.reply as never);
  await open();
  await press('未分类');
  await write(' ');
  await press('提交');
  expect(said()).toBe('请选择您要提交的问题类型');
  await press('功能异常');
  await write('');
  await press('提交');
  expect(said()).toBe('请填写您的建议');
  await write(' ');
  await press('提交');
  expect(screen.queryByText('提交')).toBeNull();
  expect(AddFeedback).toHaveBeenCalledTimes(1);
  expect(AddFeedback).toHaveBeenCalledWith({
    phone: '13800000005',
    img: '',
    content: ' ',
    product: expect.any(String),
    type: '3',
  });
  await act(async () => {
    later.answer({ ret: 500, msg: '系统繁忙' });
    await settled();
  });
  expect(said()).toBe('提交失败，请重新填写提交');
  expect(screen.getByText('1/300')).toBeOnTheScreen();
  jest.mocked(AddFeedback).mockResolvedValueOnce({ ret: 200, data: 1 } as never);
  await press('提交');
  await act(settled);
  expect(said()).toBe('提交成功');
  const [first, second] = jest.mocked(AddFeedback).mock.calls;
  expect(second).toEqual(first);
  await press('提交');
  expect(said()).toBe('请选择您要提交的问题类型');
});

test.each([
  ['read', 0, '1'],
  ['unread, as a text is no success', '0', '0'],
])('a reply opens: %s', async (_, code, is_read) => {
  jest.mocked(GetOneMsgRead).mockResolvedValue({ ret: 200, data: { code } });
  await open();
  await press('反馈记录');
  await press('进行中');
  expect(said()).toBe('您的反馈正在处理中');
  await press('已答复');
  await act(settled);
  expect(route()).toMatchObject({ name: 'RecordDetail', params: { id: 2, is_read } });
  expect(GetOneMsgRead).toHaveBeenCalledTimes(1);
});

test.each([{ code: 0 }, { code: 1 }])('a late answer opens no reply once the student has gone on: %p', async (data) => {
  const later = laterReply<Reply<Outcome>>();
  jest.mocked(GetOneMsgRead).mockReturnValue(later.reply as never);
  await open();
  await press('反馈记录');
  await press('已答复');
  await act(async () => {
    dispatch(back());
    later.answer({ ret: 200, data });
    await settled();
  });
  expect(route().name).not.toBe('RecordDetail');
});
