import { useState } from 'react';
import { Avatar } from '../../../../components/Avatar';
import { OperationModal } from '../../../../components/dialogs/ChoiceModals';
import { usePermissionPurpose } from '../../../../components/dialogs/usePermissionPurpose';
import { useSubmission } from '../../../../components/useSubmission';
import { showToast } from '../../../../core/messages';
import { dispatch, useSelector } from '../../../../core/store';
import { askGalleryPermission, checkCameraPermission, checkGalleryPermission } from '../../../../platform/permissions';
import { type PickedPicture, pickImageByCamera, pickImageByGallery } from '../../../../platform/pickers';
import { OwnRow } from './OwnRow';

/** Where a picture can come from. */
const sources = [
  {
    id: 'album',
    name: '从相册选一张照片',
    pick: () => pickImageByGallery(),
    check: checkGalleryPermission,
    ask: askGalleryPermission,
    purpose: '需要相册权限，用于使用相册图片，便于修改头像！',
    failure: '需要您的相册权限，请前往设备系统设置！',
  },
  {
    id: 'camera',
    name: '拍一张照片',
    pick: () => pickImageByCamera(),
    check: checkCameraPermission,
    purpose: '需要相机、存储权限，用于拍照及照片数据的存储，便于修改用户头像！',
    failure: '需要您的相机权限，请前往手机系统设置！',
  },
];

/** What keeps a picture from becoming an avatar. */
function faultOf({ size, mime }: PickedPicture) {
  if (size > 50_000) return '照片尺寸超过50kb，请使用小图片替换';
  if (!['image/jpeg', 'image/png'].includes(mime)) return '照片格式不支持，请使用jpg或png格式图片替换';
}

export function AvatarRow() {
  const address = useSelector((state) => state.app.user.image_icon);
  const { submit, isSending } = useSubmission();
  const [isChoosing, setChoosing] = useState(false);
  const permission = usePermissionPurpose();
  const close = () => setChoosing(false);

  async function change({ pick, failure }: (typeof sources)[number]) {
    const picture = await pick().catch(console.log);
    close();
    const fault = picture ? faultOf(picture) : failure;
    if (fault || !picture) return showToast({ msg: fault ?? failure });
    const upload = () => dispatch({ type: 'app/updateImg', payload: { picture: picture.data } });
    await submit(async () => ((await upload()) ? { ret: 200 } : {}), { onFailure: null });
  }

  async function choose(place: number) {
    const source = sources[place];
    if (!source) return;
    if (!(await permission.start({ ...source, open: () => void change(source) }))) close();
  }

  return (
    <OwnRow isSaving={isSending} name="头像" onPress={() => setChoosing(true)}>
      <Avatar address={address} width={30} />
      <OperationModal
        modalVisible={isChoosing}
        msgs={sources}
        onDelModal={close}
        onItem={(place) => void choose(place)}
        onRequestClose={close}
        title={{ name: '设置个人头像' }}
      />
      {permission.prompt}
    </OwnRow>
  );
}
