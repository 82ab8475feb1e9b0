import { DownloadTask, type DownloadTaskOptions, File } from 'expo-file-system';
import { files } from './files';
import { isRefusal } from './transfer';

jest.mock('./os', () => ({ os: 'android' }));

/** The phone's side of the next transfer, from the beginning or from where the last one stood. */
function playTransfer(way: 'begins' | 'goes on' = 'begins') {
  let settle: { resolve: () => void; reject: (error: Error) => void };
  let tell: DownloadTaskOptions['onProgress'];
  let copy: File;
  const given = { from: 0 };
  const cancel = jest.fn();
  function play(to: File, options?: DownloadTaskOptions) {
    copy = to;
    tell = options?.onProgress;
    const ended = new Promise<void>((resolve, reject) => {
      settle = { resolve, reject };
    });
    return { downloadAsync: () => ended, resumeAsync: () => ended, cancel } as unknown as DownloadTask;
  }
  if (way === 'begins') {
    jest.spyOn(File, 'createDownloadTask').mockImplementationOnce((_, to, options) => play(to as File, options));
  } else {
    jest.spyOn(DownloadTask, 'fromSavable').mockImplementationOnce(({ fileUri, resumeData }, options) => {
      given.from = Number(resumeData);
      return play(new File(fileUri), options);
    });
  }
  return {
    cancel,
    given,
    tell: (loaded: number, total: number) => tell?.({ bytesWritten: loaded, totalBytes: total }),
    write: (text: string) => copy.write(text, { append: true }),
    async arrive(text: string) {
      await copy.write(text, { append: true });
      settle.resolve();
    },
    fail: (reason: string) => settle.reject(new Error(reason)),
  };
}
const started = () => new Promise((resolve) => setTimeout(resolve, 5));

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

test('what a phone has ended goes on where it stood, unless the school has another file by now', async () => {
  /** Half of a file arrives, then the phone ends it. */
  async function breakOff() {
    const phone = playTransfer();
    const { done } = files.download(address, path, () => {});
    phone.tell(3, 6);
    await phone.write('one');
    phone.fail('timeout');
    await expect(done).rejects.toThrow('timeout');
  }
  async function goOn(rest: (phone: ReturnType<typeof playTransfer>) => unknown) {
    const second = playTransfer('goes on');
    const { done } = files.download(address, path, () => {});
    expect(second.given.from).toBe(3);
    await rest(second);
    return done;
  }
  await breakOff();
  await expect(goOn((phone) => phone.fail('HTTP 403'))).rejects.toThrow('403');
  expect(await goOn((phone) => phone.arrive('two'))).toBe(6);
  expect(await files.read(path)).toBe('onetwo');

  for (const answer of [
    (phone: ReturnType<typeof playTransfer>) => phone.arrive('three'),
    (phone: ReturnType<typeof playTransfer>) => phone.tell(4, 8),
    (phone: ReturnType<typeof playTransfer>) => phone.fail('HTTP 416'),
  ]) {
    await breakOff();
    await goOn(async (phone) => {
      const anew = playTransfer();
      await answer(phone);
      await started();
      await anew.arrive('another');
    });
    expect(await files.read(path)).toBe('another');
  }
});

test('an address names the file, whatever its name holds', async () => {
  expect(await files.address('file:///documents/50% #1?.pdf')).toBe('file:///documents/50%25%20%231%3F.pdf');
});
