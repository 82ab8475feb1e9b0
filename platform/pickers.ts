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

const asPicture = ({ uri, mimeType, width, height, base64 }: ImagePickerAsset): PickedPicture => ({
  path: uri,
  mime: mimeType ?? '',
  size: Math.floor(((base64?.length ?? 0) * 3) / 4),
  width,
  height,
  data: base64 ?? '',
});

// Each rejects when nothing was picked or when the phone does not allow it.

export const pickImageByCamera = async (options = square) => asPicture(picked(await openCamera(options))[0]);

export const pickImageByGallery = async (options = square) => asPicture(picked(await openLibrary(options))[0]);

/** At most four pictures. */
export const pickImageByGalleryMany = async (options = several) => picked(await openLibrary(options)).map(asPicture);

export const videoByPicker = async (): Promise<PickedVideo> => ({
  path: picked(await openLibrary({ mediaTypes: ['videos'] }))[0].uri,
});
