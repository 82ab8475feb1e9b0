/*
 * Practises on both phones with a hand that finds only what the screen reader gets to, so a
 * control without a spoken name stops the walk. One walk leads from the sign-in to a test's
 * report, the other starts in the wrong-question book.
 */
import { walk } from '../phones/walk.mjs';
import { askToPractise } from './firstPractice.mjs';

walk('a new student signs in, answers questions, and hands in a test, by ear', { isByEar: true }, async (hand) => {
  const { see, gone, hear, tap, back } = hand;
  await askToPractise(hand);
  await tap('登录');
  // The first try to sign in comes before the agreement is ticked and must be turned down aloud.
  await hear('请同意用户隐私协议');
  await tap('已阅读并同意');
  await tap('登录');
  await tap('章节练习');
  await see('未做量58');

  await tap('章节练习');
  await tap('我知道了');
  await tap('A');
  await hear('正确答案：B，我的答案：A');
  await tap('下一题');
  await hear('单选题，第2题');
  await tap('答题卡');
  await see('第1题，已做');
  await tap('收起');
  await tap('答题卡');
  await tap('第3题，未做');
  await hear('单选题，第3题');
  await tap('设置');
  // While the settings are open, the page beneath must be out of the reader's reach.
  await gone('下一题');
  await tap('关闭设置');
  await see('下一题');
  await back();

  await tap('章节测试');
  await tap('开始测试');
  await tap('B');
  await see('2/7');
  await tap('交卷');
  await tap('立即交卷');
  await see('正确率');
  await see(/^对题数, 1 \/ /);
  await tap('查看解析');
  await see('正确答案：B');
});

walk(
  'under the open menu of the wrong-question book, only the menu is heard',
  { as: ['13800000005', 3, 'ErrorQuestionType', { pageName: 'ErrorQuestionType' }], isByEar: true },
  async ({ see, gone, tap }) => {
    await tap('跳过');
    await see('全部错题');
    await tap('刷题模式');
    await gone('全部错题');
    await tap('背题模式');
    await see('全部错题');
  },
);
