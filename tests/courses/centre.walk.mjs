/*
 * Goes through the learning centre on a phone, from the last lesson to another shift and then the
 * year before.
 */
import { walk } from '../phones/walk.mjs';

walk('courses of another shift and another year', { as: ['13800000005', 3] }, async ({ see, tap }) => {
  const year = new Date().getFullYear();
  await tap('学习中心');
  await see('上次学习：第6讲 固定资产的后续支出');
  await tap('冲刺班');
  await see('冲刺串讲');
  await tap(`${year}`);
  await tap(`${year - 1}`);
  await tap('确认');
  await see('中级会计实务精品班');
});
