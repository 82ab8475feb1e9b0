import { observable } from '../../core/observable';
import type { Account, Article, Poll } from '../../services/content';
import type { Count, Id } from '../../services/records';
import { sameId } from '../ids';
import type { AppState } from './state';

type ArticleField = 'recommendList' | 'userArticleList' | 'detail';
type Change = (article: Article) => Article;

const everywhere: ArticleField[] = ['recommendList', 'userArticleList', 'detail'];

/** The newest change to articles: a page that holds some of its own carries it out there too. */
export const newestChange = observable<Change>((article) => article);

/** The fields with every article in them as `change` gives it back. */
function mapArticles(app: AppState, change: Change, fields = everywhere): Partial<AppState> {
  newestChange.set(change);
  const changed = fields.map((field) => {
    const held = app[field];
    return [field, Array.isArray(held) ? held.map(change) : held && change(held)];
  });
  return Object.fromEntries(changed);
}

const add = (count: Count | undefined, difference: number) => Number(count ?? 0) + difference;

/** The account is followed, or no longer, wherever it or an article of it is shown. */
export function markFollowed(app: AppState, accountId: Id, follow_status: boolean): Partial<AppState> {
  const mark = (account: Account) => (sameId(account.id, accountId) ? { ...account, follow_status } : account);
  return {
    ...mapArticles(app, (article) => (sameId(article.account_id, accountId) ? { ...article, follow_status } : article)),
    accountList: app.accountList.map(mark),
    accountInfo: app.accountInfo && mark(app.accountInfo),
  };
}

/** The article is liked, or no longer; the open account counts along. */
export function markLiked(app: AppState, articleId: Id, upvote_status: boolean): Partial<AppState> {
  const mark = <T extends { upvote_count?: Count }>(record: T) => ({
    ...record,
    upvote_status,
    upvote_count: add(record.upvote_count, upvote_status ? 1 : -1),
  });
  return {
    ...mapArticles(app, (article) => (sameId(article.info_id, articleId) ? mark(article) : article)),
    accountInfo: app.accountInfo && mark(app.accountInfo),
  };
}

/** One more view in the lists that show views. */
export const countView = (app: AppState, articleId: Id) =>
  mapArticles(
    app,
    (article) =>
      sameId(article.info_id, articleId) ? { ...article, browse_count: add(article.browse_count, 1) } : article,
    ['userArticleList'],
  );

const withVote = (poll: Poll, optionId: Id): Poll => ({
  items: poll.items.map((item) =>
    sameId(item.id, optionId) ? { ...item, choose_count: add(item.choose_count, 1) } : item,
  ),
  choose_status: true,
  choose_option_id: optionId,
  total_choose_count: add(poll.total_choose_count, 1),
});

/** The user's vote in an article's poll. */
export const countVote = (app: AppState, articleId: Id, optionId: Id) =>
  mapArticles(app, (article) =>
    sameId(article.info_id, articleId) && article.options
      ? { ...article, options: withVote(article.options, optionId) }
      : article,
  );
