import { File, Paths } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { encoded } from './addresses';
import { AlbumRefusal } from './albumRefusal';
import { os } from './os';

/** A photo's type goes by the ending. An address without one, such as that of a code, is taken for a PNG's. */
const endingOf = (address: string) =>
  address.match(/^[^?#]*(\.(?:png|jpe?g|gif|webp|bmp|heic))(?:[?#]|$)/i)?.[1] ?? '.png';

function download(address: string) {
  const copy = new File(os === 'ios' ? Paths.cache : Paths.document, `${Date.now()}${endingOf(address)}`);
  return File.downloadFileAsync(encoded(address), copy);
}

/**
 * Saves the picture at an address, or in a file of the phone, as a photo. Rejects when that fails, with an `AlbumRefusal`
 * where the album is closed to us.
 */
export async function saveToAlbum(address: string) {
  const file = address.startsWith('file:') ? new File(address) : await download(address);
  const { granted } = await requestPermissionsAsync(true, ['photo']);
  try {
    await Asset.create(file.uri);
  } catch (error) {
    // Android's newer versions let a photo be added without it.
    throw granted ? error : new AlbumRefusal();
  }
}
