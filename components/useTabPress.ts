import { useEffect, useEffectEvent } from 'react';
import { navigate, setParams, type TabName, useFrontCheck, useRoute } from '../core/navigation';
import { dispatch } from '../core/store';

/** For a tab's screen: what a press on the tab does besides showing it, and whether it was shown already. */
export function useTabPress(onPress: (wasInFront: boolean) => void) {
  const { key, routeName } = useRoute();
  const isInFront = useFrontCheck();
  const press = useEffectEvent(() => {
    const wasInFront = isInFront();
    dispatch(navigate(routeName as TabName));
    onPress(wasInFront);
  });
  useEffect(() => void dispatch(setParams<TabName>(key, { navigatePress: () => press() })), [key]);
}
