/*
 * Works out the postage for goods from their parcel kind and the province they are sent to.
 */
import type { Goods } from '../data/goodsTypes.ts';

export interface Address {
  id: number;
  username: string;
  telnumber: string;
  provincename: string;
  cityname: string;
  region: string;
  detailinfo: string;
  default_option: number;
}

const remote = ['新疆', '西藏', '青海', '内蒙古', '宁夏', '甘肃', '海南'];

/** What it costs to send goods to an address. */
export function expressPrice({ parcel }: Goods, address?: Address) {
  if (parcel === 3) return 10;
  // Matches beginnings, so a longer form of a province's name counts too. Without an address the
  // result is undefined, and parcel 2 costs 0.
  const isRemote = remote.some((name) => address?.provincename.startsWith(name));
  return parcel === 2 && isRemote ? 18 : 0;
}
