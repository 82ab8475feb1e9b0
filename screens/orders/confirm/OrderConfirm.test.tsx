/*
 * Drives the order page through the real store and navigation, with the ordering and account
 * services mocked and WeChat's methods replaced by spies. A test sets the replies, opens the page
 * with `open`, taps its way through, and then looks at three things: what was sent, which route is
 * current and what was said. Replies that are held back let a test act while a request is on its
 * way. The expected totals follow from price plus fee minus coupon.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { tellLateReply } from '../../../components/loading/useRenewal';
import { TestPage } from '../../../components/testPage';
import { currentOverlay } from '../../../core/messages/overlay';
import { currentToast, hideToast } from '../../../core/messages/toast';
import { back, navigate, push, registerRoutes, reset, returnTo } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { laterReply, route, settled, startAnew } from '../../../models/testStore';
import * as appState from '../../../platform/appState';
import { wechat } from '../../../platform/wechat';
import { deleteSeclectAddress, getUserAddressList } from '../../../services/account';
import {
  freeOrder,
  freeOrderWithExpress,
  getExpressPriceWithAddress,
  getNewPayOrderConfirm,
  type OrderConfirmation,
  sendOrder,
  sendZeroOrder,
} from '../../../services/ordering';
import type { Address } from '../../../services/records';
import { deleteAddress } from '../addresses/deleteAddress';
import { OrderConfirm } from './OrderConfirm';
import type { OrderConfirmParams } from './params';

// Fixed insets spare the tests a provider for the safe area.
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
jest.mock('../../../core/analytics');
// The functions imported from this module are therefore mocks, which `sent` relies on when it
// reads their calls.
jest.mock('../../../services/ordering');
jest.mock('../../../services/account');

// Only `OrderConfirm` is ever rendered by the tests. The other pages matter as names, which
// `route()` reports after a navigation.
registerRoutes(['OrderConfirm', 'OrderDetails', 'AddressList', 'EditAddress']);

/**
 * The three ids differ so that a mix-up shows: the order is expected to carry 62 as `goods_id` and
 * 61 as `sku_id`, while the details page gets 60 as its `goods_id`.
 */
const params: OrderConfirmParams = {
  goodsId: 60,
  skuInfoId: 61,
  skuGoodId: 62,
  goodsName: '',
  isOriginalPrice: 0,
  goods_type: '',
  sku_name: '',
};
/**
 * The id is part of the default name, so the name on the screen tells which address is in use.
 */
const place = (id: number, username = `收件人${id}`) =>
  ({ id, username, provincename: '省', cityname: '市', region: '区', detailinfo: '路' }) as Address;
/**
 * Needs no delivery and has no coupons, so one tap on the pay bar places the order without a
 * popup.
 */
const course: OrderConfirmation = { name: '全程班', after_discount_price: '100.00', coupons: [] };
/**
 * Its first coupon is the one chosen at the start, so the total is 100 + 8 - 20 = 88. With the
 * second it would be 98.
 */
const book: OrderConfirmation = {
  ...course,
  need_express: 1,
  express_price: '8.00',
  default_address: place(1),
  coupons: [
    { id: 71, reduce_price: '20.00', coupon_code: 'c71', coupon_title: '甲券' },
    { id: 72, reduce_price: '10.00', coupon_code: 'c72', coupon_title: '乙券' },
  ],
};
const payment = { order_no: 'T1', prepayid: 'p' };
/**
 * Keyed by name so that `sent` can say which of the four services was called.
 */
const services = { freeOrder, freeOrderWithExpress, sendOrder, sendZeroOrder };
/**
 * Gathers the first argument of each call. The list is grouped by service and not by time, so it
 * tells the order of calls only within one service.
 */
const sent = () =>
  Object.entries(services).flatMap(([name, service]) =>
    jest.mocked(service).mock.calls.map(([body]) => ({ name, ...body })),
  );
const said = () => currentToast.get()?.msg;

/**
 * The reply must be set before rendering, because the page asks for its order as soon as it
 * mounts. Leaving out the order makes that request fail with 500.
 */
async function open(order: OrderConfirmation | undefined, more: Partial<OrderConfirmParams> = {}) {
  jest.mocked(getNewPayOrderConfirm).mockResolvedValue(order ? { ret: 200, data: order } : { ret: 500 });
  dispatch(push('OrderConfirm', { ...params, ...more }));
  await render(<OrderConfirm />, { wrapper: TestPage });
  await act(settled);
}
/**
 * The asynchronous `act` lets promises started by the tap run on before the test continues.
 * `getByText` throws if the text isn't there, so a press also checks that it is.
 */
const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));
/**
 * Taps the pay bar only. For goods that are delivered this just opens the check of the address.
 */
const pay = () => act(async () => void fireEvent.press(screen.getByLabelText('立即支付')));
/** Through the check of the address. */
async function payForBook() {
  await pay();
  await press('确认支付');
  await act(settled);
}
const isThere = (text: string) => screen.queryByText(text) !== null;

beforeEach(() => {
  // Must come before the defaults below, since it clears replies and implementations, including
  // one-time ones that an earlier test didn't use up.
  jest.resetAllMocks();
  // The toast and the overlay are kept outside the component, so they would otherwise carry over
  // from one test to the next.
  hideToast();
  currentOverlay.set(null);
  jest.spyOn(console, 'log').mockImplementation(() => {});
  // By default each service creates order T1; tests that need a refusal or a delay override this.
  for (const service of Object.values(services)) jest.mocked(service).mockResolvedValue({ ret: 200, data: payment });
  jest.spyOn(appState, 'onAppState').mockReturnValue(() => {});
  jest.spyOn(wechat, 'register').mockResolvedValue(true);
  jest.spyOn(wechat, 'supportsOpenApi').mockResolvedValue(true);
  jest.spyOn(wechat, 'pay').mockResolvedValue({ errCode: 0 });
  startAnew();
  // The id 7 and the token `a` come back in the bodies that the tests expect.
  dispatch({ type: 'app/updateState', payload: { user: { id: 7 }, access_token: 'a', refresh_token: 'b' } });
  // Puts a page beneath the order, to which `back()` can return.
  dispatch(reset('HomeNavigator'));
});
afterEach(hideToast);

// Covers three states in turn: a tap while the price is still loading, a failed load, and a reply
// whose price is empty. In each nothing may be sent, and the last two show the retry page. Only a
// real price brings the pay bar to life.
test('without a price of the school nothing can be ordered', async () => {
  const { reply, answer } = laterReply<object>();
  jest.mocked(getNewPayOrderConfirm).mockReturnValue(reply);
  dispatch(push('OrderConfirm', params));
  await render(<OrderConfirm />, { wrapper: TestPage });
  await pay();
  await act(async () => answer({ ret: 500 }));
  expect(screen.queryByLabelText('立即支付')).toBeNull();
  expect(sent()).toEqual([]);
  jest.mocked(getNewPayOrderConfirm).mockResolvedValue({ ret: 200, data: { ...course, after_discount_price: '' } });
  await press('重试');
  await act(settled);
  expect(screen.queryByLabelText('立即支付')).toBeNull();
  jest.mocked(getNewPayOrderConfirm).mockResolvedValue({ ret: 200, data: course });
  await press('重试');
  await act(settled);
  await pay();
  expect(sent()).toHaveLength(1);
});

// The columns are the title, the order, additional route params, part of the body expected, and
// part of the params expected on the details page. `market_type` comes as a number in some rows
// and as a string in another, and both must work. The same type leads to another request once
// `isOriginalPrice` is 1: type 4 goes from `ac_type` '1' to '0', and type 5 moves from `freeOrder`
// to `sendOrder`.
test.each<[string, OrderConfirmation, Partial<OrderConfirmParams>, object, object]>([
  [
    'a course',
    { ...course, market_type: 1 },
    {},
    { name: 'sendOrder', userid: 7, token: 'a', goods_id: 62, sku_id: 61, ac_type: '0', pay_channel: '1' },
    { price: 100, orderId: 'T1', pay_channel: 1, goods_id: 60, acType: 0, pageSource: 'orderStatus' },
  ],
  ['a group’s course', { ...course, market_type: '4' }, {}, { name: 'sendOrder', ac_type: '1' }, { acType: 1 }],
  [
    'the same alone',
    { ...course, market_type: 4 },
    { isOriginalPrice: 1 },
    { name: 'sendOrder', ac_type: '0' },
    { acType: 0 },
  ],
  [
    'a free one',
    { ...course, after_discount_price: '0.00' },
    {},
    { name: 'sendZeroOrder', pay_channel: '1' },
    { price: 0, orderId: 'T1', pay_channel: '1' },
  ],
  [
    'what a team has earned',
    { ...course, after_discount_price: 0, market_type: 5 },
    {},
    { name: 'freeOrder' },
    { price: 0 },
  ],
  [
    'a team’s goods at their full price',
    { ...course, market_type: 5 },
    { isOriginalPrice: 1 },
    { name: 'sendOrder' },
    { price: 100 },
  ],
])('%s is ordered, and its page takes the place of this one', async (_, order, more, body, shown) => {
  await open(order, more);
  await pay();
  await act(settled);
  expect(sent()).toEqual([expect.objectContaining(body)]);
  // `app_id` belongs only to orders that cost something: '100.00' gives true and '0.00' gives
  // false.
  expect('app_id' in (sent()[0] ?? {})).toBe(Number(order.after_discount_price ?? 0) > 0);
  expect(route()).toMatchObject({ name: 'OrderDetails', params: shown });
});

// The goods cost nothing, but the delivery fee of 8 remains, so a payment is still needed.
// Although the other method is tapped first, the body must carry channel '2' and WeChat must be
// opened once.
test('the fee for what a team has earned is paid by WeChat, whatever is chosen', async () => {
  await open({ ...book, after_discount_price: 0, coupons: [], market_type: 5 });
  await press('支付宝支付');
  await payForBook();
  expect(sent()).toMatchObject([{ name: 'freeOrderWithExpress', address_id: 1, pay_channel: '2' }]);
  expect(wechat.pay).toHaveBeenCalledTimes(1);
});

// The reply is held back so that both the second tap and the way back happen while the order is
// under way. It then arrives as a success, which would normally go on to the payment.
test('a second tap orders nothing, and who has gone back is neither sent to WeChat nor anywhere else', async () => {
  const { reply, answer } = laterReply<{ ret: number; data: typeof payment }>();
  jest.mocked(sendOrder).mockReturnValue(reply);
  await open(course);
  await pay();
  await pay();
  expect(sent()).toHaveLength(1);
  await act(async () => dispatch(back()));
  await act(async () => answer({ ret: 200, data: payment }));
  await act(settled);
  expect(wechat.pay).not.toHaveBeenCalled();
  expect(route().name).toBe('HomeNavigator');
});

// Unmounting throws away the component's state, so the order under way has to be remembered
// outside it. The reopened page must not send a second one, and the answer to the first still
// leads to the details of T1.
test('a free order that is on its way is not sent anew by who has gone back and returns', async () => {
  const { reply, answer } = laterReply<{ ret: number; data: typeof payment }>();
  jest.mocked(sendZeroOrder).mockReturnValue(reply);
  const free = { ...course, after_discount_price: 0 };
  await open(free);
  await pay();
  await act(async () => dispatch(back()));
  await screen.unmount();
  await open(free);
  await pay();
  expect(sent()).toHaveLength(1);
  await act(async () => answer({ ret: 200, data: payment }));
  await act(settled);
  expect(route()).toMatchObject({ name: 'OrderDetails', params: { orderId: 'T1' } });
});

// The text of the failed payment appears as the toast. The second tap creates a new order instead
// of paying the first again, hence two calls.
test('after a declined payment the page stays, and pays with another order', async () => {
  jest.spyOn(wechat, 'pay').mockResolvedValue({ errCode: -2, errStr: '用户取消' });
  await open(course);
  await pay();
  await act(settled);
  expect([route().name, said()]).toEqual(['OrderConfirm', '用户取消']);
  await pay();
  expect(sent()).toHaveLength(2);
});

// A message from the server follows the fixed text after a comma; without one the fixed text
// stands alone.
test.each([
  ['500', { ret: 500, msg: '价格已变动' }, '创建订单失败,价格已变动'],
  ['no reason', { ret: 500 }, '创建订单失败'],
])('a refusal (%s) is told, and the order loaded anew with what was chosen', async (_, refusal, text) => {
  jest.mocked(getUserAddressList).mockResolvedValue({ ret: 200, data: [place(1)] });
  jest.mocked(getExpressPriceWithAddress).mockResolvedValue({ ret: 200, data: '8.00' });
  jest.mocked(sendOrder).mockResolvedValue(refusal);
  await open(book);
  expect(isThere('合计 ¥88')).toBe(true);
  await act(async () => void fireEvent.press(screen.getByLabelText('选择优惠券')));
  await act(async () => void fireEvent.press(screen.getByLabelText('选择乙券')));
  // The new price tells a reload from the old data: 120 + 8 - 10 = 118 also proves that the second
  // coupon was kept, since the first would give 108.
  jest.mocked(getNewPayOrderConfirm).mockResolvedValue({ ret: 200, data: { ...book, after_discount_price: 120 } });
  await payForBook();
  expect(said()).toBe(text);
  expect(isThere('合计 ¥118')).toBe(true);
  await payForBook();
  // The four services take different bodies, so `in` narrows the type before `coupon_number` is
  // read.
  expect(sent().map((body) => 'coupon_number' in body && body.coupon_number)).toEqual(['c72', 'c72']);
});

test('what a student ordered whose sign-in has ended is never placed by who follows him', async () => {
  const follow = (user: object) =>
    dispatch({ type: 'app/updateState', payload: { user, access_token: 'c', refresh_token: 'd' } });
  // The user changes before the refusal arrives, so whatever handles the reply already finds
  // somebody else in the store. The order must not go out again in that person's name.
  jest.mocked(sendOrder).mockImplementation(async () => {
    follow({ id: 8 });
    return { ret: 414 };
  });
  await open(course);
  await pay();
  await act(settled);
  expect(sent()).toHaveLength(1);
  // For a visitor a tap on the pay bar sends nothing either, but brings up an overlay.
  await act(async () => follow({ id: 9, is_visitor: 1 }));
  await act(settled);
  await pay();
  expect(sent()).toHaveLength(1);
  expect(currentOverlay.get()).not.toBeNull();
});

test('an order refused with a token that was renewed on its way goes out with the new one', async () => {
  // Holds for the first call alone. The second gets the successful default from `beforeEach`, so
  // one tap leads to two calls, first with the old token and then with the new one.
  jest.mocked(sendOrder).mockImplementationOnce(async () => {
    dispatch({ type: 'app/updateState', payload: { access_token: 'renewed' } });
    return { ret: 401 };
  });
  await open(course);
  await pay();
  await act(settled);
  expect(sent()).toMatchObject([{ token: 'a' }, { token: 'renewed' }]);
  expect(route().name).toBe('OrderDetails');
});

// In these three cases nobody can tell whether the order was created. It must therefore not be
// sent again unasked, and the overlay has to point the student to 我的订单.
test.each([
  ['no reply', () => Promise.reject(new TypeError('Failed to fetch'))],
  ['one without a code', async () => ({ status: undefined })],
  ['an empty one', async () => ({})],
])('after %s the student is told to look before he orders again', async (_, answer) => {
  jest.mocked(sendOrder).mockImplementation(answer);
  await open(course);
  await pay();
  await act(settled);
  expect(sent()).toHaveLength(1);
  // The overlay holds a React element, so the words are looked for in its serialized props and not
  // on the screen.
  expect(JSON.stringify(currentOverlay.get()?.element)).toContain('我的订单');
});

test('the newest address counts, and paying waits for its fee; without one the former stays', async () => {
  const [first, second] = [laterReply<object>(), laterReply<object>()];
  // The replies are handed out in the order of the calls: the first belongs to address 2, the
  // second to address 3.
  jest.mocked(getExpressPriceWithAddress).mockReturnValueOnce(first.reply).mockReturnValueOnce(second.reply);
  await open(book);
  // Imitates a choice on the address page: it goes there and returns with the address in the route
  // params.
  const choose = async (address: Address) => {
    await act(async () => dispatch(navigate('AddressList')));
    await act(async () => dispatch(returnTo('OrderConfirm', { ...params, addressDic: address })));
  };
  await choose(place(2));
  await choose(place(3));
  // The later request is answered first. Its fee gives 100 + 18 - 20 = 98; if the late answer for
  // address 2 still counted, the total would be 85.
  await act(async () => second.answer({ ret: 200, data: '18.00' }));
  await act(async () => first.answer({ ret: 200, data: '5.00' }));
  expect([isThere('合计 ¥98'), isThere('收件人3')]).toEqual([true, true]);

  const third = laterReply<object>();
  jest.mocked(getExpressPriceWithAddress).mockReturnValueOnce(third.reply);
  await choose(place(4));
  // The fee for address 4 is still open, so the tap may not even bring up the check of the
  // address.
  await pay();
  expect(isThere('确认支付')).toBe(false);
  await act(async () => third.answer({ ret: 500 }));
  expect(isThere('收件人3')).toBe(true);
  await payForBook();
  expect(sent()).toMatchObject([{ address_id: 3 }]);
});

test('what was changed or deleted in the address book is so on the order too', async () => {
  jest.mocked(getExpressPriceWithAddress).mockResolvedValue({ ret: 200, data: '8.00' });
  await open(book);
  // Opens the address book and goes back without choosing, so the page has to notice by itself
  // what has changed there.
  const lookAtBook = async (addresses: Address[]) => {
    jest.mocked(getUserAddressList).mockResolvedValue({ ret: 200, data: addresses });
    await act(async () => dispatch(navigate('AddressList')));
    await act(async () => dispatch(back()));
    await act(settled);
  };
  await lookAtBook([place(1, '新名字')]);
  expect(isThere('新名字')).toBe(true);
  // The default address has to go as well, or the reloaded order would bring the deleted one back.
  jest.mocked(getNewPayOrderConfirm).mockResolvedValue({ ret: 200, data: { ...book, default_address: undefined } });
  await lookAtBook([]);
  expect(isThere('添加收货地址')).toBe(true);
  await pay();
  expect([said(), sent()]).toEqual(['请先完善您的收货地址！', []]);

  jest.mocked(getNewPayOrderConfirm).mockResolvedValue({ ret: 200, data: book });
  await press('添加收货地址');
  expect(route()).toMatchObject({ name: 'EditAddress', params: { isDefaultAddress: true } });
  await act(async () => dispatch(back()));
  await act(settled);
  expect(isThere('收件人1')).toBe(true);
});

test.each([
  ['the phone’s own way back', 31, undefined],
  ['the choice of another', 32, place(33)],
])('a deleted address leaves the order with %s, also on a line on which nothing comes', async (_, id, another) => {
  jest.mocked(getExpressPriceWithAddress).mockResolvedValueOnce({ ret: 200, data: '18.00' });
  await open(book);
  const comeBack = async (addressDic?: Address) => {
    await act(async () => dispatch(navigate('AddressList')));
    await act(async () => dispatch(addressDic ? returnTo('OrderConfirm', { ...params, addressDic }) : back()));
  };
  await comeBack(place(id));
  // Neither the address list nor a fee will ever arrive from here on, so the page can learn of the
  // deletion only from `deleteAddress` itself.
  jest.mocked(getUserAddressList).mockReturnValue(new Promise(() => {}));
  jest.mocked(getExpressPriceWithAddress).mockReturnValue(new Promise(() => {}));
  // The refusal has to come first: on the second pass the check at the top proves that a failed
  // deletion left the address on the order. Only after the successful one may it disappear.
  for (const ret of [500, 200]) {
    expect(isThere(`收件人${id}`)).toBe(true);
    jest.mocked(deleteSeclectAddress).mockResolvedValueOnce({ ret });
    await deleteAddress({ user_id: 7, address_id: id });
    await comeBack(ret === 200 ? another : undefined);
  }
  expect(isThere(`收件人${id}`)).toBe(false);
});

test('an address that is saved only after the student has come back is on the order too', async () => {
  await open({ ...book, default_address: undefined });
  jest.mocked(getNewPayOrderConfirm).mockResolvedValue({ ret: 200, data: book });
  // The student doesn't leave the page here; the signal of a late reply alone must make it load
  // the order again.
  await act(async () => tellLateReply());
  await act(settled);
  expect(isThere('收件人1')).toBe(true);
});
