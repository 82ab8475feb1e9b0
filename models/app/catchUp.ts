import { isAnythingMissing } from '../../core/missing';
import { getActiveRouteName, navigate, reset, tabNames } from '../../core/navigation';
import { appStore, dispatch, getState } from '../../core/store';
import { network } from '../../platform/network';

/** Before the school is asked again, which may be out of reach although the phone has a network. */
const rest = 30_000;

/** Calls once the school can probably be reached again. */
export function onceReachable(call: () => void) {
  function end() {
    clearTimeout(timer);
    stop();
    call();
  }
  const timer = setTimeout(end, rest);
  const stop = network.onReturn(end);
}

/** Opens the home tabs anew, with the pictures that they lack, once the user has nothing open over them. */
function renewTabs() {
  const stop = appStore.getStore().subscribe(renew);
  function renew() {
    const page = getActiveRouteName(getState().router);
    const tab = tabNames.find((name) => name === page);
    if (!tab) return;
    stop();
    dispatch(reset('HomeNavigator'));
    dispatch(navigate(tab));
  }
  renew();
}

/** After a start without a network: gets what it lacks as soon as the school can be reached. */
export function catchUp() {
  onceReachable(async () => {
    const doTabsLack = isAnythingMissing();
    const { majorId } = getState().app.currentMajor;
    if (majorId === null) return;
    try {
      const payload = { marjorId: majorId };
      if (!(await dispatch({ type: 'app/UpdateAuthByMarjorWithTiku', payload }))) return catchUp();
      await dispatch({ type: 'app/updateUserInfo' });
      if (doTabsLack) renewTabs();
    } catch {
      catchUp();
    }
  });
}
