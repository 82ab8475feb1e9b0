import { PictureRow } from '../../../../components/PictureRow';
import type { FormPicture } from '../../../../components/pictureUpload';
import { showToast } from '../../../../core/messages';

interface PictureUploadProps {
  pictures: readonly FormPicture[];
  /** Gets what changes them: a `useState` setter fits. */
  onChange: (change: (held: readonly FormPicture[]) => readonly FormPicture[]) => void;
}

/** Up to three pictures beside a question to the teachers; `uploadAnswerPictures` sends them. */
export const PictureUpload = (held: PictureUploadProps) => (
  <PictureRow
    {...held}
    limit={3}
    look="counted"
    onFailure={() => showToast({ msg: '需要您的相册权限，请前往设备系统设置！' })}
    purpose="需要相册权限，用于使用相册图片，便于上传答疑内容！"
  />
);
