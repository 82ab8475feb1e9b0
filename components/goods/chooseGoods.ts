import { currentMajorRecord } from '../../models/app/currentSubject';
import type { AppState } from '../../models/app/state';
import { sameId } from '../../models/ids';
import type { GoodsItem } from '../../services/goods';

/** Of the goods on offer those whose course the user doesn't own: of the chosen major, and of others. */
export function chooseGoods(offered: GoodsItem[], app: Pick<AppState, 'majorWithSubjectMsg' | 'currentMajor'>) {
  const major = currentMajorRecord(app);
  const open = major
    ? offered.filter(({ soft_id }) => !major.softs.some((owned) => String(owned) === String(soft_id)))
    : [];
  const isOfMajor = ({ major_id }: GoodsItem) => sameId(major_id, major?.id);
  return { ofMajor: open.filter(isOfMajor), others: open.filter((goods) => !isOfMajor(goods)) };
}
