import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TestPage } from '../../../components/testPage';
import { currentToast, hideToast } from '../../../core/messages/toast';
import { back, navigate, registerRoutes } from '../../../core/navigation';
import { readAs } from '../../../core/requests/shape';
import { dispatch, getState } from '../../../core/store';
import { lacksRights } from '../../../models/app/rights';
import { startAnew } from '../../../models/testStore';
import * as appState from '../../../platform/appState';
import { GetMajorAuth } from '../../../services/majors';
import { type PlacedGroup, placedGroup, searchGroupOrder, searchOrder } from '../../../services/ordering';
import { type OrderDetail, orderDetail, orderDetailShape } from '../../../services/orders';
import { type Major, major as majorShape } from '../../../services/records';
import { OrderDetails } from './OrderDetails';
import type { OrderDetailsParams } from './params';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
jest.mock('../../../services/ordering');
jest.mock('../../../services/orders');
jest.mock('../../../services/majors');

registerRoutes(['OrderDetails']);
const major = readAs(majorShape, { id: 3, major_name: '会计', softs: ['300'] }) as Major;
const opened = { major_id: 3, subject: [], soft_id: 301, has_testlib: true };
const detail = (fields: object) => readAs(orderDetailShape, fields) as OrderDetail;
const answer = (fields: object) =>
  jest.mocked(orderDetail).mockResolvedValue({ ret: 200, data: detail({ order_no: 'T1', ...fields }) });
let comeBack: () => void;

const student = { id: 7 };
const placed = { orderId: 'T1', userId: 7, price: 9, pay_channel: 1, sales_source: 22, acType: 0 } as const;

async function open(params: OrderDetailsParams = { pageSource: 'orderStatus', ...placed }) {
  dispatch(navigate('OrderDetails', params));
  await render(<OrderDetails />, { wrapper: TestPage });
}
async function leave() {
  await act(async () => dispatch(back()));
  await screen.unmount();
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.spyOn(appState, 'onAppState').mockImplementation((heard) => {
    comeBack = () => heard('active');
    return () => {
      comeBack = () => {};
    };
  });
  startAnew();
  const currentMajor = { ...getState().app.currentMajor, majorId: '3' };
  const payload = { user: student, access_token: 'a', majorWithSubjectMsg: [major], currentMajor };
  dispatch({ type: 'app/updateState', payload });
  jest.mocked(searchOrder).mockResolvedValue({ ret: 200, data: { order_no: 'T1', trade_state: 'SUCCESS' } });
  jest
    .mocked(searchGroupOrder)
    .mockResolvedValue({ ret: 200, data: readAs(placedGroup, { order_no: 'T1' }) as PlacedGroup });
});
afterEach(() => jest.useRealTimers());

test('without word of the payment the page can be loaded anew', async () => {
  jest.mocked(searchOrder).mockReturnValue(new Promise(() => {}));
  answer({ status: 3 });
  await open();
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(orderDetail).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText('刷新'));
  await screen.findByText('激活成功');
});

test('an order that counts as unpaid is loaded anew when the student returns, and what he owns is noted once', async () => {
  answer({ status: 1 });
  await open();
  await screen.findByText('已创建');
  answer({ status: 3, series_info: opened });
  await act(async () => comeBack());
  await screen.findByText('激活成功');
  await act(async () => comeBack());
  expect(orderDetail).toHaveBeenCalledTimes(2);
  expect(getState().app.majorWithSubjectMsg[0]?.softs).toEqual(['300', '301']);
});

test('back from the payment service, the student waits for word of his payment and reads that', async () => {
  let isKnown = false;
  jest.mocked(searchOrder).mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve, 1000));
    isKnown = true;
    return { ret: 200, data: { order_no: 'T1', trade_state: 'SUCCESS' } };
  });
  jest
    .mocked(orderDetail)
    .mockImplementation(async () => ({ ret: 200, data: detail({ order_no: 'T1', status: isKnown ? 3 : 1 }) }));
  await open();
  await act(async () => comeBack());
  await act(() => jest.advanceTimersByTimeAsync(1500));
  await screen.findByText('激活成功');
});

test.each([
  ['while his payment is still asked for', '正在加载...'],
  ['while his order counts as unpaid', '已创建'],
])('who leaves %s has what he paid for, and is told so', async (_, shown) => {
  hideToast();
  jest.mocked(GetMajorAuth).mockResolvedValue({ ret: 200, data: major });
  answer({ status: 1 });
  if (shown !== '已创建')
    jest.mocked(searchOrder).mockImplementation(async () => {
      await new Promise((resolve) => setTimeout(resolve, 1000));
      return { ret: 200, data: { order_no: 'T1', trade_state: 'SUCCESS' } };
    });
  await open();
  await screen.findByText(shown);
  await leave();
  answer({ status: 3 });
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(currentToast.get()?.msg).toBe('激活成功！可到“我的订单”中查看');
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(GetMajorAuth).toHaveBeenCalledTimes(1);
});

test.each<[string, number, OrderDetailsParams, object]>([
  ['that is paid', 4, { pageSource: 'orderStatus', ...placed }, student],
  ['of the list', 1, { pageSource: 'orderList', msg: 'T1', source: 1 }, student],
  ['of a student who has signed out', 1, { pageSource: 'orderStatus', ...placed }, { id: 8 }],
])('an order %s is not asked for once its page is left', async (_, status, params, user) => {
  answer({ status });
  await open(params);
  await screen.findByText('实付款');
  dispatch({ type: 'app/updateState', payload: { user } });
  await leave();
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(orderDetail).toHaveBeenCalledTimes(1);
});

test('whose order has opened something since the start has it once he reads that in the list', async () => {
  const bought = { ...major, softs: ['300', '301'] };
  jest.mocked(GetMajorAuth).mockResolvedValue({ ret: 200, data: bought });
  answer({ status: 3, series_info: opened });
  await open({ pageSource: 'orderList', msg: 'T1', source: 1 });
  await screen.findByText('激活成功');
  expect(getState().app.majorWithSubjectMsg[0]?.softs).toEqual(bought.softs);
});

test('the order is asked for by the number that the order server has for it', async () => {
  jest.mocked(searchOrder).mockResolvedValue({ ret: 200, data: { order_no: 'T2', trade_state: 'SUCCESS' } });
  answer({ status: 1 });
  await open();
  await fireEvent.press(await screen.findByText('刷新'));
  expect(jest.mocked(orderDetail).mock.calls).toEqual([[{ orderNumber: 'T2' }], [{ orderNumber: 'T2' }]]);
});

test('an order that could not be loaded anew does not pass for its newest state', async () => {
  answer({ status: 1 });
  await open();
  jest.mocked(orderDetail).mockResolvedValue({ ret: 500 });
  await fireEvent.press(screen.getByText('刷新'));
  expect(currentToast.get()?.msg).toBe('刷新失败');
  await screen.findByText('已创建');
});

test('what a purchase has opened is open at once, without a new start', async () => {
  jest.mocked(GetMajorAuth).mockResolvedValue({ ret: 200, data: { ...major, has_learning_plan: true } });
  answer({ status: 3 });
  await open();
  await screen.findByText('激活成功');
  expect(getState().app.majorWithSubjectMsg).toMatchObject([{ id: 3, has_learning_plan: true }]);
});

test('who has paid isn’t asked to buy again while his new rights can’t be had', async () => {
  jest.mocked(GetMajorAuth).mockResolvedValue({ ret: 500 });
  answer({ status: 3 });
  await open();
  await screen.findByText('激活成功');
  expect(lacksRights(getState().app)).toBe(true);
});

test.each([
  ['a refused', { ret: 500, msg: '系统繁忙' }],
  ['an empty', { ret: 200, data: detail({}) }],
])('%s order is none', async (_, reply) => {
  jest.mocked(orderDetail).mockResolvedValue(reply);
  await open();
  await screen.findByText('刷新');
  expect(screen.queryByText('订单已完成')).toBeNull();
});

test('a group whose time is up is loaded anew once, even if it still counts as open', async () => {
  jest.mocked(orderDetail).mockImplementation(async () => ({
    ret: 200,
    data: detail({
      order_no: 'T1',
      status: 2,
      ac_type: 1,
      groupon: { state: 0, target: 2, difference: 1, difference_time: 1 },
    }),
  }));
  await open({ pageSource: 'orderStatus', ...placed, acType: 1 });
  await screen.findByText('分享邀请拼团');
  for (let turns = 0; turns < 5; turns += 1) await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(orderDetail).toHaveBeenCalledTimes(2);
});
