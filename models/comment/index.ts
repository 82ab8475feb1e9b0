import type { Model } from '../../core/store/types';
import { os } from '../../platform/os';
import { addUser } from '../../services/teaching';
import { loadInto } from '../load';

/** The user as the teaching-practice server knows them; its calls take this user's id. */
export const commentModel: Model<'comment'> = {
  name: 'comment',
  initialState: { user: null },
  effects: {
    syncUser: loadInto('comment')(
      (_, { app: { user, currentMajor } }) =>
        addUser({
          u_id: user.id,
          user_desc: '',
          subject_id: currentMajor.subjectId,
          nick: user.user_nicename,
          tel: user.user_phone,
          source_id: os === 'ios' ? 3 : 2,
        }),
      // The server answers with the user whatever its code says.
      (_, { reply }) => reply?.data?.users && { user: reply.data.users },
    ),
  },
};
