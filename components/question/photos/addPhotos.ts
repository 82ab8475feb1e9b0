import { showToast } from '../../../core/messages';
import { type PickedPicture, pickImageByCamera, pickImageByGalleryMany, uncut } from '../../../platform/pickers';
import { supportedPictures, uploadPictures } from '../../pictureUpload';
import { addPhotos, freePhotoPlaces } from '../rules';
import type { QuestionViewProps } from '../viewProps';

export const fromAlbum = () => pickImageByGalleryMany();
export const fromCamera = async () => [await pickImageByCamera(uncut)];

/**
 * Lets the student pick photos and adds as many as the answer has places for. Gives whether any was added; the answer
 * gets all of them or none.
 */
export async function addAnswerPhotos(
  pick: () => Promise<PickedPicture[]>,
  { question, onChange }: Pick<QuestionViewProps, 'question' | 'onChange'>,
) {
  let picked: PickedPicture[];
  try {
    picked = await pick();
  } catch (error) {
    console.log(error);
    return false;
  }
  const photos = supportedPictures(picked.slice(0, freePhotoPlaces(question)));
  if (!photos.length) return false;
  onChange({ upload: 'running' });
  try {
    const addresses = await uploadPictures('testQuestions', photos);
    onChange((current) => ({ ...addPhotos(current, addresses), upload: undefined }));
    return true;
  } catch (error) {
    console.log(error);
    onChange({ upload: 'failed' });
    showToast({ msg: '提交失败，请重新选择！' });
    return false;
  }
}
