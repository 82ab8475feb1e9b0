import { File, Paths } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { os } from './os';

function download(address: string) {
  const copy = new File(os === 'ios' ? Paths.cache : Paths.document, `${Date.now()}.png`);
  return File.downloadFileAsync(address, copy);
}

/**
 * Saves the picture at an address, or in a file of the phone, as a photo. Rejects when it cannot be fetched or the album
 * is closed to us.
 */
export async function saveToAlbum(address: string) {
  const file = address.startsWith('file:') ? new File(address) : await download(address);
  // Android's newer versions let a photo be added without it, so the answer is not looked at.
  await requestPermissionsAsync(true, ['photo']);
  await Asset.create(file.uri);
}
