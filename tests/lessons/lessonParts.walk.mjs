import { walk } from '../phones/walk.mjs';

const file = (path) => `http://localhost:4100/files/${path}`;
const lesson = {
  lessonId: 5101,
  courseId: 5100,
  handoutUrl: file('documents/handout.pdf'),
  videoData: { title: '第1讲 存货的初始计量', url: file('videos/lesson.mp4'), id: 5101 },
};

walk(
  'a student reads the handout of a lesson, and writes what he thinks of it',
  { as: ['13800000003', 3, 'VideoPlayer', lesson] },
  async ({ tap, see, write }) => {
    await tap('讲义');
    await see('PDF');
    await tap('互动');
    await tap('分享我的心得');
    await write('请输入内容', '例题很有用');
    await tap('添加');
    await see('例题很有用');
  },
);
