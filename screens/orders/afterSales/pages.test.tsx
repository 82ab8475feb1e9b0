/*
 * Runs the after-sales pages with mocked services but with the app's own store, navigation and
 * toasts. A test sets the replies, pushes the route whose parameters the page reads, draws the
 * page and then acts as the student would. Where something has to happen while a request is under
 * way, laterReply holds the answer back until the test gives it. The checks look at texts, toasts,
 * the current route and the calls to the services.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { uploadPictures } from '../../../components/pictureUpload';
import { TestPage } from '../../../components/testPage';
import { currentToast, hideToast } from '../../../core/messages/toast';
import { back, push, registerRoutes, reset, returnTo } from '../../../core/navigation';
import type { Reply } from '../../../core/requests/types';
import { dispatch, getState } from '../../../core/store';
import { laterReply, route, settled, startAnew } from '../../../models/testStore';
import { getUserAddressList } from '../../../services/account';
import {
  appliesMaterials,
  getMailingInfomation,
  getMultipleLogisticsInfo,
  getOrderSubject,
  newPayOrderSubmitRefund,
  orderApplyForInvoice,
  orderEditInvoice,
  orderGetInvoice,
  submitAppSafeAddRebuild,
  suspendSchooling,
} from '../../../services/afterSales';
import type { Address } from '../../../services/records';
import { OrderInvoiceView } from './invoice/OrderInvoiceView';
import { OrderLogistics } from './logistics/OrderLogistics';
import { OrderInfoMailingConfirmView } from './mailing/OrderInfoMailingConfirmView';
import { OrderRebuildView } from './rebuild/OrderRebuildView';
import { OrderRefundModal } from './refund/OrderRefundModal';
import { OrderSuspendView } from './suspension/OrderSuspendView';

// A plain function and not a jest.fn, so resetAllMocks leaves it working.
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
jest.mock('../../../components/pictureUpload');
jest.mock('../../../services/afterSales');
jest.mock('../../../services/account');

// AddressList is only a place to go to; no test draws it.
registerRoutes([
  'OrderLogistics',
  'OrderInvoiceView',
  'OrderInfoMailingConfirmView',
  'OrderRebuildView',
  'OrderSuspendView',
  'AddressList',
]);

/**
 * Both values matter: a ret of 200 with data 0 is a refusal, as a test below shows.
 */
const good = { ret: 200, data: 1 };
const said = () => currentToast.get()?.msg;
const isThere = (text: string | RegExp) => screen.queryByText(text) !== null;
/**
 * getByText throws unless exactly one element matches, so each press also checks that the text is
 * there.
 */
const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));
const write = (label: string, text: string) =>
  act(async () => void fireEvent.changeText(screen.getByLabelText(label), text));
/**
 * The dispatch and the wait share one act, so the page has taken in the new route and its replies
 * before the next step.
 */
const go = (action: Parameters<typeof dispatch>[0]) =>
  act(async () => {
    dispatch(action as never);
    await settled();
  });

/**
 * Draws the page itself and not the current route. The route must be pushed before, and the page
 * stays mounted when a test goes elsewhere.
 */
async function draw(Page: ComponentType) {
  await render(<Page />, { wrapper: TestPage });
  await act(settled);
}

beforeEach(() => {
  // Also drops the replies set by the test before. It comes before the spy on console.log, whose
  // empty implementation it would otherwise reset.
  jest.resetAllMocks();
  hideToast();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  startAnew();
  // After startAnew, which would otherwise undo it. The pages read the user's id from here.
  dispatch({ type: 'app/updateState', payload: { user: { id: 7 }, access_token: 'a' } });
  dispatch(reset('HomeNavigator'));
});

test('parcels that fail, and those that are not there yet, are told apart below the header', async () => {
  // Only the first call fails; the retry and later calls get an empty list.
  jest.mocked(getMultipleLogisticsInfo).mockRejectedValueOnce(new TypeError('Failed to fetch'));
  jest.mocked(getMultipleLogisticsInfo).mockResolvedValue({ ret: 200, data: [] });
  dispatch(push('OrderLogistics', { orderno: 'T1' }));
  await draw(OrderLogistics);
  // The header lies outside WhenLoaded, so it stays when loading fails.
  expect(isThere('物流详情')).toBe(true);
  await press('重试');
  expect([isThere('物流详情'), isThere('暂无物流信息')]).toEqual([true, true]);
});

test('a refund is asked for once, however often it is tapped, also in a sheet that was closed meanwhile', async () => {
  // Left open until the end, so that the second tap and the second sheet both fall into the time
  // of the first request.
  const later = laterReply<Reply>();
  const getOrderList = jest.fn();
  jest.mocked(newPayOrderSubmitRefund).mockReturnValue(later.reply as never);
  const submit = () => act(async () => void fireEvent.press(screen.getByLabelText('提交')));
  async function openAndSubmit() {
    await draw(() => (
      <OrderRefundModal clickRefundModal={() => {}} getOrderList={getOrderList} nowData={{ order_no: 'T1' }} />
    ));
    await write('退款原因', '买错了');
    await submit();
  }
  // The same reason for the same order is submitted three times: twice in the first sheet, and
  // once in a new one after the first was unmounted.
  await openAndSubmit();
  await submit();
  await screen.unmount();
  await openAndSubmit();
  expect(newPayOrderSubmitRefund).toHaveBeenCalledTimes(1);
  await act(async () => later.answer(good));
  // The closed sheet heard of it as well.
  expect([isThere('审核中'), getOrderList.mock.calls.length]).toEqual([true, 2]);
});

test('what the gateway refuses with a good reply is refused, for the reason beside it', async () => {
  // The ret is good and only data tells of the refusal. The msg has to appear in the toast of both
  // pages.
  const refusal = { ret: 200, data: 0, msg: '已过申请期限' };
  jest.mocked(newPayOrderSubmitRefund).mockResolvedValue(refusal);
  await draw(() => (
    <OrderRefundModal clickRefundModal={() => {}} getOrderList={() => {}} nowData={{ order_no: 'T1' }} />
  ));
  await write('退款原因', '买错了');
  await act(async () => void fireEvent.press(screen.getByLabelText('提交')));
  expect([said(), isThere('审核中')]).toEqual(['提交失败---已过申请期限', false]);
  // The same refusal is now tried on the second page, without the sheet still mounted.
  await screen.unmount();

  const subject = { id: 1, subject_code: 'KM1', subject_name: '实务', major_id: 2 };
  jest.mocked(getOrderSubject).mockResolvedValue({ ret: 200, data: [subject] });
  jest.mocked(uploadPictures).mockResolvedValue(['a.png']);
  jest.mocked(submitAppSafeAddRebuild).mockResolvedValue(refusal);
  dispatch(push('OrderRebuildView', { orderNo: 'T1' }));
  await draw(OrderRebuildView);
  await write('未通过原因及支撑', '时间不够');
  await press('提交申请');
  // The route has not changed, so the student can correct the form and send it again.
  expect([said(), route().name]).toEqual(['提交失败，已过申请期限', 'OrderRebuildView']);
});

test('an invoice is changed once, and a late reply leaves the student where he is', async () => {
  const later = laterReply<Reply>();
  // An invoice that exists already, so the page offers 修改 and the form edits instead of applying.
  jest.mocked(orderGetInvoice).mockResolvedValue({ ret: 200, data: { id: 5, status: '1', title: '林' } });
  jest.mocked(orderEditInvoice).mockReturnValue(later.reply as never);
  dispatch(push('OrderInvoiceView', { orderNo: 'T1' }));
  await draw(OrderInvoiceView);
  await press('修改');
  await write('抬头名称', '王');
  await write('接收邮箱', 'w@x');
  await press('提交');
  // What was changed now would not go along.
  expect(isThere('公司')).toBe(false);
  // The student leaves while the change is still being sent. The reply may show its toast, but
  // must not take him away from the page he is on now.
  await go(push('AddressList', {}));
  await act(async () => later.answer(good));
  expect([route().name, said()]).toEqual(['AddressList', '提交成功！']);
  // toMatchObject also compares the length of arrays, so this proves a single call, with the old
  // id and the new title.
  expect(jest.mocked(orderEditInvoice).mock.calls).toMatchObject([[{ id: 5, title: '王' }]]);
  expect(orderApplyForInvoice).not.toHaveBeenCalled();
});

test('a form that was left while its pictures went up names itself where something is missing', async () => {
  const later = laterReply<string[]>();
  jest.mocked(uploadPictures).mockReturnValue(later.reply);
  dispatch(push('OrderRebuildView', { orderNo: 'T1' }));
  await draw(OrderRebuildView);
  // The reason is still empty. That is reported only once the pictures are up, and by then the
  // student has left.
  await press('提交申请');
  await go(back());
  await act(async () => later.answer(['a.png']));
  // The toast names the 重修申请 because its form is no longer in front of the student.
  expect(said()).toBe('重修申请未提交，请输入未通过原因及支撑');
});

describe('where materials are mailed', () => {
  // Only the fields these tests need; the cast covers the rest of Address.
  const place = (id: number, username: string) => ({ id, username }) as Address;
  // Replaces the whole book for the calls that follow, as if it had been edited meanwhile.
  const book = (...data: Address[]) => jest.mocked(getUserAddressList).mockResolvedValue({ ret: 200, data });
  // The reply has no pendingMaterials, so no groups are shown and only the address counts.
  const open = async (defaultAddress?: Address) => {
    jest.mocked(getMailingInfomation).mockResolvedValue({ ret: 200, data: { defaultAddress, subOrders: [] } });
    dispatch(push('OrderInfoMailingConfirmView', { orderNo: 'T1', selectType: '3' }));
    await draw(OrderInfoMailingConfirmView);
  };
  // Returns to the page with the choice as a parameter, as opposed to back(), which brings no new
  // one.
  const choose = (addressDic: Address | null) => returnTo('OrderInfoMailingConfirmView', { addressDic } as never);

  // It begins with nothing chosen, so the default address 甲 is shown.
  test('what the address book has changed or deleted is so here too, whichever way the student comes back', async () => {
    await open(place(1, '甲'));
    expect(isThere('甲')).toBe(true);
    book(place(1, '甲'), place(2, '乙'));
    await go(push('AddressList', {}));
    await go(choose(place(2, '乙')));
    expect(isThere('乙')).toBe(true);
    // Address 2 has a new name, and the student returns without choosing. addressDic is still the
    // earlier choice, so useMailing looks up the address it held and finds 乙二 in the book.
    book(place(1, '甲'), place(2, '乙二'));
    await go(push('AddressList', {}));
    await go(back());
    expect(isThere('乙二')).toBe(true);
    // Address 2 is gone from the book, so the lookup finds nothing and the default one takes its
    // place.
    book(place(1, '甲'));
    await go(push('AddressList', {}));
    await go(back());
    expect(isThere('甲')).toBe(true);
  });

  test('without an address nothing is sent', async () => {
    // Neither a default address nor a chosen one.
    await open();
    await press('申请发货');
    expect([said(), jest.mocked(appliesMaterials).mock.calls]).toEqual(['请先完善您的收货地址！', []]);
  });
});

test('studies are suspended only after a reason and a second yes', async () => {
  // The first attempt is refused without a reason, so the page has to use its own text; the second
  // succeeds.
  jest.mocked(suspendSchooling).mockResolvedValueOnce({ ret: 500, msg: '' }).mockResolvedValueOnce(good);
  dispatch(push('OrderSuspendView', { orderNo: 'T1' }));
  await draw(OrderSuspendView);
  // Four characters, one fewer than the least allowed; the next try has five.
  await write('休学原因', '工作太忙');
  await press('下一步');
  expect(said()).toBe('输入至少需要5个字符');
  await write('休学原因', '工作太忙了');
  await press('下一步');
  await press('确定');
  expect([said(), isThere('休学中')]).toEqual(['数据提交失败！', false]);
  // The same button can be pressed again, so the refusal has left the question open.
  await press('确定');
  expect(isThere('休学中')).toBe(true);
  // Puts suspension data into the store to show that the page sets it back to null when it
  // unmounts.
  await go({ type: 'app/updateState', payload: { orderSuspendData: { status: '1' } } });
  await screen.unmount();
  expect(getState().app.orderSuspendData).toBeNull();
});
