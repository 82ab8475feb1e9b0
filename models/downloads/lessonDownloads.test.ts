import { checkFolder } from '../../core/downloads';
import { currentToast, hideToast } from '../../core/messages/toast';
import { dispatch, getState } from '../../core/store';
import { files } from '../../platform/files';
import type { Transfer } from '../../platform/transfer';
import { settled, startAnew } from '../testStore';
import { fileState } from './fileState';
import { authorised, lessonDownloads } from './lessonDownloads';
import { library } from './library';
import { fileName } from './place';
import type { DownloadQueueEntry } from './records';

jest.mock('../../core/analytics', () => ({ rnSensorsAnalytics: jest.fn() }));
const { rnSensorsAnalytics: track } = jest.requireMock('../../core/analytics');

const list = () => getState().courseList;
const entry = (id: number, more: Partial<DownloadQueueEntry> = {}) =>
  ({
    course_id: id,
    type: 0,
    chapter_name: `第${id}讲`,
    shift_name: '精讲',
    major_id: 3,
    subject_id: 31,
    video_url: `https://files/${id}.mp4`,
    courseware_url: '',
    DownloadFlag: 'wait',
    selectForDel: false,
    progress: 0,
    ...more,
  }) as DownloadQueueEntry;

/** The transfers that were begun, each to be ended by the test. */
let transfers: {
  address: string;
  arrive: () => Promise<void>;
  fail: (reason: string) => Promise<void>;
  half(): void;
}[];

function download(address: string, path: string, onProgress: Parameters<typeof files.download>[2]): Transfer {
  let end: { resolve: (size: number) => void; reject: (error: Error) => void };
  const done = new Promise<number>((resolve, reject) => {
    end = { resolve, reject };
  });
  transfers.push({
    address,
    async arrive() {
      await files.write(path, 'video');
      end.resolve(3 * 1024 ** 2);
      await settled();
    },
    async fail(reason) {
      end.reject(new Error(reason));
      await settled();
    },
    half: () => onProgress({ percent: 50, loaded: 1024 ** 2, total: 2 * 1024 ** 2 }),
  });
  return { done, stop: () => end.reject(new Error('stopped')) };
}

beforeEach(async () => {
  startAnew();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.spyOn(files, 'download').mockImplementation(download);
  transfers = [];
  await checkFolder();
  await library.load();
  await library.remove(list().downedFile);
  track.mockClear();
});
afterEach(hideToast);

const begin = (...selectForDownLoad: DownloadQueueEntry[]) => {
  dispatch({ type: 'courseList/updateState', payload: { selectForDownLoad } });
  lessonDownloads.run();
};
const queued = () => list().selectForDownLoad.map(({ course_id }) => course_id);
const onPhone = () => list().downedFile.map(({ id }) => id);

test('the files come one after another, whoever asks meanwhile', async () => {
  begin(entry(1, { course_name: '全程班', soft_name: 'VIP' }), entry(2));
  lessonDownloads.run();
  expect(transfers.map(({ address }) => address)).toEqual([authorised('https://files/1.mp4')]);
  transfers[0]?.half();
  expect(list().selectForDownLoad[0]).toMatchObject({ progress: 0.5, loadSize: '1.00', allSize: '2.00' });
  await transfers[0]?.arrive();
  expect([queued(), onPhone(), transfers.length]).toEqual([[2], [1], 2]);
  expect(list().downedFile[0]).toMatchObject({
    size: '3.00',
    shortPath: '1-1.mp4',
    path: `file://${files.documents}/Tarvel/course/video/1-1.mp4`,
  });
  expect(track).toHaveBeenCalledWith(
    'DataDownload',
    expect.objectContaining({ course_name: '全程班', soft_name: 'VIP', download_type: '视频' }),
  );
  await transfers[1]?.arrive();
  await library.load();
  expect([queued(), onPhone()]).toEqual([[], [1, 2]]);
});

test('a file that the server refuses makes way for the next; after any other failure it stays until it is begun anew', async () => {
  begin(entry(1), entry(2));
  await transfers[0]?.fail('HTTP 404');
  expect([queued(), currentToast.get()?.msg]).toEqual([[2], '“第1讲”无法下载，已从下载列表移除！']);
  await transfers[1]?.fail('unexpected end of stream');
  expect([queued(), currentToast.get()?.msg]).toEqual([[2], '下载失败，请点击重新下载！']);

  lessonDownloads.restart();
  transfers[2]?.half();
  hideToast();
  lessonDownloads.restart();
  await settled();
  expect([transfers.length, list().selectForDownLoad[0]?.progress, currentToast.get()]).toEqual([4, 0, null]);
  transfers[2]?.half();
  expect(list().selectForDownLoad[0]?.progress).toBe(0);
  await transfers[3]?.arrive();
  expect([queued(), onPhone()]).toEqual([[], [2]]);
});

test('a lesson belongs to the student who picked it, whoever is signed in when it arrives', async () => {
  begin(entry(1, { uid: 4 }));
  dispatch({ type: 'app/updateState', payload: { user: { id: 5 } } });
  await transfers[0]?.arrive();
  expect(list().downedFile).toMatchObject([{ id: 1, uid: 4 }]);
});

test('a file whose record cannot be written is no download, and leaves nothing behind', async () => {
  begin(entry(1));
  jest.spyOn(library, 'add').mockResolvedValueOnce(false);
  await transfers[0]?.arrive();
  expect([queued(), onPhone(), await files.exists('Tarvel/course/video/1-1.mp4')]).toEqual([[1], [], false]);
  lessonDownloads.restart();
  await transfers[1]?.arrive();
});

test('a lesson that arrives while others are deleted stays, and so do the marks of the others', async () => {
  begin(entry(1), entry(2), entry(3));
  for (const place of [0, 1]) await transfers[place]?.arrive();
  const [first, second] = list().downedFile;
  if (!first || !second) throw new Error('Nothing came');
  library.mark([second], true);
  const removal = library.remove([first]);
  await transfers[2]?.arrive();
  expect(await removal).toEqual({ isRemoved: true, isNoted: true });
  await library.load();
  expect(list().downedFile.map(({ id, selectForDel }) => [id, selectForDel])).toEqual([
    [2, true],
    [3, false],
  ]);
  expect(await library.remove([first])).toMatchObject({ isRemoved: false });
});

test.each([
  ['https://files/a/%E7%AC%AC1%E8%AE%B2.mp4?room=1', '7-第1讲.mp4'],
  ['https://files/涨50%.mp4', '7-涨50%.mp4'],
  ['https://files/..%2F..%2Fsecret.mp4', '7-secret.mp4'],
  ['https://files/..%5C..%5Csecret.mp4#t=1', '7-secret.mp4'],
])('%s is kept as %s', (address, name) => expect(fileName(7, address)).toBe(name));

test('the token joins what an address asks for already', () => {
  expect(authorised('https://files/1.mp4?room=1')).toMatch(/mp4\?room=1&service=VideoAuth.checkVideo&videotoken=\w+$/);
});

test('a lesson is known by its id, in the major and subject in which it was picked', async () => {
  begin(entry(1));
  await transfers[0]?.arrive();
  const { app, courseList } = getState();
  const known = { wanted: [entry(2)], records: courseList.downedFile };
  const state = (id: number, subjectId: number, type: 0 | 1 = 0) =>
    fileState({ id: String(id), lesson_name: '', ishuantuo: 0, start_time: '', end_time: '' }, type, {
      ...known,
      major: { ...app.currentMajor, majorId: '3', subjectId },
    });
  expect([state(1, 31), state(2, 31), state(3, 31)]).toEqual(['done', 'downing', 'none']);
  expect([state(1, 32), state(1, 31, 1)]).toEqual(['none', 'none']);
});
