import { teachGoodsRequest } from '../core/requests';
import { get, post } from './build';
import type { Id, Outcome } from './records';

/** The goods that the user has bought. `platform` contains "2" for those of iOS. */
export const Getmygoods = post<'user_id'>(teachGoodsRequest, '/app/goods/getmygoods')<
  { id: Id; platform: string; [field: string]: unknown }[]
>;
/** Code 0 or -1: the user may write an evaluation; 1: has written one. */
export const GetisSendLearn = post<'user_id' | 'goods_id'>(teachGoodsRequest, '/app/goods/isexitappraise')<Outcome>;
export const GeteachGoods = get(
  teachGoodsRequest,
  '/app/goods/getlistbytid?teacher_id={teacher_id}&page={page}&platform={platform}',
);
export const GeteachBlessingCount = post<string>(teachGoodsRequest, '/app/goods/getcansendblesscourse');
export const GetSendLearn = post<string>(teachGoodsRequest, '/app/goods/addgoodsappraise');
