import { local, readKept } from '../../core/storage';
import { getState } from '../../core/store';
import { type Id, type Major, major } from '../../services/records';
import { sameId } from '../ids';

const key = 'openMajor';

/** The user's open major as the school last gave it: without a network the client starts with that. */
export const keptMajor = {
  keep: (major: Major) => void local.set(key, { userId: getState().app.user.id, major }).catch(console.log),

  async read(majorId: Id): Promise<Major | undefined> {
    const kept = await readKept<{ userId: Id; major?: Major }>(key, { major });
    const isMeant = sameId(kept?.userId, getState().app.user.id) && sameId(kept?.major?.id, majorId);
    return isMeant && kept?.major?.subjects.length ? kept.major : undefined;
  },
};
