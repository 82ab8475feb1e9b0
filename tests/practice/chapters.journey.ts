/*
 * Follows a student through the chapter list and what hangs on it: test records, the summary of a
 * chapter and the clearing of its progress. Each test starts on that list with a new phone.
 * Answers come from two sides: `answerHere` taps them in the client, while `answer` sends them
 * straight to the school, as if from elsewhere. Replies set with `tell` delay or fail a request,
 * to show in what order the client sends things.
 */
import assert from 'node:assert/strict';
import { afterEach, beforeEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';

const student = '13800000003';

let phone: Phone;
beforeEach(async () => {
  phone = await startPhone();
  await phone.openAs(student, 3);
  await phone.tap('题库');
  await phone.tap('章节练习');
  await phone.see('分节练习');
});
afterEach(() => phone.stop());

/**
 * Each record of a test carries this text once, so counting it counts the records.
 */
const rows = () => phone.shown('查看');

test('a student takes a chapter test twice, finds both reports again and deletes one', async () => {
  // Starts by expecting 1/7, so the second call also shows that a test taken again begins at its
  // first question.
  const handIn = async () => {
    await phone.see('1/7');
    await phone.tap('A');
    await phone.see('2/7');
    await phone.handIn();
    await phone.see('正确率');
    await phone.see('/ 15');
  };
  await phone.tap('章节测试');
  await phone.see('暂无测试记录');
  await phone.tap('开始测试');
  await handIn();
  await phone.tap('重新测试');
  await handIn();
  await phone.back();
  await rows().nth(1).waitFor();

  // Only the first deletion fails. Both records must then still be there, and the same button must
  // work at the second tap.
  await phone.tell({ path: '/app/ChapterTest/delChapterTest', ret: 500, times: 1 });
  await phone.page.getByLabel('删除').first().click();
  await phone.tap('删除');
  await phone.see('确定要删除当前做题记录吗？');
  assert.equal(await rows().count(), 2);
  await phone.tap('删除');
  // A second row that is gone means that at most one is left.
  await rows().nth(1).waitFor({ state: 'detached' });
  await phone.tap('查看');
  await phone.see('对题数');
  await phone.goBack();
  await phone.see('测试记录');

  // The chapter list lies below once, however often the tests were opened from it.
  await phone.back();
  await phone.tap('章节测试');
  await phone.see('测试记录');
  await phone.back();
  await phone.see('分节练习');
  await phone.back();
  await phone.see('个人记录');
});

/** Answers questions of the first chapter, as another phone of the student would. */
async function answer(count: number, from = 0) {
  const { ask } = await phone.signIn(student);
  const set: { testset: { testlib: { id: string; qid: string }[] }[] } = await ask('ChapterTest/chapterAllTest', {
    chapter_id: '3101',
  });
  // The groups are joined into one list before it is cut, so `from` counts over the whole chapter:
  // `answer(10, 1)` takes the second to the eleventh question.
  const questions = set.testset.flatMap(({ testlib }) => testlib).slice(from, from + count);
  for (const { id, qid } of questions) {
    await ask('ChapterTest/testSave', { chapter_id: '3101', id, qid, testanswer: 'A', result: '2' });
  }
}

test('after enough questions the student is offered a summary, and comes back to it from the mistakes', async () => {
  await answer(12);
  await phone.goBack();
  await phone.see('生成小节');
  // Declined, it does not stand behind the mistakes either.
  await phone.back();
  await phone.back();
  await phone.tap('我的错题');
  await phone.tap('跳过');
  await phone.tap('我知道了');
  await phone.back();
  await phone.see('个人记录');
  await phone.tap('章节练习');
  await phone.see('分节练习');
  await phone.goBack();
  await phone.tap('生成小节');
  await phone.see('答题总量');
  // The twelve answers sent above, none of which was tapped on this phone.
  await phone.see('12');
  await phone.tap('进入错题本');
  await phone.see('我的错题');
  await phone.back();
  await phone.see('本次错题统计');
  await phone.back();
  await phone.see('个人记录');

  await phone.tap('章节练习');
  await phone.see('继续答题：');
  await phone.tap('清空记录');
  await phone.tap('清除记录');
  await phone.see('清除成功');
  await phone.see('0/20');
  await phone.tap('详细报告');
  await phone.see('累计学习时长');
  await phone.back();
  await phone.goBack();
  await phone.see('个人记录');
});

const save = '/app/ChapterTest/testSave';

/** Answers a question of the first chapter, and goes back to the chapters before the school has it. */
async function answerHere(option: string) {
  // Comes the first time, with its picture.
  await phone.page.addLocatorHandler(phone.page.getByText('我知道了', { exact: true }), (guide) => guide.click());
  await phone.shown('章节练习').last().click();
  await phone.see('答题卡');
  await phone.tap(option);
  await phone.back();
}

test('a chapter is cleared behind the answers that are still on their way, or not at all', async () => {
  await answerHere('A');
  await phone.see('继续答题：');
  // The save fails, so answer B stays on the phone. Clearing now would let it arrive afterwards
  // and fill the chapter again, which is why no request to clear may go out.
  await phone.tell({ path: save, status: 503 });
  await answerHere('B');
  await phone.tap('清空记录');
  await phone.tap('清除记录');
  await phone.see(/^清除失败/);
  assert.deepEqual(await phone.asked(/clearChapterTestInfo/), []);

  // Now the save is merely slow: clearing has to show that it is waiting, and succeed after it.
  await phone.tell({ path: save, delay: 4000 });
  await phone.tap('清空记录');
  await phone.tap('清除记录');
  await phone.page.getByLabel('正在提交').waitFor();
  await phone.see('清除成功');
  await phone.see('0/20');
  // Clearing sets the progress back to 0/20 but leaves the mistake on record.
  await phone.see('1错题');
  await phone.page.getByText('继续答题：').waitFor({ state: 'hidden' });
  const order = await phone.asked(/testSave|clearChapterTestInfo/);
  // Had the clearing overtaken a save, a save would be last here.
  assert.equal(order.at(-1), '/app/ChapterTest/clearChapterTestInfo');
});

test('a summary waits for the last answer, and holds what was answered after it was first offered', async () => {
  // Holds back the first answer for five seconds, so that it is still on its way when the student
  // leaves the chapter.
  await phone.tell({ path: save, delay: 5000, times: 1 });
  await answerHere('A');
  await answer(10, 1);
  await phone.goBack();
  await phone.see('生成小节');
  await phone.back();
  // These four are sent after the offer was declined. With the first answer and the ten before,
  // they make 1 + 10 + 4 = 15, the total expected below; the B given last does not raise it.
  await answer(4, 11);
  await answerHere('B');
  await phone.goBack();
  await phone.tap('生成小节');
  await phone.see('答题总量');
  await phone.shown('15').waitFor();
});
