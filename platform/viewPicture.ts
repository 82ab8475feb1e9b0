import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';

const nextFrame = () => new Promise((resolve) => requestAnimationFrame(resolve));

/** Makes a PNG picture of a view as it is drawn now; gives the address of its file. */
export async function viewPicture(view: RefObject<HostInstance | null>) {
  const { captureRef } = await import('react-native-view-shot');
  // What has just been loaded is drawn with the next frame.
  await nextFrame();
  const file = await captureRef(view, { format: 'png', quality: 1 });
  // An iPhone gives its path.
  return file.startsWith('/') ? `file://${file}` : file;
}
