import { jumpFrom } from './jumpFrom';

/** The jump of the school's announcement, on the pages that analytics counts together. */
export const openAnnouncement = jumpFrom({
  page: '课程',
  adType: '商城首页',
  chatPage: '课程首页',
  servicePage: '课程页面',
  linkTitle: '咨询',
  withSoftId: true,
});
