import { answerRequest } from '../core/requests';
import type { Shape } from '../core/requests/shape';
import type { ReaderComment } from './articles';
import { get, post } from './build';
import type { Flag, Id } from './records';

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
