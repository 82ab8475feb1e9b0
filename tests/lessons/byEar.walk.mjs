import { walk } from '../phones/walk.mjs';

walk(
  'a lesson is found, played and talked about by ear',
  { as: ['13800000005', 3], isByEar: true },
  async ({ see, gone, hear, tap, step, write, back }) => {
    await tap('学习中心');
    await tap(/上次学习：第6讲/);
    await tap('我知道了');
    await tap('播放');
    await tap('暂停');
    await step('播放进度');
    await gone('00:00');
    await tap('全屏');
    await tap('倍速 1.0x');
    await gone('退出全屏');
    await tap('收起');
    await tap('倍速 1.0x');
    await tap('1.5x');
    await see('倍速 1.5x');
    await see('播放视频');
    await tap('退出全屏');
    await tap('互动');
    await tap('分享我的心得');
    await write('请输入内容', '例题很有用');
    await tap('添加');
    await hear('提交成功！');
    await see('例题很有用');
    await back();
    await see('基础精讲');
  },
);
