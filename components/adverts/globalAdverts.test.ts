/*
 * Runs the adverts' timers on a fake clock that starts at noon, with the service's reply set by
 * each test. `show` is a mock whose calls tell which adverts appeared and in what order. The store
 * is shared, and the last test leaves a closed advert in it.
 */
import { getState, registerModel } from '../../core/store';
import { type GlobalAdvert, getGlobalAdv } from '../../services/adverts';
import { closeGlobalAdvert, followGlobalAdverts } from './globalAdverts';

jest.mock('../../services/adverts', () => ({ getGlobalAdv: jest.fn(), saveGlobalAdvStatus: jest.fn() }));
const ask = jest.mocked(getGlobalAdv);
/**
 * Without a `loginTimeGlobal` the adverts would not be asked for at all.
 */
const app = {
  user: { id: 5 },
  currentMajor: { majorId: 2, subjectId: 7 },
  majorWithSubjectMsg: [],
  loginTimeGlobal: 1,
  isGlobalModal: [],
};
registerModel({ name: 'app', initialState: app, effects: {} } as never);

const advert = (id: number, show_time: string): GlobalAdvert => ({ id, title: `${id}`, show_time });
const answer = (...data: GlobalAdvert[]) => ask.mockResolvedValue({ ret: 200, data });

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 0, 1, 12) }));
afterEach(() => jest.useRealTimers());

test('an advert shows at its time, one of the past after a second, one far ahead not in this run', async () => {
  // At noon these are 600,000 ms ahead, in the past, and 49.5 days ahead. The last is
  // 4,276,800,000 ms, more than a timer can hold.
  answer(advert(1, '2026-01-01 12:10:00'), advert(2, '2025-12-31 08:00:00'), advert(3, '2026-02-20 00:00:00'));
  const show = jest.fn();
  followGlobalAdverts(show);
  await jest.advanceTimersByTimeAsync(1000);
  expect(show.mock.calls.map(([{ id }]) => id)).toEqual([2]);
  await jest.advanceTimersByTimeAsync(599_000);
  expect(show.mock.calls.map(([{ id }]) => id)).toEqual([2, 1]);
  // The far advert got no timer, rather than one that is still waiting.
  expect(jest.getTimerCount()).toBe(0);
});

test('leaving the page ends the waiting, also that for the reply', async () => {
  answer(advert(1, ''));
  const show = jest.fn();
  const stopEarly = followGlobalAdverts(show);
  // Stops before the reply is there, when no timer exists yet; the second stop, after 500 ms, has
  // to clear one.
  stopEarly();
  const stop = followGlobalAdverts(show);
  await jest.advanceTimersByTimeAsync(500);
  stop();
  await jest.advanceTimersByTimeAsync(5000);
  expect(show).not.toHaveBeenCalled();
});

test('a closed advert stays away for the rest of the run', async () => {
  // The id stays in the store, so tests that expect advert 1 have to come before this one.
  closeGlobalAdvert(advert(1, ''));
  expect(getState().app.isGlobalModal).toEqual([1]);
  // The closed id is the number 1 and the reply's is text; they must still count as the same.
  answer({ ...advert(1, ''), id: '1' }, advert(2, ''));
  const show = jest.fn();
  followGlobalAdverts(show);
  await jest.advanceTimersByTimeAsync(1000);
  expect(show.mock.calls.map(([{ id }]) => id)).toEqual([2]);
});
