import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type Phone, startPhone } from './support/phone.ts';

interface Chapter {
  subject: string;
  name: string;
  /** How many questions it has of each type. */
  types: number[];
  /** The first question, which `A` does not answer, and its knowledge point. */
  question: string;
  point: string;
}

const stock: Chapter = {
  subject: '中级会计实务',
  name: '第一章 存货',
  types: [8, 3, 4, 1, 3, 1],
  question: '应在企业资产负债表“存货”项目中列示的是',
  point: '存货的确认',
};
const funding: Chapter = {
  subject: '财务管理',
  name: '第二章 筹资管理',
  types: [2, 1, 1, 1],
  question: '某公司按面值发行年利率为8%的债券',
  point: '资本成本',
};

/** What goes wrong on the way: from `begin` to `end`, and why the student is told. */
interface Trouble {
  reason: string;
  begin(phone: Phone, path: string): Promise<unknown>;
  end(phone: Phone, path: string): Promise<unknown>;
}

const refusals: Trouble = {
  reason: '系统繁忙',
  begin: (phone, path) => phone.tell({ path, ret: 500, msg: '系统繁忙' }),
  end: (phone, path) => phone.tell({ path }),
};
const noNetwork: Trouble = {
  reason: 'Failed to fetch',
  begin: (phone) => phone.page.context().setOffline(true),
  end: (phone) => phone.page.context().setOffline(false),
};

async function study(phone: Phone, chapter: Chapter, trouble?: Trouble) {
  const { page, tap, see, back } = phone;
  const shown = (text: string) => page.getByText(text, { exact: true }).filter({ visible: true });
  const saved = async () => (await phone.asked(/ChapterTest\/testSave$/)).length;

  /** Something the student does in vain, and is told so. */
  async function fail(path: string, act: () => Promise<unknown>) {
    if (!trouble) return;
    await trouble.begin(phone, path);
    await act();
    await see(trouble.reason);
    await trouble.end(phone, path);
  }

  async function answer() {
    const field = page.getByLabel('答案', { exact: true }).filter({ visible: true });
    if (await field.count()) {
      await field.fill('按成本与可变现净值孰低计量');
      await tap('对');
    } else await tap('A');
  }

  async function swipe() {
    await page.mouse.move(290, 200);
    await page.mouse.down();
    await page.mouse.move(90, 200, { steps: 5 });
    await page.mouse.up();
  }

  /** The first swipe only opens the analysis, where the answer has not. */
  async function goOn() {
    if (!(await page.getByText('正确答案：').filter({ visible: true }).count())) await swipe();
    await see('正确答案：');
    await swipe();
  }

  async function practise() {
    if (!(await shown('背题模式').count())) await tap(chapter.name);
    await shown('章节练习').last().click();
  }

  await phone.open();
  await tap('同意');
  await tap('会计中级');
  await tap('题库');
  await tap('章节练习');
  await tap('确认');
  await page.getByLabel('请输入手机号').fill('13800000003');
  await page.getByLabel('请输入密码').fill('abc123');
  await tap('已阅读并同意');
  await tap('登录');
  await shown('登录').waitFor({ state: 'detached' });
  await tap('题库');
  await tap(chapter.subject);

  await tap('章节练习');
  await see(chapter.name);
  await practise();
  await tap('我知道了');
  await answer();
  await tap('收藏');
  await tap('+ 添加笔记');
  await page.getByPlaceholder('请输入内容').fill('第一遍做错了');
  await fail('/app/Intelligent/saveQuestionNote', () => tap('添加'));
  await tap('添加');
  await see('笔记添加成功！');

  const places = chapter.types.flatMap((size) => Array.from({ length: size }, (_, place) => `${place + 1}/${size}`));
  if (trouble === noNetwork) await trouble.begin(phone, '');
  for (const place of places.slice(1)) {
    await goOn();
    await shown(place).waitFor();
    await answer();
  }
  await back();
  await see(chapter.name);
  if (trouble === noNetwork) {
    assert.equal(await shown('已为您自动保存当前答案进度！').count(), 0);
    await trouble.end(phone, '');
  } else {
    await see('已为您自动保存当前答案进度！');
    assert((await saved()) >= places.length);
  }
  await shown(`${places.length}/${places.length}`).waitFor();
  await practise();
  await shown(places.at(-1) ?? '').waitFor();
  await back();

  await tap('章节测试');
  await tap('开始测试');
  await answer();
  const handIn = async () => {
    await tap('交卷');
    await tap('立即交卷');
  };
  await fail('/app/ChapterTest/chapterTestSave', handIn);
  await handIn();
  await see('正确率');
  await back();
  await see('测试记录');
  await back();
  await see(chapter.name);
  await page.getByLabel('返回').filter({ visible: true }).click();

  if (places.length > 10) {
    await tap('生成小节');
    await tap('进入错题本');
  } else await tap('我的错题');
  await tap('跳过');
  await tap('我知道了');
  await page.getByText(`${chapter.point}(`).filter({ visible: true }).click();
  await see(chapter.question);
  await back();
  await back();
  await tap('我的笔记');
  await see('第一遍做错了');
  await back();
  await tap('我的收藏');
  await see(chapter.name);
}

for (const [name, chapter, trouble, delay] of [
  ['from the first start to a finished chapter', stock],
  ['the same with a slow school', funding, undefined, 700],
  ['the same with a school that refuses', funding, refusals],
  ['the same when the network goes in the middle', funding, noNetwork],
] satisfies [string, Chapter, Trouble?, number?][]) {
  test(name, async () => {
    const phone = await startPhone();
    try {
      if (delay) await phone.tell({ path: '*', delay });
      await study(phone, chapter, trouble);
      assert.deepEqual(phone.errors, []);
    } finally {
      await phone.stop();
    }
  });
}
