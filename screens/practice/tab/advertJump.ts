import { type AdvJumpItem, jump, jumpInApp } from '../../../components/adverts/jump';
import { routePushConsultWeChat } from '../../../components/customerService';
import { openAnswers } from '../../../components/prompts';
import { rnSensorsAnalytics } from '../../../core/analytics';
import { navigate } from '../../../core/navigation';
import { dispatch, getState } from '../../../core/store';
import { servicePage } from './tiles';

/** What analytics calls the place that an advert of each type leads to. */
const places = ['只做展示', '在线客服', '外部链接', '商品详情', '咨询文章'];

/** The jump of every advert on the tab. */
export function jumpFromTab(advert: AdvJumpItem) {
  const type = Number(advert.type);
  rnSensorsAnalytics('AdClick', {
    current_page: '题库',
    ad_id: String(advert.id),
    major_name: getState().app.currentMajor.majorName,
    ad_type: '题库轮播',
    jump_address: places[type - 1] ?? '跳转位置异常',
  });
  if (type === 3) rnSensorsAnalytics('UserConsult', { original_page: '题库' });
  if (type === 14) return dispatch(navigate('AdvertisementModalView', { infoId: advert.value }));
  jump(advert, {
    consult: { title: '题库' },
    goods: { originalPage: '题库' },
    chat: (link, corpId) => routePushConsultWeChat(link, '题库首页广告', corpId),
    inApp: (item) => jumpInApp(item, (isAllowed) => openAnswers(isAllowed, servicePage)),
  });
}
