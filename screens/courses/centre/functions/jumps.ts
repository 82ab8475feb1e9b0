import { type AdvertPlace, jumpFrom } from '../../../../components/adverts/jumpFrom';

/** Customer service is told that the user comes from here. */
export const servicePage = '课程页面';

const jumpOn = (place: Pick<AdvertPlace, 'adType' | 'linkTitle'>) =>
  jumpFrom({ page: '课程', chatPage: '课程首页', servicePage, withSoftId: true, ...place });

/** The jumps of the learning centre's adverts, by their places on it. */
export const jumps = {
  /** Also the school's announcement. */
  notice: jumpOn({ adType: '课程通知', linkTitle: '咨询' }),
  notFoundCourse: jumpOn({ adType: '课程页面引导', linkTitle: '课程引导' }),
  headerService: jumpOn({ adType: '头部右侧客服按钮', linkTitle: '课程引导' }),
};
