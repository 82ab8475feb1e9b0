import type { compressVideo as phone } from './compressor';

/** The browser leaves the video as it is, after a while. */
export const compressVideo: typeof phone = async (path, onProgress) => {
  for (const done of [0.25, 0.5, 0.75, 1]) {
    await new Promise((resolve) => setTimeout(resolve, 150));
    onProgress(done);
  }
  return path;
};
