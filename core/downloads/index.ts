import { files } from '../../platform/files';
import { os } from '../../platform/os';
import { appConfig } from '../settings';
import { appendRecord, type Replacement, readRecordFile, replaceRecords } from './recordFile';

export { appendRecord, readRecordFile, replaceRecords } from './recordFile';

/** A file that was downloaded; its other fields are those of the screen that fetched it. */
export interface DownloadRecord {
  id: number | string;
  /** 0 a video, 1 a handout. */
  type: number | string;
  subject_id: number | string;
  major_id: number | string;
  /** "file://" and the file's absolute path. */
  path: string;
}

const { downFolder, recordFile } = appConfig;
const lessonRecords = `${downFolder}/course/${recordFile}`;

// Paths are those within the phone's documents folder.

/** Makes the folders for lesson videos and handouts. */
export async function checkFolder() {
  await files.makeFolder(`${downFolder}/course/video`);
  await files.makeFolder(`${downFolder}/course/ppt`);
}

/** Whether it was done; why not stands on the console. */
const isDone = (job: Promise<unknown>) =>
  job.then(
    () => true,
    (error) => {
      console.log(error);
      return false;
    },
  );

/** Notes a downloaded lesson. Gives whether that was done, as the next two do. */
export const writeFile = (record: DownloadRecord) => isDone(appendRecord(lessonRecords, record));

/** Notes these downloaded lessons and no others. */
export const writeFileCover = <T extends DownloadRecord>(records: Replacement<T>) =>
  isDone(replaceRecords(lessonRecords, records));

export async function removeFile(path: string) {
  if (await files.exists(path)) return isDone(files.remove(path));
  console.log('删除,文件不存在');
  return false;
}

/** An iPhone moves the documents folder with every update of the client. */
function inDocuments<T extends DownloadRecord>(record: T): T {
  const [, ...rest] = String(record.path).split('Documents');
  if (rest.length === 0) return record;
  return { ...record, path: `file://${files.documents}${rest.join('Documents')}` };
}

export async function readFile<T extends DownloadRecord = DownloadRecord>(path = lessonRecords): Promise<T[]> {
  const records = await readRecordFile<T>(path);
  return os === 'ios' ? records.map(inDocuments) : records;
}

async function isThere({ path }: DownloadRecord) {
  const folder = `/${downFolder}/`;
  const place = path.indexOf(folder);
  return place >= 0 && files.exists(path.slice(place + 1));
}

/** Each record whose file is still there, in its place; undefined for the others. */
export const checkFile = <T extends DownloadRecord>(records: readonly T[]): Promise<(T | undefined)[]> =>
  Promise.all(records.map(async (record) => ((await isThere(record)) ? record : undefined)));

const keys = ['id', 'type', 'subject_id', 'major_id'] as const;

/** The first record of each file. */
export const removeRepeatData = <T extends DownloadRecord>(records: readonly T[]): T[] =>
  records.filter(
    (record, place) => records.findIndex((earlier) => keys.every((key) => earlier[key] === record[key])) === place,
  );

/** The phone's free space, in bytes. */
export const getFSInfoTest = async () => ({ freeSpace: await files.freeSpace() });
