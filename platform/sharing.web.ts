import { noted } from './noted.web';
import type { SharedType } from './sharing';

/** The browser has no share sheet. */
export async function shareFile(_address: string, type: SharedType) {
  noted('sharing', 'share', { type });
}
