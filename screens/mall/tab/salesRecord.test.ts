import type { GoodsItem } from '../../../services/goods';
import { steadySales } from './salesRecord';

const goods = (id: number, daily_sales_count?: number | null) => ({ id, daily_sales_count }) as GoodsItem;

test('sales figures stay for five minutes; goods that are new show those of the school', async () => {
  jest.useFakeTimers({ now: 0 });
  await steadySales({ goods_list: [goods(1, 5), goods(2)], book_goods: [] }, 3);
  jest.setSystemTime(290_000);
  const figures = async (majorId: number, now = 9) => {
    const { goods_list } = await steadySales(
      { goods_list: [goods(1, now), goods(2), goods(7, 4)], book_goods: [] },
      majorId,
    );
    return goods_list.map(({ daily_sales_count }) => daily_sales_count);
  };
  expect(await figures(3)).toEqual([5, undefined, 4]);
  expect(await figures(3, 0)).toEqual([5, undefined, 4]);
  expect(await figures(2)).toEqual([9, undefined, 4]);
  jest.setSystemTime(310_000);
  expect(await figures(3)).toEqual([9, undefined, 4]);
  jest.useRealTimers();
});
