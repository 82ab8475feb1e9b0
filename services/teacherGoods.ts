import { teachGoodsRequest } from '../core/requests';
import { get, post } from './build';
import type { Id, Outcome } from './records';

export interface BoughtGoods {
  id: Id;
  name: string;
  expire_time: string;
  /** The codes of the systems for which it is sold; "2" is iOS. */
  platform?: unknown;
}

export const Getmygoods = post<'user_id'>(teachGoodsRequest, '/app/goods/getmygoods').gives<BoughtGoods[]>([{}]);
/** Whether the user may still appraise what he has bought. */
export const GetisSendLearn = post<'user_id' | 'goods_id'>(
  teachGoodsRequest,
  '/app/goods/isexitappraise',
).gives<Outcome>({});
export const GeteachGoods = get(
  teachGoodsRequest,
  '/app/goods/getlistbytid?teacher_id={teacher_id}&page={page}&platform={platform}',
);
export const GeteachBlessingCount = post<string>(teachGoodsRequest, '/app/goods/getcansendblesscourse');
export const GetSendLearn = post<string>(teachGoodsRequest, '/app/goods/addgoodsappraise');
