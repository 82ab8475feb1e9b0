import { Video } from 'react-native-compressor';

/** Makes a video of the phone small enough to send, and tells how far that is, from 0 to 1. Gives the new file. */
export async function compressVideo(path: string, onProgress: (done: number) => void) {
  const file = await Video.compress(path, { compressionMethod: 'auto' }, onProgress);
  return file.startsWith('file:') ? file : `file://${file}`;
}
