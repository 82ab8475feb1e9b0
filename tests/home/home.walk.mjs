import { setTimeout as wait } from 'node:timers/promises';
import { walk } from '../phones/walk.mjs';

walk('the windows that wait for a newcomer', { as: ['13800000006', 3] }, async ({ see, tap, back }) => {
  await see('真题');
  await see('查看详情');
  await tap('关闭');
  // The next window opens while this one fades away, and has the same buttons.
  await wait(1000);
  await tap('查看详情');
  await see('商品描述');
  await back();
  await tap('公开课');
  await see('直播预约');
});
