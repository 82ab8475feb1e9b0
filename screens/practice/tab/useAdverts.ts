import type { PictureAdvert } from '../../../components/question/home/blocks';
import { useSelector } from '../../../core/store';

/** The school sends an empty text, or an empty list, for an advert that it doesn't have. */
const single = (advert: unknown) => ((advert as Partial<PictureAdvert> | null)?.img ? (advert as PictureAdvert) : null);

/** The tab's adverts, by their places on it. */
export function useAdverts() {
  const adverts = useSelector((state) => state.app.tikuExtensionInfo);
  const swiper = adverts?.swiper;
  return {
    banners: Array.isArray(swiper) ? (swiper as PictureAdvert[]) : [],
    consultation: single(adverts?.zxbutton),
    rightLink: single(adverts?.right_link),
  };
}
