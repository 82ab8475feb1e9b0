import { rnSensorsAnalytics } from '../../core/analytics';
import { getState } from '../../core/store';
import { newUserRights } from '../../models/app/rights';
import type { AdvJumpItem } from '../../services/adverts';
import { routePushConsultWeChat } from '../customerService';
import { openAnswers } from '../prompts';
import { type JumpPlace, jump, jumpInApp } from './jump';

/** What analytics calls the place that an advert of each type leads to. */
export const jumpPlaces: Record<number, string> = {
  1: '只做展示',
  2: '在线客服',
  3: '外部链接',
  4: '商品详情',
  5: '咨询文章',
};

/** A place with adverts, under the names by which analytics and customer service know it. */
export interface AdvertPlace extends Pick<JumpPlace, 'linkTitle'> {
  page: string;
  /** Left out: the taps are not counted. */
  adType?: string;
  /** What analytics calls some places here. */
  labels?: Record<number, string>;
  /** Analytics gets the user's level as well. */
  withUserType?: boolean;
  chatPage: string;
  servicePage: string;
  /** As in `JumpPlace`; left out, the chat page is titled with the page's name. */
  consult?: JumpPlace['consult'];
  withSoftId?: boolean;
}

/** Tells analytics of a tap on an advert, or on a contact that leads somewhere as adverts do. */
export function countAdClick(
  { page, adType, labels, withUserType }: Pick<AdvertPlace, 'page' | 'adType' | 'labels' | 'withUserType'>,
  { id }: Pick<AdvJumpItem, 'id'>,
  type: number,
) {
  const { app } = getState();
  rnSensorsAnalytics('AdClick', {
    current_page: page,
    ad_id: String(id),
    major_name: app.currentMajor.majorName,
    ad_type: adType,
    ...(withUserType && { user_type: newUserRights(app).name }),
    jump_address: labels?.[type] ?? jumpPlaces[type] ?? '跳转位置异常',
  });
}

/** The jump of every advert at a place. */
export const jumpFrom = (place: AdvertPlace) => (advert: AdvJumpItem) => {
  const { page, adType, chatPage, servicePage, consult = { title: page }, linkTitle, withSoftId } = place;
  const type = Number(advert.type);
  if (adType) countAdClick(place, advert, type);
  if (type === 3) rnSensorsAnalytics('UserConsult', { original_page: page });
  jump(advert, {
    consult,
    linkTitle,
    goods: { originalPage: page, withSoftId },
    chat: (link, corpId) => routePushConsultWeChat(link, chatPage, corpId),
    inApp: (item) => jumpInApp(item, (isAllowed) => openAnswers(isAllowed, servicePage)),
  });
};
