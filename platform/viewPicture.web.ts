import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';

/** Makes a PNG picture of a view; gives it as a `data:` address. */
export async function viewPicture(view: RefObject<HostInstance | null>) {
  const { captureRef } = await import('react-native-view-shot');
  // The letters are placed as the page has them, but drawn in the font for no language: both have to be the same.
  (view.current as unknown as HTMLElement | null)?.setAttribute('lang', '');
  return captureRef(view, { format: 'png', quality: 1, result: 'data-uri' });
}
