import { type ImagePickerOptions, type ImagePickerResult, launchImageLibraryAsync } from 'expo-image-picker';
import type { openLibrary as phone } from './pickerWindows';

/** With `?photos=sample` a photo is there at once; else the browser asks for a file, which a journey cannot answer. */
const isSample = new URLSearchParams(globalThis.location?.search).get('photos') === 'sample';

function samplePhoto(): ImagePickerResult {
  const [width, height] = [240, 320];
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const pen = canvas.getContext('2d');
  if (pen) {
    pen.fillStyle = '#E4FBF5';
    pen.fillRect(0, 0, width, height);
    pen.fillStyle = '#00CC99';
    pen.font = '40px sans-serif';
    pen.fillText('示例照片', 40, 170);
  }
  const uri = canvas.toDataURL('image/jpeg');
  const base64 = uri.slice(uri.indexOf(',') + 1);
  return { canceled: false, assets: [{ uri, base64, mimeType: 'image/jpeg', width, height }] };
}

export const openLibrary: typeof phone = async (options?: ImagePickerOptions) =>
  isSample ? samplePhoto() : launchImageLibraryAsync(options);

export const openCamera = openLibrary;
