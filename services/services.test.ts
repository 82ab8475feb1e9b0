import { createServer, request as httpRequest } from 'node:http';
import type { AddressInfo } from 'node:net';
import { text } from 'node:stream/consumers';
import { connectRequests } from '../core/requests';
import { appConfig } from '../core/settings';
import { GetUser, getUserAddressList } from './account';
import { getNewAdvShow } from './adverts';
import { getLessonAppraiseList, SubmitCourseModal } from './besideLessons';
import { knowledge } from './lessonTests';
import { GetCollegesWithMajors } from './majors';
import { myErrorGetTag } from './mistakes';
import { orderDetail } from './orders';
import { getChapterList } from './practice';
import { getPublicCourseList } from './publicLessons';
import { appAutoLogin, refreshToken, visitorLoginAction } from './signIn';

const sent: string[][] = [];
let answer: object;
const server = createServer(async (request, response) => {
  sent.push([`${request.method} ${request.url}`, await text(request), request.headers.authorization ?? 'none']);
  response.setHeader('Content-Type', 'application/json').end(JSON.stringify(answer));
});

/** The phone's own `fetch` has no native part here. */
const nodeFetch = (
  address: string,
  { method, headers, body }: { method: string; headers: Record<string, string>; body?: string },
) =>
  new Promise<Response>((resolve, reject) => {
    const request = httpRequest(address, { method, headers }, async (reply) =>
      resolve(new Response(await text(reply))),
    );
    request.on('error', reject).end(body);
  });

beforeAll(async () => {
  globalThis.fetch = nodeFetch as typeof fetch;
  await new Promise<void>((ready) => server.listen(0, ready));
  const { port } = server.address() as AddressInfo;
  for (const role of ['loginUrl', 'stestUrl', 'ttestUrl', 'orderUrl', 'answer'] as const)
    jest.replaceProperty(appConfig as { [role: string]: unknown }, role, `http://localhost:${port}/${role}`);
  const tokens = { get: () => ({ access_token: 'held', refresh_token: 'again' }), set: () => {} };
  connectRequests({ tokens, refresh: refreshToken, relogin: () => {} });
});
afterAll(() => server.close());
beforeEach(() => {
  sent.length = 0;
  answer = { ret: 200 };
});

const advert = { majorId: 1, powerId: 6, pkId: 68, clientId: 2, userId: 3 };
const advertPath =
  'GET /answer/adv/?service=NApp.Advmsg.GetNewAdvShow&major_id=1&power_id=6&pk_id=68&client_id=2&user_id=3';
const tab = { subId: 1, userId: 2, typeId: 4 };
const tabPath = 'GET /ttestUrl/app/Intelligent/MyError/getTagV42?subject_id=1&user_id=2&type_id=4';

test.each<[string, () => Promise<unknown>, string, string?, string?]>([
  [
    'a form',
    () => getChapterList({ subject_id: 7, user_id: '3' }),
    'POST /ttestUrl/app/ChapterTest/getAllChapterInfo',
    'subject_id=7&user_id=3',
  ],
  [
    'a list in a form',
    () => SubmitCourseModal({ papertest_id: 5, save: [{ id: 1, ans: 'A' }] }),
    'POST /answer/popup/app/saveResult',
    'papertest_id=5&save%5B0%5D%5Bid%5D=1&save%5B0%5D%5Bans%5D=A',
  ],
  [
    'a call without a sign-in',
    () => GetCollegesWithMajors(),
    'POST /ttestUrl/app/College/getCollegesWithMajors',
    '',
    'none',
  ],
  [
    'a query with any text',
    () => knowledge({ lesson_id: 1, user_id: 2, lesson_name: '第1课 a&b' }),
    'GET /ttestUrl/app/ShortBoard/knowledge?lesson_id=1&user_id=2&lesson_name=%E7%AC%AC1%E8%AF%BE%20a%26b',
  ],
  [
    'a query with empty values',
    () => getLessonAppraiseList({ userId: undefined, teacherId: null, lessonId: '' }),
    'GET /answer/course/app/lessonAppraise/getList?user_id=undefined&teacher_id=null&lesson_id=',
  ],
  [
    'a pair that may be missing',
    () => getPublicCourseList({ id: 1, majorId: 2, limit: 5 }),
    'GET /answer/course/app/publicCourse/getList?id=1&major_id=2&limit=5',
  ],
  [
    'a pair that is missing',
    () => getPublicCourseList({ id: 1, majorId: 2, limit: null }),
    'GET /answer/course/app/publicCourse/getList?id=1&major_id=2',
  ],
  [
    'an advert of a lesson',
    () => getNewAdvShow({ ...advert, infoId: 9, relation_type: '3' }),
    `${advertPath}&info_id=9&relation_type=3`,
  ],
  ['an advert of a page', () => getNewAdvShow(advert), advertPath],
  ['a tab by its tag', () => myErrorGetTag({ ...tab, subTypeId: 8, tagId: 9 }), `${tabPath}&tag_id=9`],
  ['a tab by its sub-type', () => myErrorGetTag({ ...tab, subTypeId: 8, tagId: '' }), `${tabPath}&sub_type_id=8`],
  [
    'a visitor',
    () => visitorLoginAction({ anonymous_id: '', udid: 'u_1' }),
    'POST /loginUrl/auth/visitorLogin',
    'anonymous_id=&udid=u_1',
    'none',
  ],
  [
    'a stored sign-in',
    () => appAutoLogin({ anonymous_id: 'a', udid: 'u_1' }, 'stored'),
    'POST /loginUrl/auth/appAutoLogin',
    'anonymous_id=a&udid=u_1',
    'stored',
  ],
  ['a refused token', () => refreshToken('refused', 'again'), 'POST /loginUrl/auth/refreshToken', '', 'again,refused'],
  ['the user of a token', () => GetUser('new'), 'POST /stestUrl/app/App/getUser', '', 'new'],
])('%s', async (_, call, address, body = '', authorization = 'held') => {
  await call();
  expect(sent).toEqual([[address, body, authorization]]);
});

test('replies come as the servers gave them, refusals too', async () => {
  answer = { ret: 500, msg: '失败' };
  expect(await getUserAddressList({ user_id: 1 })).toMatchObject(answer);
});

test('what the order server answers reads as everywhere', async () => {
  const read = (reply: object) => {
    answer = reply;
    return orderDetail({ orderNumber: 'a1' });
  };
  expect(await read({ order_no: 'a1', status: 3 })).toMatchObject({ ret: 200, data: { order_no: 'a1', status: 3 } });
  expect(await read({ code: '200', order_no: 'a1' })).toMatchObject({ ret: '200', data: { order_no: 'a1' } });
  expect(await read({ code: 200, data: { prepayid: 'p' } })).toMatchObject({ ret: 200, data: { prepayid: 'p' } });
  expect(await read({ code: 500, msg: '没有' })).toMatchObject({ ret: 500, msg: '没有' });
  expect(await read({ ret: 400, msg: '没有' })).toMatchObject({ ret: 400, msg: '没有' });
  expect((await read({ status: 500 }))?.ret).toBeUndefined();
});
