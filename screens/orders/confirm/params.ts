import type { PageTitle } from '../../../core/navigation';
import type { Address, Id } from '../../../services/records';

/** What is to be ordered. */
export interface OrderConfirmParams {
  /** The goods, and the sku and the goods as which that is sold. */
  goodsId?: Id;
  skuInfoId: Id;
  skuGoodId?: Id;
  goodsName: string;
  /** 1: at the original price, in spite of a campaign. */
  isOriginalPrice: 0 | 1;
  /** What analytics calls the goods and the sku. */
  goods_type: string;
  sku_name: string;
  /** Where the goods were opened from. */
  originalPage?: string;
  /** Chosen in the address book, which comes back with it. */
  addressDic?: Address;
  sensorsdataparams?: PageTitle;
}
