import { filterGoodsBuyName, priceOf } from '../../../core/goods';
import { isGranted } from '../../../models/app/rights';
import { sameId } from '../../../models/ids';
import type { GoodsDetail, Sku, SkuGroup } from '../../../services/goodsDetail';

/** "study": the free goods of a closed type; "share": with a team, or what that has earned. */
export type BuyAction = 'buy' | 'buyAtOriginalPrice' | 'study' | 'share';

export interface BuyButton {
  text: string;
  look: 'green' | 'light' | 'grey';
  /** Without one it can't be pressed. */
  action?: BuyAction;
}

export interface Buying {
  goods: GoodsDetail;
  group: SkuGroup | undefined;
  sku: Sku;
  /** The sheet with types and subjects is open, and what its button will buy at. */
  isOpen: boolean;
  isOriginal: boolean;
}

/** The campaign of a sku; 4 and 5 have prices in their buttons. */
export const campaignOf = ({ market_type }: Sku) => Number(market_type) || 0;

function isFree({ after_discount_price }: Sku) {
  const price = priceOf(after_discount_price);
  return price !== undefined && price <= 0;
}

/** What a sku costs apart from its group or team. */
const originalPrice = ({ need_express }: GoodsDetail, { after_discount_price, price }: Sku) =>
  isGranted(need_express) ? after_discount_price : price;

/** What a button does, behind what that costs. */
function priced(price: Sku['price'], name: string) {
  const yuan = priceOf(price);
  return yuan === undefined ? name : `¥${yuan} ${name}`;
}

const green = (text: string, action: BuyAction): BuyButton => ({ text, look: 'green', action });

/** The buttons at the foot of the goods' page: those of the first rule that applies. */
export function buyButtons({ goods, group, sku, isOpen, isOriginal }: Buying): BuyButton[] {
  const campaign = campaignOf(sku);
  const name = filterGoodsBuyName(campaign, sku);
  const atOriginalPrice = green(priced(originalPrice(goods, sku), '原价购买'), 'buyAtOriginalPrice');
  const inGroup = green(priced(sku.after_discount_price, name), 'buy');
  const light = { ...atOriginalPrice, look: 'light' } as const;
  const closedName = isOriginal ? '原价购买' : '发起拼团';

  const rules: [boolean, BuyButton[]][] = [
    [isFree(sku) && isOpen && !sameId(group?.category_status, 1), [green('立即学习', 'study')]],
    [isFree(sku), [green('免费激活', 'buy')]],
    [isOpen && sameId(group?.category_status, 2), [{ text: campaign === 4 ? closedName : '立即购买', look: 'grey' }]],
    [campaign === 4 && isOpen, [isOriginal ? atOriginalPrice : inGroup]],
    [campaign === 4, [light, inGroup]],
    [campaign === 5 && isOpen && isOriginal, [atOriginalPrice]],
    [campaign === 5, [light, ...(Number(sku.has_order ?? 0) > 0 ? [] : [green(name, 'share')])]],
  ];
  return rules.find(([applies]) => applies)?.[1] ?? [green(name, 'buy')];
}

/** The price beside the buttons, if known: while the sheet is closed, that of the cheapest sku. */
export function barPrice({ goods, sku, isOpen }: Buying) {
  const campaign = campaignOf(sku);
  if (campaign === 4 || campaign === 5) return;
  const isReduced = campaign === 3 || isGranted(goods.need_express);
  const { after_discount_price } = isOpen ? sku : (goods.min_sku ?? sku);
  const price = priceOf(isReduced ? after_discount_price : sku.price);
  return price === undefined ? undefined : { price, isFrom: !isOpen && Number(goods.sku_count) > 1 };
}

const campaignNames: Record<number, string> = {
  1: '限时商品',
  2: '限量商品',
  3: '折扣商品',
  4: '团购商品',
  5: '分享免费领',
};

/** What analytics calls the goods and the sku that are ordered. */
export function getSkuType(sku: Sku, isOriginal: boolean) {
  const { name, is_market } = sku;
  const campaign = campaignOf(sku);
  if (!isGranted(is_market)) return { goods_type: isFree(sku) ? '0元课商品' : '常规商品', sku_name: name };
  const goods_type = campaignNames[campaign];
  if (goods_type && campaign <= 3) return { goods_type, sku_name: name };
  if (campaign === 4) return { goods_type: '团购商品', sku_name: `${name}-${isOriginal ? '原价支付' : '团购支付'}` };
  if (campaign === 5 && isOriginal) return { goods_type: '分享免费领', sku_name: `${name}-原价支付` };
  return { goods_type: campaign ? '其它营销商品' : '其它常规商品', sku_name: `${name}-其它` };
}
