import type { EffectTools } from '../../core/store/types';
import { SaveHeadPortrait } from '../../services/account';
import { sameId } from '../ids';
import { strictlySucceeded } from '../replies';
import { uploadPicture } from '../uploadPicture';
import { changeUser } from './changeUser';

/** Uploads a new avatar and gives it to the user; false when either failed, and the former one stays. */
export async function updateImg({ picture }: { picture: string }, { select }: EffectTools<'app'>) {
  const { id } = select((state) => state.app.user);
  const image_icon = await uploadPicture(`userImage/${id}${Date.now()}`, picture).catch(() => undefined);
  if (!image_icon) return false;
  const reply = id ? await SaveHeadPortrait({ id, image_icon }) : undefined;
  const isSaved = strictlySucceeded(reply) && sameId(reply.data?.status, 1) && changeUser(id, { image_icon });
  if (!isSaved) console.log('头像地址保存失败');
  return isSaved;
}
