import { useSelector } from '../../core/store';
import { clientId } from '../../models/app/clientId';
import { getNewAdvShow } from '../../services/adverts';
import type { Id } from '../../services/records';
import { nothing, useLoaded } from '../loading/useLoaded';
import { usePowerId } from './usePowerId';

/** What a page shows, where its adverts depend on it. */
interface Shown {
  infoId?: Id;
  /** The kind of what has that id. */
  relation_type?: string;
}

/** The adverts of a page for this student, by their places on it. Until they are wanted, none are asked for. */
export function usePageAdverts(pkId: number, { infoId, relation_type }: Shown = {}, isWanted = true) {
  const majorId = useSelector(({ app }) => app.currentMajor.majorId);
  const userId = useSelector(({ app }) => app.user.id);
  const power = usePowerId();
  return useLoaded(
    () =>
      isWanted
        ? getNewAdvShow({ majorId, powerId: power, pkId, clientId: clientId(), userId, infoId, relation_type })
        : nothing(),
    [majorId, power, userId, pkId, infoId, isWanted],
  );
}
