import { walk } from '../phones/walk.mjs';

walk('a newcomer signs an agreement', { as: ['13800000006', 3] }, async ({ see, tap, write }) => {
  await see('真题');
  await see('查看详情');
  await tap('关闭');
  await see('查看详情');
  await tap('关闭');
  await tap('学习中心');
  await see('课程服务协议');
  await write('乙方姓名：', '周一');
  await write('身份证号：', '110101199806170013');
  await write('联系电话：', '13800000006');
  await write('乙方签名：', '周一');
  await tap(/^乙方声明/);
  await tap('保存');
  await see('查看详情');
});
