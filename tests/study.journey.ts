import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from './support/phone.ts';
import { stageOf } from './support/stageOf.ts';

let phone: Phone;
afterEach(() => phone.stop());

const student = '13800000005';
const shown = (text: string | RegExp) => phone.page.getByText(text, { exact: true }).filter({ visible: true });

async function openStage() {
  await phone.openAs(student, 3, 'Livelist', stageOf(5100, 5111, '基础精讲'));
  await phone.page.getByLabel('我知道了', { exact: true }).click();
}

async function answer() {
  await phone.see('答题卡');
  await phone.page.getByRole('radio').or(phone.page.getByRole('checkbox')).filter({ visible: true }).first().click();
}

async function handIn() {
  await phone.tap('交卷');
  await phone.see('是否结束课后作业测试？');
  await phone.tap('立即交卷');
}

for (const os of ['android', 'ios'] as const) {
  test(`${os}: homework is refused once, handed in, looked through, and the list has the new result`, async () => {
    phone = await startPhone({ os });
    await openStage();
    // That of a lesson which has been handed in before.
    await phone.tap('课后作业');
    await phone.see('历次答题');
    const before = await shown('15题').count();
    await phone.tap('重新测试');
    await answer();
    await phone.tell({ path: '/app/HomeWorker/testSave', ret: 500, msg: '系统繁忙', times: 1 });
    await handIn();
    await phone.see('试卷提交失败系统繁忙');
    await handIn();
    await phone.see('历次答题');
    assert.equal(await shown('15题').count(), before + 1);
    await phone.tap('查看解析');
    await phone.see('答题卡');
    await phone.goBack();
    await phone.see('历次答题');
    await phone.goBack();
    await phone.see('第1讲 存货的初始计量');
  });
}

test('a stage test is taken again, and its report leads back to the lessons', async () => {
  phone = await startPhone();
  await openStage();
  await phone.tap('查看报告');
  await phone.see('知识点掌握程度');
  await phone.tap('重新测试');
  await answer();
  await handIn();
  await phone.see('知识点掌握程度');
  await phone.back();
  await phone.see('第1讲 存货的初始计量');
});

test('a weak point is tested until it is mastered, screen over screen', async () => {
  phone = await startPhone();
  const lesson = { sourcePage: 'live', lessonId: 5101, lessonName: '第1讲 存货的初始计量' } as const;
  await phone.openAs(student, 3, 'FillWeaknessList', lesson);
  const mastered = async () =>
    Number(
      (
        await shown(/^\d+个$/)
          .first()
          .textContent()
      )?.slice(0, -1),
    );
  await phone.see('重要程度');
  const before = await mastered();
  const point = shown('可变现净值的确定');
  await point.click();
  await phone.see('考点检测');
  await phone.tap('考点检测');
  await phone.see('答题卡');
  await handIn();
  await phone.see('补短板测试报告');
  await phone.see('考试分析');
  await phone.goBack();
  await phone.see('选择题量');
  await phone.goBack();
  await phone.see('重要程度');
  assert.equal(await mastered(), before);
});

test("a lesson's point is practised, left, and gone on with", async () => {
  phone = await startPhone();
  const point = { chapterName: '存货跌价准备', chapterid: 3101, sectionid: 3101505 };
  await phone.openAs('13800000003', 3, 'CourseExercises', point);
  await answer();
  await phone.tap('收藏');
  await phone.goBack();
  await phone.page.getByRole('tab', { name: '学习中心' }).waitFor();
  await phone.openAs('13800000003', 3, 'CourseExercises', point);
  await phone.see('答题卡');
  assert.equal(await phone.page.getByRole('radio', { checked: true }).count(), 1);
  assert.equal(await phone.page.getByRole('switch', { name: '收藏', checked: true }).count(), 1);
});

test('the study report: the season, another day, the wrong-question book, a suggestion, and back', async () => {
  phone = await startPhone();
  await phone.openAs(student, 3, 'StudyReportView');
  await phone.see('本周统计（7天）');
  await phone.page.getByLabel('今日').click();
  await phone.page
    .getByRole('tab')
    .filter({ hasText: /^\d\d\.\d\d$/ })
    .first()
    .click();
  await phone.see(/^\d+分$/);
  await phone.tap('进入错题本');
  await phone.see('错题分类');
  await phone.tap('跳过');
  await phone.goBack();
  await phone.see('学习建议');
  await phone.tap('做题');
  await phone.see('同步测试');
  await phone.goBack();
  await phone.see('学习概况');
});

test('a timetable is saved to the album', async () => {
  phone = await startPhone();
  await phone.openAs('13800000006', 3, 'MySchedule');
  await phone.see('会计中级（冲刺）');
  await phone.page.getByLabel('考前名师串讲营课表').click();
  await phone.page.getByLabel('图片1', { exact: true }).click({ delay: 1000 });
  await phone.tap('保存到本地相册');
  await phone.see('保存成功');
  assert.deepEqual(await phone.asked(/album/), ['album']);
});
