import { askGalleryPermission, checkGalleryPermission } from '../platform/permissions';
import { pickImageByGalleryMany } from '../platform/pickers';
import { usePermissionPurpose } from './dialogs/usePermissionPurpose';
import { asFormPicture, type FormPicture, supportedPictures } from './pictureUpload';

export interface PickerRules {
  /** Said on an Android phone before it asks whether the client may see the album. */
  purpose?: string;
  /** Also when the user has picked nothing. */
  onFailure?: (error: unknown) => void;
}

/** Lets the user pick pictures that the school can take. The page draws the `prompt`. */
export function usePicturePicker(
  onPick: (pictures: FormPicture[]) => void,
  { purpose, onFailure = console.log }: PickerRules = {},
) {
  const permission = usePermissionPurpose();

  async function open() {
    try {
      onPick(supportedPictures(await pickImageByGalleryMany()).map(asFormPicture));
    } catch (error) {
      onFailure(error);
    }
  }

  return {
    pick: () =>
      purpose ? permission.start({ check: checkGalleryPermission, ask: askGalleryPermission, purpose, open }) : open(),
    prompt: purpose ? permission.prompt : null,
  };
}
