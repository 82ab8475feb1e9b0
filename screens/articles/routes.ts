import type { RouteTable } from '../../components/shell/routeRecord';
import { colors } from '../../components/theme';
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
  AdvertisementModalView: {
    load: async () => (await import('./article/AdvertisementModalView')).AdvertisementModalView,
    title: '详情页',
    header: 'centred',
    background: colors.card,
    swipeBack: false,
  },
  ArticleDetail: {
    load: async () => (await import('./article/ArticleDetail')).ArticleDetail,
    header: 'own',
    background: colors.card,
  },
  UserDetail: {
    load: async () => (await import('./account/UserDetail')).UserDetail,
    header: 'own',
  },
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
