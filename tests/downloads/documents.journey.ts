/*
 * Drives a phone through the documents a student can download: from the home tab, from a category
 * and from the list of the major. The tests share `phone`, which each of them starts before
 * anything else and the hook stops afterwards. `phone.tell` sets how the school answers a path,
 * such as late, broken or refused, and the same call without a fault brings the normal answer
 * back. What the pages show and what `phone.asked` has recorded are then compared with what should
 * have happened.
 */
import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { type Phone, startPhone } from '../support/phone.ts';

let phone: Phone;
afterEach(() => phone.stop());

const file = '/files/documents/handout.pdf';
const detail = '/content/Api/getDownloadDetail';
/**
 * Goes straight to the page of one category. It reads `phone`, so it can be called only after
 * `startPhone`.
 */
const open = (student: string, categoryId: number) =>
  phone.openAs(student, 3, 'pdfDownloadDetails', { categoryId, categoryName: '电子资料' });

for (const os of ['android', 'ios'] as const) {
  test(`a document of the home tab is downloaded, read without the school, and commented on (${os})`, async () => {
    phone = await startPhone({ os, wechat: 'yes' });
    await phone.openAs('13800000003', 3);
    await phone.tap('中级会计实务全书导图');
    // The file is made slow so that the second tap on 下载 still meets a running download and gets
    // the hint to wait.
    await phone.tell({ path: file, takes: 3000 });
    await phone.tap('免费下载');
    await phone.tap('下载');
    await phone.labelled('下载中').waitFor();
    await phone.tap('下载');
    await phone.see('当前正在下载，请稍候！');
    await phone.tap('取消');
    await phone.tap('免费下载');
    await phone.see('查看');
    // From here the school answers no path, so the PDF can open only from what was stored on the
    // phone. The plain call for `*` after the way back ends this.
    await phone.tell({ path: '*', drop: true });
    await phone.tap('查看');
    await phone.page.getByTitle('PDF').waitFor();
    await phone.shown('分享').dblclick();
    await phone.goBack();
    await phone.tell({ path: '*' });

    await phone.tap('评论');
    await phone.tap('说点什么...');
    await phone.labelled('评论').last().fill('一章一图，很清楚');
    // Only the details fail, not the sending of the comment: it must still be reported as added
    // and stand in the list.
    await phone.tell({ path: detail, status: 503 });
    await phone.tap('添加');
    await phone.see('添加评论成功！');
    await phone.see('打印出来贴在书桌前了');
    await phone.tap('说点什么...');
    // A comment that was sent must not come back as a draft when the field is opened again.
    assert.equal(await phone.labelled('评论').last().inputValue(), '');
    await phone.tap('取消');
    await phone.shown('分享好友').dblclick();
    await phone.shown('点击查看').last().dblclick();
    await phone.page.waitForTimeout(300);
    // Nothing goes out twice, though nothing lies over the page after the first tap.
    const [shared, page, plan, ...more] = await phone.asked(/^sharing|core-auto-login|core-web-view/);
    // Two double taps may leave three entries: the sharing itself first, then two for the mini
    // program. A fourth would land in `more` and fail the comparison.
    assert.deepEqual([shared, !!page, !!plan, more], ['sharing', true, true, []]);
  });
}

test('a download that breaks off can be begun again; a missing file never counts as downloaded', async () => {
  phone = await startPhone();
  await open('13800000003', 35);
  // The file stops halfway; the plain `tell` further down lets the next tap fetch it whole.
  await phone.tell({ path: file, breaksAt: 0.5 });
  await phone.tap('免费下载');
  await phone.tap('下载');
  await phone.see('下载失败，请稍后再试！');
  await phone.tell({ path: file });
  await phone.tap('下载');
  await phone.see('查看');
  // The old message has to be gone first, or the same text expected after the next tap would be
  // found at once and prove nothing.
  await phone.page.getByText('下载失败，请稍后再试！').waitFor({ state: 'hidden' });
  await phone.tap('下载');
  await phone.see('下载失败，请稍后再试！');
  await phone.see('下载');
});

test('who has no right to a category is sent to WeChat, but not once he has left', async () => {
  const programs = () => phone.asked(/^\/core\/core-auto-login/);
  phone = await startPhone({ wechat: 'yes' });
  await open('13800000001', 34);
  // The answer takes 1500 and the test waits 2000, so the check has certainly been answered before
  // the empty list is asserted. With a shorter wait the test would pass without testing anything.
  await phone.tell({ path: '/content/Api/checkDownloadAuth', delay: 1500, times: 1 });
  await phone.tap('免费下载');
  await phone.tap('下载');
  await phone.tap('取消');
  await phone.page.waitForTimeout(2000);
  assert.deepEqual(await programs(), []);
  await phone.tap('免费下载');
  await phone.tap('下载');
  // The download list closes on the way to WeChat, so its going marks the moment from which the
  // request can be counted.
  await phone.page.getByText('下载列表').waitFor({ state: 'hidden' });
  assert.equal((await programs()).length, 1);
});

test('all documents of the major: one is downloaded, counted and opened', async () => {
  phone = await startPhone();
  await phone.openAs('13800000003', 3, 'PdfDownLoad');
  await phone.tap('财务管理公式卡');
  await phone.tap('下载');
  await phone.tap('查看');
  await phone.see('分享');
  await phone.goBack();
  await phone.see('格式：PDF');
  assert.equal((await phone.asked(/addDownloadCount/)).length, 1);
});
