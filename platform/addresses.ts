import { type Directory, File } from 'expo-file-system';

/**
 * An address as Android's downloads take it: they refuse characters that browsers and iPhones encode by themselves, such
 * as spaces.
 */
export const encoded = (address: string) =>
  address.replace(/%(?![\da-f]{2})|[\s"<>[\\\]^`{|}]/gi, (character) => encodeURIComponent(character));

/** Each part of a path as it stands in an address. */
export const encodedPath = (path: string) => path.split('/').map(encodeURIComponent).join('/');

/** A file in a folder of the phone, whatever its name holds: Android refuses brackets that nobody has encoded. */
export const fileIn = (folder: Directory, path: string) =>
  new File(folder.uri.replace(/\/?$/, '/') + encodedPath(path));
