import { dispatch } from '../core/store';
import { storeFile } from '../core/storeFile';
import { startAnew } from '../models/testStore';
import { GetUpToken } from '../services/account';
import { uploadAnswerPictures, uploadPictures } from './pictureUpload';

jest.mock('../core/storeFile');
jest.mock('../services/account');

const pictures = ['one', 'two'].map((data) => ({
  data,
  mime: 'image/png',
  path: '',
  size: 9,
  width: 3,
  height: 4,
}));
const keyOf = (address: string) => atob(address.split('/key/')[1] ?? '');

beforeEach(() => {
  startAnew();
  jest.mocked(GetUpToken).mockResolvedValue({ ret: '200', data: { token: 't', returnUrl: 'https://x' } });
});

test('pictures go up side by side under keys of their own, and their addresses keep the order', async () => {
  const waiting: (() => void)[] = [];
  const send = jest.spyOn(globalThis, 'fetch').mockImplementation(
    (address, options) =>
      new Promise((resolve) => {
        const body = { key: `${keyOf(String(address))}#${options?.body}` };
        waiting.unshift(() => resolve(Response.json(body)));
      }),
  );
  const uploaded = uploadPictures('testQuestions', pictures);
  while (waiting.length < 2) await Promise.resolve();
  for (const answer of waiting) answer();

  const [one = '', two = ''] = await uploaded;
  expect(one).toMatch(/^https:\/\/x\/testQuestions\/\d{13}_\w+#one$/);
  expect(two).toMatch(/^https:\/\/x\/testQuestions\/\d{13}_\w+#two$/);
  expect(one.split('#')[0]).not.toBe(two.split('#')[0]);
  expect(send.mock.lastCall?.[1]?.headers).toMatchObject({ Authorization: 'UpToken t' });
});

test.each([
  ['the token is refused', { ret: 500 }, () => Response.json({ key: 'k' })],
  ['the storage answers no JSON', undefined, () => new Response('<html>')],
  ['the storage gives no key', undefined, () => Response.json({ error: 'x' })],
])('an upload fails where %s', async (_, token, answer) => {
  if (token) jest.mocked(GetUpToken).mockResolvedValue(token);
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => answer());
  await expect(uploadPictures('testQuestions', pictures)).rejects.toThrow();
});

test('a picture goes up although the sign-in had to be renewed for the one beside it', async () => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json({ key: 'k' }));
  jest.mocked(GetUpToken).mockImplementationOnce(async () => {
    dispatch({ type: 'app/updateState', payload: { access_token: 'renewed' } });
    return {};
  });
  await expect(uploadPictures('testQuestions', pictures)).resolves.toEqual(['https://x/k', 'https://x/k']);
});

test('pictures beside a question have keys of their own; their addresses go out as the uploads end', async () => {
  jest.spyOn(Date, 'now').mockReturnValue(1_800_000_000_000);
  const waiting: (() => void)[] = [];
  const stored = jest.mocked(storeFile).mockImplementation(() => new Promise((resolve) => waiting.push(resolve)));
  const [one, two] = pictures;
  const uploaded = uploadAnswerPictures([{ ...one, path: 'file:///a.b/Photo.JPG' }, two] as never);
  waiting[1]?.();
  await Promise.resolve();
  waiting[0]?.();
  const [first = '', second = ''] = stored.mock.calls.map(([, key]) => key);
  expect(first).toMatch(/^\d{4}\/answer\/1800000000000\w+\.jpg$/);
  expect(second).toMatch(/^\d{4}\/answer\/1800000000000\w+\.png$/);
  // The keys differ in length.
  const endsWith = (key: string) => expect.stringMatching(new RegExp(`/${key.replace('.', '\\.')}$`));
  expect((await uploaded).split(',')).toEqual([second, first].map(endsWith));
});

test.each([
  ['stands still', () => new Promise<Response>(() => {})],
  ['is answered with a head alone', async () => new Response(new ReadableStream())],
])('an upload that %s ends, so that the form can be sent again', async (_, answer) => {
  jest.useFakeTimers();
  const send = jest.spyOn(globalThis, 'fetch').mockImplementation(answer);
  jest.mocked(storeFile).mockReturnValue(new Promise(() => {}));
  const ends = Promise.all([
    expect(uploadAnswerPictures(pictures)).rejects.toThrow('stands still'),
    expect(uploadPictures('testQuestions', pictures)).rejects.toThrow(),
  ]);
  await jest.advanceTimersByTimeAsync(180_000);
  await ends;
  expect(send.mock.lastCall?.[1]?.signal?.aborted).toBe(true);
  jest.useRealTimers();
});
