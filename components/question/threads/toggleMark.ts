import { showToast, tellFailure } from '../../../core/messages';
import { succeeded } from '../../../core/requests';
import { getState } from '../../../core/store';
import { sameId } from '../../../models/ids';
import type { Id } from '../../../services/records';
import { collectAnswer, likesAnswer, type SharedAnswer } from '../../../services/threads';
import { filled } from '../rules';

/** A student keeps an answer or likes it. */
export type Mark = 'collect' | 'likes';

interface Sent {
  qa_id: Id;
  user_id: Id | undefined;
}

const marks = {
  collect: {
    send: (fields: Sent, collect: number) => collectAnswer({ ...fields, collect }),
    name: '收藏',
    done: '收藏成功，可在个人中心-我的答疑 查看！',
  },
  likes: { send: (fields: Sent, likes: number) => likesAnswer({ ...fields, likes }), name: '点赞', done: '' },
};

export const isMarked = (answer: SharedAnswer, mark: Mark) => sameId(answer[mark], 1);

/** What others see of it, beside its icon. */
export function countText(answer: SharedAnswer, mark: Mark) {
  const count = Number(answer[`${mark}_count`] || 0);
  return count > 99 ? '99+' : String(count);
}

/** Sets a mark or takes it back. Gives the answer's new fields, or nothing when the server did not do it. */
export async function toggleMark(answer: SharedAnswer, mark: Mark): Promise<Partial<SharedAnswer> | undefined> {
  const { send, name, done } = marks[mark];
  const value = isMarked(answer, mark) ? 0 : 1;
  const tell = tellFailure(`${name}操作失败msg---`, `${name}操作失败err---`);
  try {
    const reply = await send({ qa_id: answer.id, user_id: getState().app.user.id }, value);
    if (!succeeded(reply) || !filled(reply.data)) {
      tell(reply);
      return;
    }
  } catch (error) {
    tell(undefined, error);
    return;
  }
  if (value && done) showToast({ msg: done });
  const count = Number(answer[`${mark}_count`] || 0) + (value ? 1 : -1);
  return { [mark]: String(value), [`${mark}_count`]: count };
}
