import { showToast } from '../../../core/messages';
import { appConfig } from '../../../core/settings';
import { storeFile } from '../../../core/storeFile';
import { watchProgress } from '../../../core/watchProgress';
import { compressVideo } from '../../../platform/compressor';
import type { Id } from '../../../services/records';

interface Transfer {
  /** In bytes. */
  sent: number;
  total: number;
}

/** The video of a lecture, from the album or recorded in WeChat. */
export type LectureVideo =
  | { step: 'none' }
  /** From 0 to 1. */
  | { step: 'compressing'; done: number }
  | ({ step: 'uploading' } & Transfer)
  | ({ step: 'failed' } & Transfer)
  | ({ step: 'uploaded'; address: string } & Transfer)
  /** With the number that WeChat gave it. */
  | { step: 'recorded'; recording: number };

export const noVideo: LectureVideo = { step: 'none' };

/** Nothing else can be done meanwhile. */
export const isUnderWay = ({ step }: LectureVideo) => step === 'compressing' || step === 'uploading';

const storage = {
  signer: appConfig.AliyunBackendUrl,
  endPoint: appConfig.AliyunEndPoint,
  bucket: appConfig.AliyunHeader,
};

/** Compresses a video of the album and uploads it; tells of each step. Gives what stops it without a word. */
export function sendVideo(path: string, userId: Id, onStep: (video: LectureVideo) => void) {
  const upload = new AbortController();
  let transfer: Transfer | undefined;
  let isOver = false;

  function show(next: LectureVideo) {
    if (isOver) return;
    progress.moved();
    onStep(next);
  }

  function stop() {
    isOver = true;
    progress.stop();
    upload.abort();
  }

  function fail() {
    if (isOver) return;
    stop();
    onStep(transfer ? { step: 'failed', ...transfer } : noVideo);
    showToast({ msg: transfer ? '上传视频失败' : '压缩视频失败' });
  }

  async function send() {
    let before = 0;
    const file = await compressVideo(path, (told) => {
      // Some phones tell the end as a 0.
      const done = told === 0 && before > 0 ? 1 : told;
      if (done > before) show({ step: 'compressing', done });
      before = done;
    });
    if (isOver) return;
    transfer = { sent: 0, total: 0 };
    show({ step: 'uploading', ...transfer });
    const key = `${new Date().getFullYear()}/video/${userId}_${Date.now()}/tvl.mp4`;
    const onProgress = (sent: number, total: number) => {
      if (sent <= (transfer?.sent ?? 0)) return;
      transfer = { sent, total };
      show({ step: 'uploading', sent, total });
    };
    await storeFile(storage, key, file, onProgress, upload.signal);
    show({ step: 'uploaded', address: `${appConfig.lecturesUrl}/${key}`, ...transfer, sent: transfer.total });
    stop();
  }

  const progress = watchProgress(fail);
  show({ step: 'compressing', done: 0 });
  send().catch((error) => {
    console.log(error);
    fail();
  });
  return stop;
}
