import { DownloadTask, type DownloadTaskOptions, File, Paths } from 'expo-file-system';
import { encoded, fileIn } from './addresses';
import { os } from './os';

interface Whole {
  address: string;
  /** In bytes. */
  size: number;
}

/**
 * Fetches a file into the phone's cache. Android ends what the client fetches in the background: there the next attempt
 * goes on with the part that has arrived, also after a new start of the client.
 */
export function fetchCopy(address: string, path: string, tell: (loaded: number, total: number) => void) {
  const copy = fileIn(Paths.cache, `copies/${path}`);
  const note = fileIn(Paths.cache, `copies/${path}.whole`);

  /** What the part was to become. */
  function readNote(): Whole | undefined {
    try {
      if (os !== 'android' || !copy.size || !note.exists) return;
      const whole: Whole = JSON.parse(note.textSync());
      return whole.address === address ? whole : undefined;
    } catch (error) {
      console.log(error);
    }
  }
  function forget() {
    for (const file of [copy, note]) if (file.exists) file.delete();
  }

  let running: DownloadTask | undefined;
  let isStopped = false;
  let stop = () => {};
  // A task that is stopped between two pieces may never end.
  const stopped = new Promise<never>((_, reject) => {
    stop = () => {
      isStopped = true;
      running?.cancel();
      reject(new Error('The transfer was stopped'));
    };
  });
  function run(task: DownloadTask, way: 'downloadAsync' | 'resumeAsync') {
    running = task;
    return task[way]();
  }

  /** Gives whether the file is whole now: not where the school has another one by now. */
  async function goOn({ size }: Whole) {
    // The client was ended before it could keep the file.
    if (copy.size === size) return true;
    const part = { url: encoded(address), fileUri: copy.uri, isDirectory: false, resumeData: String(copy.size) };
    try {
      return await new Promise<boolean>((resolve, reject) => {
        const task = DownloadTask.fromSavable(part, {
          onProgress({ bytesWritten, totalBytes }) {
            if (totalBytes <= 0 || totalBytes === size) return tell(bytesWritten, totalBytes);
            // What comes would not fit the part.
            task.cancel();
            resolve(false);
          },
        });
        run(task, 'resumeAsync').then(() => resolve(copy.size === size), reject);
      });
    } catch (error) {
      // The other one is not even as large as the part.
      if (/\bHTTP 416\b/.test(String(error))) return false;
      throw error;
    }
  }
  async function begin() {
    // The part is that of the next attempt by now.
    if (isStopped) return;
    forget();
    copy.parentDirectory.create({ intermediates: true, idempotent: true });
    let isNoted = os !== 'android';
    const onProgress: DownloadTaskOptions['onProgress'] = ({ bytesWritten, totalBytes }) => {
      if (!isNoted && totalBytes > 0) {
        isNoted = true;
        Promise.resolve(note.write(JSON.stringify({ address, size: totalBytes }))).catch(console.log);
      }
      tell(bytesWritten, totalBytes);
    };
    await run(File.createDownloadTask(encoded(address), copy, { onProgress }), 'downloadAsync');
  }
  async function fetchWhole() {
    const whole = readNote();
    if (!whole || !(await goOn(whole))) await begin();
    return copy;
  }
  return { done: Promise.race([fetchWhole(), stopped]), stop, forget };
}
