import { useEffect, useState } from 'react';
import type { PictureAdvert } from '../../../components/adverts/jump';
import { useSelector } from '../../../core/store';
import { isDue, noteClosing } from './closings';

/** The tab's own pop-up, if it is due; while it waits, that isn't decided. */
export function useHomePopup(pop: PictureAdvert | null, waits: boolean) {
  const majorId = useSelector((state) => state.app.currentMajor.majorId);
  const [due, setDue] = useState<PictureAdvert>();
  useEffect(() => {
    if (!pop || waits) return;
    let isCurrent = true;
    isDue(majorId, pop.type ?? 1).then((is) => isCurrent && setDue(is ? pop : undefined), console.log);
    return () => {
      isCurrent = false;
    };
  }, [pop, waits, majorId]);
  return {
    popup: due === pop ? due : undefined,
    close() {
      setDue(undefined);
      if (pop) noteClosing(majorId, pop.type ?? 1).catch(console.log);
    },
  };
}
