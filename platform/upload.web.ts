import type { uploadFile as phone } from './upload';

/** The browser has the file under an address of its own. */
export const uploadFile: typeof phone = async (address, path, { fields, onProgress, signal }) => {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) form.append(name, value);
  form.append('file', await (await fetch(path)).blob());
  await new Promise<void>((resolve, reject) => {
    const request = new XMLHttpRequest();
    const fail = () => reject(new Error(`HTTP ${request.status}`));
    request.upload.onprogress = ({ loaded, total }) => onProgress?.(loaded, total);
    request.onload = () => (request.status >= 200 && request.status <= 299 ? resolve() : fail());
    request.onerror = fail;
    request.onabort = fail;
    signal?.addEventListener('abort', () => request.abort());
    request.open('POST', address);
    request.send(form);
  });
};
