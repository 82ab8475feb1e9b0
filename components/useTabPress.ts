import { useEffect, useEffectEvent } from 'react';
import { navigate, setParams, type TabName, useRoute } from '../core/navigation';
import { dispatch } from '../core/store';

/** For a tab's screen: what a press on the tab does besides showing it. */
export function useTabPress(onPress: () => void) {
  const { key, routeName } = useRoute();
  const press = useEffectEvent(() => {
    dispatch(navigate(routeName as TabName));
    onPress();
  });
  useEffect(() => void dispatch(setParams<TabName>(key, { navigatePress: () => press() })), [key]);
}
