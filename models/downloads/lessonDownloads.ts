import { rnSensorsAnalytics } from '../../core/analytics';
import { showToast } from '../../core/messages';
import { appConfig } from '../../core/settings';
import { dispatch, getState } from '../../core/store';
import { files } from '../../platform/files';
import { isRefusal, type Transfer } from '../../platform/transfer';
import { library } from './library';
import { fileName, lessonPath } from './place';
import { type DownloadQueueEntry, fileTypes, type LessonRecord } from './records';

/** A lesson file may be fetched only with the school's token behind its address. */
export const authorised = (videoUrl: string) =>
  `${videoUrl}${videoUrl.includes('?') ? '&' : '?'}service=VideoAuth.checkVideo&videotoken=${appConfig.videoToken}`;

const queue = () => getState().courseList.selectForDownLoad;
const setQueue = (selectForDownLoad: DownloadQueueEntry[]) =>
  dispatch({ type: 'courseList/updateState', payload: { selectForDownLoad } });

function changeHead(changes: Partial<DownloadQueueEntry>) {
  const [head, ...others] = queue();
  if (head) setQueue([{ ...head, ...changes }, ...others]);
}

const megabytes = (bytes: number) => (Math.max(0, bytes) / 1024 ** 2).toFixed(2);

/** The one transfer of the client; it goes on whatever screen is open. */
let running: Transfer | undefined;
/** A whole file is being noted: it can't begin again. */
let isStoring = false;

function recordOf(entry: DownloadQueueEntry, shortPath: string, bytes: number): LessonRecord {
  const { index, type, courseIndexId, chapter_name, shift_name, cid, teachers } = entry;
  const { major_id, major_name, subject_id, subject_name } = entry;
  return {
    index,
    type,
    id: entry.course_id,
    uid: entry.uid,
    cid,
    courseIndexId,
    major_id,
    major_name,
    subject_id,
    subject_name,
    chapter_name,
    shift_name,
    teachers,
    size: megabytes(bytes),
    selectForDel: false,
    issort: false,
    time: new Date().toISOString(),
    path: `file://${files.documents}/${lessonPath(type, shortPath)}`,
    shortPath,
    DownloadFlag: 'done',
  };
}

/** A file without a record would be listed nowhere. */
async function store(record: LessonRecord) {
  if (await library.add(record)) return;
  const isShared = getState().courseList.downedFile.some(({ path }) => path === record.path);
  if (!isShared) await files.remove(lessonPath(record.type, record.shortPath));
  throw new Error('The record could not be written');
}

function track({ type, soft_name, course_name }: DownloadQueueEntry) {
  const { majorName, subjectName } = getState().app.currentMajor;
  rnSensorsAnalytics('DataDownload', {
    soft_name,
    major_name: majorName,
    subject_name: subjectName,
    course_name,
    download_type: type === fileTypes.video ? '视频' : '讲义',
  });
}

async function fetchHead(entry: DownloadQueueEntry) {
  const address = entry.type === fileTypes.video ? entry.video_url : entry.courseware_url;
  const name = fileName(entry.course_id, address);
  changeHead({ DownloadFlag: 'downing', progress: 0, allSize: 0, loadSize: 0 });
  const transfer = files.download(authorised(address), lessonPath(entry.type, name), ({ percent, loaded, total }) => {
    if (running !== transfer) return;
    changeHead({ progress: percent / 100, allSize: megabytes(total), loadSize: megabytes(loaded) });
  });
  running = transfer;
  try {
    const size = await transfer.done;
    if (running !== transfer) return;
    isStoring = true;
    await store(recordOf(entry, name, size));
    track(entry);
  } catch (error) {
    // Another one has taken its place.
    if (running !== transfer) return;
    console.log(error);
    if (!isRefusal(error)) return showToast({ msg: '下载失败，请点击重新下载！' });
    showToast({ msg: `“${entry.chapter_name}”无法下载，已从下载列表移除！` });
  } finally {
    if (running === transfer) {
      running = undefined;
      isStoring = false;
    }
  }
  setQueue(queue().slice(1));
  lessonDownloads.run();
}

/** Fetches the queue's files, one after another. Where one fails it waits at the head until it is begun again. */
export const lessonDownloads = {
  run() {
    const [head] = queue();
    if (head && !running) void fetchHead(head);
  },

  /** Begins anew with the head of the queue. */
  restart() {
    if (isStoring) return;
    const stopped = running;
    running = undefined;
    stopped?.stop();
    lessonDownloads.run();
  },
};
