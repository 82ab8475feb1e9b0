/*
 * Serves the feed of articles and takes in views, likes and poll votes. The articles bring
 * starting counts; what readers add lives in the maps and sets of openReaders, reached through
 * asked.school.readers, and articleFor adds both up whenever an article is shown. Nothing is
 * written back to the articles themselves.
 */
import { type Answers, type Asked, Refusal } from '../asked.ts';
import { accounts, advertArticles, articles, categories, type SampleArticle } from '../data/articles.ts';
import { lessonVideo } from '../questions.ts';
import { timeText } from '../times.ts';

const hour = 3_600_000;
const perPage = 6;

/** The majors without articles. */
const silent = [14];

/**
 * A comment as it is stored. commentsOf takes place away before sending; the other fields go out
 * under these names.
 */
interface Comment {
  /** What it stands below. */
  place: string;
  /**
   * Counts up from 900,000 for written comments. The earlier ones get a hundred times the id they
   * stand below plus their place, such as 1203 for the fourth below 12.
   */
  id: number;
  nick_name: string;
  image_icon: string;
  create_time: string;
  comment_content: string;
}

/** What readers have done since the school opened. Who isn't signed in reads under an empty name. */
export const openReaders = () => ({
  views: new Map<number, number>(),
  /** Readers and the articles they like. */
  likes: new Set<string>(),
  /** The option that a reader chose in a poll. */
  votes: new Map<string, number>(),
  /** Readers and the accounts they follow. */
  follows: new Set<string>(),
  /** The newest first. */
  comments: [] as Comment[],
  /** How often each document was downloaded. */
  downloads: new Map<number, number>(),
});

/**
 * Reader 7 and article 31 give '7 31'. articleFor counts likes by the ending ' 31', so the id must
 * stay last; the space keeps article 131 from counting as 31.
 */
const mark = (reader: string, article: SampleArticle) => `${reader} ${article.id}`;

/**
 * The third option of article 12 gets 123. Up to ten options fit, 121 to 130, before the ids run
 * into those of article 13.
 */
const optionId = (article: SampleArticle, place: number) => article.id * 10 + place + 1;

function pollFor({ school }: Asked, reader: string, article: SampleArticle & { type: 5 }) {
  const { votes } = school.readers;
  const chosen = votes.get(mark(reader, article));
  // The votes of all polls are taken together; that works because an option's id belongs to one
  // article only.
  const cast = [...votes.values()];
  const items = article.options.map(([option_content, count], place) => {
    const id = optionId(article, place);
    return {
      id,
      info_id: article.id,
      option_content,
      choose_count: count + cast.filter((option) => option === id).length,
    };
  });
  // The total includes the new votes: starting counts of 30 and 20 with one vote for the first
  // give 31, 20 and 51. A reader who hasn't voted gets 0 as the chosen option.
  return {
    items,
    choose_status: chosen !== undefined,
    choose_option_id: chosen ?? 0,
    total_choose_count: items.reduce((sum, item) => sum + item.choose_count, 0),
  };
}

/** What a kind of article has beside its text. */
function bodyOf(asked: Asked, reader: string, article: SampleArticle) {
  if (article.type === 1) return { info_image: article.pictures.join(',') };
  if (article.type === 3) return { info_image: article.picture };
  if (article.type === 4) return { info_video: lessonVideo, cover_img: article.cover };
  // With types 1, 3 and 4 handled above, only polls are left here, which is what lets the article
  // pass as type 5.
  return { options: pollFor(asked, reader, article) };
}

/** An article as one reader sees it. */
export function articleFor(asked: Asked, reader: string, article: SampleArticle, major: number) {
  const { views, likes } = asked.school.readers;
  // The empty picture and video fields must stand before bodyOf, which overwrites those that the
  // article's type uses. This way the client gets all of them for every type.
  return {
    id: article.id,
    info_id: article.id,
    info_type: article.type,
    info_title: article.title ?? '',
    content: article.text,
    info_image: '',
    info_video: '',
    cover_img: '',
    ...bodyOf(asked, reader, article),
    links: [],
    account_id: article.account,
    account_name: accounts[article.account],
    major_id: article.major ?? major,
    publish_time: timeText(Date.now() - article.hours * hour),
    browse_count: article.views + (views.get(article.id) ?? 0),
    upvote_status: likes.has(mark(reader, article)),
    upvote_count: article.likes + [...likes].filter((like) => like.endsWith(` ${article.id}`)).length,
  };
}

export function articleAsked(asked: Asked, field: string) {
  // Adverts' articles can be opened by id although the feed doesn't list them.
  const article = [...articles, ...advertArticles].find(({ id }) => id === asked.number(field));
  if (!article) throw new Refusal('该资讯已下架');
  return article;
}

/** The gateway's part: the home tab's feed. */
export const feed: Answers = {
  '/content/Api/GetInfoByCategory': (asked) => {
    const major = asked.number('major_id');
    if (silent.includes(major)) return { info: [], category_list: [] };
    const category = asked.number('cid');
    // Pages count from 1, so page 2 starts at index 6.
    const first = (asked.number('page') - 1) * perPage;
    // An article without a major of its own shows in every major that has a feed, and category 0
    // takes all categories.
    const chosen = articles.filter(
      (article) => (article.major ?? major) === major && (category === 0 || article.cid === category),
    );
    return {
      info: chosen
        .slice(first, first + perPage)
        .map((article) => articleFor(asked, asked.optional('customer_id'), article, major)),
      category_list: categories,
    };
  },
};

/**
 * Views count every call, whoever reads, while likes are a set, so liking twice counts once. Type
 * 1 changes nothing but must be listed, or it would be refused as unknown.
 */
const interactions: Record<number, (asked: Asked, article: SampleArticle) => void> = {
  0: ({ school: { readers } }, { id }) => readers.views.set(id, (readers.views.get(id) ?? 0) + 1),
  1: () => {},
  2: (asked, article) => asked.school.readers.likes.add(mark(asked.optional('customer_id'), article)),
  3: (asked, article) => asked.school.readers.likes.delete(mark(asked.optional('customer_id'), article)),
};

/** The content server: what readers do with an article. */
export const content: Answers = {
  '/Api/Interaction': (asked) => {
    const act = interactions[asked.number('type')];
    if (!act) throw new Refusal('参数错误：type');
    act(asked, articleAsked(asked, 'information_id'));
    return { code: 0 };
  },
  '/Api/Choose': (asked) => {
    const article = articleAsked(asked, 'info_id');
    const option = asked.number('option_id');
    // The type has to be checked first, since only polls have options.
    if (article.type !== 5 || !article.options.some((_, place) => optionId(article, place) === option)) {
      throw new Refusal('没有这个选项');
    }
    const voter = mark(asked.text('customer_id'), article);
    // The first vote stands. A repeated one is answered with code 0 and a message, not a Refusal;
    // here 1 means success, unlike in Interaction.
    if (asked.school.readers.votes.has(voter)) return { code: 0, msg: '您已经投过票了' };
    asked.school.readers.votes.set(voter, option);
    return { code: 1 };
  },
};
