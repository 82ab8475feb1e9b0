import { earlierStudent } from './accounts.ts';

/** What a student can complain about. */
export const feedbackTypes = ['课程内容', '题目纠错', '功能异常', '客服与老师', '订单与物流', '其他建议'].map(
  (name, place) => ({ id: place + 1, name }),
);

export interface Reply {
  text: string;
  pictures?: string[];
  /** Days since it was written. */
  days: number;
  isRead?: true;
}

interface EarlierFeedback {
  student: number;
  type?: number;
  text: string;
  pictures?: string[];
  days: number;
  reply?: Reply;
  /** Closed: neither in progress nor answered. */
  isClosed?: true;
}

const shown = (...names: string[]) => names.map((name) => `/files/articles/${name}.png`);

/** What students had written before the school opened, the newest first. */
export const earlierFeedback: EarlierFeedback[] = [
  {
    student: earlierStudent,
    type: 3,
    text: '错题本按题型筛选后，返回时又回到了全部题型，希望能记住我的选择。',
    pictures: shown('desk'),
    days: 0,
  },
  {
    student: earlierStudent,
    type: 2,
    text: '第一章 存货第12题的解析和答案对不上，我按讲义算出来是选项B，附上我的笔记和课本截图，麻烦老师核对一下。另外第15题的题干里好像少了一个条件，没有写明是否含税，做题时要猜，建议补充完整，谢谢老师！',
    pictures: shown('map-1', 'map-2', 'notebook'),
    days: 2,
    reply: {
      text: '您好，经老师核对，该题答案为选项B，解析已更正；第15题的题干也已补充“不含税”。感谢您的细心反馈！',
      pictures: shown('map-3', 'map-4'),
      days: 1,
    },
  },
  {
    student: earlierStudent,
    type: 5,
    text: '讲义什么时候发货？',
    days: 9,
    reply: { text: '您好，讲义已于当天下午寄出，可以在我的订单里查看物流。', days: 8 },
  },
  {
    student: earlierStudent,
    type: 6,
    text: '希望增加夜间模式，晚上做题眼睛舒服一点。',
    days: 30,
    reply: { text: '您好，题库设置里已经有夜间模式了，欢迎体验。', days: 28, isRead: true },
  },
  {
    student: earlierStudent,
    text: '直播的时候声音有点小。',
    days: 64,
    reply: { text: '您好，这条反馈与之前的内容相同，已合并处理。', days: 63, isRead: true },
    isClosed: true,
  },
];

/** What everyone is answered who writes after that. */
export const standardReply = '您好，您反馈的问题我们已经收到并处理，感谢您的支持，祝您学习顺利！';
