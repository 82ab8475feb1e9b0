import { File } from 'expo-file-system';
import { files } from './files';
import { isRefusal } from './transfer';

/** The phone's side of one transfer: `arrive` writes the file into the cache folder. */
function playTransfer() {
  let settle: { resolve: () => void; reject: (error: Error) => void };
  let tell: (bytesWritten: number, totalBytes: number) => void = () => {};
  let copy: File;
  const cancel = jest.fn();
  jest.spyOn(File, 'createDownloadTask').mockImplementationOnce((_address, to, options) => {
    copy = to as File;
    tell = (bytesWritten, totalBytes) => options?.onProgress?.({ bytesWritten, totalBytes });
    const ended = new Promise<void>((resolve, reject) => {
      settle = { resolve, reject };
    });
    return { downloadAsync: () => ended, cancel } as unknown as ReturnType<typeof File.createDownloadTask>;
  });
  return {
    cancel,
    tell: (loaded: number, total: number) => tell(loaded, total),
    async arrive(text: string) {
      await copy.write(text);
      settle.resolve();
    },
    fail: (reason: string) => settle.reject(new Error(reason)),
  };
}

const path = 'Tarvel/course/video/1-课.mp4';
const address = 'https://files/1.mp4';

test('only a whole file gets its name; progress comes in steps of three per cent', async () => {
  const phone = playTransfer();
  const heard: number[] = [];
  const { done } = files.download(address, path, ({ percent }) => heard.push(percent));
  for (const loaded of [0, 10, 29, 30, 55, 990, 1000, 1000]) phone.tell(loaded, 1000);
  expect(heard).toEqual([0, 3, 99, 100]);
  expect(await files.exists(path)).toBe(false);
  await phone.arrive('video');
  expect(await done).toBe(5);
  expect(await files.read(path)).toBe('video');
});

test('a transfer that fails or is stopped leaves the older file; a refusal is told apart', async () => {
  await files.write(path, 'older');
  for (const [reason, refused] of [
    ['server returned HTTP 404', true],
    ['HTTP 503', false],
    ['unexpected end of stream', false],
  ] as const) {
    const phone = playTransfer();
    const { done } = files.download(address, path, () => {});
    phone.fail(reason);
    const error = await done.catch((failure) => failure);
    expect([reason, isRefusal(error)]).toEqual([reason, refused]);
  }
  const phone = playTransfer();
  const { done, stop } = files.download(address, path, () => {});
  stop();
  await expect(done).rejects.toThrow('stopped');
  expect(phone.cancel).toHaveBeenCalled();
  expect(await files.read(path)).toBe('older');
});

test('an address names the file, whatever its name holds', async () => {
  expect(await files.address('file:///documents/50% #1?.pdf')).toBe('file:///documents/50%25%20%231%3F.pdf');
});
