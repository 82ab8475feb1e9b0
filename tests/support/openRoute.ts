interface Store {
  getState(): { router: { routes: { routeName: string }[] } };
  dispatch(action: object): unknown;
}

/** What React keeps beside each thing that it has drawn. */
interface Drawn {
  return: Drawn | null;
  memoizedProps: { store?: Store } | null;
}

/**
 * Opens a route over the home tabs, true once it stands there. This runs inside the client, so it can use nothing from
 * outside; the client's store it takes from where React keeps it.
 */
export function openRoute(
  payload: { routeName: string; params?: object },
  drawn: Drawn | null = Object.entries(document.querySelector('#root > *') ?? {}).find(([key]) =>
    key.startsWith('__reactFiber$'),
  )?.[1],
) {
  let part = drawn;
  while (part && !part.memoizedProps?.store) part = part.return;
  const store = part?.memoizedProps?.store;
  const isOpen = (name: string) => !!store?.getState().router.routes.some(({ routeName }) => routeName === name);
  if (!isOpen('HomeNavigator')) return false;
  store?.dispatch({ type: 'Navigation/PUSH', payload });
  return isOpen(payload.routeName);
}
