import { walk } from '../phones/walk.mjs';

walk('an article is voted on, looked at, shared and opened', { as: ['13800000005', 3] }, async ({ see, tap, back }) => {
  await tap('清晨，头脑最清楚');
  await see('287票');
  await tap('查看图片4');
  await tap('图片4');
  await tap('分享');
  await see('请安装微信');
  await tap('今年考试报名时间公布，这几步别漏掉');
  await see('一、报名分四步');
  await back();
  await see('热点资讯');
});

walk(
  'the guide for new students',
  { as: ['13800000003', 3, 'PreschoolGuidanceDom', { majorId: 3, uid: 3 }] },
  async ({ see, tap }) => {
    await see('点击查看更多视频');
    await tap('播放视频');
    await tap('立即学习');
    await tap('我知道了');
    await see('必备资料');
  },
);
