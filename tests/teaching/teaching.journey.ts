import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';

let phone: Phone;
afterEach(() => phone.stop());

const plan = 'school/files/lectures/plan-kite.png';
const clip = 'school/files/videos/clip.mp4';
const labelled = (name: string | RegExp) => phone.labelled(name).first();
const press = async (name: string | RegExp) => {
  // Not a double tap.
  await phone.page.waitForTimeout(350);
  await labelled(name).click();
};

/** The question bank of a student who practises lectures, on the page behind one of its tiles. */
async function open(tile: string, options: Parameters<typeof startPhone>[0]) {
  phone = await startPhone(options);
  await phone.openAs('13800000008', 19);
  const registered = phone.page.waitForResponse(/AddUser/);
  await phone.page.getByRole('tab', { name: '题库' }).click();
  await registered;
  await phone.tap(tile);
}

async function pick(slot: string, file: string) {
  await press(`上传${slot}`);
  const [chooser] = await Promise.all([phone.page.waitForEvent('filechooser'), press('从手机的相册选择')]);
  await chooser.setFiles(file);
}

/** The form of the first question without a lecture. */
async function startQuestion() {
  await labelled(/^开始练习/).dblclick();
  await phone.see('题目：《爷爷的工具箱》');
  await phone.tap('上传文件');
}

for (const os of ['android', 'ios'] as const) {
  test(`lectures are found and watched, one is handed in, and its comment read (${os})`, async () => {
    await open('试讲示范', { os });
    await press('试讲示范《雨后的小巷》');
    await phone.see('教案示范');
    await phone.goBack();
    await press('搜索');
    await labelled('搜索').fill('风筝');
    await phone.page.keyboard.press('Enter');
    await press('学员试讲《山坡上的风筝》');
    await phone.tap('教师点评');
    await phone.see(/导入用了谜语/);
    await phone.goBack();
    await phone.tap('取消');
    await press('搜索');
    await phone.tap('风筝');
    await press('试讲示范《山坡上的风筝》');
    await phone.see('教案示范');
    // The list, and a search for what was typed and for what was chosen.
    assert.equal((await phone.asked(/DpApp\.getExample$/)).length, 3);
    await phone.goBack();
    await phone.tap('取消');
    await phone.goBack();

    await phone.tap('顺序练习');
    await phone.see('通知：你已使用2次点评机会，剩余3次');
    await startQuestion();
    await pick('教案文件', plan);
    await pick('试讲视频', clip);
    await phone.see('视频上传完成');
    await phone.tell({ minutesToAnswer: 0 });
    await phone.tap('试讲提交');
    await phone.see('点评上传成功，等待老师给您点评');
    await phone.tap('我知道了');
    await press('查看点评《爷爷的工具箱》');
    await phone.see(/^目标明确，环节完整/);
    await phone.tap('我的上传');
    await press('播放试讲视频');
    await phone.see('材料详情');
    await phone.goBack();
    await phone.goBack();
    await phone.see('我的点评');
    await phone.goBack();
    await phone.tap('顺序练习');
    await phone.see('通知：你已使用3次点评机会，剩余2次');
  });
}

test('a simulated exam is recorded in WeChat and takes the last chance', async () => {
  await open('实战模拟', { wechat: 'yes' });
  await phone.see(/您共有3次实战模拟机会，目前已经练习次数为2/);
  await labelled('开始').dblclick();
  await phone.tap('上传文件');
  await pick('教案文件', plan);
  await press('上传试讲视频');
  await press('录制');
  await phone.see(/^视频录制完成/);
  await phone.tap('试讲提交');
  await phone.tap('我知道了');
  await press('查看点评《灯塔与海鸥》');
  await phone.back();
  await phone.back();
  await phone.tap('实战模拟');
  await phone.see(/目前已经练习次数为3/);
  await press('开始');
  await phone.see(/^您的点评次数已用完/);
  assert.equal((await phone.asked(/DpApp\.getExam$/)).length, 1);
});

test('with a school that is slow, refuses or is away, no lecture is lost or handed in twice', async () => {
  const [storage, handIn] = ['/upload/oss/trial-lectures', '/?s=JZApp.Task.AddTask'];
  await open('顺序练习', {});
  await startQuestion();
  await phone.page.context().setOffline(true);
  await pick('教案文件', plan);
  await pick('试讲视频', clip);
  await phone.see('上传视频失败');
  await phone.page.context().setOffline(false);

  await phone.tell({ path: storage, takes: 3000 });
  await pick('试讲视频', clip);
  await phone.see(/^视频上传中/);
  // Nothing else can be done meanwhile.
  await phone.back();
  await phone.see('视频上传完成');

  await phone.tell({ path: handIn, ret: 400, msg: '系统繁忙' });
  await phone.tap('试讲提交');
  await phone.see('提交失败，系统繁忙');
  // Another phone takes the sign-in; the form is still there after the next one.
  await phone.tell({ path: handIn, ret: 414, times: 1 });
  await phone.tap('试讲提交');
  await phone.signInAgain('13800000008');
  await phone.tell({ path: handIn, status: 504 });
  await phone.tap('试讲提交');
  await phone.see(/^没有收到提交结果/);
  await phone.tap('去查看');
  await labelled('查看点评《雨后的小巷》').waitFor();
  await phone.goBack();
  await phone.tell({ path: handIn, delay: 1500 });
  await phone.page.getByText('试讲提交').dblclick();
  await phone.see('正在提交，请耐心等待...');
  await phone.tap('我知道了');
  await labelled('查看点评《爷爷的工具箱》').waitFor();
  assert.equal(await phone.page.getByLabel('查看点评《爷爷的工具箱》').filter({ visible: true }).count(), 1);
});
