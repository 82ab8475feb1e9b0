import { rnSensorsAnalytics } from '../../core/analytics';
import { getState } from '../../core/store';
import { routePushConsultWeChat } from '../customerService';
import { openAnswers } from '../prompts';
import { type AdvJumpItem, jump, jumpInApp } from './jump';

/** What analytics calls the place that an advert of each type leads to. */
const places = ['只做展示', '在线客服', '外部链接', '商品详情', '咨询文章'];

/** A page with adverts, under the names by which analytics and customer service know it. */
interface AdvertPage {
  page: string;
  adType: string;
  chatPage: string;
  servicePage: string;
  withSoftId?: boolean;
}

/** The jump of every advert on a page; analytics counts each. */
export const jumpFrom =
  ({ page, adType, chatPage, servicePage, withSoftId }: AdvertPage) =>
  (advert: AdvJumpItem) => {
    const type = Number(advert.type);
    rnSensorsAnalytics('AdClick', {
      current_page: page,
      ad_id: String(advert.id),
      major_name: getState().app.currentMajor.majorName,
      ad_type: adType,
      jump_address: places[type - 1] ?? '跳转位置异常',
    });
    if (type === 3) rnSensorsAnalytics('UserConsult', { original_page: page });
    jump(advert, {
      consult: { title: page },
      goods: { originalPage: page, withSoftId },
      chat: (link, corpId) => routePushConsultWeChat(link, chatPage, corpId),
      inApp: (item) => jumpInApp(item, (isAllowed) => openAnswers(isAllowed, servicePage)),
    });
  };
