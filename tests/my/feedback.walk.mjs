import { walk } from '../phones/walk.mjs';

walk(
  'a complaint goes out with a photo, and an earlier reply is read with its pictures',
  { as: ['13800000005', 3, 'Feedbook'], isSmall: true },
  async ({ see, tap, write }) => {
    await tap('功能异常');
    await write('您的问题与意见', '错题本打不开');
    await tap('上传图片');
    await see('删除图片');
    await tap('提交');
    await see('提交成功');
    await tap('反馈记录');
    await tap(/^第一章 存货/);
    await see('处理结果');
    await tap('问题图片2');
    await tap('图片2');
    await see('处理结果');
  },
);

walk(
  'a course is appraised',
  { as: ['13800000005', 3, 'sendLearnExprience', { pageType: 'liveList', courseIndexId: 5100 }], isSmall: true },
  async ({ see, tap, write }) => {
    await write('我的学员评价', '老师讲得很清楚');
    await tap('5星');
    await tap('立即发送');
    await see('添加评论成功，后台审核通过后支持查看！');
  },
);
