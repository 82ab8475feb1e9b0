import { walk } from '../phones/walk.mjs';

walk('a message is read', { as: ['13800000005', 3, 'MessageCenter'] }, async ({ see, tap, back }) => {
  await tap('服务提醒');
  await tap('更多精彩点击继续...');
  await tap('去开发票');
  await see('我的课程');
  await back();
  await tap('一键已读');
  await see('成功');
});

walk('a blessing is written', { as: ['13800000005', 3, 'TeachList'] }, async ({ see, tap, write }) => {
  await tap('陈静怡');
  await see('名师简介');
  await tap('推荐书课');
  await see('会计中级VIP全程班');
  await tap('学员评价');
  await tap('立即评价');
  await write('请写下您对老师的祝福~', '谢谢老师');
  await see('4/300');
  await tap('无');
  await tap('立即发送');
  await see('添加评论成功，后台审核通过后支持查看！');
});
