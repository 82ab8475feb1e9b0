import { useEffect, useEffectEvent, useState } from 'react';
import { jumpFrom } from '../../../components/adverts/jumpFrom';
import { usePageAdverts } from '../../../components/adverts/usePageAdverts';
import { onceFree } from '../../../components/dialogs/windowOrder';
import { useFront } from '../../../core/navigation';
import type { PictureAdvert, PopupAdvert } from '../../../services/adverts';
import type { Id } from '../../../services/records';

/** The page that the adverts are written for. */
const articlePage = 66;

const follow = jumpFrom({
  page: '资讯详情',
  adType: '资讯详情banner',
  labels: { 5: '资讯文章' },
  withUserType: true,
  chatPage: '激活详情',
  servicePage: '资讯详情',
  consult: { page: '资讯详情' },
});

/** The adverts of an article. They follow it each time it comes, and what was closed is back then. */
export function useArticleAdverts(infoId: Id, turn: number) {
  const { state, data, reload } = usePageAdverts(articlePage, { infoId }, turn > 0);
  const renew = useEffectEvent(reload);
  useEffect(() => {
    if (turn > 1) renew();
  }, [turn]);

  const adverts = state === 'failed' ? undefined : data;
  const top = adverts?.top_img;
  const [closed, setClosed] = useState<PictureAdvert>();

  const next = data?.pop;
  const [popup, setPopup] = useState<PopupAdvert>();
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    if (!next) return;
    const timer = setTimeout(() => setPopup(next), 1000 * (Number(next.delay_time) || 0));
    return () => clearTimeout(timer);
  }, [next]);
  const isDue = !!popup && !isOpen;
  const isInFront = useFront();
  useEffect(() => {
    // Whoever is writing a comment by then finishes it first, also when he has to sign in again for it.
    if (isDue && isInFront) return onceFree(() => setOpen(true));
  }, [isDue, isInFront]);
  function closePopup() {
    setPopup(undefined);
    setOpen(false);
  }

  return {
    top: top === closed ? undefined : top,
    closeTop: () => setClosed(top),
    floating: adverts?.fixedimg,
    popup: isOpen ? popup : undefined,
    closePopup,
    open(advert: PictureAdvert) {
      closePopup();
      follow(advert);
    },
  };
}

export type ArticleAdverts = ReturnType<typeof useArticleAdverts>;
