import { answerRequest } from '../../core/requests';
import { type PageAdverts, pageAdverts } from '../adverts';
import { get } from '../build';
import type { Id } from '../records';

/** The adverts of the page `pkId`; `infoId` is what the page shows, of the kind `relation_type`. */
export const getNewAdvShow = get(
  answerRequest,
  '/adv/?service=NApp.Advmsg.GetNewAdvShow&major_id={majorId}&power_id={powerId}&pk_id={pkId}&client_id={clientId}&user_id={userId}&info_id={infoId?}&relation_type={relation_type?}',
).gives<PageAdverts>(pageAdverts);
/** `userLoginTime` is in ms. */
export const getGlobalAdv = get(
  answerRequest,
  '/adv/?service=NApp.Advmsg.getGlobalAdv&major_id={majorId}&user_id={userId}&client_id={clientId}&power_id={powerId}&user_login_time={userLoginTime}',
).gives<{ id: Id; title: string; show_time: Id; param: string; type: Id; value: string }[]>([{}]);
export const saveGlobalAdvStatus = get(
  answerRequest,
  '/adv/?service=NApp.Advmsg.saveGlobalAdvStatus&user_id={userId}&adv_id={advId}',
);
