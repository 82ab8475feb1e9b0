import { observable } from '../../core/observable';
import type { Article, Poll } from '../../services/articles';
import type { Count, Id } from '../../services/records';
import { sameId } from '../ids';

/** The newest change to articles: each page that holds some carries it out there. */
export const newestChange = observable((article: Article) => article);

const changeArticle = (articleId: Id, change: (article: Article) => Partial<Article>) =>
  newestChange.set((article) => (sameId(article.info_id, articleId) ? { ...article, ...change(article) } : article));

const add = (count: Count | undefined, difference: number) => Number(count ?? 0) + difference;

/** The article is liked, or no longer. */
export const markLiked = (articleId: Id, upvote_status: boolean) =>
  changeArticle(articleId, ({ upvote_count }) => ({
    upvote_status,
    upvote_count: add(upvote_count, upvote_status ? 1 : -1),
  }));

export const countView = (articleId: Id) =>
  changeArticle(articleId, ({ browse_count }) => ({ browse_count: add(browse_count, 1) }));

const withVote = (poll: Poll, optionId: Id): Poll => ({
  items: poll.items.map((item) =>
    sameId(item.id, optionId) ? { ...item, choose_count: add(item.choose_count, 1) } : item,
  ),
  choose_status: true,
  choose_option_id: optionId,
  total_choose_count: add(poll.total_choose_count, 1),
});

/** The user's vote in an article's poll. */
export const countVote = (articleId: Id, optionId: Id) =>
  changeArticle(articleId, ({ options }) => ({ options: options && withVote(options, optionId) }));
