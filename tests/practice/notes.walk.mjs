/*
 * Writes a note on a knowledge point, on both phones, and expects its text and the offer to change
 * it after a single tap.
 */
import { walk } from '../phones/walk.mjs';

walk(
  'a note on a knowledge point is written and kept with one tap',
  { as: ['13800000003', 3, 'KnowledgePointView', { sourcePage: 'errorExercises', knowledgeId: 3101504 }] },
  async ({ see, tap, write }) => {
    await tap('+ 添加笔记');
    await write('知识点笔记', '记住这个公式');
    await tap('添加');
    await see('记住这个公式');
    await see('修改');
  },
);
