import { useEffect, useRef } from 'react';
import { tellReason } from '../../../core/messages';
import { useFront } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { dropChoice } from '../../../models/app/major';
import type { OpenedSeries } from '../../../services/gateway/orderRecords';

/** Makes an order's major the current one and opens its tab, unless the student has left the page by then. */
export function useWayIn() {
  const isEntering = useRef(false);
  const front = useFront();
  useEffect(() => {
    if (!front) return;
    return () => {
      if (isEntering.current) dropChoice();
    };
  }, [front]);

  return async ({ major_id, subject = [] }: OpenedSeries, tab: 'kc' | 'tk') => {
    isEntering.current = true;
    const payload = { marjorId: major_id, activeSubjects: subject, isRouterType: tab };
    await dispatch({ type: 'app/UpdateAuthByMarjor', payload }).catch((error) => tellReason(undefined, error));
    isEntering.current = false;
  };
}
