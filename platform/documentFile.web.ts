import { files } from './files';

/** The browser shows a document from where it is. Rejects where there is none. */
export async function documentFile(address: string) {
  if (address.startsWith('file:')) return files.address(address);
  const { ok, status } = await fetch(address, { method: 'HEAD' });
  if (!ok) throw new Error(`HTTP ${status}`);
  return address;
}

/** It keeps none. */
export const forgetDocument = (_address: string) => {};
