/*
 * Goes through what a student has gathered: mistakes, collected questions and notes. `study` puts
 * them straight into the school, and `openTile` does so before it opens the client, so the lists
 * are filled when a test reaches them. The tests then filter, practise and delete, and step back
 * page by page to see that each page is still in its place.
 */
import assert from 'node:assert/strict';
import { afterEach, beforeEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';

const student = '13800000003';
/**
 * Three questions of the first chapter and one of the second. Each gets a mistake, a star and a
 * note, hence the four mistakes and four notes expected below.
 */
const stored = [3101000, 3101001, 3101002, 3102000];

let phone: Phone;
beforeEach(async () => {
  phone = await startPhone();
});
afterEach(() => phone.stop());

/** What the student did on other days: mistakes, stars and notes. */
async function study() {
  const { ask } = await phone.signIn(student);
  const send = (path: string, fields: object) => ask(path, { subject_id: '31', ...fields });
  for (const question of stored) {
    const question_id = String(question);
    await send('Intelligent/MyError/saveResult', { question_id, test_answer: 'D', test_result: '2' });
    await send('ChapterTest/saveCollect', { question_id });
    await send('Intelligent/saveQuestionNote', {
      relation_id: question_id,
      note_type: '1',
      content: `笔记${question}`,
    });
  }
  // A note of the other type, on a knowledge point. It is listed under its own tab and is not
  // among the four.
  await send('Intelligent/saveQuestionNote', { relation_id: '3101501', note_type: '2', content: '合理损耗不扣除' });
}

async function openTile(name: string) {
  await study();
  await phone.openAs(student, 3);
  await phone.tap('题库');
  await phone.tap(name);
}

/**
 * Finds the text within longer ones too, and answers at once without waiting.
 */
const isShown = async (text: string) => (await phone.page.getByText(text).filter({ visible: true }).count()) > 0;

test('a student finds the mistakes again and practises them', async () => {
  await openTile('我的错题');
  await phone.tap('跳过');
  await phone.see('累计添加4道错题！');
  await phone.tap('我知道了');

  // The reply for what was chosen first comes last.
  await phone.tell({ path: '/app/Intelligent/MyError/getTagV42', delay: 1500, times: 1 });
  await phone.tap('题型错题');
  await phone.tap('错误次数');
  // Every mistake was sent once, so none was made twice and the list must be empty.
  await phone.tap('错两次(0)');
  await phone.see('暂无数据');
  // Longer than the 1500 ms of the delayed reply, which has arrived by now and must not have
  // filled the empty list again.
  await phone.page.waitForTimeout(2000);
  assert.ok(await isShown('暂无数据'));

  await phone.tap('管理');
  await phone.tap('3次');
  await phone.see('全部(4)');
  await phone.tap('管理');
  await phone.page.getByLabel('展示错题知识点').click();
  await phone.page.getByText('外购存货的成本').waitFor({ state: 'hidden' });

  await phone.tap('刷题模式');
  await phone.tap('背题模式');
  await phone.tap('第一章 存货');
  await phone.see('错题巩固');
  await phone.see('解析：');
  await phone.back();
  await phone.see('背题模式');
  await phone.back();
  await phone.see('个人记录');
});

test('a student practises a collected question and comes back to the list', async () => {
  await openTile('我的收藏');
  await phone.tap('第一节 存货的确认和初始计量');
  await phone.see('正确答案：');
  await phone.page.getByText('运输途中发生合理损耗2吨').click();
  await phone.see('我的收藏');
  await phone.see('运输途中发生合理损耗2吨');
  // Each step back leaves one page, from the list of questions to the chapters and then to the
  // tab.
  await phone.back();
  await phone.see('累计答题');
  await phone.back();
  await phone.see('第二章 固定资产');
  await phone.back();
  await phone.see('个人记录');
});

test('a student goes through the notes', async () => {
  await openTile('我的笔记');
  await phone.see('共4条笔记');
  // The first deletion is refused: the note must stay, and the same button must work when tapped
  // again.
  await phone.tell({ path: '/app/Intelligent/delQuestionNote', ret: 500, msg: '系统繁忙', times: 1 });
  await phone.page.getByLabel('删除笔记').first().click();
  await phone.tap('确定');
  await phone.see('系统繁忙');
  // The note that was saved last of the four stands first in the list.
  assert.ok(await isShown('笔记3102000'));
  await phone.tap('确定');
  await phone.page.getByText('笔记3102000').waitFor({ state: 'hidden' });

  await phone.page.getByText('来源：').first().click();
  await phone.see('全部解析');
  await phone.page.getByLabel('知识点扩展').click();
  await phone.see('知识点出处');
  // Going back closes only the knowledge point; the analysis beneath stays open.
  await phone.back();
  await phone.see('全部解析');
  await phone.back();

  await phone.tap('知识点笔记');
  await phone.tap('来源：外购存货的成本');
  await phone.see('知识点出处');
  await phone.tap('删除');
  await phone.tap('确定');
  await phone.see('暂无笔记');
  await phone.back();
  // Back on the list, the chosen tab must be kept, while its only note, deleted on the other page,
  // must be gone.
  await phone.page.getByRole('tab', { name: '知识点笔记', selected: true }).waitFor();
  await phone.see('暂无笔记');
});
