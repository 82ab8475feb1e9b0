import type { Reply } from '../../core/requests/types';
import { dispatch, getState } from '../../core/store';
import { GetUpToken, SaveHeadPortrait } from '../../services/account';
import { GetNewAdvShow, noAdverts } from '../../services/adverts';
import { GetUnReadNum } from '../../services/messages';
import { laterReply, startAnew } from '../testStore';

jest.mock('../../services/adverts');

jest.mock('../../services/messages');
jest.mock('../../services/account');

const good = <T>(data: T) => ({ ret: 200, status: 200, data });
const app = () => getState().app;

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  startAnew();
  dispatch({ type: 'app/updateState', payload: { user: { id: 7, image_icon: 'old' } } });
});

test('adverts are those for the user; only the question bank keeps its own', async () => {
  jest.mocked(GetNewAdvShow).mockResolvedValue(good(noAdverts));
  for (const pkid of [1, 2]) {
    const reply = await dispatch({ type: 'app/getExtensionInfo', payload: { pkid } });
    expect(reply?.data).toEqual(noAdverts);
    expect(GetNewAdvShow).toHaveBeenCalledWith(expect.objectContaining({ user_id: 7, pk_id: pkid, power_id: 6 }));
    expect(app().tikuExtensionInfo).toEqual(pkid === 2 ? noAdverts : null);
  }
});

test('adverts that were asked for again without success stay, but not those of the former major', async () => {
  const open = (majorId: number) =>
    dispatch({ type: 'app/updateState', payload: { currentMajor: { ...app().currentMajor, majorId } } });
  const load = () => dispatch({ type: 'app/getExtensionInfo', payload: { pkid: 2 } });
  const ask = () => {
    const reply = laterReply<Reply<object>>();
    jest.mocked(GetNewAdvShow).mockReturnValueOnce(reply.reply as never);
    return { answer: reply.answer, loaded: load() };
  };
  open(3);
  const first = ask();
  const second = ask();
  second.answer({ ret: 500 });
  await second.loaded;
  first.answer(good({ banner: 3 }));
  await first.loaded;
  expect(app().tikuExtensionInfo).toEqual({ banner: 3 });

  const former = ask();
  open(4);
  jest.mocked(GetNewAdvShow).mockRejectedValueOnce(new Error('no network'));
  await expect(load()).rejects.toThrow();
  former.answer(good({ banner: 'former' }));
  await former.loaded;
  expect(app().tikuExtensionInfo).toEqual({ banner: 3 });
});

test('unread messages are counted for the device until a student signs in; a refusal keeps the last count', async () => {
  jest
    .mocked(GetUnReadNum)
    .mockResolvedValueOnce(good({ allUnreadMsgCt: 3 }))
    .mockResolvedValueOnce({ ret: 500 });
  const count = () => dispatch({ type: 'app/getUnreadNum' });
  await expect(count()).resolves.toEqual({ allUnreadMsgCt: 3 });
  dispatch({ type: 'app/updateState', payload: { user: { id: 8, is_visitor: 1 } } });
  await expect(count()).resolves.toBe(0);
  const readers = jest.mocked(GetUnReadNum).mock.calls.map(([{ user_id }]) => user_id);
  expect(readers).toEqual([7, expect.stringMatching(/^\d{13}_\d+_\w{10}$/)]);
  expect(app().unReadNum).toEqual({ allUnreadMsgCt: 3 });
});

test.each([
  ['saved', { key: 'k' }, 1, true, 'https://pictures/k'],
  ['not taken by the user server', { key: 'k' }, 0, false, 'old'],
  ['not taken by the storage', {}, 1, false, 'old'],
])('an avatar that was %s', async (_, stored, status, isSaved, image_icon) => {
  jest.mocked(GetUpToken).mockResolvedValue(good({ token: 't', returnUrl: 'https://pictures' }));
  jest.mocked(SaveHeadPortrait).mockResolvedValue(good({ status }));
  const upload = jest.spyOn(globalThis, 'fetch').mockResolvedValue({ ok: true, json: async () => stored } as Response);
  await expect(dispatch({ type: 'app/updateImg', payload: { picture: 'AAAA' } })).resolves.toBe(isSaved);
  expect(app().user.image_icon).toBe(image_icon);
  const [address, options] = upload.mock.calls[0] ?? [];
  expect(atob(String(address).split('/putb64/-1/key/')[1] ?? '')).toMatch(/^userImage\/7\d{13}$/);
  expect(options).toMatchObject({ method: 'POST', body: 'AAAA', headers: { Authorization: 'UpToken t' } });
});
