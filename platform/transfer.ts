/** How far a download is; the total is 0 or less where the server doesn't tell. */
export interface TransferProgress {
  /** A whole number. */
  percent: number;
  /** In bytes. */
  loaded: number;
  total: number;
}

/** A file on its way to the phone. */
export interface Transfer {
  /** The size in bytes, once the whole file lies under its name. Rejects when it doesn't come, and when it is stopped. */
  done: Promise<number>;
  stop(): void;
}

const step = 3;

/** Tells of every third per cent, and of the end. */
export function inSteps(onProgress: (progress: TransferProgress) => void) {
  let told = -step;
  return (loaded: number, total: number) => {
    const percent = Math.floor((100 * loaded) / total);
    const known = Number.isFinite(percent) && total > 0 ? percent : 0;
    if (known < told + step && (known < 100 || told === known)) return;
    told = known;
    onProgress({ percent: known, loaded, total });
  };
}

export const emptyFile = 'The file is empty';

/** Whether the server doesn't have the file or refuses it, so that asking again is of no use. */
export const isRefusal = (error: unknown) => /\bHTTP 4\d\d\b/.test(String(error)) || String(error).includes(emptyFile);
