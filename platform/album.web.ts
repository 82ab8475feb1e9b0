import { noted } from './noted.web';

/** The browser's album takes every picture that is there. */
export async function saveToAlbum(address: string) {
  const { ok, status } = await fetch(address);
  if (!ok) throw new Error(`${address} is answered with ${status}`);
  noted('album', 'save', { address });
}
