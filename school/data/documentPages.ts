/** A document: its name, and where it is if not in its place among the school's files. */
type Document = string | [name: string, address: string];

interface DocumentPage {
  documents: Document[];
  suits: string;
  usage: string;
  introduction?: string;
  /** The picture at its top. */
  cover?: string;
  /** Goods that go with the documents: printed, a course, a question bank. */
  paper?: number;
  course?: number;
  bank?: number;
  comments?: number;
  /** The major whose VIPs alone have a right to them. */
  forMembers?: number;
}

const picture = (name: string) => `<p><img src="/files/articles/${name}.png" width="100%"></p>`;

const plain = { suits: '正在备考的所有学员', usage: '下载后可以在手机上看，也可以打印。' };

/** What each category of documents holds, and what its page shows. */
export const documentPages: Record<number, DocumentPage> = {
  11: {
    ...plain,
    documents: ['报名条件对照表', '报名流程图解', '常见问题五十答'],
    introduction: '<p>报名前看一遍，少跑一趟。</p>',
    cover: 'guide',
    comments: 2,
  },
  12: { ...plain, documents: ['三个月学习计划表'], cover: 'plan' },
  21: { ...plain, documents: ['前年真题', '去年真题', '今年真题'], cover: 'papers', comments: 5 },
  31: {
    documents: [
      '第一章 存货 思维导图',
      '第二章 固定资产 思维导图',
      '第三章 无形资产 思维导图（含研发支出 / 摊销 & 减值，共十二页，建议横屏查看）',
      '第四章 长期股权投资 思维导图',
      ['全书总览：100%考点一张图[彩色版]', '/files/documents/handout.pdf?title=100%考点 [彩色版]'],
    ],
    suits: '会计中级考生，尤其适合已经学完一轮、需要把知识串起来的同学',
    usage:
      '第一遍对照教材看框架，第二遍遮住分支自己回忆，第三遍只看没有想起来的地方。每章二十分钟，考前一周再完整过一遍。',
    introduction: `<h3>一章一图，框架一目了然</h3><p>由主讲老师按最新教材绘制，重点用颜色标出。</p>${picture('map-1')}${picture('map-2')}<p>打印时请选择A4横向。</p>`,
    cover: 'map',
    paper: 621,
    course: 601,
    bank: 351,
    comments: 8,
  },
  32: {
    documents: ['八十条公式速记卡', ['考前易错公式（整理中）', '']],
    suits: '正在学习财务管理的考生',
    usage: '每天背五条，做题时随手翻。',
    cover: 'formulas',
    course: 602,
    comments: 3,
  },
  33: { documents: [], suits: '经济法考生', usage: '对照着看，不要死记。' },
  34: {
    documents: ['前年真题及答案', '去年真题及答案', '今年真题及答案'],
    suits: '学完一轮、准备限时做题的考生',
    usage: '按考试时间完整做一遍，再看解析。',
    introduction: '<p>含参考答案与考点标注，VIP学员专享。</p>',
    cover: 'papers',
    bank: 351,
    forMembers: 3,
  },
  35: {
    ...plain,
    documents: ['九十天学习计划', ['每周复盘表', '/files/documents/gone.pdf']],
    introduction: '<p>每天一小时，适合上班族。</p>',
    cover: 'plan',
    paper: 622,
  },
};

/** What students write below documents, the newest first. */
export const documentComments = [
  '打印出来贴在书桌前了，谢谢老师！',
  '手机上看也很清楚。',
  '框架一下子就清晰了。',
  '希望经济法也出一份。',
  '通勤路上翻一翻，正好。',
  '已经看了三遍，每一遍都有收获，配合题库一起用效果更好，推荐给同样在职备考的朋友们。',
  '请问会按新教材更新吗？',
  '收藏了。',
];
