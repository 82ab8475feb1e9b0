import { type RouteTable, titleOf } from '../../components/shell/routeRecord';
import { colors } from '../../components/theme';
import type { PageTitle } from '../../core/navigation';
import type { FeedbackItem } from '../../services/feedback';
import type { DetailParams } from './account/forms/params';
import type { AppraisalParams } from './appraisals/params';
import type { PaperAgreementParams } from './protocols/params';

/** By whom, for analytics. */
type Opened = { originalPage?: string } | undefined;

declare module '../../core/navigation/types' {
  interface RouteParams {
    UserInfo: Opened;
    Detail: DetailParams | undefined;
    UseGudie: Opened;
    Welfare: Opened;
    Recommend: Opened;
    learnExprience: Opened;
    sendLearnExprience: AppraisalParams;
    PersonalDetailsShareView: Opened;
    PersonalDetailsCollectView: Opened;
    PersonalDetailsCollectInfoView: Opened;
    PersonalDetailsCollectRecordView: Opened;
    MySignProtocols: Opened;
    Problem: Opened;
    ZhuXiao: undefined;
    Anser: { type: number; sensorsdataparams?: PageTitle };
    AboutUs: Opened;
    Feedbook: Opened;
    RecordDetail: FeedbackItem;
    AgreementList: undefined;
    PrivacyAgreement: undefined;
    PrivacyVerificationLogout: undefined;
    AgreementUpload: PaperAgreementParams;
    JoinPartner: Opened;
  }
}

export const myRoutes = {
  MyCenterIndex: { load: async () => (await import('./tab/MyCenterIndex')).MyCenterIndex },
  UserInfo: {
    load: async () => (await import('./account/data/UserInfo')).UserInfo,
    title: '个人资料',
    header: 'centred',
  },
  Detail: {
    load: async () => (await import('./account/forms/Detail')).Detail,
    title: titleOf<'Detail'>('header'),
  },
  UseGudie: {
    load: async () => (await import('./pages/UseGudie')).UseGudie,
    title: '使用指南',
  },
  Welfare: {
    load: async () => (await import('./pages/minor')).Welfare,
    title: '福利中心',
  },
  Recommend: {
    load: async () => (await import('./pages/minor')).Recommend,
    title: '推荐给好友',
  },
  learnExprience: {
    load: async () => (await import('./appraisals/LearnExprience')).LearnExprience,
    header: 'own',
  },
  sendLearnExprience: {
    load: async () => (await import('./appraisals/SendLearnExprience')).SendLearnExprience,
    header: 'own',
  },
  PersonalDetailsShareView: {
    load: async () => (await import('./information/PersonalDetailsShareView')).PersonalDetailsShareView,
    title: '第三方共享个人信息清单',
    header: 'centred',
  },
  PersonalDetailsCollectView: {
    load: async () => (await import('./information/PersonalDetailsCollectView')).PersonalDetailsCollectView,
    title: '个人信息收集清单',
    header: 'centred',
  },
  PersonalDetailsCollectInfoView: {
    load: async () => (await import('./information/CollectedList')).PersonalDetailsCollectInfoView,
    title: '基本信息',
    header: 'centred',
  },
  PersonalDetailsCollectRecordView: {
    load: async () => (await import('./information/CollectedList')).PersonalDetailsCollectRecordView,
    title: '个人信息收集清单',
    header: 'centred',
  },
  MySignProtocols: {
    load: async () => (await import('./protocols/MySignProtocols')).MySignProtocols,
    title: '服务协议',
    header: 'centred',
    swipeBack: false,
  },
  Problem: {
    load: async () => (await import('./pages/Problem')).Problem,
    title: '常见问题',
    header: 'centred',
  },
  ZhuXiao: {
    load: async () => (await import('./account/cancellation/ZhuXiao')).ZhuXiao,
    title: '常见问题',
    header: 'centred',
  },
  Anser: {
    load: async () => (await import('./pages/Anser')).Anser,
    title: '常见问题',
    header: 'centred',
  },
  AboutUs: {
    load: async () => (await import('./pages/AboutUs')).AboutUs,
    title: '关于我们',
    header: 'centred',
  },
  Feedbook: { load: async () => (await import('./feedback/Feedbook')).Feedbook, header: 'own', swipeBack: false },
  RecordDetail: {
    load: async () => (await import('./feedback/RecordDetail')).RecordDetail,
    title: '反馈记录',
    header: 'centred',
  },
  AgreementList: {
    load: async () => (await import('./protocols/AgreementList')).AgreementList,
    title: '查看协议',
    header: 'centred',
  },
  PrivacyAgreement: {
    load: async () => (await import('./account/cancellation/PrivacyAgreement')).PrivacyAgreement,
    title: '注销账号',
    header: 'own',
    background: colors.card,
    swipeBack: false,
  },
  PrivacyVerificationLogout: {
    load: async () => (await import('./account/cancellation/PrivacyVerificationLogout')).PrivacyVerificationLogout,
    title: '注销账号',
    header: 'own',
    background: colors.card,
    swipeBack: false,
  },
  AgreementUpload: {
    load: async () => (await import('./protocols/AgreementUpload')).AgreementUpload,
    header: 'own',
  },
  JoinPartner: {
    load: async () => (await import('./pages/minor')).JoinPartner,
    title: '加入合伙人',
    header: 'centred',
    foot: 'own',
  },
} satisfies RouteTable;
