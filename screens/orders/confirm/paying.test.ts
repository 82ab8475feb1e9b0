/*
 * Checks what pay gives and says for the answers of WeChat and Alipay: true opens the order, false
 * keeps it closed. The calls to both services are replaced, so a test sets the answer, awaits pay
 * and reads the toast. A missing or unreadable answer must give true, since the student may have
 * paid. The toast is shared state and is hidden before and after each test.
 */
import { currentToast, hideToast } from '../../../core/messages/toast';
import { settled } from '../../../models/testStore';
import { type AlipayReply, alipay } from '../../../platform/alipay';
import * as appState from '../../../platform/appState';
import { wechat } from '../../../platform/wechat';
import { type Channel, pay } from './paying';

jest.mock('../../../platform/alipay', () => ({ alipay: { isThere: true, pay: jest.fn() } }));

const payment = { order_no: 'T1', order_str: 'signed', prepayid: 'p' };
const serverSays = (code: unknown) => JSON.stringify({ alipay_trade_app_pay_response: { code } });
const said = () => currentToast.get()?.msg;

beforeEach(() => {
  hideToast();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.spyOn(wechat, 'register').mockResolvedValue(true);
  jest.spyOn(wechat, 'supportsOpenApi').mockResolvedValue(true);
});
afterEach(hideToast);

// Only an errCode that reads as a number other than 0 is a failure. Without a code, or when the
// call throws, the order opens and nothing is said. An empty errStr gives way to the general text.
test.each<[unknown, boolean, string | undefined]>([
  [{ errCode: 0 }, true, undefined],
  [{ errCode: -2, errStr: '用户取消' }, false, '用户取消'],
  [{ errCode: -1, errStr: '' }, false, '支付失败'],
  [undefined, true, undefined],
  [{}, true, undefined],
  [new Error('broke down'), true, undefined],
])('after WeChat says %j the order opens: %s', async (answer, opens, text) => {
  const asked = jest.spyOn(wechat, 'pay').mockImplementation(async () => {
    if (answer instanceof Error) throw answer;
    return answer as never;
  });
  expect(await pay(payment, 1)).toBe(opens);
  expect(asked).toHaveBeenCalledWith(expect.objectContaining({ prepayId: 'p' }));
  expect(said()).toBe(text);
});

// The server's code comes first: 10000 is paid. Another readable code is a failure, unless
// resultStatus is 9000, 8000 or 6004, so 20000 with 6004 still opens the order. With an empty
// result the status decides alone, and 6001 ends up in the message behind the memo. A result such
// as '<html>' has no readable code and opens the order in spite of 4000.
test.each<[AlipayReply | undefined, boolean, string | undefined]>([
  [{ result: serverSays('10000'), resultStatus: '9000' }, true, '支付成功10000'],
  [{ result: serverSays(40004), resultStatus: '4000' }, false, '支付失败'],
  [{ result: '', memo: '用户取消', resultStatus: '6001' }, false, '支付失败用户取消6001'],
  [{ result: '', memo: '正在处理中', resultStatus: '8000' }, true, undefined],
  [{ result: serverSays('20000'), resultStatus: 6004 }, true, undefined],
  [{ result: '', resultStatus: '9000' }, true, undefined],
  [{ result: '<html>', resultStatus: '4000' }, true, undefined],
  [{ result: 'null' }, true, undefined],
  [undefined, true, undefined],
])('after Alipay says %j the order opens: %s', async (answer, opens, text) => {
  jest.mocked(alipay.pay).mockResolvedValue(answer as AlipayReply);
  expect(await pay(payment, 2)).toBe(opens);
  expect(said()).toBe(text);
});

// Each change is a function, so that it runs inside its own test, after beforeEach has set up the
// working services.
test.each<[string, Channel, () => unknown]>([
  ['订单号丢失，请联系客服！', 1, () => (payment.order_no = '')],
  ['该应用还没有注册，请联系客服！', 1, () => jest.spyOn(wechat, 'register').mockResolvedValue(false)],
  ['未检测到支付工具，请联系客服！', 1, () => jest.spyOn(wechat, 'supportsOpenApi').mockResolvedValue(false)],
  ['未检测到支付工具，请联系客服！', 2, () => jest.replaceProperty(alipay, 'isThere', false)],
])('%s: nothing was paid', async (text, channel, change) => {
  change();
  expect(await pay(payment, channel)).toBe(false);
  expect(said()).toBe(text);
  // The payment is a plain object that the tests share, so restoring the mocks doesn't bring its
  // order number back.
  payment.order_no = 'T1';
  jest.restoreAllMocks();
});

test('a service that stays silent is waited for until a while after the student is back', async () => {
  // Will hold the listener that is subscribed during pay, which lets the test play the app's
  // states itself.
  let tell = (_state: string) => {};
  jest.spyOn(appState, 'onAppState').mockImplementation((heard) => {
    tell = heard;
    return () => {};
  });
  jest.mocked(alipay.pay).mockReturnValue(new Promise(() => {}));
  // These two stay real so that promises can go on while the clock is faked.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] });
  const opened = jest.fn();
  void Promise.resolve(pay(payment, 2)).then(opened);
  // Active without having been in the background is no return, so it must not start the countdown,
  // even within a minute.
  tell('active');
  await jest.advanceTimersByTimeAsync(60_000);
  expect(opened).not.toHaveBeenCalled();
  // A short return followed by leaving again must not let the countdown run out while the student
  // is away.
  for (const state of ['background', 'active', 'background']) tell(state);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(opened).not.toHaveBeenCalled();
  tell('active');
  await jest.advanceTimersByTimeAsync(3000);
  expect(opened).toHaveBeenCalledWith(true);
  jest.useRealTimers();
  await settled();
});
