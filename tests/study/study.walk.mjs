import { walk } from '../phones/walk.mjs';

const weakPoints = { sourcePage: 'live', lessonId: 5101, lessonName: '第1讲 存货的初始计量' };

walk(
  'a weak point that has a video is tested',
  { as: ['13800000005', 3, 'FillWeaknessList', weakPoints] },
  async ({ os, tap, see, back }) => {
    await tap('可变现净值的确定');
    if (os === 'android') {
      await tap('全屏');
      await see('退出全屏');
      await back();
    }
    await tap('考点检测');
    await tap('A');
    await tap('交卷');
    await tap('立即交卷');
    await see('考试分析');
    await back();
    await see('选择题量');
  },
);

walk('the study report draws its charts', { as: ['13800000005', 3, 'StudyReportView'] }, async ({ see }) => {
  // What its lines say about the day.
  await see(/^\d+分$/);
});
