import { navigate, push } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import type { User } from '../../../services/records';
import { openForm } from '../account/openForm';

/** Personal information that the client collects. */
export interface Collected {
  name: string;
  purpose: string;
  scene: string;
  /** What has been collected, or the user's field that says so. */
  situation?: string;
  field?: 'image_icon' | 'user_nicename' | 'user_phone';
  link: string;
  open: () => void;
}

const openOwnPage = () => dispatch(push('UserInfo'));

export const basics: Collected[] = [
  {
    name: '头像',
    purpose: '完善账号信息',
    scene: '用户注册时',
    field: 'image_icon',
    link: '个人信息',
    open: openOwnPage,
  },
  {
    name: '昵称',
    purpose: '完善账号信息',
    scene: '用户注册时',
    field: 'user_nicename',
    link: '个人信息',
    open: openOwnPage,
  },
  {
    name: '手机号',
    purpose: '创建账号，身份验证',
    scene: '用户注册时，修改绑定收集号时',
    field: 'user_phone',
    link: '个人信息',
    open: openOwnPage,
  },
  {
    name: '账号及密码',
    purpose: '创建账号',
    scene: '用户首次创建账号时，修改密码时',
    field: 'user_phone',
    link: '修改登录密码',
    open: () => openForm('修改密码'),
  },
];

export const records: Collected[] = [
  {
    name: '看课记录',
    purpose: '为用户提供个性化服务',
    scene: '用户看课时',
    situation: '详见课程页',
    link: '看课记录',
    open: () => dispatch(navigate('SVipIndex')),
  },
  {
    name: '订单记录',
    purpose: '客服与售后服务及争议处理；提供用户所购买的商品或服务，个性化推荐',
    scene: '用户下单时',
    situation: '详见我的订单',
    link: '订单记录',
    open: () => dispatch(push('MyCourse')),
  },
];

export const situationOf = ({ situation, field }: Collected, user: User) =>
  situation ?? (field && user[field] ? '收集1条' : '——');

export const categories = [
  {
    title: '基本信息',
    desc: '为了帮助您创建账号、登录并验证身份，在您完善账号、实名认证、使用服务、观看课程、练习题目、咨询问题或下单时，我们会收集您的昵称、手机号、身份信息等基本信息。',
    open: () => dispatch(push('PersonalDetailsCollectInfoView')),
  },
  {
    title: '使用过程信息',
    desc: '为了向您提供课程、题库和答疑服务，展示搜索、浏览、收藏和关注记录并进行推荐，在您使用产品或服务的过程中，我们会收集您的订单等记录。',
    open: () => dispatch(push('PersonalDetailsCollectRecordView')),
  },
];
