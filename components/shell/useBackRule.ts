import { useEffect, useRef } from 'react';
import { showToast } from '../../core/messages';
import { back, getActiveRouteName } from '../../core/navigation';
import { dispatch, getState } from '../../core/store';
import { onBackButton } from '../../platform/backButton';
import { backRule } from './backRule';

/** What Android's back button does where no screen has taken it over. */
export function useBackRule() {
  const firstPress = useRef<number | null>(null);
  useEffect(
    () =>
      onBackButton(() => {
        const now = performance.now();
        const outcome = backRule(getActiveRouteName(getState().router), firstPress.current, now);
        if (outcome === 'leave') return false;
        if (outcome === 'back') dispatch(back());
        else {
          firstPress.current = now;
          showToast({ msg: '再点一次退出应用' });
        }
        return true;
      }),
    [],
  );
}
