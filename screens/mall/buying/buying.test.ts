import { readAs } from '../../../core/requests/shape';
import { goodsDetail } from '../../../services/goods';
import type { GoodsDetail, Sku, SkuGroup } from '../../../services/goodsDetail';
import { barPrice, buyButtons, getSkuType } from './buyButtons';
import { chooseType, chosenOf, firstChoice } from './choice';
import { portraitsOf } from './TeamSheet';

const sku = (fields: Partial<Sku> = {}): Sku => ({
  id: 1,
  name: '精讲',
  price: '99.00',
  after_discount_price: 66,
  end_date: '',
  share_active_info: [],
  ...fields,
});
const goods = (fields: Partial<GoodsDetail> = {}) => readAs(goodsDetail, { id: 5, ...fields }) as GoodsDetail;
const open: SkuGroup = { category_status: 1, sku: [] };
const closed: SkuGroup = { category_status: 2, sku: [] };
const shut = { isOpen: false, isOriginal: false };
const sheet = { isOpen: true, isOriginal: false };
const original = { isOpen: true, isOriginal: true };

test.each<[string, Sku, typeof shut, SkuGroup, string[]]>([
  ['usual goods', sku(), shut, open, ['green 立即购买 buy']],
  ['free goods', sku({ after_discount_price: 0 }), sheet, open, ['green 免费激活 buy']],
  ['goods without a price', sku({ after_discount_price: null }), shut, open, ['green 立即购买 buy']],
  ['free goods of a closed type', sku({ after_discount_price: '0.00' }), sheet, closed, ['green 立即学习 study']],
  ['a closed type', sku(), sheet, closed, ['grey 立即购买 undefined']],
  [
    'a group buy without prices',
    sku({ market_type: 4, price: '', after_discount_price: undefined }),
    shut,
    open,
    ['light 原价购买 buyAtOriginalPrice', 'green 发起拼团 buy'],
  ],
  [
    'a group buy',
    sku({ market_type: 4 }),
    shut,
    open,
    ['light ¥99 原价购买 buyAtOriginalPrice', 'green ¥66 发起拼团 buy'],
  ],
  ['a group buy, chosen', sku({ market_type: '4' }), sheet, open, ['green ¥66 发起拼团 buy']],
  ['a group buy alone', sku({ market_type: 4 }), original, open, ['green ¥99 原价购买 buyAtOriginalPrice']],
  ['a closed group buy', sku({ market_type: 4 }), sheet, closed, ['grey 发起拼团 undefined']],
  [
    'a team',
    sku({ market_type: 5, share_target_count: 3, share_user_count: 1 }),
    shut,
    open,
    ['light ¥99 原价购买 buyAtOriginalPrice', 'green 邀3人组队免费领 share'],
  ],
  [
    'a team whose student has bought it',
    sku({ market_type: 5, has_order: 1 }),
    shut,
    open,
    ['light ¥99 原价购买 buyAtOriginalPrice'],
  ],
])('the buttons of %s', (_, chosen, state, group, buttons) => {
  const drawn = buyButtons({ goods: goods(), group, sku: chosen, ...state });
  expect(drawn.map(({ look, text, action }) => `${look} ${text} ${action}`)).toEqual(buttons);
});

test('goods that are sent show what the buyer pays; with several skus, from where on', () => {
  const sent = goods({ need_express: '1', sku_count: 2, min_sku: sku({ after_discount_price: 10 }) });
  expect(barPrice({ goods: sent, group: open, sku: sku(), ...shut })).toEqual({ price: 10, isFrom: true });
  expect(barPrice({ goods: sent, group: open, sku: sku(), ...sheet })).toEqual({ price: 66, isFrom: false });
  expect(barPrice({ goods: goods(), group: open, sku: sku({ market_type: 4 }), ...shut })).toBeUndefined();
  expect(barPrice({ goods: goods(), group: open, sku: sku({ price: null }), ...shut })).toBeUndefined();
});

test.each([
  [{}, false, '常规商品', '精讲'],
  [{ after_discount_price: 0 }, false, '0元课商品', '精讲'],
  [{ is_market: 1, market_type: 3 }, false, '折扣商品', '精讲'],
  [{ is_market: 1, market_type: 4 }, true, '团购商品', '精讲-原价支付'],
  [{ is_market: 1, market_type: 4 }, false, '团购商品', '精讲-团购支付'],
  [{ is_market: 1, market_type: 5 }, false, '其它营销商品', '精讲-其它'],
])('%j is ordered as %s', (fields, isOriginal, goods_type, sku_name) => {
  expect(getSkuType(sku(fields), isOriginal)).toEqual({ goods_type, sku_name });
});

describe('the choice', () => {
  const groups: SkuGroup[] = [
    { category_status: 2, sku: [sku({ id: 10, sku_status: 2 })] },
    {
      category_status: 1,
      sku: [sku({ id: 20, sku_status: 1 }), sku({ id: 21, sku_status: 2 }), sku({ id: 22, sku_status: 2 })],
    },
  ];

  test('begins with the first sku that can be bought', () => {
    expect(firstChoice(groups)).toEqual({ type: 1, sku: 21 });
    expect(chooseType(groups, 0)).toEqual({ type: 0, sku: 10 });
  });

  test('stays the same sku when the goods load anew in another order', () => {
    const choice = { type: 1, sku: 22 };
    expect(chosenOf([...groups].reverse(), choice)).toMatchObject({ type: 0, sku: { id: 22 } });
    expect(chosenOf([groups[0] as SkuGroup], choice)?.sku.id).toBe(10);
  });
});

test('a team has a place for each friend that it needs', () => {
  const members = [{ image_icon: 'a.png' }, { image_icon: '' }];
  expect(portraitsOf(sku({ share_target_count: 4, share_active_info: members }))).toEqual(['a.png', '', '', '']);
  expect(portraitsOf(sku({ share_target_count: 1, share_active_info: members }))).toHaveLength(2);
});
