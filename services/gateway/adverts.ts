import { answerRequest } from '../../core/requests';
import { type AdvJumpItem, type PageAdverts, pageAdverts } from '../adverts';
import { get } from '../build';
import type { Id } from '../records';

/** The adverts of the page `pkId`; `infoId` is what the page shows, of the kind `relation_type`. */
export const getNewAdvShow = get(
  answerRequest,
  '/adv/?service=NApp.Advmsg.GetNewAdvShow&major_id={majorId}&power_id={powerId}&pk_id={pkId}&client_id={clientId}&user_id={userId}&info_id={infoId?}&relation_type={relation_type?}',
).gives<PageAdverts>(pageAdverts);

/** An announcement, for every page. */
export interface GlobalAdvert extends AdvJumpItem {
  id: Id;
  title: string;
  /** From when on it may show, local time. */
  show_time: string;
  /** Fields joined by ","; 2 as the second asks for the view to be reported. */
  param?: string | null;
}

/** `userLoginTime` is in ms. */
export const getGlobalAdv = get(
  answerRequest,
  '/adv/?service=NApp.Advmsg.getGlobalAdv&major_id={majorId}&user_id={userId}&client_id={clientId}&power_id={powerId}&user_login_time={userLoginTime}',
).gives<GlobalAdvert[]>([{}]);
export const saveGlobalAdvStatus = get(
  answerRequest,
  '/adv/?service=NApp.Advmsg.saveGlobalAdvStatus&user_id={userId}&adv_id={advId}',
);
