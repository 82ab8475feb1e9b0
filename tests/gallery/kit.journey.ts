import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';

let phone: Phone;
async function show(page: string, options?: Parameters<typeof startPhone>[0]) {
  phone = await startPhone({ ...options, show: page });
  await phone.open();
}
afterEach(() => phone.stop());

const gone = (text: string) => phone.page.getByText(text).waitFor({ state: 'hidden' });

test('one press of the back button closes the dialog in front, and nothing behind it', async () => {
  await show('RootDialogs');
  await phone.tap('对话框之上');
  await phone.tap('确认');
  await phone.see('在上面');
  await phone.back();
  // The same place again at once would be a double tap.
  await phone.page.waitForTimeout(350);
  await phone.page.getByText('在上面').locator('..').getByText('确认', { exact: true }).click();
  await gone('在上面');
  await phone.see('提示文本');
  await phone.back();
  await gone('提示文本');
  await phone.see('对话框之上');
  await phone.back();
  await phone.page.waitForURL('about:blank');
});

test('a page is shared, or the student hears why not', async () => {
  await show('RootDialogs');
  await phone.tap('分享');
  await phone.tap('微信');
  await phone.see('请安装微信');
  await phone.tap('复制链接');
  await phone.see('复制成功');
  await phone.back();
  await gone('朋友圈');
  await phone.stop();

  await show('RootDialogs', { os: 'ios', wechat: 'yes' });
  await phone.tap('分享');
  await phone.tap('朋友圈');
  await gone('朋友圈');
  assert.deepEqual(await phone.asked(/wechat/), ['wechat']);
});

test('a date is chosen on wheels, also by who does not wait for them to stop', async () => {
  await show('Picker');
  await phone.tap('生日');
  await phone.tap('2月');
  await phone.tap('确认');
  await phone.see('2000-2-28 1');
  await phone.tap('性别');
  const session = await phone.page.context().newCDPSession(phone.page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...points: number[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: points.map((y) => ({ x: 180, y })) });
  await phone.see('女');
  // Until the sheet has risen, its wheels are not there yet.
  await phone.page.waitForTimeout(500);
  await touch('touchStart', 560);
  for (let y = 565; y < 620; y += 5) await touch('touchMove', y);
  await touch('touchEnd');
  await phone.tap('确认');
  await phone.see('1 0');
});

test('an enlarged picture stays on the screen, however far it is dragged', async () => {
  await show('Pictures');
  const picture = await phone.labelled('图片2').locator('img').elementHandle();
  // Three times as large, it is still less high than the screen: once its size has come, it keeps to the middle.
  const inPlace = (zoom: number) =>
    phone.page.waitForFunction(
      ([drawn, least]) => {
        const { left, right, top, bottom } = drawn?.getBoundingClientRect() ?? new DOMRect();
        const isWide = right - left >= least * innerWidth && left <= 0 && right >= innerWidth;
        return isWide && Math.abs(top + bottom - innerHeight) < 2;
      },
      [picture, zoom] as const,
    );
  await inPlace(1);
  const session = await phone.page.context().newCDPSession(phone.page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...points: [x: number, y: number][]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: points.map(([x, y], id) => ({ x, y, id })) });
  await touch('touchStart', [140, 330], [220, 330]);
  for (let x = 130; x >= 60; x -= 10) await touch('touchMove', [x, 330], [360 - x, 330]);
  await touch('touchEnd');
  for (let times = 0; times < 4; times += 1) {
    await touch('touchStart', [50, 50]);
    for (let way = 20; way <= 600; way += 20) await touch('touchMove', [50 + way / 2, 50 + way]);
    await touch('touchEnd');
  }
  await inPlace(1.5);
  // The browser has not made its whole page larger besides.
  assert.equal(await phone.page.evaluate(() => visualViewport?.scale), 1);
});

test('switches move at a tap', async () => {
  await show('Controls');
  const switches = phone.page.getByRole('switch');
  await switches.nth(0).click();
  await phone.see('true');
  await switches.nth(1).click();
  await switches.nth(1).click();
  await phone.see('false');
  assert.deepEqual([await switches.nth(0).isChecked(), await switches.nth(1).isChecked()], [true, false]);
});

test('a tap beside an offered picture puts it away, where there is no back button', async () => {
  await show('RootDialogs', { os: 'ios' });
  await phone.tap('保存图片');
  const save = phone.page.getByLabel('保存图片', { exact: true });
  await save.waitFor();
  await phone.page.mouse.click(20, 40);
  await save.waitFor({ state: 'hidden' });
  await phone.tap('保存图片');
  await save.click();
  await phone.see('保存成功');
  assert.deepEqual(await phone.asked(/album/), ['album']);
});

test('an announcement that the student opens goes, and the school hears of it', async () => {
  await show('Advert');
  await phone.tap('公告');
  await phone.see('一级建造师考前冲刺课今晚八点开讲');
  await phone.tap('查看');
  await phone.page.getByText('查看').waitFor({ state: 'hidden' });
  assert.equal((await phone.asked(/saveGlobalAdvStatus/)).length, 1);
});
