import { File, UploadType } from 'expo-file-system';

interface UploadRules {
  /** What the form holds before the file. */
  fields: Record<string, string>;
  /** In bytes. */
  onProgress?: (sent: number, total: number) => void;
  /** Stops it. */
  signal?: AbortSignal;
}

/** Sends a file of the phone to a server, in a form's field "file". Rejects unless the server has taken it. */
export async function uploadFile(address: string, path: string, { fields, onProgress, signal }: UploadRules) {
  const { status } = await new File(path).upload(address, {
    uploadType: UploadType.MULTIPART,
    fieldName: 'file',
    parameters: fields,
    signal,
    onProgress: onProgress && (({ bytesSent, totalBytes }) => onProgress(bytesSent, totalBytes)),
  });
  if (status < 200 || status > 299) throw new Error(`HTTP ${status}`);
}
