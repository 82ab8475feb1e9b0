import { answerRequest } from '../../core/requests';
import { get, post } from '../build';
import type { Article } from '../content';
import type { Count, Id } from '../records';

type Listed = Record<string, unknown>;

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
  links?: ArticleLink[] | null;
  /** A page of them. */
  comments?: ReaderComment[] | null;
  /** How many there are. */
  count?: Count | null;
}

/** `cid` 0 is every category; `customer_id` is the user's id, or empty. */
export const getInfoByCategory = post<'cid' | 'page' | 'major_id' | 'customer_id'>(
  answerRequest,
  '/content/Api/GetInfoByCategory',
)<{ info?: Article[]; category_list?: ArticleCategory[] }>;
/** `page` counts the comments' pages from 1. */
export const getNewInfoDetailApi = post<'page' | 'info_id' | 'customer_id'>(
  answerRequest,
  '/content/Api/GetNewInfoDetail',
)<{ detail?: ArticleDetail | null }>;
/** With `source` "download" the comment is on a category of documents, whose id is `info_id`. */
export const saveInfoComment = post<'info_id' | 'customer_id' | 'content' | 'nick_name' | 'image_icon' | 'source?'>(
  answerRequest,
  '/content/Api/SaveInfoComment',
);

// Course documents

export interface DocumentCategory {
  category_id: Id;
  category_name: string;
  cover_img: string;
  file_desc: string;
}

export interface DocumentType {
  id: Id;
  name: string;
  category: DocumentCategory[];
}

export const getDownloadList = get(answerRequest, '/content/Api/getDownloadList?major_id={majorId}')<Listed[]>;
export const getDownloadListNew = get(answerRequest, '/content/Api/getDownloadListNew?major_id={majorId}')<
  DocumentType[]
>;
/** `goods_info` are the courses that go with the documents, `tk_goods_info` the question banks. */
export const getDownloadDetail = get(
  answerRequest,
  '/content/Api/getDownloadDetail?category_id={categoryId}&client_id={clientId}',
)<{
  comments?: ReaderComment[];
  file_list?: Listed[];
  data_Introduction?: string;
  goods_info?: unknown;
  tk_goods_info?: unknown;
}>;
export const addDownloadCount = post<'id'>(answerRequest, '/content/Api/addDownloadCount');
export const checkDownloadAuth = post<'union_id' | 'category_id'>(answerRequest, '/content/Api/checkDownloadAuth')<{
  permission?: unknown;
}>;
