import { useEffect, useState } from 'react';
import { useSelector } from '../../../core/store';
import type { PictureAdvert } from '../../../services/adverts';
import { isDue, noteClosing } from './closings';

/** The tab's own pop-up and whether it is open: if it is due, which isn't decided while it waits. */
export function useHomePopup(pop: PictureAdvert | undefined, waits: boolean) {
  const majorId = useSelector((state) => state.app.currentMajor.majorId);
  const [open, setOpen] = useState<PictureAdvert>();
  useEffect(() => {
    if (!pop || waits) return;
    let isCurrent = true;
    isDue(majorId, pop.type ?? 1).then((is) => isCurrent && setOpen(is ? pop : undefined), console.log);
    return () => {
      isCurrent = false;
    };
  }, [pop, waits, majorId]);
  return {
    isOpen: !!pop && open === pop,
    close() {
      setOpen(undefined);
      if (pop) noteClosing(majorId, pop.type ?? 1).catch(console.log);
    },
  };
}
