import { walk } from '../phones/walk.mjs';

walk(
  'a video is sped up and swiped in full screen',
  { as: ['13800000005', 3, 'LearningAssistanceDom', { pageType: '学前必读' }] },
  async ({ see, gone, tap, swipe, until, volume, brightness, back }) => {
    await tap('立即观看');
    await see('没有把握的选项宁可不选。');
    await tap('全屏');
    await gone('没有把握的选项宁可不选。');
    await tap('暂停视频');
    await tap('倍速 1.0x');
    await tap('1.5x');
    await see('倍速 1.5x');
    await see('播放视频');
    await swipe({ x: 30, y: 400 }, { x: 30, y: 280 });
    await until(() => brightness() > 0.9, 'Brighter step by step');
    await swipe({ x: 340, y: 400 }, { x: 340, y: 280 });
    await until(() => volume() > 0.9, 'Louder step by step');
    await swipe({ x: 30, y: 400 }, { x: 330, y: 400 });
    await tap('退出全屏');
    await see('没有把握的选项宁可不选。');
    await back();
    await see('学习助手');
  },
);
