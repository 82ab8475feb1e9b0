import { pictureAdvert, pictureAdverts } from '../../../components/adverts/jump';
import { useSelector } from '../../../core/store';

/** The tab's adverts, by their places on it. */
export function useAdverts() {
  const adverts = useSelector((state) => state.app.tikuExtensionInfo);
  return {
    banners: pictureAdverts(adverts?.swiper),
    consultation: pictureAdvert(adverts?.zxbutton),
    rightLink: pictureAdvert(adverts?.right_link),
  };
}
