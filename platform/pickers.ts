import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerAsset,
  type ImagePickerOptions,
  type ImagePickerResult,
  UIImagePickerPreferredAssetRepresentationMode as Representation,
} from 'expo-image-picker';
import { openCamera, openLibrary } from './pickerWindows';

export interface PickedPicture {
  path: string;
  /** Such as "image/jpeg". */
  mime: string;
  /** In bytes. */
  size: number;
  width: number;
  height: number;
  /** The picture as Base64. */
  data: string;
}

export interface PickedVideo {
  path: string;
}

const picture: ImagePickerOptions = {
  mediaTypes: ['images'],
  base64: true,
  quality: 0.5,
  // An iPhone gives its own format as JPEG.
  preferredAssetRepresentationMode: Representation.Compatible,
};
const square: ImagePickerOptions = { ...picture, allowsEditing: true, aspect: [1, 1] };
const several: ImagePickerOptions = { ...picture, allowsMultipleSelection: true, selectionLimit: 4 };

/** A picture as it was taken, not cut to a square. */
export const uncut = picture;

function picked(result: ImagePickerResult) {
  if (result.canceled || !result.assets[0]) throw new Error('Nothing was picked');
  return result.assets as [ImagePickerAsset, ...ImagePickerAsset[]];
}

const sizeOf = (base64: string) => Math.floor((base64.replace(/=+$/, '').length * 3) / 4);

const types: Record<string, string> = { jpg: 'image/jpeg', jpeg: 'image/jpeg', png: 'image/png' };

const typeOf = (file: string) => types[file.match(/\.(\w+)$/)?.[1]?.toLowerCase() ?? ''];

const asPicture = ({ uri, mimeType, width, height, base64 }: ImagePickerAsset): PickedPicture => ({
  path: uri,
  // An Android phone names the type that the photo has in the album, also where it has made a JPEG of it.
  mime: typeOf(uri) ?? mimeType ?? '',
  size: sizeOf(base64 ?? ''),
  width,
  height,
  data: base64 ?? '',
});

/** The middle of a picture, 120 by 120. The phone has let the user choose that middle. */
async function cut({ uri, width, height }: ImagePickerAsset): Promise<PickedPicture> {
  const side = Math.min(width, height);
  const middle = { originX: (width - side) / 2, originY: (height - side) / 2, width: side, height: side };
  const image = await ImageManipulator.manipulate(uri).crop(middle).resize({ width: 120, height: 120 }).renderAsync();
  const saved = await image.saveAsync({ format: SaveFormat.JPEG, compress: 0.5, base64: true });
  return asPicture({ ...saved, mimeType: 'image/jpeg' });
}

const one = (result: ImagePickerResult, options: ImagePickerOptions) => {
  const [asset] = picked(result);
  return options.allowsEditing ? cut(asset) : asPicture(asset);
};

// Each rejects when nothing was picked or when the phone does not allow it.

export const pickImageByCamera = async (options = square) => one(await openCamera(options), options);

export const pickImageByGallery = async (options = square) => one(await openLibrary(options), options);

/** At most four pictures. */
export const pickImageByGalleryMany = async (options = several) =>
  // Not every phone keeps its user to the limit.
  picked(await openLibrary(options))
    .slice(0, options.selectionLimit || undefined)
    .map(asPicture);

export const videoByPicker = async (): Promise<PickedVideo> => ({
  path: picked(await openLibrary({ mediaTypes: ['videos'] }))[0].uri,
});
