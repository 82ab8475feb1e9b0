import type { EffectTools } from '../../core/store/types';
import { SaveHeadPortrait } from '../../services/user';
import { sameId } from '../ids';
import { strictlySucceeded } from '../replies';
import { uploadPicture } from '../uploadPicture';

/** Uploads a new avatar and gives it to the user; false when either failed, and the former one stays. */
export async function updateImg({ picture }: { picture: string }, { select, update }: EffectTools<'app'>) {
  const { id } = select((state) => state.app.user);
  const image_icon = await uploadPicture(`userImage/${id}${Date.now()}`, picture).catch(() => undefined);
  if (!image_icon) return false;
  const reply = id ? await SaveHeadPortrait({ id, image_icon }) : undefined;
  const user = select((state) => state.app.user);
  const isSaved = strictlySucceeded(reply) && sameId(reply.data?.status, 1) && sameId(user.id, id);
  if (isSaved) update({ user: { ...user, image_icon } });
  else console.log('头像地址保存失败');
  update({ isReloadImg: Date.now() });
  return isSaved;
}
