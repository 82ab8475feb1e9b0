import type { RouteTable } from '../../components/shell/routeRecord';
import type { Id } from '../../services/records';
import type { LaterParams } from '../laterParams';
import type { AccountParams, ArticleDetailParams } from './article/params';

declare module '../../core/navigation/types' {
  interface RouteParams {
    /** An advert names its article. */
    AdvertisementModalView: { infoId: Id };
    ArticleDetail: ArticleDetailParams;
    UserDetail: AccountParams;
    AnswerList: LaterParams | undefined;
    AnswerDetail: LaterParams | undefined;
    QuestionAnswering: LaterParams | undefined;
    TeachList: LaterParams | undefined;
    TeachDetail: LaterParams | undefined;
    SendBlessing: LaterParams | undefined;
    MessageCenter: LaterParams | undefined;
    MessgeList: LaterParams | undefined;
    MessageDetail: LaterParams | undefined;
  }
}

export const articlesRoutes = {
  AdvertisementModalView: {},
  ArticleDetail: {},
  UserDetail: {},
  AnswerList: {},
  AnswerDetail: {},
  QuestionAnswering: {},
  TeachList: {},
  TeachDetail: {},
  SendBlessing: {},
  MessageCenter: {},
  MessgeList: {},
  MessageDetail: {},
} satisfies RouteTable;
