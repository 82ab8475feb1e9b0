import { earlierStudent, newcomer } from './accounts.ts';

const picture = (name: string) => `/files/messages/${name}.png`;

/** The kinds of messages; 9 leads to the customer service. */
export const messageTypes = [
  { id: 1, name: '课程通知', desc: '开课、直播和资料更新', img_url: picture('lessons'), title: '课程通知' },
  { id: 2, name: '服务提醒', desc: '答疑、订单和反馈的回复', img_url: picture('service'), title: '服务提醒' },
  { id: 3, name: '优惠活动', desc: '限时优惠和新课推荐', img_url: picture('offers'), title: '优惠活动' },
  { id: 4, name: '考试资讯', desc: '报名、准考证和成绩查询', img_url: picture('exams'), title: '考试资讯' },
  { id: 5, name: '系统公告', desc: '版本更新和维护通知', img_url: picture('system'), title: '系统公告' },
  { id: 9, name: '在线客服', desc: '有问题，随时问', img_url: picture('chat'), title: '在线客服' },
];

/** Of these, students have no messages at all. */
export const majorsWithoutMessages = [9];

interface Message {
  type: number;
  title: string;
  content: string;
  /** Where its button leads: "personal_msg", or 1 to 8. */
  link: 'personal_msg' | number;
  value?: string;
  newValue?: string;
  service?: string;
}

interface PersonalMessage extends Message {
  student: number;
  days: number;
  isRead?: true;
}

interface PublicMessage extends Message {
  /** Left out: only for who studies for the accounting exams. */
  forAll?: true;
}

/** What everyone is told, visitors too; the newest of each kind first. */
export const publicMessages: PublicMessage[] = [
  { type: 1, title: '今晚有直播', content: '《存货的期末计量》今晚八点开讲，记得提前五分钟进入直播间。', link: 1 },
  { type: 1, title: '讲义更新', content: '第二章固定资产的讲义已更新，新增三道例题。', link: 1 },
  {
    type: 1,
    title: '加入学习群',
    content: '班主任每天在群里发学习计划。',
    link: 3,
    value: '/pages/study-group',
    forAll: true,
  },
  {
    type: 1,
    title: '公开课小程序',
    content: '打开小程序就能听课。',
    link: 6,
    value: 'gh_000000000000,0,pages/index',
    forAll: true,
  },
  { type: 1, title: '关注班主任', content: '第一时间收到开课提醒。', link: 8, value: 'tarvel', forAll: true },
  { type: 3, title: '考前冲刺班限时优惠', content: '原价599元，限时399元，名额有限。', link: 4, value: '602' },
  {
    type: 3,
    title: '不知道选哪门课？',
    content: '告诉老师您的基础，为您推荐课程。',
    link: 2,
    newValue: '30',
    forAll: true,
  },
  { type: 3, title: '老学员专享', content: '联系在线客服，领取老学员续报优惠。', link: 2, forAll: true },
  { type: 3, title: '公式速记营开营', content: '二十一天记住财务管理全部公式。', link: 4, value: '604' },
  { type: 3, title: '三人成团更划算', content: '和好友一起报名，立享拼团价。', link: 4, value: '606' },
  { type: 3, title: '配套教材到货', content: '考点随书标注，扫码看讲解。', link: 4, value: '621' },
  { type: 3, title: '您看过的课程降价了', content: '您看过的课程有新的优惠。', link: 4, value: '608' },
  { type: 3, title: '会员日预告', content: '每月八日会员日，题库会员有优惠。', link: 1, forAll: true },
  { type: 3, title: '问卷抽奖结果', content: '获奖名单已在学习群公布，感谢参与。', link: 7, forAll: true },
  { type: 3, title: '好友助力免费领', content: '邀请好友助力，免费领取课程。', link: 4, value: '613' },
  { type: 4, title: '报名时间公布', content: '请提前准备证件照和学历信息。', link: 5, value: '9001' },
  { type: 4, title: '考试大纲有哪些变化？', content: '老师整理了新旧大纲对照，一篇看懂。', link: 5, value: '9010' },
];

/** What single students are told, the newest first; replies to what they write come on top. */
export const personalMessages: PersonalMessage[] = [
  {
    student: earlierStudent,
    type: 2,
    days: 1,
    title: '课程即将到期提醒',
    content: '您的《会计中级精讲班》还有七天到期，续学请联系客服。',
    link: 'personal_msg',
  },
  {
    student: earlierStudent,
    type: 2,
    days: 2,
    title: '发票开具提醒',
    content: '您有一笔订单可以开具发票，请在确认收货后三十天内申请。',
    link: 'personal_msg',
  },
  {
    student: earlierStudent,
    type: 2,
    days: 6,
    title: '班主任更换通知',
    content: '您的班主任已更换为周老师，有问题可以随时联系。',
    link: 'personal_msg',
    service: 'kfc0000000000000003',
    isRead: true,
  },
  {
    student: newcomer,
    type: 2,
    days: 0,
    title: '欢迎加入',
    content: '课程已经开通，请在学习中心签订服务协议后开始学习。',
    link: 'personal_msg',
  },
];
