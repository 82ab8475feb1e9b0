import { createLocal } from './createLocal';

/** A phone's two storages, whose first answers are the slowest, so that later writes would overtake earlier ones. */
function createPhone() {
  let delay = 20;
  const wait = async () => {
    delay -= 1;
    if (delay > 0) await new Promise((resolve) => setTimeout(resolve, delay));
  };
  const open = (texts: Map<string, string>) => ({
    read: (key: string) => wait().then(() => texts.get(key) ?? null),
    write: (key: string, text: string) => wait().then(() => void texts.set(key, text)),
    remove: (key: string) => wait().then(() => void texts.delete(key)),
  });
  const plain = new Map<string, string>();
  const secret = new Map<string, string>();
  const store = open(plain);
  const vault = open(secret);
  /** The storage as a new run of the client finds it. */
  const start = () =>
    createLocal(
      { get: store.read, set: store.write, remove: store.remove },
      { load: vault.read, save: vault.write, remove: vault.remove },
    );
  return { plain, secret, start };
}

afterEach(() => jest.restoreAllMocks());

test('values are kept as JSON text between runs, null and false among them', async () => {
  const { start } = createPhone();
  const local = start();
  const values = { text: 'a', record: { b: [1] }, none: null, no: false };
  for (const [key, value] of Object.entries(values)) await local.set(key, value);
  for (const run of [local, start()]) {
    for (const [key, value] of Object.entries(values)) expect(await run.get(key)).toBe(JSON.stringify(value));
  }
  await local.remove('text');
  expect(await start().get('text')).toBeNull();
  expect(await local.get('never', null, 'fallback')).toBeNull();
  expect(await local.get('user', null, 'fallback')).toBe('fallback');
});

test('a lifetime ends; without one, or with 0, a value stays', async () => {
  const { start } = createPhone();
  const local = start();
  await Promise.all([local.set('short', 1, 1000), local.set('zero', 1, 0), local.set('long', 1)]);
  const now = Date.now();
  jest.spyOn(Date, 'now').mockReturnValue(now + 1001);
  for (const run of [local, start()]) {
    expect(await run.get('short')).toBeNull();
    expect(await run.get('zero')).toBe('1');
    expect(await run.get('long')).toBe('1');
  }
});

test('writes to one key that nobody waits for land in their order, and a get sees those before it', async () => {
  const { start } = createPhone();
  const local = start();
  for (let value = 0; value < 20; value += 1) void local.set('key', value);
  const seen = local.get('key');
  void local.remove('key');
  void local.set('key', 'last');
  expect(await seen).toBe('19');
  await local.get('key');
  expect(await start().get('key')).toBe('"last"');
});

test('what a phone fails to read once is read again; one that keeps failing reads as nothing', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const get = jest.fn().mockRejectedValue(new Error('broken'));
  const local = createLocal({ get, set: jest.fn(), remove: jest.fn() }, {} as never);
  const seen = [local.get('key'), local.load('key').catch(({ message }: Error) => message)];
  await jest.advanceTimersByTimeAsync(5000);
  expect(await Promise.all(seen)).toEqual([null, 'broken']);
  get.mockRejectedValueOnce(new Error('broken')).mockResolvedValue('{"text":"7"}');
  const next = local.get('key');
  await jest.advanceTimersByTimeAsync(1000);
  expect(await next).toBe('7');
  jest.useRealTimers();
});

test('a failing phone rejects the set and holds up no later write', async () => {
  const store = { get: jest.fn(), set: jest.fn().mockRejectedValueOnce(new Error('full')), remove: jest.fn() };
  store.get.mockResolvedValueOnce('{half');
  const local = createLocal(store, { load: jest.fn(), save: jest.fn(), remove: jest.fn() });
  expect(await local.get('key')).toBeNull();
  await expect(local.set('key', 1)).rejects.toThrow('full');
  await local.set('key', 2);
  expect(await local.get('key')).toBe('2');
});

describe('the tokens of the sign-in record', () => {
  const record = { tokens: { access_token: 'secret-a', refresh_token: 'secret-r' }, user: { id: 7 } };

  test('rest in secure storage alone, and the key reads as before', async () => {
    const { plain, secret, start } = createPhone();
    await start().set('token', { tokens: {}, user: {} });
    await start().set('token', record, 1000);
    expect(JSON.stringify([...plain])).not.toContain('secret');
    expect(JSON.parse((await start().get('token')) ?? '')).toEqual(record);
    await start().remove('token');
    expect([plain.size, secret.size]).toEqual([0, 0]);
  });

  test('are read from an older record that still holds them', async () => {
    const { plain, start } = createPhone();
    plain.set('token', JSON.stringify({ text: JSON.stringify(record) }));
    expect(await start().get('token')).toBe(JSON.stringify(record));
  });
});

test('entries under ids form a family of their own that holds the newest 1000', async () => {
  const { start } = createPhone();
  const local = start();
  await local.set('lesson', 'plain');
  await Promise.all([
    local.set('lesson', 'a', 0, '1'),
    local.set('lesson', 'b', 0, '2'),
    local.set('other', 'c', 0, '1'),
  ]);
  await local.set('lesson', 'A', 0, '1');
  expect(await start().get('lesson', '1')).toBe('"A"');
  expect(await local.getAllDataForKey('lesson')).toEqual(['"b"', '"A"']);
  await local.remove('lesson', '2');
  await expect(local.get('lesson', '2')).rejects.toThrow('lesson');
  await local.clearMapForKey('other');
  expect([await local.getIdsForKey('lesson'), await local.getIdsForKey('other')]).toEqual([['1'], []]);
  expect(await local.get('lesson')).toBe('"plain"');
  await Promise.all(Array.from({ length: 1000 }, (_, id) => local.set('many', id, 0, String(id))));
  expect(await local.getIdsForKey('lesson')).toEqual([]);
  expect(await local.getIdsForKey('many')).toHaveLength(1000);
});
