import { newcomer } from './accounts.ts';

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
  /** The older form asks for less. */
  isOld?: true;
  /** The school forgot to fill this in. */
  without?: 'credit_code';
}

/** The students' agreements: to be signed, run out, incomplete, of the older form, signed. */
export const agreements: Agreement[] = [
  { id: 31, student: newcomer, major: 3, soft: '会计中级VIP全程班', days: 0 },
  { id: 141, student: newcomer, major: 14, soft: '会计实训班', days: 45 },
  { id: 181, student: newcomer, major: 18, soft: '学科知识VIP班', days: 2, without: 'credit_code' },
  { id: 32, student: newcomer, major: 0, soft: '会计初级体验班', days: 4, isOld: true },
  { id: 33, student: 10005, major: 3, soft: '会计中级VIP全程班', days: 120, isSigned: true },
];

interface Notice {
  id: number;
  student: number;
  major: number;
  title: string;
  text: string[];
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
];

export const agreementText = [
  '▶第一条 服务内容：甲方向乙方提供课程视频、直播、讲义、题库和答疑服务，服务期自开课之日起十二个月。',
  '第二条 学习方式：课程在甲方的客户端内学习，账号仅限乙方本人使用。',
  '▶第三条 退费规则：开课七日内且学习不超过三讲的，可申请全额退费；超过后按剩余课时比例退还。',
  '▶第四条 知识产权：课程资料受著作权保护，乙方不得录制、转售或公开传播。',
  '第五条 争议解决：双方协商不成的，由甲方所在地人民法院管辖。',
];
