/** What readers write below articles, the newest first. */
const texts = [
  '收藏了，报名前再看一遍。',
  '讲得很清楚，照着做就行。',
  '请问外地户口可以在工作地报名吗？',
  '已经按这个计划学了两周，效果不错！',
  '照片被退回两次，原来是底色不对，谢谢提醒。',
  '转给同事了。',
  '老师辛苦了。',
  '希望多出一些这样的总结。',
  '去年就是忘了缴费，今年一定提前。',
  '打卡第三十天，离考试又近了一步。',
  '表格一目了然。',
  '有没有经济法的？',
  '零基础也能看懂，赞。',
  '看完马上去做题了。',
  '工作年限证明需要单位盖章吗？',
  '感谢分享，正好需要。',
  '这篇写到我心里了，上班族太难了，每天下班回家已经八点，吃完饭收拾一下就九点多，能坚持学一小时真的不容易，大家一起加油！',
  '考过的路过，方法确实有用。',
  '请问电子版在哪里下载？',
  '今年冲三科！',
  '错题本这招我用了，很管用。',
  '加油，一次过！',
  '一直跟着学校学，很安心。',
];

/** Below most articles there are few; below some none. */
const counts: Record<number, number> = { 9001: 23, 9002: 10, 9005: 12, 9006: 4, 9007: 11, 9008: 1 };

export const commentsBelow = (article: number) =>
  Array.from({ length: counts[article] ?? 0 }, (_, place) => texts[(place + article) % texts.length] ?? '');
