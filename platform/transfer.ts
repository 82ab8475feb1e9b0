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
/** In milliseconds. */
const longest = 10_000;

/** Tells of every third per cent and of the end; at least every ten seconds, so that what is slow doesn't seem to stand. */
export function inSteps(onProgress: (progress: TransferProgress) => void) {
  let told = -step;
  let toldAt = 0;
  return (loaded: number, total: number) => {
    const percent = Math.floor((100 * loaded) / total);
    const known = Number.isFinite(percent) && total > 0 ? percent : 0;
    const isStep = known >= told + step || (known >= 100 && told !== known);
    const now = Date.now();
    if (!isStep && now < toldAt + longest) return;
    told = known;
    toldAt = now;
    onProgress({ percent: known, loaded, total });
  };
}

export const emptyFile = 'The file is empty';

/** Whether the server doesn't have the file or refuses it, so that asking again is of no use. */
export const isRefusal = (error: unknown) => /\bHTTP 4\d\d\b/.test(String(error)) || String(error).includes(emptyFile);
