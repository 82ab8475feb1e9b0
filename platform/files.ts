import { Directory, File, Paths } from 'expo-file-system';
import { emptyFile, inSteps, type Transfer, type TransferProgress } from './transfer';

const fileAt = (path: string) => new File(Paths.document, path);

let transfers = 0;

/** Files under the phone's documents folder, each by its path in there. */
export const files = {
  /** The documents folder's own path, without a slash at its end. */
  documents: decodeURIComponent(Paths.document.uri)
    .replace(/^file:\/\//, '')
    .replace(/\/$/, ''),
  exists: async (path: string) => fileAt(path).exists,
  /** With the folders around it. */
  async makeFolder(path: string) {
    new Directory(Paths.document, path).create({ intermediates: true, idempotent: true });
  },
  /** Null without such a file. */
  read: async (path: string) => (fileAt(path).exists ? fileAt(path).text() : null),
  write: (path: string, text: string): Promise<void> => fileAt(path).write(text),
  append: (path: string, text: string): Promise<void> => fileAt(path).write(text, { append: true }),
  /** Takes the place of a file that is there already. */
  move: (path: string, to: string): Promise<void> => fileAt(path).move(fileAt(to), { overwrite: true }),
  async remove(path: string) {
    fileAt(path).delete();
  },
  /** In bytes. */
  freeSpace: async () => Paths.availableDiskSpace,

  /**
   * Fetches a file, also while the client is in the background. What is there under its name stays until the new one is
   * whole.
   */
  download(address: string, path: string, onProgress: (progress: TransferProgress) => void): Transfer {
    transfers += 1;
    const copy = new File(Paths.cache, `transfer-${transfers}`);
    const tell = inSteps(onProgress);
    const task = File.createDownloadTask(address, copy, {
      onProgress: ({ bytesWritten, totalBytes }) => tell(bytesWritten, totalBytes),
    });
    async function fetchWhole() {
      await task.downloadAsync();
      const { size } = copy;
      if (!size) throw new Error(emptyFile);
      const place = fileAt(path);
      place.parentDirectory.create({ intermediates: true, idempotent: true });
      // The moved object follows its file, which must not be deleted with the copy.
      await new File(copy.uri).move(place, { overwrite: true });
      return size;
    }
    // A task that is stopped between two pieces may never end.
    let stop = () => {};
    const stopped = new Promise<never>((_, reject) => {
      stop = () => {
        task.cancel();
        reject(new Error('The transfer was stopped'));
      };
    });
    const done = Promise.race([fetchWhole(), stopped]);
    done.catch(() => copy.exists && copy.delete());
    return { done, stop };
  },

  /**
   * What a player, a viewer and the share sheet take for a stored file, given as "file://" and its absolute path, in which
   * nothing is encoded.
   */
  address: async (file: string) =>
    `file://${file.slice('file://'.length).split('/').map(encodeURIComponent).join('/')}`,
};
