import { useEffect, useEffectEvent, useState } from 'react';
import { useArticleChanges } from '../../../components/articles/useArticleChanges';
import { nothing } from '../../../components/loading/useLoaded';
import { usePages } from '../../../components/loading/usePages';
import { useSelector } from '../../../core/store';
import { type ArticleCategory, getInfoByCategory } from '../../../services/articles';

/** Articles of every category; the first chip stands for them. */
const all = { cid: 0 as ArticleCategory['cid'], place: 0, taps: 0 };

/**
 * The articles of the major and their categories. Another user or major, a press on the tab and each choice of a category
 * begin with a first page; a late reply to what was asked before is left to it. After a press, what was here stays until
 * the new has come.
 */
export function useFeed(presses: number) {
  const userId = useSelector((state) => state.app.user.id);
  const { majorId, subjectId } = useSelector((state) => state.app.currentMajor);
  const isChosen = !!subjectId;
  const visit = `${majorId} ${userId} ${isChosen}`;
  const [choice, setChoice] = useState({ ...all, visit, presses });
  const { cid, place, taps } = choice.visit === visit && choice.presses === presses ? choice : all;

  const list = usePages(
    async (page) =>
      isChosen ? getInfoByCategory({ cid, page, major_id: majorId, customer_id: userId ?? '' }) : nothing(),
    [visit, taps],
    {
      entries: (data) => data?.info ?? [],
      id: ({ info_id }) => info_id,
      isLast: (data) => !data?.info.length,
    },
  );
  const renew = useEffectEvent(() => list.reload(1));
  useEffect(() => {
    if (presses > 0) renew();
  }, [presses]);
  useArticleChanges(list.changeAll);

  /** The newest categories stay while articles load. */
  const [known, setKnown] = useState({ majorId, data: list.data });
  if (list.data && list.data !== known.data) setKnown({ majorId, data: list.data });
  const categories = (known.majorId === majorId && known.data?.category_list) || [];

  return {
    list,
    categories,
    place,
    /** Whether the reader has chosen a category in this visit. */
    hasChosen: taps > 0,
    choose: (category: ArticleCategory, at: number) =>
      setChoice({ cid: category.cid, place: at, taps: choice.taps + 1, visit, presses }),
  };
}
