import { uploadFile } from '../platform/upload';

/** An object storage that takes whole files. */
export interface FileStorage {
  /** Where the client gets what lets it upload. */
  signer: string;
  endPoint: string;
  bucket: string;
}

/** Puts a file of the phone into a storage under a key. Each upload asks for a signature of its own. */
export async function storeFile(
  { signer, endPoint, bucket }: FileStorage,
  key: string,
  path: string,
  onProgress?: (sent: number, total: number) => void,
  signal?: AbortSignal,
) {
  const response = await fetch(signer, { signal });
  const { data }: { data?: Record<string, string> } = response.ok ? await response.json() : {};
  if (!data) throw new Error(`No signature: HTTP ${response.status}`);
  await uploadFile(`${endPoint}/${bucket}`, path, { fields: { ...data, key }, onProgress, signal });
}
