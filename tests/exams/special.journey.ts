/*
 * Practises the sections of the special training: questions that are left, resumed and cleared,
 * and points of confusion that are explained before they are practised. `start` opens the list,
 * `begin` enters a section by its place, and `leave` returns. The counts in the list, such as
 * 2/13, show whether the answers reached it.
 */
import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';

let phone: Phone;
afterEach(() => phone.stop());

async function start(os: 'android' | 'ios') {
  phone = await startPhone({ os });
  await phone.openAs('13800000003', 3, 'SpecialPractice', { isStatus: true });
  await phone.see('多选突破');
}
/** An iPhone has no back button, and practice no swipe back. */
async function leave() {
  // The sheet of answers shows that the practice is open; going back earlier could leave the page
  // before it.
  await phone.see('答题卡');
  await phone.goBack();
}
/**
 * Places count from 0, so `begin(2)` opens the third section on the list.
 */
const begin = (place: number) => phone.shown('开始练习').nth(place).click();

test('a section is left, gone on with and cleared, whatever the school says in between', async () => {
  await start('android');
  await begin(0);
  await phone.tap('A');
  // The first swipe opens the analysis.
  await phone.swipeOn();
  await phone.see('解析：');
  await phone.swipeOn();
  await phone.see('2/10');
  await phone.page.context().setOffline(true);
  await phone.tap('B');
  await phone.back();
  await phone.see('多选突破');
  await phone.page.waitForTimeout(1000);
  // Nothing could be saved without the network, so the app must not claim it. The pause lets a
  // late message appear.
  assert.equal(await phone.shown('已为您自动保存当前答题进度').count(), 0);

  await phone.page.context().setOffline(false);
  // The answers A and B make 2, although B was given offline; it has to be sent before the list
  // shows this.
  await phone.shown('2/13').waitFor();
  await begin(0);
  await phone.see('已为您自动跳转上次退出时的停留页面!');
  await phone.see('2/10');
  await phone.see('解析：');
  await phone.back();
  await phone.see('已为您自动保存当前答题进度');

  await phone.page.getByLabel('清除记录').click();
  await phone.tap('全选');
  await phone.tap('删除');
  const path = '/app/SpecialTest/clearRecord';
  // The first clearing is refused, but the choice of sections stays, so the same button can be
  // tapped again and then brings the count to 0/13.
  await phone.tell({ path, ret: 500, msg: '系统繁忙', times: 1 });
  await phone.tap('清除记录');
  await phone.see('清除失败！系统繁忙');
  await phone.tap('清除记录');
  await phone.see('清除成功！');
  await phone.shown('0/13').waitFor();
});

test('a confusion point is explained and practised', async () => {
  await start('ios');
  await begin(2);
  await phone.tap('易混点分析');
  await phone.see('委托加工存货的成本包括');
  await phone.swipeBack();
  await phone.tap('习题练习');
  await phone.tap('C');
  await leave();
  await phone.see('已为您自动保存当前答案进度！');
  // One answer counts in two places: as 1/2 for the point itself, and one page back as 1/11 for
  // the section.
  await phone.shown('1/2').waitFor();
  await phone.swipeBack();
  await phone.shown('1/11').waitFor();

  // Points without an explanation are practised at once.
  await begin(3);
  await phone.tap('外购存货的成本');
  await leave();
  await phone.see('可变现净值的确定');
});
