/** The coupons of live rooms, by the button in the room that offers them. */
export interface RoomCoupon {
  id: number;
  button: string;
  /** Left out: there is no coupon behind the picture. */
  promotion?: number;
  /** What it is for, and on which phones that is sold: 1 Android, 2 iOS. */
  goods: { id: number; platform: string }[];
}

export const roomCoupons: RoomCoupon[] = [
  { id: 71, button: '发优惠券', promotion: 7101, goods: [{ id: 602, platform: '1,2' }] },
  { id: 72, button: '发已领完的券', promotion: 7102, goods: [{ id: 602, platform: '1,2' }] },
  { id: 73, button: '发仅安卓可用的券', promotion: 7103, goods: [{ id: 604, platform: '1' }] },
  { id: 74, button: '发空券', goods: [] },
];
