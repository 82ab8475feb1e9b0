import type { RouteTable } from '../../components/shell/routeRecord';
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
  TeachList: {},
  TeachDetail: {},
  SendBlessing: {},
  MessageCenter: {},
  MessgeList: {},
  MessageDetail: {},
} satisfies RouteTable;
