import { type RouteTable, titleOf } from '../../components/shell/routeRecord';
import type { Id } from '../../services/records';
import type { LaterParams } from '../laterParams';
import type { MessageListParams, MessageParams } from './messages/params';
import type { TeacherParams } from './teachers/params';

declare module '../../core/navigation/types' {
  interface RouteParams {
    AdvertisementModalView: LaterParams | undefined;
    ArticleDetail: LaterParams | undefined;
    UserDetail: LaterParams | undefined;
    AnswerList: LaterParams | undefined;
    AnswerDetail: LaterParams | undefined;
    QuestionAnswering: LaterParams | undefined;
    TeachList: undefined;
    TeachDetail: TeacherParams;
    SendBlessing: { teacherId: Id };
    MessageCenter: undefined;
    MessgeList: MessageListParams;
    MessageDetail: MessageParams;
  }
}

export const articlesRoutes = {
  AdvertisementModalView: {},
  ArticleDetail: {},
  UserDetail: {},
  AnswerList: {},
  AnswerDetail: {},
  QuestionAnswering: {},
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
