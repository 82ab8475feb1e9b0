import { File, Paths } from 'expo-file-system';
import { encoded } from './addresses';
import { files } from './files';

/** By the addresses from which they came, while the client runs; the next run writes over them. */
const copies = new Map<string, Promise<string>>();
let count = 0;

async function fetchCopy(address: string) {
  count += 1;
  const copy = new File(Paths.cache, `document-${count}.pdf`);
  return (await File.downloadFileAsync(encoded(address), copy, { idempotent: true })).uri;
}

/**
 * The address of the phone's file that holds a document, which may be given as `files.address` takes it; one of a server
 * is fetched first. Rejects where that fails.
 */
export function documentFile(address: string) {
  if (address.startsWith('file:')) return files.address(address);
  const copy = copies.get(address) ?? fetchCopy(address);
  copies.set(address, copy);
  copy.catch(() => copies.delete(address));
  return copy;
}

/** What came can't be read, as when a network's sign-in page answers for the server: it is fetched anew next time. */
export const forgetDocument = (address: string) => void copies.delete(address);
