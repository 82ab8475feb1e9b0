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

type Picture = PickedPicture | FormPicture;

const upload = (folder: string, picture: Picture) =>
  uploadPicture(`${folder}/${'id' in picture ? picture.id : getRandomCode()}`, picture.data);

/** Uploads pictures side by side into a folder of the storage. Gives their addresses in order, or rejects as a whole. */
export const uploadPictures = (folder: string, pictures: readonly Picture[]) =>
  Promise.all(pictures.map((picture) => upload(folder, picture)));

/** The same for a student's own pictures, but gives the addresses in the order in which the uploads end, joined by ",". */
export async function uploadOwnPictures(pictures: readonly Picture[]) {
  const addresses: string[] = [];
  await Promise.all(pictures.map(async (picture) => void addresses.push(await upload('userImage', picture))));
  return addresses.join(',');
}
