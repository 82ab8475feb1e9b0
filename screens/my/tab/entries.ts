import { askToSignIn, openAnswers } from '../../../components/prompts';
import { rnSensorsAnalytics } from '../../../core/analytics';
import { navigate, push, type RouteName } from '../../../core/navigation';
import type { ParamsArgument } from '../../../core/navigation/types';
import { appConfig } from '../../../core/settings';
import { dispatch, getState } from '../../../core/store';
import { currentSubject } from '../../../models/app/currentSubject';
import { isGranted, isSignedIn } from '../../../models/app/rights';

export interface Entry {
  title: string;
  /** Of its picture. */
  icon: string;
  open: () => void;
  /** What is unread there. */
  badge?: 'allUnreadMsgCt' | 'feedbackUnreadMsgCt';
}

const originalPage = '我的';

const page =
  <N extends RouteName>(name: N, params: object = { originalPage }) =>
  () =>
    dispatch(push(name, ...([params] as unknown as ParamsArgument<N>)));

/** Only for who is signed in; others are asked to do so. */
const signedIn = (open: () => void) => () => (isSignedIn(getState().app) ? open() : askToSignIn());

export const openOwnPage = signedIn(page('UserInfo'));

function openMessages() {
  const { majorName } = getState().app.currentMajor;
  rnSensorsAnalytics('MessageCenter', { original_page: originalPage, major_name: majorName });
  page('MessageCenter')();
}

export const cards: Entry[] = [
  { title: '我的订单', icon: 'orders', open: page('MyCourse') },
  {
    title: '我的答疑',
    icon: 'answers',
    open: () => openAnswers(isGranted(currentSubject(getState().app)?.has_handle), '课程页面'),
  },
  { title: '我的下载', icon: 'downloads', open: signedIn(page('oaDownFile', { type: 0, fpage: 'myIndex' })) },
  { title: '我的消息', icon: 'messages', open: openMessages, badge: 'allUnreadMsgCt' },
];

export const lists: Entry[][] = [
  [
    { title: '我的课表', icon: 'timetable', open: page('MySchedule') },
    { title: '使用指南', icon: 'guide', open: page('UseGudie') },
    { title: '常见问题', icon: 'questions', open: page('Problem') },
    { title: '我的优惠券', icon: 'coupons', open: page('MyCouponList') },
    { title: '我的协议', icon: 'protocols', open: page('MySignProtocols') },
  ],
  [
    { title: '投诉反馈', icon: 'feedback', open: page('Feedbook'), badge: 'feedbackUnreadMsgCt' },
    { title: '关于我们', icon: 'about', open: page('AboutUs') },
    { title: '加入合伙人', icon: 'partner', open: page('JoinPartner') },
    {
      title: '用户隐私协议',
      icon: 'agreement',
      open: () => dispatch(navigate('webview', { type: 'zx', routeName: '用户隐私协议', path: appConfig.userPrivacy })),
    },
    { title: '完善信息', icon: 'information', open: page('PerfectInfo') },
    { title: '第三方共享个人信息清单', icon: 'agreement', open: page('PersonalDetailsShareView') },
    { title: '个人信息收集清单', icon: 'agreement', open: signedIn(page('PersonalDetailsCollectView')) },
  ],
];

interface Viewer {
  hasFeedback: boolean;
  isSignedIn: boolean;
  isIos: boolean;
}

/** Some entries are not for everyone. */
export const isOffered = ({ title }: Entry, viewer: Viewer) => {
  if (title === '投诉反馈') return viewer.hasFeedback;
  return title !== '完善信息' || (viewer.isIos && !viewer.isSignedIn);
};
