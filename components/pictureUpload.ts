import { getRandomCode } from '../core/deviceId';
import { showToast } from '../core/messages';
import { uploadPicture } from '../models/uploadPicture';
import type { PickedPicture } from '../platform/pickers';

const isSupported = ({ mime }: PickedPicture) => mime === 'image/jpeg' || mime === 'image/png';

/** The pictures that the school can take; says so where one of them is not. */
export function supportedPictures(pictures: readonly PickedPicture[]) {
  const supported = pictures.filter(isSupported);
  if (supported.length < pictures.length) showToast({ msg: '您有照片格式不支持，请使用jpg或png格式图片替换' });
  return supported;
}

/** A picture that a form holds. It keeps its id, so that sending the form again stores it only once. */
export interface FormPicture extends PickedPicture {
  id: string;
}

export const asFormPicture = (picture: PickedPicture): FormPicture => ({ ...picture, id: getRandomCode() });

/** Uploads pictures side by side into a folder of the storage. Gives their addresses in order, or rejects as a whole. */
export const uploadPictures = (folder: string, pictures: readonly (PickedPicture | FormPicture)[]) =>
  Promise.all(
    pictures.map((picture) =>
      uploadPicture(`${folder}/${'id' in picture ? picture.id : getRandomCode()}`, picture.data),
    ),
  );
