import assert from 'node:assert/strict';
import { afterEach, beforeEach, test } from 'node:test';
import { type Phone, startPhone } from './support/phone.ts';

let phone: Phone;
beforeEach(async () => {
  phone = await startPhone();
});
afterEach(async () => {
  await phone.stop();
  assert.deepEqual(phone.errors, []);
});

test('an Android user is asked for consent once, and who refuses leaves the client', async () => {
  await phone.open();
  await phone.see('温馨提示');
  assert.deepEqual(await phone.asked(/visitorLogin|analytics/), []);
  await phone.tap('不同意并退出APP');
  await phone.page.waitForURL('about:blank');

  await phone.open();
  await phone.tap('同意');
  await phone.see('选择专业');
  await phone.open();
  await phone.see('选择专业');
  assert.equal(await phone.page.getByText('温馨提示').count(), 0);
});
