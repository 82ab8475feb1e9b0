import type { Reply } from '../../core/requests/types';
import { startAnew } from '../../models/testStore';
import { createPages } from './createPages';

interface Entry {
  id: number;
  isRead?: boolean;
}

const pageSize = 15;
let stored: Entry[];
const answer = (page: number) => ({ ret: '200', data: stored.slice((page - 1) * pageSize, page * pageSize) });
const ask = jest.fn<Promise<Reply<Entry[]>>, [number]>();
const onFailure = jest.fn();
const create = () => createPages(ask, { entries: (data) => data, id: ({ id }) => id, onFailure });

beforeEach(() => {
  startAnew();
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  stored = Array.from({ length: 40 }, (_, id) => ({ id }));
  ask.mockImplementation(async (page) => answer(page));
});

const ids = (entries: readonly Entry[]) => entries.map(({ id }) => id);

test.each([1, 16, 20, 30])('after %d deletions no entry is missed or listed twice', async (deletions) => {
  const list = create();
  await list.open();
  await list.more();
  for (const { id } of stored.splice(0, deletions)) list.remove(id);
  while (list.held.get().state === 'loading') await Promise.resolve();
  for (let turn = 0; turn < 4 && !list.held.get().isEnd; turn += 1) await list.more();
  expect(ids(list.held.get().entries)).toEqual(ids(stored));
  expect(list.held.get().isEnd).toBe(true);
});

test('a page that fails is offered again, and nothing more is asked for while one is on its way', async () => {
  const list = create();
  await list.open();
  ask.mockResolvedValueOnce({ ret: 500, msg: '系统繁忙' });
  const failing = list.more();
  expect(list.held.get().state).toBe('loading');
  void list.more();
  await failing;
  expect(onFailure).toHaveBeenCalledWith({ ret: 500, msg: '系统繁忙' }, undefined);
  expect(list.held.get()).toMatchObject({ state: 'failed', page: 1 });
  ask.mockRejectedValueOnce(new Error('lost'));
  await list.retry();
  expect(list.held.get().state).toBe('failed');
  await list.retry();
  expect(ids(list.held.get().entries)).toEqual(ids(stored.slice(0, 30)));
  expect(ask.mock.calls.map(([page]) => page)).toEqual([1, 2, 2, 2]);
});

test('the list stays while all of it is asked for anew; one entry can change', async () => {
  const list = create();
  await list.open();
  await list.more();
  list.change(3, { isRead: true });
  expect(list.held.get().entries[3]).toEqual({ id: 3, isRead: true });
  stored = stored.slice(10);
  ask.mockResolvedValueOnce(answer(1)).mockRejectedValueOnce(new Error('lost'));
  await list.reload();
  expect(list.held.get()).toMatchObject({ state: 'failed', entries: { length: 30 } });
  await list.retry();
  expect(ids(list.held.get().entries)).toEqual(ids(stored));
  expect(list.held.get()).toMatchObject({ state: 'loaded', page: 2, isEnd: false });
});

test.each([
  ['come', async () => answer(2)],
  ['failed', async () => ({ ret: 500 })],
])('a list that is wanted anew while a page is on its way is asked for once that has %s', async (_, end) => {
  const list = create();
  await list.open();
  ask.mockImplementationOnce(end);
  const older = list.more();
  stored = stored.slice(10);
  void list.reload();
  void list.reload(1);
  await older;
  expect(ids(list.held.get().entries)).toEqual(ids(stored.slice(0, 15)));
  expect(list.held.get().state).toBe('loaded');
  expect(ask.mock.calls.map(([page]) => page)).toEqual([1, 2, 1]);
});

test('what the user changes while the list is asked for anew is not undone', async () => {
  const list = create();
  await list.open();
  ask.mockImplementationOnce(async () => {
    const old = answer(1);
    list.remove(0);
    stored = stored.slice(1);
    return old;
  });
  await list.reload();
  expect(ids(list.held.get().entries)).toEqual(ids(stored.slice(0, 15)));
});
