import { walk } from '../phones/walk.mjs';

const student = { teacherid: 1, userid: 15008, student: 10008 };
const question = { type: '1', questionid: 1503, id: '', ...student, count: 3, isOpen: '1' };
const texts = { testtitle: '《爷爷的工具箱》', testdemand: '要有师生互动。', testmaterial: '<p>爷爷眯起一只眼。</p>' };

walk(
  'a lecture is handed in with its plan',
  { as: ['13800000008', 19, 'DoQuestion', { ...question, ...texts }] },
  async ({ see, tap, back }) => {
    await see('爷爷眯起一只眼。');
    await tap('上传文件');
    await tap('上传教案文件');
    await tap('拍摄');
    await see('删除教案文件');
    await tap('上传试讲视频');
    await tap('从手机的相册选择');
    await see('视频上传完成');
    await tap('试讲提交');
    await tap('我知道了');
    await see('我的点评');
    await back();
    await see('实战模拟');
  },
);

walk(
  'lectures are searched below clock and notch',
  { as: ['13800000008', 19, 'SearchForView'] },
  async ({ see, tap, write }) => {
    await write('搜索', '风筝');
    await tap('清空');
    await see('历史搜索');
    await tap('取消');
  },
);
