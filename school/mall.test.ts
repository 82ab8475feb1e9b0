/** @jest-environment node */
import { openForTests } from './asking';

const { ask, tell, signIn } = openForTests();

/**
 * Unwraps the data of a reply, so a refusal has to be recognised by the code inside it.
 */
const gateway = async (call: string, fields: object = {}) => (await ask(`/gateway/newpay/${call}`, fields)).data;
const detail = (id: number, user_id: number) => gateway('app/goods/detailNew', { id, user_id });
const offer = (goods_id: number) => gateway('appSafe/coupons/getPromotionCoupons', { goods_id });
const claim = ({ promotion_id, id }: Class) =>
  gateway('appSafe/coupons/receiveCoupon', { promotion_id, coupon_class: id });

type Class = { id: number; promotion_id: number; received: number };

beforeEach(async () => {
  await tell({ reset: true });
  await signIn('13800000003');
});

test('whatever stands on a shelf opens, and costs there what its card says', async () => {
  // Major 17 sells books but no other goods, which checks that an empty shelf is no error.
  for (const major_id of [2, 3, 17]) {
    const { goods_list, book_goods } = await gateway('app/goods/pack', { major_id });
    expect([goods_list.length > 0, book_goods.length > 0]).toEqual([major_id !== 17, true]);
    // Cards may lack a market_type. Both sides turn a missing one into null so that they compare
    // as equal.
    for (const { id, price, sku_count, market_type = null } of [...goods_list, ...book_goods]) {
      const { min_sku, ...goods } = await detail(id, 10003);
      expect([goods.id, goods.sku_count]).toEqual([id, sku_count]);
      expect([min_sku.price, min_sku.market_type ?? null]).toEqual([price, market_type]);
    }
  }
});

test('a coupon is claimed once, is then among the own ones, and runs out', async () => {
  const [coupon] = (await offer(607)).coupon_classes;
  expect(await claim(coupon)).toMatchObject({ code: 200 });
  expect(await claim(coupon)).toMatchObject({ code: 205 });
  const { coupon_classes } = await offer(607);
  const held = { id: coupon.id, coupon_status: 0 };
  expect(coupon_classes).toMatchObject([{ received: 1, coupons: [held] }]);
  expect(await gateway('appSafe/coupons/getUserCoupons')).toMatchObject([held]);
  // The coupon lasts twenty seconds from the claim. Five seconds of slack allow for a slow run,
  // and the upper bound shows that the time counts from claiming.
  const left = Date.parse(coupon_classes[0].coupons[0].expire_time) - Date.now();
  expect(left).toBeGreaterThan(15_000);
  expect(left).toBeLessThanOrEqual(20_000);

  const classes: Class[] = (await offer(603)).coupon_classes;
  expect(classes.map(({ received }) => received)).toEqual([0, 0, 0, 0, 0, 2]);
  // Claims the last three classes: one is free, the other two are not to be had. The sixth was
  // already received twice.
  expect((await Promise.all(classes.slice(3).map(claim))).map(({ code }) => code)).toEqual([200, 400, 400]);
});

test('friends who join complete a team, and fill a group, whose goods are then bought', async () => {
  const team = async () => (await detail(613, 10003)).min_sku;
  const group = async () => (await detail(606, 10005)) as { activity: object; min_sku: object };
  // Account 10003 starts with two friends, one short of the target of three.
  expect(await team()).toMatchObject({ share_user_count: 2, share_target_count: 3, has_free_order: 0 });
  expect(await group()).toMatchObject({ activity: { difference: 1 }, min_sku: { sku_status: 2 } });
  // One more friend is enough for both: the team goes from 2 to 3, and the group's difference of 1
  // is closed.
  await tell({ friends: 1 });
  expect(await team()).toMatchObject({ share_user_count: 3 });
  expect(await group()).toMatchObject({ activity: null, min_sku: { sku_status: 1 } });
});
