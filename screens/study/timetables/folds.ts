import { sameId } from '../../../models/ids';
import type { Id } from '../../../services/records';

/** The current major's timetables first, the last of them foremost; the others as they came. */
export function inOrder<Fold extends { major_id: Id }>(folds: readonly Fold[], majorId: Id | null | undefined) {
  const isCurrent = ({ major_id }: Fold) => sameId(major_id, majorId);
  return [...folds.filter(isCurrent).reverse(), ...folds.filter((fold) => !isCurrent(fold))];
}
