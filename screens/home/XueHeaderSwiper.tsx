import { Swipeimg } from '../../components/Swipeimg';
import type { PictureAdvert } from '../../services/adverts';

interface HeaderSwiperProps {
  swiperInfo: readonly PictureAdvert[];
  /** 0 says that the tap came from here. */
  watchDetail: (source: 0, advert: PictureAdvert) => void;
}

/** The pictures at the top of the home tab. */
export const XueHeaderSwiper = ({ swiperInfo, watchDetail }: HeaderSwiperProps) => (
  <Swipeimg
    autoTime={2.5}
    element="首页头部轮播图"
    height={120}
    imgList={swiperInfo}
    isloop
    istype="tk"
    onDetail={(advert) => watchDetail(0, advert)}
    radius={14}
  />
);
