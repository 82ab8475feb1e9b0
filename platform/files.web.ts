import type { files as phone } from './files';

const prefix = 'file:';
const name = (path: string) => prefix + path;
const read = (path: string) => localStorage.getItem(name(path));

/** The browser's documents folder holds texts, which stay as the phone's do. */
export const files: typeof phone = {
  documents: '/Documents',
  exists: async (path) => read(path) !== null,
  makeFolder: async () => {},
  read: async (path) => read(path),
  write: async (path, text) => localStorage.setItem(name(path), text),
  append: async (path, text) => localStorage.setItem(name(path), (read(path) ?? '') + text),
  async move(path, to) {
    localStorage.setItem(name(to), read(path) ?? '');
    localStorage.removeItem(name(path));
  },
  remove: async (path) => localStorage.removeItem(name(path)),
  freeSpace: async () => (await navigator.storage?.estimate())?.quota ?? 0,
};
