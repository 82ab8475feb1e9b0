import { checkFile, readFile, removeFile, removeRepeatData, writeFile, writeFileCover } from '../../core/downloads';
import { readAs } from '../../core/requests/shape';
import { createQueues } from '../../core/storage/queue';
import { dispatch, getState } from '../../core/store';
import { sameId } from '../ids';
import { lessonPath } from './place';
import { type LessonRecord, lessonRecord } from './records';

// The lessons on the phone: the records in the store follow those in the record file.

const inOrder = createQueues();
const next = <T>(job: () => Promise<T>) => inOrder('lessons', job);

const held = () => getState().courseList.downedFile;
const hold = (downedFile: LessonRecord[]) => dispatch({ type: 'courseList/updateState', payload: { downedFile } });

/** Those whose file is still there. */
const listed = async (noted: readonly LessonRecord[]) => {
  const records = readAs([lessonRecord], noted) as LessonRecord[];
  return removeRepeatData((await checkFile(records)).filter((record) => record !== undefined));
};

const isSameFile = (one: LessonRecord, other: LessonRecord) => sameId(one.id, other.id) && sameId(one.type, other.type);

export const library = {
  /** Reads anew what is on the phone. */
  load: () => next(async () => void hold(await listed(await readFile<LessonRecord>()))),

  /** Gives whether the record could be written. */
  add: (record: LessonRecord) =>
    next(async () => {
      const isNoted = await writeFile(record);
      if (isNoted) hold([...held(), record]);
      return isNoted;
    }),

  /** Marks records of the list for deletion, or no longer. */
  mark: (records: readonly LessonRecord[], selectForDel: boolean) =>
    hold(held().map((record) => (records.includes(record) ? { ...record, selectForDel } : record))),

  /** Deletes files with their records. Gives whether all files, and the records, are gone from the phone. */
  remove: (records: readonly LessonRecord[]) =>
    next(async () => {
      const stays = (record: LessonRecord) => !records.some((removed) => isSameFile(removed, record));
      hold(held().filter(stays));
      const removals = await Promise.all(records.map(({ type, shortPath }) => removeFile(lessonPath(type, shortPath))));
      const isMarked = (record: LessonRecord) =>
        held().some((other) => isSameFile(other, record) && other.selectForDel);
      const isNoted = await writeFileCover<LessonRecord>(async (noted) =>
        (await listed(noted.filter(stays))).map((record) => ({ ...record, selectForDel: isMarked(record) })),
      );
      return { isRemoved: removals.every(Boolean), isNoted };
    }),
};
