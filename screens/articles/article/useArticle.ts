import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { tellArticle } from '../../../components/articles/tellArticle';
import { useArticleChanges } from '../../../components/articles/useArticleChanges';
import { commentKey } from '../../../components/comments/CommentBlock';
import type { Loaded } from '../../../components/loading/useLoaded';
import { usePages } from '../../../components/loading/usePages';
import { tellFailure } from '../../../core/messages';
import { succeeded } from '../../../core/requests/succeeded';
import { useSelector } from '../../../core/store';
import { newestChange } from '../../../models/app/articleMarks';
import { currentStudent } from '../../../models/app/currentStudent';
import { type Article, type ArticleDetail, getNewInfoDetailApi } from '../../../services/articles';
import type { Id } from '../../../services/records';

/** What readers change in an article. */
const marks = ({ upvote_status, upvote_count, options }: Article) => ({ upvote_status, upvote_count, options });

/** An article with its comments, which come page by page, each with the article as it is by then. */
export function useArticle(infoId: Id) {
  const [article, setArticle] = useState<ArticleDetail>();
  /** How often the article has come. */
  const [turn, setTurn] = useState(0);

  const comments = usePages(
    async (page) => {
      const before = newestChange.get();
      const reply = await getNewInfoDetailApi({ page, info_id: infoId, customer_id: currentStudent().userId });
      const detail = succeeded(reply) && reply.data?.detail;
      if (detail) {
        // What the reader did while this was on its way may not be in it.
        const isOlder = newestChange.get() !== before;
        setArticle((held) => (held && isOlder ? { ...detail, ...marks(held) } : detail));
        setTurn((last) => last + 1);
        tellArticle('ViewArticle', detail);
      }
      return reply;
    },
    [infoId],
    {
      entries: (data) => data?.detail?.comments,
      id: commentKey,
      isLast: (data) => !data?.detail?.comments.length,
      onFailure: tellFailure('数据获取失败, '),
    },
  );

  /** The likes and votes are counted here too, the views are those that came with the article. */
  useArticleChanges((change) => setArticle((held) => held && { ...held, ...marks(change(held)) }));

  // Each reader has likes and votes of his own.
  const userId = useSelector(({ app }) => app.user.id);
  const reader = useRef(userId);
  const renew = useEffectEvent(() => comments.reload(1));
  useEffect(() => {
    if (reader.current !== userId) renew();
    reader.current = userId;
  }, [userId]);

  const loaded: Loaded<ArticleDetail> = { state: comments.state, data: article, reload: comments.retry };
  return { loaded, turn, comments, renew: () => comments.reload(1) };
}
