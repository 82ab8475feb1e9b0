import { storage } from '../../platform/storage';
import { changeKept, createKeptList, local, readKept, readValue } from '.';

test('of what is kept, the parts that can’t be read are left out', async () => {
  const shape = { terms: [], lists: [{ ids: [] }] } as const;
  const read = () => readKept<{ terms: string[]; lists: { ids: number[] }[] }>('kept', shape);
  await local.set('kept', { terms: ['存货', null, {}], lists: [null, { ids: [1, null] }, 'x', {}] });
  await expect(read()).resolves.toEqual({ terms: ['存货'], lists: [{ ids: [1] }] });
  for (const damaged of ['text', null, []]) {
    await local.set('kept', damaged);
    await expect(read()).resolves.toBeUndefined();
    await expect(readKept<string[]>('kept', [])).resolves.toEqual([]);
  }
});

test('of two changes at once none is lost, and none replaces what the phone could not read', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  await storage.set('terms', JSON.stringify({ text: '["存货"]' }));
  const add = (term: string) => changeKept<string[]>('terms', [], (terms) => [...terms, term]);
  const broken = jest.spyOn(storage, 'get').mockRejectedValue(new Error('locked'));
  const lost = expect(add('资产')).rejects.toThrow('locked');
  await jest.advanceTimersByTimeAsync(5000);
  await lost;
  broken.mockRestore();
  await Promise.all([add('负债'), add('收入')]);
  expect(await readValue('terms')).toEqual(['存货', '负债', '收入']);
  jest.useRealTimers();
});

test('a kept list goes on with those of its records that are whole', async () => {
  await local.set('answers', [{ fields: { id: 1 } }, null, { call: 'save' }, { fields: { id: 2 } }]);
  const answers = createKeptList<{ fields: { id: number } }>('answers', ({ fields }) => !!fields);
  answers.set([{ fields: { id: 3 } }]);
  await answers.restore();
  expect(answers.get().map(({ fields }) => fields.id)).toEqual([1, 2, 3]);
});

test('a kept list that the phone could not read is never written over', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  await storage.set('unread', JSON.stringify({ text: '[{"id":1}]' }));
  const broken = jest.spyOn(storage, 'get').mockRejectedValue(new Error('locked'));
  const list = createKeptList<{ id: number }>('unread', () => true);
  list.set([...list.get(), { id: 2 }]);
  await jest.advanceTimersByTimeAsync(60_000);
  broken.mockRestore();
  expect(await storage.get('unread')).toContain('[{\\"id\\":1}]');
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await readValue('unread')).toEqual([{ id: 1 }, { id: 2 }]);
  expect(list.get()).toEqual([{ id: 1 }, { id: 2 }]);
  jest.useRealTimers();
});

test('the last change of a kept list is written as soon as a full phone has room again', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const list = createKeptList<{ id: number }>('list', () => true);
  list.set([{ id: 1 }]);
  await jest.advanceTimersByTimeAsync(0);
  const full = jest.spyOn(local, 'set').mockRejectedValue(new Error('full'));
  list.set([]);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await readValue('list')).toEqual([{ id: 1 }]);
  full.mockRestore();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await readValue('list')).toEqual([]);
  jest.useRealTimers();
});
