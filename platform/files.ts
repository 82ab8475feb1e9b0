import { Directory, File, Paths } from 'expo-file-system';

const fileAt = (path: string) => new File(Paths.document, path);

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
};
