interface QuizQuestion {
  id: number;
  /** When it comes up in the video, as the office wrote it; one without a time never does. */
  at: string;
  /** 1 one letter, 2 several, 3 true or false. */
  type: '1' | '2' | '3';
  material?: string;
  title: string;
  options: string[];
  answer: string;
}

/** The questions that come up during a lesson; what has the same second comes up together. */
export const quizzes: Record<'long' | 'short', QuizQuestion[]> = {
  long: [
    {
      id: 96101,
      at: '00:00:08',
      type: '1',
      title: '下列各项中，属于企业存货的是（ ）。',
      options: ['在途物资', '工程物资', '受托代销商品', '已售出待对方提走的商品'],
      answer: 'A',
    },
    {
      id: 96102,
      at: '0:0:8',
      type: '3',
      title: '存货确认的条件之一，是它的成本能够可靠地计量。',
      options: ['正确', '错误'],
      answer: 'A',
    },
    {
      id: 96103,
      at: '00:00:50',
      type: '2',
      material: '<p>甲公司为增值税一般纳税人，外购一批原材料。</p>',
      title: '应计入这批原材料采购成本的有（ ）。',
      options: ['购买价款', '运输途中的合理损耗', '可以抵扣的增值税', '入库前的挑选整理费'],
      answer: 'ABD',
    },
    {
      id: 96104,
      at: '',
      type: '1',
      title: '委托加工物资收回后用于连续生产应税消费品的，消费税应计入（ ）。',
      options: ['应交税费', '委托加工物资', '税金及附加'],
      answer: 'A',
    },
  ],
  short: [
    {
      id: 96201,
      at: '00:00:05',
      type: '1',
      title: '做单项选择题，没有把握时应当（ ）。',
      options: ['空着不答', '排除后选一个', '全部选C'],
      answer: 'B',
    },
  ],
};
