import { type Goods, single } from './goodsTypes.ts';

/** Nothing leads to them; they show how a page bears what the school's office forgot. */
export const faultyGoods: Goods[] = [
  { id: 698, major: 3, soft: 398, picture: '605', name: '没有规格的商品', types: [] },
  {
    id: 699,
    major: 3,
    soft: 399,
    picture: '605',
    name: '资料不全的商品',
    types: [{ name: '待定班', subjects: [] }, ...single('10.00')],
    page: { appraisals: 1 },
    without: ['min_sku', 'share', 'cs', 'category', 'images', 'desc', 'teacher', 'feture', 'major_id', 'detail'],
  },
];
