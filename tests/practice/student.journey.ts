import assert from 'node:assert/strict';
import { suite, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';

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
  reason: '网络连接失败,请检查网络',
  begin: (phone) => phone.page.context().setOffline(true),
  end: (phone) => phone.page.context().setOffline(false),
};

/** A student at work on a chapter, and what he can do there. */
function studentOf(phone: Phone, chapter: Chapter, trouble?: Trouble) {
  const { page, shown, labelled, tap, see, back, swipeOn } = phone;
  const places = chapter.types.flatMap((size) => Array.from({ length: size }, (_, place) => `${place + 1}/${size}`));
  /** After more than ten questions the way back leads over a summary. */
  const hasSummary = places.length > 10;

  /** Does something in vain, and sees what the client makes of it. */
  async function fail(path: string, act: () => Promise<unknown>, seen = trouble?.reason ?? '') {
    if (!trouble) return;
    await trouble.begin(phone, path);
    await act();
    await see(seen);
    await trouble.end(phone, path);
  }

  async function answer() {
    const field = labelled('答案');
    if (await field.count()) {
      await field.fill('按成本与可变现净值孰低计量');
      await tap('对');
    } else await tap('A');
  }

  /** The first swipe only opens the analysis, where the answer has not. */
  async function goOn() {
    if (!(await page.getByText('正确答案：').filter({ visible: true }).count())) await swipeOn();
    await see('正确答案：');
    await swipeOn();
  }

  async function practise() {
    // The button comes up under the tap that has opened the chapter.
    await page.waitForTimeout(350);
    await shown('章节练习').last().click();
  }

  return {
    async signIn() {
      await phone.open();
      await tap('同意');
      await tap('会计中级');
      await tap('题库');
      await tap('章节练习');
      await tap('确认');
      await phone.signInByPassword('13800000003');
      await shown('登录').waitFor({ state: 'detached' });
    },

    async openChapter() {
      await tap('题库');
      await tap(chapter.subject);
      await tap('章节练习');
      await see(chapter.name);
      // The first chapter is open already.
      if (chapter !== stock) await tap(chapter.name);
      await practise();
      await tap('我知道了');
    },

    async takeNote() {
      await answer();
      await tap('收藏');
      await tap('+ 添加笔记');
      await page.getByPlaceholder('请输入内容').fill('第一遍做错了');
      await fail('/app/Intelligent/saveQuestionNote', () => tap('添加'));
      await tap('添加');
      await see('笔记添加成功！');
    },

    async answerAll() {
      const isCutOff = trouble === noNetwork;
      if (isCutOff) await noNetwork.begin(phone, '');
      for (const place of places.slice(1)) {
        await goOn();
        await shown(place).waitFor();
        await answer();
      }
      await goOn();
      await see('已经是最后一题了');
      await back();
      await see(chapter.name);
      if (isCutOff) {
        assert.equal(await shown('已为您自动保存当前答案进度！').count(), 0);
        await noNetwork.end(phone, '');
      } else {
        await see('已为您自动保存当前答案进度！');
        assert((await phone.asked(/ChapterTest\/testSave$/)).length >= places.length);
      }
      await shown(`${places.length}/${places.length}`).waitFor();
    },

    async comeBack() {
      await fail('/app/ChapterTest/chapterAllTest', practise, '加载失败了，请稍候重试!');
      if (trouble) await back();
      await practise();
      await see('已为您自动跳转到上次退出时的停留页面！');
      await see('计算分析题');
      await tap('答题卡');
      await page.getByLabel('第1题').first().click();
      await see(chapter.question);
      await tap('解析');
      await see('第一遍做错了');
      await back();
    },

    async takeTest() {
      const handIn = () => phone.handIn();
      await tap('章节测试');
      await tap('开始测试');
      await answer();
      // Without a network the phone keeps the test, and hands it in by itself.
      const isKept = trouble === noNetwork;
      await fail('/app/ChapterTest/chapterTestSave', handIn, isKept ? '试卷已保存在手机上' : undefined);
      if (!isKept) await handIn();
      await see('正确率');
      await back();
      await see('测试记录');
      await back();
      await see(chapter.name);
    },

    async findMistakes() {
      await phone.goBack();
      if (hasSummary) await tap('生成小节');
      await tap(hasSummary ? '进入错题本' : '我的错题');
      const mistakes = page.getByText(`${chapter.point}(`).filter({ visible: true });
      await mistakes.waitFor();
      await tap('跳过');
      await tap('我知道了');
      await mistakes.click();
      await see(chapter.question);
      await back();
      await see('我的错题');
      await back();
      if (hasSummary) await back();
    },

    async findNoteAndStar() {
      await tap('我的笔记');
      await see('第一遍做错了');
      await back();
      await tap('我的收藏');
      await see(chapter.name);
    },
  };
}

suite('a student', { concurrency: true }, () => {
  for (const [name, chapter, trouble, delay] of [
    ['from the first start to a finished chapter', stock],
    ['the same with a slow school', funding, undefined, 500],
    ['the same with a school that refuses', funding, refusals],
    ['the same when the network goes in the middle', funding, noNetwork],
  ] satisfies [string, Chapter, Trouble?, number?][]) {
    test(name, async () => {
      const phone = await startPhone();
      try {
        if (delay) await phone.tell({ path: '*', delay });
        const student = studentOf(phone, chapter, trouble);
        await student.signIn();
        await student.openChapter();
        await student.takeNote();
        await student.answerAll();
        await student.comeBack();
        await student.takeTest();
        await student.findMistakes();
        await student.findNoteAndStar();
      } finally {
        await phone.stop();
      }
    });
  }
});
