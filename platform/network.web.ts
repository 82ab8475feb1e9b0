import type { NetworkKind, network as phone } from './network';

/** A browser doesn't tell what carries its data: it plays Wi-Fi, or mobile data with `?network=cellular`. */
const carrier: NetworkKind =
  new URLSearchParams(globalThis.location?.search).get('network') === 'cellular' ? 'cellular' : 'wifi';

export const network: typeof phone = {
  isOnline: () => navigator.onLine,
  onReturn(listener) {
    globalThis.addEventListener('online', listener);
    return () => globalThis.removeEventListener('online', listener);
  },
  tellReturn: () => void globalThis.dispatchEvent(new Event('online')),
  kind: async () => (navigator.onLine ? carrier : 'none'),
};
