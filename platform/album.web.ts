import { noted } from './noted.web';

/** The browser's album takes every picture that is there. */
export async function saveToAlbum(address: string) {
  const { ok, status } = await fetch(address);
  if (!ok) throw new Error(`${address} is answered with ${status}`);
  // A picture made by the client is its own address.
  noted('album', 'save', { address: address.replace(/^(data:[^,]*).*$/, '$1') });
}
