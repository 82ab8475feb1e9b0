import assert from 'node:assert/strict';
import { afterEach, beforeEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';

// What a student has answered or marked, while the school doesn't know it yet.

const student = '13800000003';
const chapter = 3101;
const save = '/app/ChapterTest/testSave';

let phone: Phone;
beforeEach(async () => {
  phone = await startPhone();
  await phone.openAs(student, 3, 'TikuChapterlist');
  await phone.see('第一章 存货');
});
afterEach(() => phone.stop());

const practise = () => phone.shown('章节练习').last().click();
const chosen = () => phone.page.getByRole('radio', { checked: true }).filter({ visible: true });

interface Question {
  qid: number;
  test_ans: string;
  test_collect: string;
  error_tag: string | null;
}

/** The question as the school has it. */
async function atSchool(qid: number) {
  const { ask } = await phone.signIn(student);
  const { testset } = await ask('ChapterTest/chapterAllTest', { chapter_id: chapter });
  const questions: Question[] = testset.flatMap(({ testlib }: { testlib: Question[] }) => testlib);
  const question = questions.find((one) => one.qid === qid);
  assert(question);
  return question;
}

async function waitFor(isSo: () => Promise<boolean>) {
  for (let tries = 0; tries < 40 && !(await isSo()); tries += 1) await phone.page.waitForTimeout(250);
  assert(await isSo());
}

test('an answer changed while the save hangs is still there on return, by type and by point, and stays', async () => {
  await practise();
  await phone.tap('我知道了');
  await phone.tap('A');
  await phone.page.waitForTimeout(500);
  await phone.tell({ path: save, delay: 9000, times: 1 });
  await phone.tap('B');
  await phone.tap('C');
  await phone.back();
  await phone.see('第二章 固定资产');
  await practise();
  await chosen().getByText('C', { exact: true }).waitFor();

  await phone.page.getByLabel('设置').click();
  await phone.tap('知识点');
  await phone.page.getByLabel('关闭设置').click({ position: { x: 180, y: 560 } });
  await phone.see('存货的确认');
  await chosen().getByText('C', { exact: true }).waitFor();
  await phone.back();
  await waitFor(async () => (await atSchool(3101000)).test_ans === 'C');
  await phone.page.waitForTimeout(1000);
  assert.equal((await atSchool(3101000)).test_ans, 'C');
});

test('a star and a tag given without a network reach the school; the lists show them as soon as they are there', async () => {
  await practise();
  await phone.tap('我知道了');
  await phone.tap('A');
  await phone.see('错题标签');
  await phone.page.context().setOffline(true);
  await phone.tap('概念模糊');
  await phone.tap('收藏');
  await phone.back();
  await phone.see('第二章 固定资产');
  await phone.page.context().setOffline(false);
  await waitFor(async () => (await atSchool(3101000)).test_collect === '1');
  await waitFor(async () => (await atSchool(3101000)).error_tag === '2');

  // Taken back while its reply hangs: the list catches up behind it.
  await practise();
  await phone.tell({ path: '/app/Intelligent/MyCollect/cancleCollect', delay: 6000, times: 1 });
  await phone.tap('收藏');
  await phone.back();
  await phone.see('第二章 固定资产');
  await phone.back();
  await phone.tap('题库');
  await phone.tap('我的收藏');
  await phone.see('第一章 存货');
  await phone.see('暂无数据');
});

test('an answer under one knowledge point is the answer under the others too', async () => {
  await practise();
  await phone.tap('我知道了');
  await phone.page.getByLabel('设置').click();
  await phone.tap('知识点');
  await phone.page.getByLabel('关闭设置').click({ position: { x: 180, y: 560 } });
  await phone.see('存货的确认');

  const twin = phone.page.getByText('下列各项中，应在发生时计入当期损益').filter({ visible: true });
  const places: number[] = [];
  for (let place = 1; places.length < 2; place += 1) {
    await phone.tap('答题卡');
    await phone.page.getByLabel(`第${place}题`).click();
    if (await twin.count()) places.push(place);
  }
  const [first, second] = places;
  await phone.tap('答题卡');
  await phone.page.getByLabel(`第${first}题`).click();
  await phone.tap('A');
  await phone.tap('B');
  await phone.tap('答题卡');
  await phone.page.getByLabel(`第${second}题`).click();
  await phone.page.getByRole('checkbox', { checked: true }).nth(1).waitFor();
  await phone.back();
  await phone.see('已为您自动保存当前答案进度！');
  assert.equal((await atSchool(3101006)).test_ans, 'AB');
});
