import { dispatch, getState } from '../../core/store';
import { network } from '../../platform/network';
import { GetUser } from '../../services/account';
import { GetMajorAuth } from '../../services/majors';
import { majorOf, startAnew } from '../testStore';
import { catchUp } from './catchUp';

jest.mock('../../services/account');
jest.mock('../../services/majors');

test('a start without the school is made up for once it answers: all that has failed is told, also what fails only then', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  startAnew();
  const { currentMajor } = getState().app;
  dispatch({ type: 'app/updateState', payload: { user: { id: 7 }, currentMajor: { ...currentMajor, majorId: 3 } } });
  const rights = jest.mocked(GetMajorAuth).mockRejectedValueOnce(new Error('no network'));
  rights.mockResolvedValue({ ret: 200, data: majorOf({ id: 3 }) });
  jest.mocked(GetUser).mockResolvedValue({ ret: 500 });
  const heard = jest.fn();
  const stop = network.onReturn(heard);
  const { router } = getState();

  catchUp();
  await jest.advanceTimersByTimeAsync(30_000);
  expect([rights.mock.calls.length, heard.mock.calls.length]).toEqual([1, 0]);
  await jest.advanceTimersByTimeAsync(30_000);
  expect([rights.mock.calls.length, heard.mock.calls.length]).toEqual([2, 1]);
  expect(getState().app.majorWithSubjectMsg).toMatchObject([{ id: 3 }]);
  await jest.advanceTimersByTimeAsync(60_000);
  expect([rights.mock.calls.length, heard.mock.calls.length]).toEqual([2, 2]);
  // The open pages stay, with what was typed there.
  expect(getState().router).toBe(router);
  stop();
  jest.useRealTimers();
});
