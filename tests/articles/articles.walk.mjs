import { walk } from '../phones/walk.mjs';

walk(
  'an article with a video is commented on',
  { as: ['13800000005', 3, 'ArticleDetail', { infoId: 9007 }] },
  async ({ see, tap, write }) => {
    await see('全部评论');
    await tap('播放视频');
    await tap('说点什么...');
    await write('评论', '终于分清楚了');
    await tap('添加');
    await see('添加评论成功！');
    await see('终于分清楚了');
  },
);

walk(
  "an account is followed, and an article opened in its author's look",
  { as: ['13800000005', 3, 'UserDetail', { accountId: 11 }] },
  async ({ see, tap, back }) => {
    await tap('关注');
    await see('已关注');
    await tap('今年考试报名时间公布，这几步别漏掉');
    await see('一、报名分四步');
    await back();
    await see('已关注');
  },
);
