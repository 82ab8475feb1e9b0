import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';

let phone: Phone;
afterEach(() => phone.stop());

const book = { goodsId: 622, skuInfoId: 62211, skuGoodId: 6221, goodsName: '', goods_type: '', sku_name: '' };

async function order(os: 'android' | 'ios', student: string) {
  phone = await startPhone({ os });
  await phone.openAs(student, 3, 'OrderConfirm', { ...book, isOriginalPrice: 0 });
}
/** The one of several with the same text, the last one unless told. */
async function tap(text: string, place = -1) {
  await phone.page.waitForTimeout(500);
  await phone.shown(text).nth(place).click();
}
const fill = (label: string, text: string) => phone.page.getByLabel(label).fill(text);

test('another address is chosen for an order, and one that is deleted leaves it', async () => {
  await order('android', '13800000005');
  await phone.tap('王小满公司');
  await phone.tap('王建国');
  await phone.see('¥57.9');

  await phone.tap('王建国');
  await phone.see('新增地址');
  await tap('删除', 1);
  await phone.see('默认地址不能删除');
  const book = '/app/Address/getAddresses';
  await phone.tell({ path: book, delay: 3000 });
  const deletion = '/app/Address/delAddress';
  for (const trouble of [{ ret: 500 }, { delay: 1000 }]) {
    await phone.tell({ path: deletion, times: 1, ...trouble });
    await tap('删除', 2);
    await phone.tap('确认');
    await phone.see('delay' in trouble ? '删除成功' : '删除失败');
    assert.equal(await phone.shown('王建国').count(), 'delay' in trouble ? 0 : 1);
  }
  await phone.back();
  await phone.see('王小满公司');
  await phone.see('¥39.9');
  await phone.tell({ path: book });

  await phone.tap('王小满公司');
  await tap('设为默认', 0);
  await phone.see('设置成功');
  await phone.tell({ path: book, ret: 500 });
  await phone.goBack();
  await phone.see('王小满公司');
});

/** By the wheel: a tap would find even what no finger can scroll to. */
async function scrollTo(region: string) {
  const { page } = phone;
  const isInSight = async () => ((await phone.shown(region).boundingBox())?.y ?? Number.POSITIVE_INFINITY) < 600;
  await page.mouse.move(180, 500);
  for (let turns = 0; turns < 20 && !(await isInSight()); turns += 1) {
    await page.mouse.wheel(0, 200);
    await page.waitForTimeout(100);
  }
  assert(await isInSight());
}

test('the first address of a student is the default one, and goes to his order', async () => {
  await order('ios', '13800000006');
  await phone.tap('添加收货地址');
  await fill('收货人姓名', '小新');
  await fill('收货人手机号', '61234567');
  await fill('如道路', '学府路1号3单元');
  await phone.tap('点击选择');
  await phone.tap('北京市');
  await phone.shown('市辖区').waitFor();
  // The tab of the provinces.
  await tap('北京市', 1);
  await scrollTo('广东省');
  await phone.tap('广东省');
  await phone.tap('东莞市');
  await tap('东莞市');
  await phone.see('广东省东莞市东莞市');
  const saving = '/app/Address/saveAddress';
  await phone.tell({ path: saving, drop: true });
  await phone.tap('保存');
  await phone.page.waitForTimeout(500);
  await phone.see('编辑地址');
  await phone.tell({ path: saving });
  await phone.tap('保存');
  await phone.see('订单确认');
  await phone.see('广东省东莞市东莞市学府路1号3单元');
});
