/** @jest-environment node */
import { openForTests } from './asking';

const { ask, tell, signIn, fetchFile } = openForTests();

// Instructions, comments and download counts would otherwise carry over from one test to the next.
// The account signed in here is the one the requests below name as 10003.
beforeEach(async () => {
  await tell({ reset: true });
  await signIn('13800000003');
});

test('a lesson file needs its token, and can come slowly, break off or be refused', async () => {
  const video = '/files/videos/clip.mp4';
  // Still without `videotoken`, so the first request is refused with 403 and the same address with
  // a token is served.
  const asked = `${video}?room=1&service=VideoAuth.checkVideo`;
  expect((await fetchFile(asked)).status).toBe(403);
  const whole = await fetchFile(`${asked}&videotoken=abcde`);
  expect(whole).toMatchObject({ status: 200, isWhole: true });

  // `sendSlowly` takes 20 of its 40 steps here, with 300 / 40 = 7.5 ms after each: about 150 ms
  // for half the file. The limit of 100 ms below leaves some room.
  await tell({ path: video, takes: 300, breaksAt: 0.5 });
  const begun = Date.now();
  const half = await fetchFile(video);
  expect(half).toEqual({ status: 200, isWhole: false, size: Math.round(whole.size / 2) });
  expect(Date.now() - begun).toBeGreaterThan(100);
  // Replaces the instruction before it, `breaksAt` included, so the file comes whole again, only
  // slowly.
  await tell({ path: video, takes: 100 });
  expect(await fetchFile(video)).toEqual(whole);
  // Used up by a single request; the next one finds no instruction and gets the whole file.
  await tell({ path: video, status: 404, times: 1 });
  expect((await fetchFile(video)).status).toBe(404);
  expect(await fetchFile(video)).toEqual(whole);
});

test("only this year's courses may still be opened", async () => {
  const mayOpen = async (course_id: number, subject_id = 31) => {
    const fields = { id: 10003, major_id: 3, subject_id, course_id };
    return (await ask('/gateway/course/app/v5/checkDownloadPermission', fields)).data.permission;
  };
  // Course 5100 opens under its own subject 31, but not when it is asked for under subject 32.
  expect([await mayOpen(5100), await mayOpen(5400), await mayOpen(5100, 32)]).toEqual([true, false, false]);
  // The fields still name 10003 while another account is signed in, so the request itself fails,
  // rather than answering with a `permission` of false.
  await signIn('13800000001');
  const others = { id: 10003, major_id: 3, subject_id: 31, course_id: 5100 };
  expect((await ask('/gateway/course/app/v5/checkDownloadPermission', others)).ret).not.toBe(200);
});

test('documents can be commented on, and some are for members alone', async () => {
  const detail = async (category_id: number) =>
    (await ask('/gateway/content/Api/getDownloadDetail', { category_id, client_id: 1 })).data;
  // The document has comments of its own, so the test compares with their number beforehand. The
  // new comment is expected in first place.
  const before = (await detail(32)).comments.length;
  const comment = { info_id: 32, customer_id: 10003, nick_name: '中级一次过', image_icon: '', source: 'download' };
  await ask('/gateway/content/Api/SaveInfoComment', { ...comment, content: '公式很全' });
  const { comments, file_list } = await detail(32);
  expect([comments.length, comments[0].comment_content]).toEqual([before + 1, '公式很全']);

  // Each call adds one and returns the new total; 1 and 2 hold because the count starts from
  // nothing after the reset.
  const count = () => ask('/gateway/content/Api/addDownloadCount', { id: file_list[0].id });
  expect([(await count()).data, (await count()).data]).toEqual([1, 2]);

  const mayDownload = async (union_id: string, category_id: number) =>
    (await ask('/gateway/content/Api/checkDownloadAuth', { union_id, category_id })).data.permission;
  // Document 34 is open to one account and closed to the other; 31 is open even to the one refused
  // here.
  expect([await mayDownload('wechat-10003', 34), await mayDownload('wechat-10001', 34)]).toEqual([true, false]);
  expect(await mayDownload('wechat-10001', 31)).toBe(true);
});
