import type { GoodsItem } from '../../services/gateway/shop';
import { NewMallGoodsList } from './NewMallGoodsList';

interface MallGoodsTypeProps {
  goodsList?: GoodsItem[] | null;
  moreGoodsList?: GoodsItem[] | null;
  goCommodityDetails: (goods: GoodsItem) => void;
}

/** Goods below a result: those of the major, and under a divider those of others. */
export const MallGoodsType = ({ goodsList, moreGoodsList, goCommodityDetails }: MallGoodsTypeProps) => (
  <NewMallGoodsList goCommodityDetails={goCommodityDetails} goodsList={goodsList} moreGoods={moreGoodsList} />
);
