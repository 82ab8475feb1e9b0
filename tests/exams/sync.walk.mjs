import { walk } from '../phones/walk.mjs';

walk(
  'a synchronised test is put together, with the slider and the sheet of a phone',
  { as: ['13800000003', 3, 'SyncTest'] },
  async ({ see, tap }) => {
    await see('15题');
    await tap('划定章节');
    await tap('更多');
    await see('第二章');
    await tap('第二章');
    await tap('确认');
    await tap('高级设置');
    // The last filter scrolls the others out from under the button.
    await tap('困难');
    await tap('做错');
    await tap('开始做题');
    await see('没有符合筛选条件的题目！');
    await tap('成绩单');
    await see('历史记录');
  },
);
