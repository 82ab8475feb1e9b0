import { filterDataisNull } from '../../../core/checks';
import { local, readKept } from '../../../core/storage';
import { sameId } from '../../../models/ids';
import type { GoodsItem, GoodsPack } from '../../../services/goods';
import type { Id } from '../../../services/records';

type Sales = { goodsId: Id; daily_sales_count: GoodsItem['daily_sales_count'] }[];

/** The figures of the last 24 hours as the phone has shown them. */
interface SalesRecord {
  timestamp: number;
  localGoodList: Sales;
  localBookGoods: Sales;
}

const fiveMinutes = 5 * 60_000;
const keyOf = (majorId: Id) => `goodsSalesNumber${majorId}`;

const hasCount = ({ daily_sales_count }: GoodsItem) => filterDataisNull(daily_sales_count);

const salesOf = (goods: GoodsItem[]): Sales =>
  goods.filter(hasCount).map(({ id, daily_sales_count }) => ({ goodsId: id, daily_sales_count }));

const withSales = (goods: GoodsItem[], sales: Sales) =>
  goods.map((item) => {
    const held = sales.find(({ goodsId }) => sameId(goodsId, item.id));
    return held && hasCount(item) ? { ...item, daily_sales_count: held.daily_sales_count } : item;
  });

/** Sales figures stay for five minutes, whatever the school counts meanwhile. */
export async function steadySales(pack: GoodsPack, majorId: Id): Promise<GoodsPack> {
  const { goods_list, book_goods } = pack;
  const record = await readKept<SalesRecord>(keyOf(majorId), { localGoodList: [{}], localBookGoods: [{}] });
  if (record && Date.now() - record.timestamp <= fiveMinutes) {
    return {
      goods_list: withSales(goods_list, record.localGoodList),
      book_goods: withSales(book_goods, record.localBookGoods),
    };
  }
  const [localGoodList, localBookGoods] = [salesOf(goods_list), salesOf(book_goods)];
  if (localGoodList.length + localBookGoods.length > 0) {
    const next: SalesRecord = { timestamp: Date.now(), localGoodList, localBookGoods };
    await local.set(keyOf(majorId), next).catch(console.log);
  }
  return pack;
}
