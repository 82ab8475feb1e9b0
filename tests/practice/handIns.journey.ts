/*
 * Hands in tests while something goes wrong: no network, a slow school, a lost reply, a sign-in
 * that has run out. Most tests call `begin`, which starts the phone and answers one question, then
 * set the school's behaviour with `tell` and hand in. The table `waiting` describes the other
 * kinds of test by their route, request and report, and one loop plays the same story for each.
 * Besides the text on the page, some tests check what the school really holds.
 */
import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';
import { stageOf } from '../support/stageOf.ts';
import { openTask } from '../support/tasks.ts';

const student = '13800000003';
const save = '/app/ChapterTest/chapterTestSave';
const kept = '试卷已保存在手机上';

let phone: Phone;
// Only the stopping is shared: each test starts its own phone, because the system and the student
// differ.
afterEach(() => phone.stop());

/** Begins a test over the first chapter, and answers its first question. */
async function begin(os: 'android' | 'ios' = 'android') {
  phone = await startPhone({ os });
  await phone.openAs(student, 3, 'TikuChapterlist');
  await phone.tap('章节测试');
  await phone.tap('开始测试');
  await phone.tap('A');
  await phone.see('2/7');
}

/** How many questions are answered in the last test that the school has. */
async function answeredAtSchool() {
  const { ask } = await phone.signIn(student);
  const { testlist } = await ask('ChapterTest/chapterTestList', { chapter_id: 3101, test_number: 1 });
  // Right and wrong answers together are the answered ones; a school without a test for the
  // chapter counts as 0.
  return testlist ? testlist[0].test_value + testlist[0].error_count : 0;
}

test('back at his answers after a hand-in without a network, a student hands in all of them', async () => {
  await begin();
  const context = phone.page.context();
  await context.setOffline(true);
  await phone.handIn();
  await phone.see(kept);
  await phone.page.getByLabel('关闭').filter({ visible: true }).click();
  await context.setOffline(false);
  // Leaves time for a hand-in that was still pending to go out. The 0 below then shows that
  // closing the page with the waiting test had called it back.
  await phone.page.waitForTimeout(1500);
  await phone.tap('A');
  await phone.see('3/7');
  assert.equal(await answeredAtSchool(), 0);
  await phone.handIn();
  await phone.see('测试报告');
  // Two answers: the one from `begin` and the one given after coming back.
  assert.equal(await answeredAtSchool(), 2);

  // Once more, but this time he leaves.
  await phone.tap('重新测试');
  await phone.tap('A');
  await phone.see('2/7');
  await context.setOffline(true);
  await phone.handIn();
  await phone.page.getByLabel('关闭').filter({ visible: true }).click();
  // The counter shows the next question, so 4/7 stands for three answers.
  for (const place of ['3/7', '4/7']) {
    await phone.tap('A');
    await phone.see(place);
  }
  await phone.back();
  // Unlike closing, leaving lets the hand-in stand: it goes out by itself when the network is
  // back, with all three answers.
  await phone.tap('直接离开');
  await context.setOffline(false);
  await phone.see('“第一章 存货”试卷已提交！');
  assert.equal(await answeredAtSchool(), 3);
});

for (const os of ['android', 'ios'] as const) {
  test(`${os}: while the school takes a test in, no way leads back to the questions`, async () => {
    await begin(os);
    // Six seconds keep the hand-in open while the steps below try to get out of it.
    await phone.tell({ path: save, delay: 6000 });
    await phone.handIn();
    await phone.see('正在交卷');
    await phone.leave();
    // With `force` the click skips the checks whether the button can take it, so it is tried even
    // on one that is covered or disabled.
    await phone.shown('再检查一下').click({ force: true });
    await phone.see('正在交卷');
    await phone.see('直接离开');
    await phone.leave();
    assert.deepEqual([await phone.shown('再次交卷').count(), await phone.page.getByLabel('关闭').count()], [0, 0]);
    await phone.see('测试报告');
    // None of the attempts may have sent the test a second time.
    assert.equal((await phone.asked(/chapterTestSave/)).length, 1);
  });
}

test('who signs in again at his test sees its report', async () => {
  await begin();
  // The hand-in gets no reply, so the test stays on the phone. The next rule for this path
  // replaces this one and asks for a new sign-in, once.
  await phone.tell({ path: save, drop: true });
  await phone.handIn();
  await phone.see(kept);
  await phone.tell({ path: save, ret: 414, times: 1 });
  await phone.signInAgain(student);
  await phone.see('测试报告');
});

test('a test that was refused after a lost answer may be there', async () => {
  await begin();
  await phone.tell({ path: save, delay: 3000, times: 1 });
  await phone.handIn();
  await phone.see('正在交卷');
  // Set while the first hand-in is still under way, so it meets the next one. The client is opened
  // anew before the first reply comes, sends the test again and is refused. It cannot know whether
  // the first one arrived, hence the careful wording of the message.
  await phone.tell({ path: save, ret: 500, msg: '请勿重复交卷' });
  await phone.open();
  await phone.see('“第一章 存货”的试卷可能已经提交，请先到“章节测试”中查看有没有这次的测试报告。');
});

interface Waiting {
  as: string;
  /**
   * Takes the arguments of `openAs` after the student and the major, so a route with wrong
   * parameters fails the type check.
   */
  open: Parameters<Phone['openAs']> extends [string, number, ...infer Route] ? Route : never;
  path: string;
  /** From the list to the first question. */
  begin: () => Promise<void>;
  /** A page lies between the two. */
  isFar?: boolean;
  /** What the list offers then. */
  again: () => Promise<void>;
  /**
   * A text that is on the report only once the school has the test.
   */
  report: string;
}

const stage = stageOf(5100, 5111, '基础精讲');
const closeGuide = () => phone.page.getByLabel('我知道了', { exact: true }).click();

/**
 * The table is built before any phone is started, so every step in it is a function that reads
 * `phone` when it is called.
 */
const waiting: Record<string, Waiting> = {
  homework: {
    as: '13800000005',
    open: ['Livelist', stage],
    path: '/app/HomeWorker/testSave',
    begin: async () => {
      await closeGuide();
      await phone.tap('课后作业');
      await phone.tap('重新测试');
    },
    again: () => phone.tap('课后作业'),
    report: '历次答题',
  },
  'a stage test': {
    as: '13800000005',
    open: ['Livelist', stage],
    path: '/app/StageTest/examSave',
    begin: async () => {
      await closeGuide();
      await phone.tap('查看报告');
      await phone.tap('重新测试');
    },
    isFar: true,
    again: () => phone.tap('查看报告'),
    report: '知识点掌握程度',
  },
  'a paper': {
    as: student,
    open: ['Papertestlist', { type: '2', name: '历年真题' }],
    path: '/app/ExamTest/examSave',
    begin: async () => {
      await phone.tap('开始练习');
      await phone.tap('开始考试');
    },
    isFar: true,
    again: () => phone.tap('查看报告'),
    report: '得分',
  },
  'a league': {
    as: student,
    open: ['ExamLeagueList'],
    path: '/app/ExamTest/examSave',
    begin: () => phone.tap('立即参战'),
    // The same button that first opened the questions must now lead to the waiting report.
    again: () => phone.tap('立即参战'),
    report: '得分',
  },
  "a task's test": {
    as: student,
    open: ['TaskListView'],
    path: '/app/ExamTest/examSave',
    begin: async () => {
      await phone.tap('查看更多');
      await openTask(phone, '抽测');
    },
    again: () => openTask(phone, '抽测'),
    report: '得分',
  },
  "the day's practice": {
    as: student,
    open: ['DailyPracticeIndex'],
    path: '/app/EveryDay/EveryDay/testSave',
    begin: () => phone.tap('去签到'),
    again: () => phone.tap('去签到'),
    report: '对题数',
  },
};

for (const [name, { as, open, path, begin, isFar, again, report }] of Object.entries(waiting)) {
  test(`${name} that waits on the phone has a report that says so until the school has it`, async () => {
    phone = await startPhone();
    await phone.openAs(as, 3, ...open);
    await begin();
    await phone.see('答题卡');
    // The first question may allow one option or several, so either kind of control will do.
    await phone.page.getByRole('radio').or(phone.page.getByRole('checkbox')).filter({ visible: true }).first().click();
    await phone.tell({ path, drop: true });
    await phone.handIn();
    await phone.tap('直接离开');
    // Where a page lies between list and questions, leaving ends on that page, and one more step
    // back is needed.
    if (isFar) await phone.goBack();
    await again();
    await phone.see(kept);
    await phone.tell({ path });
    // Going offline and online again makes the client notice a network and send what is waiting,
    // now that the path is free.
    await phone.page.context().setOffline(true);
    await phone.page.context().setOffline(false);
    await phone.see(report);
    assert.equal(await phone.page.getByText(kept).filter({ visible: true }).count(), 0);
  });
}
