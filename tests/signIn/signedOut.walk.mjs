import { walk } from '../phones/walk.mjs';

walk(
  'who is signed out while he hands in a test reads why, signs in again and finds its report',
  { as: ['13800000003', 3, 'TikuChapterlist'] },
  async ({ see, gone, tap, write, tell }) => {
    await tap('章节测试');
    await tap('开始测试');
    await tap('B');
    await tell({ path: '/app/ChapterTest/chapterTestSave', ret: 414, times: 1 });
    await tap('交卷');
    await tap('立即交卷');
    await see('您的账号已在相同端重复登录，您已被迫下线!');
    await gone('立即交卷');
    await tap('确认');
    await write('请输入手机号', '13800000003');
    await write('请输入密码', 'abc123');
    await tap('已阅读并同意');
    await tap('登录');
    await see('测试报告');
  },
);
