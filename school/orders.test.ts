/** @jest-environment node */
import { openForTests } from './asking';

const { ask, tell, tellPaid, signIn } = openForTests();

const user_id = 10001;
/**
 * Read when place is called, not when find is, and sent in the fields of its /order/ calls; the
 * sign-in before each test sets it anew.
 */
let token = '';
/**
 * Calls through the gateway name the student user_id; place says userid and the address call
 * sysuserid.
 */
const gateway = (call: string, fields: object = {}) => ask(`/gateway/newpay/${call}`, { user_id, ...fields });
const newest = async () => (await gateway('appSafe/order/orders')).data[0];

interface Sku {
  id: number;
  goods_id: number;
}

/** The goods as the student sees them, with what he would order first. */
async function find(id: number) {
  // The data that find returns is a snapshot, so a test calls it again to see a changed sku_status
  // or has_free_order; confirm asks the school each time.
  const { data } = await gateway('app/goods/detailNew', { id });
  const sku: Sku = data.min_sku;
  const wanted = { goods_id: sku.goods_id, sku_id: sku.id };
  return {
    data,
    confirm: async () => (await gateway('appSafe/order/confirm', { ...wanted, is_original_price: 0 })).data,
    place: (call: string, more: object = {}) =>
      ask(`/order/${call}`, { userid: user_id, token, ...wanted, pay_channel: 1, sales_source: 22, ...more }),
  };
}

beforeEach(async () => {
  await tell({ reset: true });
  token = await signIn('13800000001');
});

test('goods that are sent need an address; once paid they are listed, bought, and their coupon is used', async () => {
  const { confirm, place } = await find(603);
  const [coupon] = (await gateway('appSafe/coupons/getPromotionCoupons', { goods_id: 603 })).data.coupon_classes;
  await gateway('appSafe/coupons/receiveCoupon', { promotion_id: coupon.promotion_id, coupon_class: coupon.id });
  // The coupon has to be received before this, as cur_coupon carries the code that the order is
  // placed with.
  const { cur_coupon, max_coupon, need_express } = await confirm();
  expect([max_coupon, need_express]).toEqual(['20.00', false]);
  expect(await place('zeroOrder')).toMatchObject({ code: 400 });
  const { data: payment } = await place('placeAppOrderNew', { coupon_number: cur_coupon.coupon_code });
  expect(await newest()).toMatchObject({ order_no: payment.order_no, status: 1 });
  // Until the payment is reported the order stays at status 1; afterwards it has 3.
  await tellPaid({ prepayId: payment.prepayid });
  expect(await ask('/order/orderStatus', payment)).toMatchObject({ trade_state: 'SUCCESS' });
  expect(await ask('/order/orderNew', payment)).toMatchObject({ status: 3, total_price: '179.50' });
  expect((await find(603)).data.min_sku.sku_status).toBe(1);
  // An array in toMatchObject must match in length too, so this is the student's only coupon.
  expect((await gateway('appSafe/coupons/getUserCoupons')).data).toMatchObject([{ coupon_status: 1 }]);
  const [purchase] = (await gateway('appSafe/order/getPurchaseRecord', { goods_id: 603 })).data;
  // The first three digits and the last four of 13800000001 stay, the middle four are hidden.
  expect(purchase).toMatchObject({ user_phone: '138****0001', msg: '刚刚购买了课程' });

  const book = await find(622);
  expect(await book.confirm()).toMatchObject({ need_express: true, default_address: null });
  expect(await book.place('placeAppOrderNew')).toMatchObject({ code: 400 });
  const home = { username: '林', telnumber: '13800000001', region: '天山区', detailinfo: '光明路88号' };
  const region = { provincename: '新疆维吾尔自治区', cityname: '乌鲁木齐市' };
  // Saved with default_option 0, yet confirm then gives it as default_address: a student's only
  // address serves as the default.
  await ask('/user/app/Address/saveAddress', { sysuserid: user_id, ...home, ...region, default_option: 0 });
  const { default_address, express_price } = await book.confirm();
  expect(express_price).toBe('18.00');
  expect(await book.place('placeAppOrderNew', { address_id: default_address.id })).toMatchObject({ code: 200 });
});

test('a course that is bought can be studied, and a membership opens the question bank of its major', async () => {
  const buy = async (id: number) => {
    const { data } = await (await find(id)).place('placeAppOrderNew');
    await tellPaid({ prepayId: data.prepayid });
  };
  const subjectOf = async (major_id: number) => {
    const { data } = await ask('/user/app/UserLogin/getMajorAuthNew', { user_id, major_id });
    return data.subjects[0];
  };
  await buy(604);
  const student = { id: user_id, major_id: 3, subject_id: 31, year_name: new Date().getFullYear() };
  const { course_info } = (await ask('/course/app/v5/getStructure', student)).data;
  expect(course_info).toContainEqual(expect.objectContaining({ soft_id: 304 }));
  // The course alone leaves is_vip at 0; the membership, goods 488, sets it to 1 in major 2.
  expect(await subjectOf(3)).toMatchObject({ course_active: true, is_vip: 0 });
  await buy(488);
  expect(await subjectOf(2)).toMatchObject({ is_vip: 1 });
});

// place sends no price, so the refusal rests on what the school last showed in confirm. The second
// confirm shows 419.00, and then the same order goes through.
test('a price that rose is refused until the order is confirmed anew', async () => {
  const { confirm, place } = await find(602);
  await confirm();
  await tell({ surcharge: 20 });
  expect(await place('placeAppOrderNew')).toMatchObject({ code: 400 });
  expect(await confirm()).toMatchObject({ after_discount_price: '419.00' });
  expect(await place('placeAppOrderNew')).toMatchObject({ code: 200 });
});

test('a group waits for friends, and fails when its time is up', async () => {
  const buy = async (id: number) => {
    const { data } = await (await find(id)).place('placeAppOrderNew', { ac_type: 1 });
    await tellPaid({ prepayId: data.prepayid });
    // Gives a function rather than the state, so that the same group can be asked about again: 0
    // waits, 1 is full, 2 failed.
    return async () => (await ask('/order/orderNew', data)).groupon.state;
  };
  const first = await buy(606);
  expect(await first()).toBe(0);
  await tell({ friends: 2 });
  expect([await first(), (await newest()).status]).toEqual([1, 3]);
  // Back to 0, or friends would fill the second group as well before its time is up.
  await tell({ friends: 0 });
  const second = await buy(612);
  await tell({ minutesToGroups: 0 });
  expect(await second()).toBe(2);
});

// Refused before friends have joined, granted after three, refused again once used; so the
// sequence of the three calls is the test.
test('what a team has earned is free, once', async () => {
  const { place } = await find(613);
  expect(await place('freeOrder')).toMatchObject({ code: 400 });
  await tell({ friends: 3 });
  expect(await place('freeOrder')).toMatchObject({ code: 200 });
  expect(await place('freeOrder')).toMatchObject({ code: 400 });
  expect((await find(613)).data.min_sku).toMatchObject({ has_free_order: 1 });
});

test('what a student asks for after a purchase shows in his list', async () => {
  const { place } = await find(602);
  const { order_no } = (await place('placeAppOrderNew')).data;
  const bill = { bill_type: 3, title: '林', address: 'lin@tarvel.invalid' };
  // The sequence matters: schooling is suspended before it is resumed. toMatchObject tells '1'
  // from 1, so the text and number forms must stay.
  const asks: [call: string, fields: object, shown: object][] = [
    ['order/applyForInvoice', bill, { invoice: { status: '0' } }],
    ['suspendSchooling', { reason: '工作太忙了' }, { suspend_status: '1' }],
    ['resumeSchooling', {}, { suspend_status: '2' }],
    ['order/submitRefund', { refund_type: 1, refund_reason: '买错了' }, { refund_status: 1 }],
  ];
  // The payment's id is wx_ with the order number, so the one from the reply isn't needed.
  await tellPaid({ prepayId: `wx_${order_no}` });
  for (const [call, fields, shown] of asks) {
    expect(await gateway(`appSafe/${call}`, { order_no, ...fields })).toMatchObject({ ret: 200, data: 1 });
    expect(await newest()).toMatchObject(shown);
  }
});
