import { noted } from './noted.web';

/** The browser has no share sheet. */
export async function sharePicture(_file: string) {
  noted('sharing', 'share', { type: 'image/png' });
}
