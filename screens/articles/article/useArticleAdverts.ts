import { useEffect, useEffectEvent, useState } from 'react';
import { jumpFrom } from '../../../components/adverts/jumpFrom';
import { usePageAdverts } from '../../../components/adverts/usePageAdverts';
import { onceFree } from '../../../components/dialogs/windowOrder';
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
  useEffect(() => {
    if (!next) return;
    let stop = () => {};
    const timer = setTimeout(
      () => {
        // Whoever is writing a comment by then finishes it first.
        stop = onceFree(() => setPopup(next));
      },
      1000 * (Number(next.delay_time) || 0),
    );
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [next]);

  return {
    top: top === closed ? undefined : top,
    closeTop: () => setClosed(top),
    floating: adverts?.fixedimg,
    popup,
    closePopup: () => setPopup(undefined),
    open(advert: PictureAdvert) {
      setPopup(undefined);
      follow(advert);
    },
  };
}

export type ArticleAdverts = ReturnType<typeof useArticleAdverts>;
