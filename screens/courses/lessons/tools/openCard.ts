import { advJump, jumpInApp } from '../../../../components/adverts/jump';
import { jumpPlaces } from '../../../../components/adverts/jumpFrom';
import { openAnswers } from '../../../../components/prompts';
import type { MarketingCard } from '../../../../services/lessons';
import type { LessonListParams } from '../params';
import { trackInStage } from '../track';

/** What analytics calls the place that a card of each type leads to. */
const places: Record<number, string> = {
  ...jumpPlaces,
  6: '小程序',
  8: '跳转微信客服',
  9: '跳转原生页面',
};

/** Where a marketing card leads; without an advert, nowhere. */
export function openCard({ title, soft_name, data = {} }: MarketingCard, listparams: LessonListParams) {
  trackInStage('CourseMarketingCard', listparams, undefined, {
    soft_name,
    card_title: title,
    jump_address: places[Number(data.type)] ?? '其他',
  });
  advJump(data, (item) => jumpInApp(item, (isAllowed) => openAnswers(isAllowed, '我的课程')));
}
