import type { GoodsItem } from '../../services/goods';
import { NewMallGoodsList } from './NewMallGoodsList';

interface MallGoodsTypeProps {
  goodsList: GoodsItem[];
  moreGoodsList: GoodsItem[];
  goCommodityDetails: (goods: GoodsItem) => void;
}

/** Goods below a result: those of the major, and under a divider those of others. */
export const MallGoodsType = ({ goodsList, moreGoodsList, goCommodityDetails }: MallGoodsTypeProps) => (
  <NewMallGoodsList goCommodityDetails={goCommodityDetails} goodsList={goodsList} moreGoods={moreGoodsList} />
);
