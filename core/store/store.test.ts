import { dispatch, getState, registerModel } from '.';

declare module './types' {
  interface State {
    sample: { name: string; nested: { a?: number; b?: number }; seen: unknown[] };
  }
  interface Effects {
    'sample/read'(payload: { fails?: boolean }): Promise<string>;
    'sample/slow'(): Promise<void>;
  }
}

const initialState = { name: 'first', nested: { a: 1 }, seen: [] };
const log = jest.spyOn(console, 'log').mockImplementation(() => {});
const unhandled = jest.fn();
let finishSlow = () => {};

beforeAll(() => {
  process.on('unhandledRejection', unhandled);
  registerModel({
    name: 'sample',
    initialState,
    effects: {
      async read({ fails }, { update, put, select }) {
        update({ nested: { b: 2 } });
        const { nested } = select((state) => state.sample);
        put({ type: 'sample/slow' });
        update({ seen: [nested, select((state) => state.sample.name)] });
        if (fails) throw new Error('lost');
        return 'done';
      },
      async slow(_, { update }) {
        update({ name: 'slow has started' });
        await new Promise<void>((resolve) => (finishSlow = resolve));
        update({ name: 'slow is done' });
      },
    },
  });
});

test('an effect sees its updates at once, starts others without waiting, and gives its result to who awaits it', async () => {
  expect(await dispatch({ type: 'sample/read', payload: {} })).toBe('done');
  expect(getState().sample).toEqual({
    name: 'slow has started',
    nested: { b: 2 },
    seen: [{ b: 2 }, 'slow has started'],
  });
  finishSlow();
  await new Promise(setImmediate);
  expect(getState().sample.name).toBe('slow is done');
});

test('a failure reaches the console and who awaits it, and troubles nobody else; what was put before stays', async () => {
  dispatch({ type: 'sample/updateState', payload: { nested: {} } });
  await expect(dispatch({ type: 'sample/read', payload: { fails: true } })).rejects.toThrow('lost');
  expect(getState().sample.nested).toEqual({ b: 2 });
  expect(log).toHaveBeenCalledWith('onError', expect.objectContaining({ message: 'lost' }));
  void dispatch({ type: 'sample/read', payload: { fails: true } });
  await new Promise(setImmediate);
  expect(unhandled).not.toHaveBeenCalled();
});

test('a model is registered once', () => {
  const before = getState().sample;
  registerModel({ name: 'sample', initialState, effects: {} } as never);
  expect(getState().sample).toBe(before);
  expect(dispatch({ type: 'sample/slow' })).toBeInstanceOf(Promise);
});
