interface Appraisal {
  name: string;
  /** Its place among the students' pictures. */
  picture?: number;
  days: number;
  text: string;
  /** The teacher's answer; a name of his own is left out by some. */
  answer?: string;
  answeredBy?: string;
}

interface KnowledgePart {
  /** Its name in the question bank. */
  name: string;
  /** hh:mm:ss of the video; some have no place in it yet. */
  from?: string;
  to?: string;
}

export interface LessonPage {
  /** A video of 20 seconds, for all that happens at the end. */
  isShort?: true;
  /** Without details, without its teacher and the learning guide, or with all of them. */
  details?: 'none' | 'bare';
  points?: KnowledgePart[];
  appraisals?: Appraisal[];
  /** Questions on the way. */
  quiz?: 'long' | 'short';
  /** What a student is asked who leaves the lesson for the first time. */
  leaving?: 'questionnaire' | 'evaluation';
}

/** What stands below the video of a lesson, by the lesson's id; the others have plain details alone. */
export const lessonPages: Record<number, LessonPage> = {
  5101: {
    points: [
      { name: '存货的确认', from: '00:00:05', to: '00:00:40' },
      { name: '外购存货的成本', from: '00:00:40', to: '00:01:45' },
      { name: '加工取得存货的成本', from: '00:01:45', to: '00:02:30' },
      { name: '存货的盘存制度', from: '00:02:30', to: '00:03:00' },
      { name: '可变现净值的确定' },
    ],
    appraisals: [
      {
        name: '林间小鹿',
        picture: 1,
        days: 0,
        text: '采购成本那道例题讲得特别清楚，运输途中的合理损耗终于不会错了。',
        answer: '合理损耗计入成本、不减总价，只影响单位成本。记住这一句就够了，加油！',
        answeredBy: '陈静怡',
      },
      { name: '', days: 1, text: '请问进口关税也计入存货成本吗？', answer: '计入。可以抵扣的增值税不计入。' },
      { name: '小满', picture: 4, days: 2, text: '通勤路上听完一遍，晚上看讲义再过一遍，正好。' },
      { name: '备考第三年', days: 3, text: '前三分钟就把整章框架讲明白了。' },
      { name: '向阳', picture: 2, days: 5, text: '课堂小测很有用，走神的时候一下就被拉回来了。' },
      { name: '今天也要刷题', picture: 3, days: 6, text: '希望多讲一点委托加工物资的消费税。' },
      { name: '橙子汽水', days: 8, text: '讲义和视频对得上，打印出来做笔记很方便。' },
      { name: '数字控', picture: 1, days: 11, text: '1.5倍速刚刚好，节奏舒服。' },
      { name: '早起的会计', days: 14, text: '打卡第一讲！' },
      {
        name: '佛系考生',
        picture: 2,
        days: 17,
        text: '商业企业的进货费用金额较小的，可以直接计入当期损益，这一点老师提醒了两遍，考试果然考到了。感谢！',
      },
      { name: '小镇会计', days: 21, text: '声音清楚，板书工整。' },
      { name: '晴天', picture: 4, days: 26, text: '零基础也能听懂。' },
    ],
    quiz: 'long',
    leaving: 'questionnaire',
  },
  5102: {
    points: [
      { name: '发出存货的计量', from: '00:00:10', to: '00:02:00' },
      { name: '存货跌价准备', from: '00:02:00', to: '00:03:00' },
    ],
    appraisals: [
      { name: '周周复盘', picture: 3, days: 4, text: '移动加权平均法的表格可以放进讲义里吗？' },
      { name: '阿哲', days: 9, text: '先进先出法讲得很细。' },
    ],
  },
  5103: { isShort: true, leaving: 'evaluation' },
  5106: { leaving: 'evaluation' },
  5121: { isShort: true, quiz: 'short', leaving: 'questionnaire' },
  5122: { isShort: true, details: 'bare' },
  14102: { details: 'none' },
  18102: { details: 'none' },
};
