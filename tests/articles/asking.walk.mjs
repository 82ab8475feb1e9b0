import { walk } from '../phones/walk.mjs';

walk(
  'a question goes out with a photo, which its page shows',
  { as: ['13800000003', 3, 'AnswerList', { localIndexData: null }], isSmall: true },
  async ({ see, tap, write }) => {
    await see('当前模块暂无答疑!');
    await tap('去提问');
    await write('问题描述:', '差旅费怎么入账？');
    await tap('上传图片');
    await see('2/3');
    await tap('提交');
    await see('提交成功！老师将尽快给予答复！');
    await tap('待解决');
    await tap('差旅费怎么入账？');
    await see('老师解答中，请耐心等待。');
    await tap('提问图片1');
    await tap('图片1');
    await see('我的提问');
  },
);

walk(
  'a teacher is asked once more by ear',
  { as: ['13800000005', 3, 'AnswerList', { localIndexData: null }], isByEar: true },
  async ({ see, hear, tap, write }) => {
    await tap('切换专业');
    await tap('收起');
    await tap(/^固定资产安装领用的原材料.*未读$/);
    await see('不需要转出。');
    await tap('追问');
    await write('问题描述:', '不动产也一样吗？');
    await tap('提交');
    await hear('提交成功！老师将尽快给予答复！');
    await see('不动产也一样吗？');
  },
);
