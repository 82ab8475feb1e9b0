import { type AdvertPlace, jumpFrom } from '../../components/adverts/jumpFrom';
import type { PictureAdvert } from '../../services/adverts';

const jumpOn = (place: Pick<AdvertPlace, 'adType' | 'chatPage' | 'consult'>) =>
  jumpFrom({ page: '首页', servicePage: '我的课程', labels: { 5: '资讯文章' }, withUserType: true, ...place });

/** The chat page has the advert's own title. */
const withOwnTitle = { page: '首页' };

/** The jumps of the tab's adverts, by their places on it. */
export const jumps = {
  banner: jumpOn({ adType: '首页轮播', chatPage: '首页轮播', consult: withOwnTitle }),
  essential: jumpOn({ adType: '首页通关攻略', chatPage: '首页轮播', consult: withOwnTitle }),
  shortcut: jumpOn({ chatPage: '首页快捷功能', consult: withOwnTitle }),
  popup: jumpOn({ adType: '首页弹框', chatPage: '首页弹窗' }),
  consultation: jumpOn({ adType: '咨询按钮点击', chatPage: '首页咨询按钮' }),
  headerService: jumpOn({ adType: '头部右侧客服按钮', chatPage: '首页咨询按钮' }),
} satisfies Record<string, (advert: PictureAdvert) => void>;
