import { useSelector } from '../../../core/store';

/** The tab's adverts, by their places on it. */
export function useAdverts() {
  const adverts = useSelector((state) => state.app.tikuExtensionInfo);
  return {
    banners: adverts?.swiper ?? [],
    consultation: adverts?.zxbutton,
    rightLink: adverts?.right_link,
  };
}
