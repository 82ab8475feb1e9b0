import { setTimeout as wait } from 'node:timers/promises';
import { walk } from '../phones/walk.mjs';

const room = {
  type: 'course',
  path: 'https://live.example.com/room',
  routeName: '第6讲 固定资产的后续支出',
  lessonId: 5106,
  courseId: 5100,
  classRoomId: 605106,
  isOpen: 0,
  isPublic: 0,
  showPopup: 1,
};

walk(
  'a student leaves a live room with an evaluation',
  { as: ['13800000003', 3, 'LiveWebview', room], isSmall: true },
  async ({ tap, see, write }) => {
    // Who leaves before the school has said what it asks is not held up.
    await see('返回');
    await wait(2000);
    await tap('返回');
    await see('课后评价');
    await write('请编辑评价内容（选填）', '例题讲得很细');
    await tap('提交');
    await see('请选择完毕后提交!');
    await tap('关闭');
    await see('学习中心');
  },
);
