/*
 * Checks how sendVideo reports its steps, with the compressor and the store mocked and the clock
 * faked. Each reported step is appended to steps, while said reads the current toast, so a test
 * can compare both. The progress watch is the real one, which is why time has to be advanced by
 * hand and the toast cleared before each test.
 */
import { currentToast, hideToast } from '../../../core/messages/toast';
import { storeFile } from '../../../core/storeFile';
import * as appState from '../../../platform/appState';
import { compressVideo } from '../../../platform/compressor';
import { type LectureVideo, sendVideo } from './lectureVideo';

jest.mock('../../../core/storeFile');
jest.mock('../../../platform/compressor');

let steps: LectureVideo[];
const last = () => steps.at(-1);
const said = () => currentToast.get()?.msg;
const start = () => sendVideo('file:///a.mp4', 5008, (video) => void steps.push(video));
const minute = () => jest.advanceTimersByTimeAsync(60_000);
/**
 * Stands for an upload that neither ends nor fails, so that only the progress watch can finish it.
 */
const never = () => new Promise<never>(() => {});

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2027-01-05T08:00:00Z') });
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.mocked(compressVideo).mockResolvedValue('file:///small.mp4');
  hideToast();
  steps = [];
});
afterEach(() => jest.useRealTimers());

test('a video is compressed, uploaded under a key of its own, and has an address then', async () => {
  jest.mocked(compressVideo).mockImplementation(async (_, onProgress) => {
    // The first 0 is no advance on the starting 0 and is not shown again; the 0 after 0.5 counts
    // as 1.
    for (const done of [0, 0.5, 0]) onProgress(done);
    return 'file:///small.mp4';
  });
  jest.mocked(storeFile).mockImplementation(async (_storage, _key, _path, onProgress) => onProgress?.(30, 40));
  start();
  // Runs the waiting promises without moving the clock, so the key below carries the same
  // Date.now() as the upload's.
  await jest.advanceTimersByTimeAsync(0);
  const key = `2027/video/5008_${Date.now()}/tvl.mp4`;
  expect(steps).toEqual([
    { step: 'compressing', done: 0 },
    { step: 'compressing', done: 0.5 },
    { step: 'compressing', done: 1 },
    { step: 'uploading', sent: 0, total: 0 },
    { step: 'uploading', sent: 30, total: 40 },
    { step: 'uploaded', sent: 40, total: 40, address: expect.stringMatching(`/trial-lectures/${key}$`) },
  ]);
  expect(jest.mocked(storeFile).mock.calls[0]?.slice(1, 3)).toEqual([key, 'file:///small.mp4']);
  // Success stops the watch too; otherwise a minute of quiet would add a failed step and a toast.
  await minute();
  expect([steps.length, said()]).toEqual([6, undefined]);
});

test('an upload that stands still for a minute has failed; the time in the background does not count', async () => {
  let tell: Parameters<typeof storeFile>[3];
  jest.mocked(storeFile).mockImplementation((_storage, _key, _path, onProgress) => {
    tell = onProgress;
    return never();
  });
  start();
  // Progress at 50 seconds starts the minute again. The background minute is left out, so 50 and
  // 10 more seconds in the foreground make up the 60.
  await jest.advanceTimersByTimeAsync(50_000);
  tell?.(10, 40);
  const currentAppState = jest.spyOn(appState, 'currentAppState').mockReturnValue('background');
  await minute();
  currentAppState.mockRestore();
  await jest.advanceTimersByTimeAsync(50_000);
  // The same again is no progress.
  tell?.(10, 40);
  expect(last()).toEqual({ step: 'uploading', sent: 10, total: 40 });
  await jest.advanceTimersByTimeAsync(10_000);
  expect([last(), said()]).toEqual([{ step: 'failed', sent: 10, total: 40 }, '上传视频失败']);
  expect(jest.mocked(storeFile).mock.calls[0]?.[4]?.aborted).toBe(true);
  // Even real progress is dropped once the transfer has failed.
  tell?.(40, 40);
  expect(last()).toMatchObject({ step: 'failed' });
});

test('a video that can not be compressed leaves nothing; one that is stopped says nothing more', async () => {
  jest.mocked(compressVideo).mockRejectedValueOnce(new Error('no codec'));
  start();
  await jest.advanceTimersByTimeAsync(0);
  expect([last(), said()]).toEqual([{ step: 'none' }, '压缩视频失败']);

  hideToast();
  // Would raise a toast if the upload were reached, but stop comes before the compressed file is
  // there.
  jest.mocked(storeFile).mockRejectedValue(new Error('HTTP 403'));
  const stop = start();
  stop();
  const before = steps.length;
  await minute();
  expect([steps.length, said(), jest.mocked(storeFile).mock.calls]).toEqual([before, undefined, []]);
});
