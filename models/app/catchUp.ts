import { dispatch, getState } from '../../core/store';
import { network } from '../../platform/network';

/** Before the school is asked again, which may be out of reach although the phone has a network. */
const rest = 30_000;

/** After which what was asked for on the bad line has failed at the latest, in ms. */
const longest = 60_000;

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

/**
 * After a start without the school: gets what it lacks as soon as it can be reached, and has the open pages ask again for
 * what has failed. They stay open, with all that the student has done there.
 */
export function catchUp() {
  onceReachable(async () => {
    const { majorId } = getState().app.currentMajor;
    if (majorId === null) return;
    try {
      const payload = { marjorId: majorId };
      if (!(await dispatch({ type: 'app/UpdateAuthByMarjorWithTiku', payload }))) return catchUp();
      await dispatch({ type: 'app/updateUserInfo' });
      network.tellReturn();
      setTimeout(network.tellReturn, longest);
    } catch {
      catchUp();
    }
  });
}
