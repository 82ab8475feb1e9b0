import { type RouteTable, titleOf } from '../../components/shell/routeRecord';
import type { LaterParams } from '../laterParams';

declare module '../../core/navigation/types' {
  interface RouteParams {
    UserInfo: LaterParams | undefined;
    Detail: LaterParams | undefined;
    UseGudie: LaterParams | undefined;
    Welfare: LaterParams | undefined;
    Recommend: LaterParams | undefined;
    learnExprience: LaterParams | undefined;
    sendLearnExprience: LaterParams | undefined;
    PersonalDetailsShareView: LaterParams | undefined;
    PersonalDetailsCollectView: LaterParams | undefined;
    PersonalDetailsCollectInfoView: LaterParams | undefined;
    PersonalDetailsCollectRecordView: LaterParams | undefined;
    MySignProtocols: LaterParams | undefined;
    Problem: LaterParams | undefined;
    ZhuXiao: LaterParams | undefined;
    Anser: LaterParams | undefined;
    AboutUs: LaterParams | undefined;
    Feedbook: LaterParams | undefined;
    RecordDetail: LaterParams | undefined;
    AgreementList: LaterParams | undefined;
    PrivacyAgreement: LaterParams | undefined;
    PrivacyVerificationLogout: LaterParams | undefined;
    AgreementUpload: LaterParams | undefined;
    JoinPartner: LaterParams | undefined;
  }
}

export const myRoutes = {
  UserInfo: { title: '个人资料', header: 'centred' },
  Detail: { title: titleOf<'Detail'>('header') },
  UseGudie: {},
  Welfare: { title: '福利中心' },
  Recommend: { title: '推荐给好友' },
  learnExprience: {},
  sendLearnExprience: {},
  PersonalDetailsShareView: {},
  PersonalDetailsCollectView: {},
  PersonalDetailsCollectInfoView: {},
  PersonalDetailsCollectRecordView: {},
  MySignProtocols: {},
  Problem: { title: '常见问题', header: 'centred' },
  ZhuXiao: { title: '常见问题', header: 'centred' },
  Anser: { title: '常见问题', header: 'centred' },
  AboutUs: { title: '关于我们', header: 'centred' },
  Feedbook: {},
  RecordDetail: { title: '反馈记录', header: 'centred' },
  AgreementList: { title: '查看协议', header: 'centred' },
  PrivacyAgreement: {},
  PrivacyVerificationLogout: {},
  AgreementUpload: {},
  JoinPartner: { title: '加入合伙人', header: 'centred' },
} satisfies RouteTable;
