import { showToast } from '../core/messages';
import { getActiveRouteName } from '../core/navigation';
import { getState } from '../core/store';
import { patience, waitingNote } from './useWaitingSign';

const pageInFront = () => getActiveRouteName(getState().router);

/** Decides with what is on its way, if the user still is on this page by then. Gives whether anything is on its way. */
export function waitsFor<T>(coming: Promise<T> | undefined, decide: (come: T) => void) {
  if (!coming) return false;
  const page = pageInFront();
  const isHere = () => pageInFront() === page;
  const sign = setTimeout(() => isHere() && showToast({ msg: waitingNote }), patience);
  void coming.then((come) => {
    clearTimeout(sign);
    if (isHere()) decide(come);
  });
  return true;
}
