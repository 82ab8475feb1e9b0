import { type Answers, type Asked, Refusal } from '../asked.ts';
import { accounts, advertArticles, articles } from '../data/articles.ts';
import { articleLinks, articleTexts } from '../data/articleTexts.ts';
import { commentsBelow } from '../data/comments.ts';
import { students } from '../data/students.ts';
import { holdsContacts } from '../messages/checks.ts';
import { timeText } from '../times.ts';
import { articleAsked, articleFor } from './articles.ts';

const hour = 3_600_000;
const onPage = 10;

export const pageAt = <T>(list: T[], page: number) => list.slice((Math.max(1, page) - 1) * onPage).slice(0, onPage);

/** Below an article, or below documents, which are told apart by their source. */
const placeOf = (id: number, source = '') => `${source} ${id}`;

const earlierComments = (below: number, texts: string[]) =>
  texts.map((comment_content, place) => {
    const student = students[(place + below) % students.length];
    return {
      id: below * 100 + place,
      nick_name: student?.user_nicename || `学员${student?.user_phone.slice(-4)}`,
      image_icon: student?.image_icon ?? '',
      create_time: timeText(Date.now() - (place * 7 + 1) * hour),
      comment_content,
    };
  });

/** What was written below an article or documents since the school opened, and the texts from before. */
export function commentsOf(asked: Asked, id: number, texts: string[], source?: string) {
  const written = asked.school.readers.comments.filter(({ place }) => place === placeOf(id, source));
  return [...written.map(({ place, ...comment }) => comment), ...earlierComments(id, texts)];
}

const paragraph = (text: string, picture: string) => `<p>${text}</p><p><img src="${picture}" width="60%"></p>`;

/** An article with all that its page shows. */
function wholeArticle(asked: Asked, field: string) {
  const article = articleAsked(asked, field);
  const comments = commentsOf(asked, article.id, commentsBelow(article.id));
  const text = articleTexts[article.id];
  return {
    ...articleFor(asked, asked.optional('customer_id'), article, 3),
    ...(article.type === 3 && { content: text ?? paragraph(article.text, article.picture) }),
    links: articleLinks[article.id] ?? [],
    // Nobody can comment on what only adverts lead to.
    ...(!advertArticles.includes(article) && {
      comments: pageAt(comments, Number(asked.optional('page'))),
      count: comments.length,
    }),
  };
}

/** The gateway's part: an article's page, and what readers write below it. */
export const articlePages: Answers = {
  '/content/Api/GetNewInfoDetail': (asked) => ({ detail: wholeArticle(asked, 'info_id') }),
  '/content/Api/SaveInfoComment': (asked) => {
    const { comments } = asked.school.readers;
    const text = asked.text('content');
    if (holdsContacts(text)) throw new Refusal('评论中含有联系方式，请修改后再提交');
    const id = 900_000 + comments.length;
    comments.unshift({
      place: placeOf(asked.number('info_id'), asked.optional('source')),
      id,
      nick_name: asked.optional('nick_name'),
      image_icon: asked.optional('image_icon'),
      create_time: timeText(Date.now()),
      comment_content: text,
    });
    return { id };
  },
};

/** An account as one reader sees it; one has nothing to say of itself. */
function accountFor({ school }: Asked, reader: string, id: number) {
  const name = accounts[id];
  if (!name) throw new Refusal('没有这个账号');
  const isFollowed = school.readers.follows.has(`${reader} ${id}`);
  return {
    id,
    image: id === 13 ? '' : `/files/teachers/${id === 12 ? 1 : 6}.png`,
    account_name: name,
    describe: id === 13 ? null : '每天一篇备考干货，陪您走到考场。',
    follow: isFollowed ? 1 : 0,
    fans: 1280 * (id - 9) + (isFollowed ? 1 : 0),
    forward: 96 * (id - 9),
  };
}

/** A page of the articles of some accounts. */
export const articlesBy = (asked: Asked, ids: number[]) =>
  pageAt(
    [...articles, ...advertArticles].filter(({ account }) => ids.includes(account)),
    Number(asked.optional('page')),
  ).map((article) => articleFor(asked, asked.optional('customer_id'), article, 3));

/** The content server's part: who publishes, and his articles. */
export const accountPages: Answers = {
  '/?service=App.Account.GetAccountInfo': (asked) => {
    const id = asked.number('account_id');
    const account = accountFor(asked, asked.optional('customer_id'), id);
    return { code: 0, data: { account, info: articlesBy(asked, [id]) } };
  },
  '/Api/GetInfoDetailNew': (asked) => ({ detail: wholeArticle(asked, 'id'), info: [] }),
  '/Api/Follow': (asked) => {
    const { follows } = asked.school.readers;
    const follow = `${asked.optional('customer_id')} ${asked.number('account_id')}`;
    if (asked.number('type') === 0) follows.add(follow);
    else follows.delete(follow);
    return { code: 0 };
  },
};
