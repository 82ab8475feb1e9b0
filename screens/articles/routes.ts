import type { RouteTable } from '../../components/shell/routeRecord';
import type { LaterParams } from '../laterParams';
import type { AnswerDetailParams, AskingParams } from './questions/params';

declare module '../../core/navigation/types' {
  interface RouteParams {
    AdvertisementModalView: LaterParams | undefined;
    ArticleDetail: LaterParams | undefined;
    UserDetail: LaterParams | undefined;
    AnswerList: { index: null } | { localIndexData: null } | undefined;
    AnswerDetail: AnswerDetailParams;
    QuestionAnswering: AskingParams;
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
