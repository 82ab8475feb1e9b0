import { answerRequest } from '../../core/requests';
import type { Shape } from '../../core/requests/shape';
import { get, post } from '../build';
import type { Article } from '../content';
import { article } from '../content';
import type { Count, Flag, Id } from '../records';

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

export const documentType: Shape<DocumentType> = { category: [{}] };

export interface DocumentFile {
  id: Id;
  category_id: Id;
  file_name: string;
  /** Its format. */
  file_type?: string | null;
  /** In MB. */
  file_size?: Id | null;
  /** Empty while there is nothing to download. */
  file_url?: string | null;
}

export const documentFile: Shape<DocumentFile> = { file_name: '' };

/** A category as a list of all documents has it. */
export interface CategoryFiles {
  category_id: Id;
  category_name: string;
  file_list: DocumentFile[];
}

export const categoryFiles: Shape<CategoryFiles> = { file_list: [documentFile] };

interface CategoryGoods {
  id: Id;
  name: string;
}

/** A category as its page shows it. */
export interface CategoryDetail {
  category_name: string;
  file_desc?: string;
  cover_img: string;
  detail_img?: string | null;
  /** The documents in print. */
  paper_goods_info?: CategoryGoods & { price?: Id | null };
  /** Whom they suit, and how to use them. */
  file_suit?: string;
  file_usage?: string;
  data_Introduction?: string | null;
  /** The course that goes with them, and the question bank. */
  goods_info?: CategoryGoods;
  tk_goods_info?: CategoryGoods;
  comments: ReaderComment[];
  file_list: DocumentFile[];
}

export const categoryDetail: Shape<CategoryDetail> = {
  category_name: '',
  cover_img: '',
  paper_goods_info: {},
  goods_info: {},
  tk_goods_info: {},
  comments: [{}],
  file_list: [documentFile],
};

export const getDownloadList = get(answerRequest, '/content/Api/getDownloadList?major_id={majorId}').gives<
  CategoryFiles[]
>([categoryFiles]);
export const getDownloadListNew = get(answerRequest, '/content/Api/getDownloadListNew?major_id={majorId}').gives<
  DocumentType[]
>([documentType]);
export const getDownloadDetail = get(
  answerRequest,
  '/content/Api/getDownloadDetail?category_id={categoryId}&client_id={clientId}',
).gives<CategoryDetail>(categoryDetail);
export const addDownloadCount = post<'id'>(answerRequest, '/content/Api/addDownloadCount');
export const checkDownloadAuth = post<'union_id' | 'category_id'>(
  answerRequest,
  '/content/Api/checkDownloadAuth',
).gives<{
  permission?: Flag;
}>({});
