import { earlierStudent, newcomer } from './accounts.ts';

interface Agreement {
  id: number;
  /** Whose it is, and for which major. */
  student: number;
  major: number;
  soft: string;
  /** Days since it was issued; it runs out after 30. */
  days: number;
  /** Signed on the first day already. */
  isSigned?: true;
  /** 1 the newer form; the older ones, 0 and 2, ask for less, and 2 counts down the days to sign. Left out: 1. */
  form?: 0 | 1 | 2;
  /** A state that the client doesn't know, or none. */
  state?: '3' | null;
  /** The school forgot to fill this in. */
  without?: 'credit_code';
}

/** The students' agreements. Those of major 0 wait nowhere: they are only found among all of the student's. */
export const agreements: Agreement[] = [
  { id: 31, student: newcomer, major: 3, soft: '会计中级VIP全程班', days: 0 },
  { id: 141, student: newcomer, major: 14, soft: '会计实训班', days: 45 },
  { id: 181, student: newcomer, major: 18, soft: '学科知识VIP班', days: 2, without: 'credit_code' },
  { id: 32, student: newcomer, major: 0, soft: '会计初级体验班', days: 4, form: 0 },
  { id: 33, student: earlierStudent, major: 3, soft: '会计中级VIP全程班', days: 120, isSigned: true },
  { id: 34, student: earlierStudent, major: 0, soft: '会计中级考前冲刺班', days: 3 },
  { id: 36, student: earlierStudent, major: 0, soft: '公式速记营', days: 12, form: 2 },
  { id: 37, student: earlierStudent, major: 0, soft: '会计初级体验班', days: 5, form: 0 },
  { id: 38, student: earlierStudent, major: 0, soft: '财务报表分析课', days: 1, form: 2, state: null },
  { id: 39, student: earlierStudent, major: 0, soft: '审计入门课', days: 20, form: 2, state: '3' },
  { id: 40, student: earlierStudent, major: 0, soft: '往年真题精讲班', days: 300, form: 2 },
  { id: 41, student: earlierStudent, major: 0, soft: '经济法精讲班（上一季）', days: 410, form: 2, isSigned: true },
];

interface Notice {
  id: number;
  student: number;
  major: number;
  title: string;
  text: string[];
  form?: 0 | 1;
  isAgreed?: true;
}

export const notices: Notice[] = [
  {
    id: 35,
    student: newcomer,
    major: 3,
    title: '直播课堂须知',
    text: ['请提前五分钟进入直播间。', '课堂内请文明发言，讨论与课程有关的内容。'],
  },
  {
    id: 171,
    student: newcomer,
    major: 17,
    title: '上机练习须知',
    text: ['操作题请在电脑上练习，手机端用于听课。', '练习环境需要安装指定版本的办公软件。'],
  },
  {
    id: 172,
    student: newcomer,
    major: 17,
    title: '考试诚信承诺',
    text: ['本人承诺遵守考试纪律，不参与任何形式的作弊。'],
  },
  {
    id: 42,
    student: earlierStudent,
    major: 0,
    title: '学习群文明公约',
    text: ['请勿在群内发布广告和与学习无关的内容。', '有问题先查讲义，再问老师，提问请附上截图。'],
    form: 1,
  },
  {
    id: 43,
    student: earlierStudent,
    major: 0,
    title: '讲义邮寄须知',
    text: ['讲义在开课前寄出，请核对收货地址。', '签收时如有破损，请拍照联系客服。'],
    isAgreed: true,
  },
];

/** Agreements that are signed on paper: to be handed in, handed in, and one whose picture got lost. */
export const paperAgreements: { student: number; soft: string; picture: 1 | '1' | string }[] = [
  { student: earlierStudent, soft: '会计中级VIP全程班', picture: 1 },
  { student: earlierStudent, soft: '会计中级考前冲刺班', picture: '1' },
  { student: earlierStudent, soft: '中级会计实务精讲班（上一季）', picture: '/files/agreements/paper.png' },
  { student: earlierStudent, soft: '初级会计实务精讲班', picture: '' },
];

export const agreementText = [
  '▶第一条 服务内容：甲方向乙方提供课程视频、直播、讲义、题库和答疑服务，服务期自开课之日起十二个月。',
  '第二条 学习方式：课程在甲方的客户端内学习，账号仅限乙方本人使用。',
  '▶第三条 退费规则：开课七日内且学习不超过三讲的，可申请全额退费；超过后按剩余课时比例退还。',
  '▶第四条 知识产权：课程资料受著作权保护，乙方不得录制、转售或公开传播。',
  '第五条 争议解决：双方协商不成的，由甲方所在地人民法院管辖。',
];
