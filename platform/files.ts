import { Directory, File, Paths } from 'expo-file-system';
import { encodedPath, fileIn } from './addresses';
import { fetchCopy } from './fetchCopy';
import { emptyFile, inSteps, type Transfer, type TransferProgress } from './transfer';

const fileAt = (path: string) => fileIn(Paths.document, path);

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
    const copy = fetchCopy(address, path, inSteps(onProgress));
    async function keep() {
      const { uri, size } = await copy.done;
      if (!size) throw new Error(emptyFile);
      const place = fileAt(path);
      place.parentDirectory.create({ intermediates: true, idempotent: true });
      // The moved object follows its file, which must not be deleted with the copy.
      await new File(uri).move(place, { overwrite: true });
      copy.forget();
      return size;
    }
    return { done: keep(), stop: copy.stop };
  },

  /**
   * What a player, a viewer and the share sheet take for a stored file, given as "file://" and its absolute path, in which
   * nothing is encoded.
   */
  address: async (file: string) => `file://${encodedPath(file.slice('file://'.length))}`,
};
