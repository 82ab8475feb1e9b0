import { useEffect, useRef, useState } from 'react';
import { showToast, tellReason } from '../../../core/messages';
import { useFront, useFrontCheck } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { dropChoice } from '../../../models/app/major';
import type { OpenedSeries } from '../../../services/orders';

type Tab = 'kc' | 'tk';

/** Makes an order's major the current one and opens its tab, unless the student has left the page by then. */
export function useWayIn() {
  /** The newest tap, until its major is here. */
  const entering = useRef<object>(undefined);
  const [coming, setComing] = useState<Tab>();
  const front = useFront();
  const isInFront = useFrontCheck();
  useEffect(() => {
    if (!front) return;
    return () => {
      if (!entering.current) return;
      entering.current = undefined;
      setComing(undefined);
      dropChoice();
    };
  }, [front]);

  async function enter({ major_id, subject }: OpenedSeries, tab: Tab) {
    const own = {};
    entering.current = own;
    setComing(tab);
    const payload = { marjorId: major_id, activeSubjects: subject, isRouterType: tab };
    let tell = () => showToast({ msg: '数据异常，请稍候重试！' });
    await dispatch({ type: 'app/UpdateAuthByMarjor', payload }).catch((error) => {
      tell = () => tellReason(undefined, error);
    });
    if (entering.current !== own) return;
    entering.current = undefined;
    setComing(undefined);
    // A refusal opens nothing, and says nothing by itself.
    if (isInFront()) tell();
  }
  return { coming, enter };
}
