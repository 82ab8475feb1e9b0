import { getActiveRouteName } from '../core/navigation';
import { getState } from '../core/store';

const pageInFront = () => getActiveRouteName(getState().router);

/** Decides with what is on its way, if the user still is on this page by then. Gives whether anything is on its way. */
export function waitsFor<T>(coming: Promise<T> | undefined, decide: (come: T) => void) {
  const page = pageInFront();
  void coming?.then((come) => pageInFront() === page && decide(come));
  return !!coming;
}
