import { jumpFrom } from '../../../components/adverts/jumpFrom';
import { servicePage } from './tiles';

/** The jump of every advert on the tab. */
export const jumpFromTab = jumpFrom({ page: '题库', adType: '题库轮播', chatPage: '题库首页广告', servicePage });
