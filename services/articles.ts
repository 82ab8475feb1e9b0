import { answerRequest, contentRequest } from '../core/requests';
import type { Shape } from '../core/requests/shape';
import { post } from './build';
import type { Count, Id, Outcome } from './records';

export interface PollOption {
  id: Id;
  /** The article. */
  info_id?: Id;
  option_content: string;
  choose_count?: Count;
}

export interface Poll {
  items: PollOption[];
  /** The user has voted, for this option. */
  choose_status?: boolean;
  choose_option_id?: Id;
  total_choose_count?: Count;
}

export const poll: Shape<Poll> = { items: [{ option_content: '' }] };

export interface Article {
  info_id: Id;
  /** 1 pictures, 3 a text, 4 a video, 5 a poll. */
  info_type?: Id;
  info_title: string;
  content: string;
  /** Of type 1 all its pictures, joined by ','; of type 3 a small one. */
  info_image: string;
  cover_img?: string;
  major_id?: Id;
  publish_time?: string;
  account_id: Id;
  account_name?: string;
  /** The user likes the article. */
  upvote_status?: boolean;
  upvote_count?: Count;
  browse_count?: Count;
  options?: Poll;
  [field: string]: unknown;
}

export const article: Shape<Article> = { info_title: '', content: '', info_image: '', options: poll };

/** Who publishes articles. */
export interface Account {
  id: Id;
  account_name?: string;
  image?: string | null;
  describe?: string | null;
  /** 1: the user follows it. */
  follow?: Id;
  /** How many follow it. */
  fans?: Count;
  /** How often its articles were shared. */
  forward?: Count;
  [field: string]: unknown;
}

/** `type` 0 follow, 1 unfollow; code 0: done. */
export const Follow = post<'account_id' | 'type' | 'customer_id'>(contentRequest, '/Api/Follow').gives<Outcome>({});
/** `type` 0 opened, 1 shared, 2 liked, 3 like taken back. */
export const AddInfoData = post<'type' | 'information_id' | 'customer_id'>(contentRequest, '/Api/Interaction');
/** A vote; code 1: counted. */
export const Choose = post<'customer_id' | 'info_id' | 'option_id'>(contentRequest, '/Api/Choose').gives<Outcome>({});
/** Code 0 with the page in the inner `data`. */
export const GetAccountInfo = post<'page' | 'account_id' | 'customer_id'>(
  contentRequest,
  '/?service=App.Account.GetAccountInfo',
).gives<Outcome & { data?: { account?: Account; info: Article[] } }>({ data: { account: {}, info: [article] } });
/** The article, and others recommended with it. */
export const GetInfoDetail = post<'account_id' | 'id' | 'customer_id'>(contentRequest, '/Api/GetInfoDetailNew').gives<{
  detail?: Article;
  info: Article[];
}>({ detail: article, info: [article] });

export interface ArticleCategory {
  cid: Id;
  name: string;
}

/** What a reader has written below an article or documents. */
export interface ReaderComment {
  id?: Id;
  /** In place of `id` where that is missing. */
  comment_id?: Id;
  nick_name?: string;
  image_icon?: string;
  create_time?: string;
  comment_content?: string;
}

/** A label below an article: a jump, see `components/adverts/jump`. */
export interface ArticleLink {
  id: Id;
  link_title: string;
  link_type: Id;
  value?: string | number | null;
  newValue?: Id | null;
  account_id?: Id;
}

/** An article as its page shows it. */
export interface ArticleDetail extends Article {
  account_name: string;
  publish_time: string;
  major_id: number | string;
  info_video?: string;
  links: ArticleLink[];
  /** A page of them. */
  comments: ReaderComment[];
  /** How many there are. */
  count?: Count | null;
}

export const articleDetail: Shape<ArticleDetail> = { ...article, links: [{}], comments: [{}] };

/** `cid` 0 is every category; `customer_id` is the user's id, or empty. */
export const getInfoByCategory = post<'cid' | 'page' | 'major_id' | 'customer_id'>(
  answerRequest,
  '/content/Api/GetInfoByCategory',
).gives<{ info: Article[]; category_list: ArticleCategory[] }>({ info: [article], category_list: [{}] });
/** `page` counts the comments' pages from 1. */
export const getNewInfoDetailApi = post<'page' | 'info_id' | 'customer_id'>(
  answerRequest,
  '/content/Api/GetNewInfoDetail',
).gives<{ detail?: ArticleDetail }>({ detail: articleDetail });
/** With `source` "download" the comment is on a category of documents, whose id is `info_id`. */
export const saveInfoComment = post<'info_id' | 'customer_id' | 'content' | 'nick_name' | 'image_icon' | 'source?'>(
  answerRequest,
  '/content/Api/SaveInfoComment',
);
