const load = () => {
  jest.resetModules();
  return require('./deviceId') as typeof import('./deviceId');
};

test('a new id is the time, a number below a million and ten of 62 characters', () => {
  const { getRandomCode } = load();
  for (const [random, code] of [
    [0, '1700000000000_0_0000000000'],
    [0.999999999, '1700000000000_999999_zzzzzzzzzz'],
  ] as const) {
    jest.spyOn(Math, 'random').mockReturnValue(random);
    jest.spyOn(Date, 'now').mockReturnValue(1_700_000_000_000);
    expect(getRandomCode()).toBe(code);
  }
  jest.restoreAllMocks();
});

test('all who ask get the same id, in this run and the next', async () => {
  const storage = new Map<string, string>();
  jest.doMock('../platform/storage', () => ({
    storage: {
      get: async (key: string) => storage.get(key) ?? null,
      set: async (key: string, text: string) => void storage.set(key, text),
    },
  }));
  const { testUniqueId } = load();
  const [first, second] = await Promise.all([testUniqueId(), testUniqueId()]);
  expect(first).toMatch(/^\d{13}_\d{1,6}_\w{10}$/);
  expect(second).toBe(first);
  expect(await load().testUniqueId()).toBe(first);
});
