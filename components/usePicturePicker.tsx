import { useState } from 'react';
import { os } from '../platform/os';
import { checkGalleryPermission } from '../platform/permissions';
import { pickImageByGalleryMany } from '../platform/pickers';
import { PowerTipsModelNew } from './dialogs/PermissionTips';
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
  const [isAsking, setAsking] = useState(false);

  async function open() {
    setAsking(false);
    try {
      onPick(supportedPictures(await pickImageByGalleryMany()).map(asFormPicture));
    } catch (error) {
      onFailure(error);
    }
  }

  return {
    async pick() {
      if (purpose && os === 'android' && !(await checkGalleryPermission())) setAsking(true);
      else await open();
    },
    prompt: purpose ? (
      <PowerTipsModelNew
        clickAccept={() => void open()}
        closeRefuse={() => setAsking(false)}
        isPowerTips={isAsking}
        value={purpose}
      />
    ) : null,
  };
}
