import { files } from '../../platform/files';
import {
  checkFile,
  checkFolder,
  type DownloadRecord,
  readFile,
  removeFile,
  removeRepeatData,
  writeFile,
  writeFileCover,
} from '.';

jest.mock('../../platform/os', () => ({ os: 'android' }));
const setOs = (os: string) => Object.assign(jest.requireMock('../../platform/os'), { os });

const path = 'Tarvel/course/newDownRecord.txt';
const record = (id: number, more: object = {}): DownloadRecord => ({
  id,
  type: 0,
  subject_id: 31,
  major_id: 3,
  path: `file:///mock/document/Tarvel/course/video/第 ${id} 讲.mp4`,
  ...more,
});

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  setOs('android');
  await checkFolder();
  writeFileCover([]);
});

test('records are appended in order, whatever their texts hold', async () => {
  const [first, second] = [record(1, { title: '营业税 & 增值税' }), record(2, { url: 'http://a/?b=1&c=2' })];
  writeFile(first);
  writeFile(second);
  await expect(readFile()).resolves.toEqual([first, second]);
  await expect(files.read(path)).resolves.toBe(
    `${JSON.stringify(first).replace('&', '\\u0026')}&${JSON.stringify(second).replace('&', '\\u0026')}`,
  );
});

test('a rewrite replaces all, and one that fails leaves the old records', async () => {
  writeFile(record(1));
  writeFileCover([record(2)]);
  await expect(readFile()).resolves.toEqual([record(2)]);
  jest.spyOn(files, 'write').mockRejectedValueOnce(new Error('no space'));
  expect(await writeFileCover([record(3)])).toBe(false);
  await expect(readFile()).resolves.toEqual([record(2)]);
  writeFileCover([]);
  await expect(readFile()).resolves.toEqual([]);
});

test('a record that is noted while others are removed stays', async () => {
  writeFileCover([record(1), record(2)]);
  const removal = writeFileCover((held: DownloadRecord[]) => held.filter(({ id }) => id !== 1));
  const addition = writeFile(record(3));
  expect([await removal, await addition]).toEqual([true, true]);
  await expect(readFile()).resolves.toEqual([record(2), record(3)]);
});

test('a broken record does not hide the others, and a missing file holds none', async () => {
  await readFile();
  await files.write(
    path,
    `${JSON.stringify(record(1))}&{"id":2,"title":"a&b"}&null&{"id":4}&${JSON.stringify(record(3))}`,
  );
  await expect(readFile()).resolves.toEqual([record(1), record(3)]);
  await expect(readFile('Tarvel/none.txt')).resolves.toEqual([]);
});

test("an iPhone's records follow the documents folder", async () => {
  const old = record(1, { path: 'file:///var/old/Documents/Tarvel/course/ppt/我的 Documents 讲义.pdf' });
  const elsewhere = record(2, { path: 'file:///tmp/a.pdf' });
  const plain = { ...old, path: '/var/old/Documents/Tarvel/XUE/ppt/1.pdf' };
  writeFileCover([old, elsewhere, plain]);
  setOs('ios');
  const moved = { ...old, path: 'file:///mock/document/Tarvel/course/ppt/我的 Documents 讲义.pdf' };
  await expect(readFile()).resolves.toEqual([
    moved,
    elsewhere,
    { ...plain, path: '/mock/document/Tarvel/XUE/ppt/1.pdf' },
  ]);
});

test('files that are gone leave an empty place', async () => {
  const records = [record(1), record(2), record(3)];
  for (const { id } of records) await files.write(`Tarvel/course/video/第 ${id} 讲.mp4`, 'video');
  expect(await removeFile('Tarvel/course/video/第 2 讲.mp4')).toBe(true);
  expect(await removeFile('Tarvel/course/video/第 2 讲.mp4')).toBe(false);
  await expect(checkFile(records)).resolves.toEqual([record(1), undefined, record(3)]);
});

test('of several records of one file the first stays', () => {
  const others = [record(1, { type: 1 }), record(1, { major_id: '3' }), record(2)];
  expect(removeRepeatData([record(1), record(1, { path: 'file:///other' }), ...others])).toEqual([
    record(1),
    ...others,
  ]);
});
