import type { files as phone } from './files';
import { emptyFile, inSteps } from './transfer';

declare global {
  interface FileSystemFileHandle {
    move(folder: FileSystemDirectoryHandle, name: string): Promise<void>;
  }
}

type Options = FileSystemGetFileOptions;

async function folderAt(names: readonly string[], options?: Options) {
  let folder = await navigator.storage.getDirectory();
  for (const name of names) folder = await folder.getDirectoryHandle(name, options);
  return folder;
}

async function place(path: string, options?: Options) {
  const names = path.split('/');
  const name = names.pop() ?? '';
  return { folder: await folderAt(names, options), name };
}

async function handleOf(path: string, options?: Options) {
  const { folder, name } = await place(path, options);
  return folder.getFileHandle(name, options);
}

const open = (path: string) => handleOf(path).then((handle) => handle.getFile());
const openIfThere = (path: string) => open(path).catch(() => null);

async function write(path: string, text: string, from = 0) {
  const handle = await handleOf(path, { create: true });
  const writer = await handle.createWritable({ keepExistingData: from > 0 });
  await writer.write({ type: 'write', position: from, data: text });
  await writer.close();
}

async function move(path: string, to: string) {
  const { folder, name } = await place(to, { create: true });
  await (await handleOf(path)).move(folder, name);
}

async function remove(path: string) {
  const { folder, name } = await place(path);
  await folder.removeEntry(name);
}

const documents = '/Documents';
let transfers = 0;

/** The browser's documents folder is its private file system, which stays as the phone's files do. */
export const files: typeof phone = {
  documents,
  exists: async (path) => !!(await openIfThere(path)),
  async makeFolder(path) {
    await folderAt(path.split('/'), { create: true });
  },
  read: async (path) => (await openIfThere(path))?.text() ?? null,
  write: (path, text) => write(path, text),
  append: async (path, text) => write(path, text, (await openIfThere(path))?.size),
  move,
  remove,
  freeSpace: async () => (await navigator.storage.estimate()).quota ?? 0,

  download(address, path, onProgress) {
    transfers += 1;
    const copy = `transfer-${transfers}`;
    const ending = new AbortController();
    const tell = inSteps(onProgress);
    async function fetchWhole() {
      const { ok, status, body, headers } = await fetch(address, { signal: ending.signal });
      if (!ok || !body) throw new Error(`HTTP ${status}`);
      const total = Number(headers.get('Content-Length'));
      let size = 0;
      const counter = new TransformStream<Uint8Array, Uint8Array>({
        transform(piece, out) {
          size += piece.length;
          tell(size, total);
          out.enqueue(piece);
        },
      });
      const writer = await (await handleOf(copy, { create: true })).createWritable();
      await body.pipeThrough(counter).pipeTo(writer, { signal: ending.signal });
      if (!size) throw new Error(emptyFile);
      await move(copy, path);
      return size;
    }
    const done = fetchWhole();
    done.catch(() => remove(copy).catch(() => {}));
    return { done, stop: () => ending.abort() };
  },

  address: async (file) => URL.createObjectURL(await open(file.slice(`file://${documents}/`.length))),
};
