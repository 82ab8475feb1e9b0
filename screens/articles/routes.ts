import { type RouteTable, titleOf } from '../../components/shell/routeRecord';
import { colors } from '../../components/theme';
import type { Id } from '../../services/records';
import type { AccountParams, ArticleDetailParams } from './article/params';
import type { MessageListParams, MessageParams } from './messages/params';
import type { TeacherParams } from './teachers/params';
import type { AnswerDetailParams, AskingParams } from './threads/params';

declare module '../../core/navigation/types' {
  interface RouteParams {
    /** An advert names its article. */
    AdvertisementModalView: { infoId: Id };
    ArticleDetail: ArticleDetailParams;
    UserDetail: AccountParams;
    AnswerList: { index: null } | { localIndexData: null } | undefined;
    AnswerDetail: AnswerDetailParams;
    QuestionAnswering: AskingParams;
    TeachList: undefined;
    TeachDetail: TeacherParams;
    SendBlessing: { teacherId: Id };
    MessageCenter: undefined;
    MessgeList: MessageListParams;
    MessageDetail: MessageParams;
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
    foot: 'own',
  },
  UserDetail: {
    load: async () => (await import('./account/UserDetail')).UserDetail,
    header: 'own',
  },
  AnswerList: {
    load: async () => (await import('./threads/AnswerList')).AnswerList,
    title: '答疑',
    header: 'own',
    swipeBack: false,
  },
  AnswerDetail: {
    load: async () => (await import('./threads/AnswerDetail')).AnswerDetail,
    title: '详情',
    header: 'centred',
    swipeBack: false,
  },
  QuestionAnswering: {
    load: async () => (await import('./threads/QuestionAnswering')).QuestionAnswering,
    title: '提问',
    header: 'centred',
    swipeBack: false,
  },
  TeachList: {
    load: async () => (await import('./teachers/TeachList')).TeachList,
    title: '名师风采',
    swipeBack: false,
  },
  TeachDetail: {
    load: async () => (await import('./teachers/TeachDetail')).TeachDetail,
    title: '详情',
    header: 'centred',
  },
  SendBlessing: {
    load: async () => (await import('./teachers/SendBlessing')).SendBlessing,
    title: '评论',
    header: 'own',
  },
  MessageCenter: {
    load: async () => (await import('./messages/MessageCenter')).MessageCenter,
    title: '消息中心',
    header: 'own',
  },
  MessgeList: {
    load: async () => (await import('./messages/MessgeList')).MessgeList,
    title: titleOf<'MessgeList'>('title'),
    header: 'own',
    swipeBack: false,
  },
  MessageDetail: {
    load: async () => (await import('./messages/MessageDetail')).MessageDetail,
    title: titleOf<'MessageDetail'>('title'),
    header: 'own',
  },
} satisfies RouteTable;
