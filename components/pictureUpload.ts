import { getRandomCode } from '../core/deviceId';
import { showToast } from '../core/messages';
import { appConfig } from '../core/settings';
import { type FileStorage, storeFile } from '../core/storeFile';
import { watchProgress } from '../core/watchProgress';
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

/** Uploads them side by side and gives their addresses in the order in which the uploads end, joined by ",". */
async function joinedAsTheyEnd<P>(pictures: readonly P[], store: (picture: P) => Promise<string>) {
  const addresses: string[] = [];
  await Promise.all(pictures.map(async (picture) => void addresses.push(await store(picture))));
  return addresses.join(',');
}

/** A student's own pictures. */
export const uploadOwnPictures = (pictures: readonly Picture[]) =>
  joinedAsTheyEnd(pictures, (picture) => upload('userImage', picture));

const answerStorage: FileStorage = {
  signer: appConfig.answerBackendUrl,
  endPoint: appConfig.answerEndPoint,
  bucket: appConfig.answerHeader,
};

/** In the browser a picked picture has a path without an ending. */
const endingOf = ({ path, mime }: PickedPicture) =>
  path.match(/\.\w+$/)?.[0].toLowerCase() ?? (mime === 'image/png' ? '.png' : '.jpg');

/** Gives up once nothing has moved for a minute: then the form can be sent again. */
const storeAnswerPicture = (key: string, path: string) =>
  new Promise<void>((resolve, reject) => {
    const upload = new AbortController();
    const progress = watchProgress(() => {
      progress.stop();
      upload.abort();
      reject(new Error('The upload stands still'));
    });
    let before = 0;
    const onProgress = (sent: number) => {
      if (sent > before) progress.moved();
      before = sent;
    };
    storeFile(answerStorage, key, path, onProgress, upload.signal).finally(progress.stop).then(resolve, reject);
  });

/** The pictures beside a question to the teachers. */
export const uploadAnswerPictures = (pictures: readonly PickedPicture[]) =>
  joinedAsTheyEnd(pictures, async (picture) => {
    const key = `${new Date().getFullYear()}/answer/${getRandomCode()}${endingOf(picture)}`;
    await storeAnswerPicture(key, picture.path);
    return `${appConfig.answerPicturesUrl}/${key}`;
  });
