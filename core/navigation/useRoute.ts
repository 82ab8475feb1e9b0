import {
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useSyncExternalStore,
} from 'react';
import { onBackButton } from '../../platform/backButton';
import { appStore, getState } from '../store/store';
import { getActiveRoute } from './activeRoute';
import type { NavigationState, Route, RouteName, RouteParams } from './types';

/** The shell puts each screen's route here. */
export const RouteContext = createContext<Route>({ key: '', routeName: 'HomeView' });

export const useRoute = () => useContext(RouteContext);

/** The parameters of the screen's own route. */
export const useParams = <N extends RouteName>() =>
  (useRoute().params ?? {}) as RouteParams[N] extends undefined ? Record<string, never> : NonNullable<RouteParams[N]>;

/** What is drawn without a route lies over all of them. */
const isFront = (key: string, router: NavigationState) => key === '' || getActiveRoute(router)?.key === key;

/** Whether the screen is the one in front, neither covered by another nor behind another tab. */
export function useFront() {
  const { key } = useRoute();
  return useSyncExternalStore(appStore.getStore().subscribe, () => isFront(key, getState().router));
}

/** Gives the same as `useFront`, but only when asked: for a tap, before which nothing need be drawn anew. */
export function useFrontCheck() {
  const { key } = useRoute();
  return () => isFront(key, getState().router);
}

/**
 * Marks a moment of the user's visit. The mark holds until the screen is covered or left: a late reply asks it before it
 * takes the user anywhere. One that is made after that, by what the user had started, never holds.
 */
export function useVisit() {
  const front = useFront();
  const visit = useRef<object | undefined>({});
  useEffect(() => {
    if (!front) return;
    if (!visit.current) visit.current = {};
    return () => {
      visit.current = undefined;
    };
  }, [front]);
  return () => {
    const marked = visit.current;
    return () => !!marked && visit.current === marked;
  };
}

/**
 * Takes Android's back button while the screen is in front. The handler returns false to leave
 * the press to the shell, which goes back one screen.
 */
export function useBackButton(handler: () => boolean | void) {
  const front = useFront();
  const press = useEffectEvent(handler);
  // Listens before the page's windows do, also when both come back to the front: the newest listener is asked first.
  useLayoutEffect(() => (front ? onBackButton(() => press() !== false) : undefined), [front]);
}
