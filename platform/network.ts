import { addNetworkStateListener, getNetworkStateAsync, NetworkStateType } from 'expo-network';

export type NetworkKind = 'wifi' | 'cellular' | 'none';

const listeners = new Set<() => void>();
/** Undefined until the phone has told. */
let isConnected: boolean | undefined;
let isFollowed = false;

function hear(state: { isConnected?: boolean } | undefined) {
  const isBack = isConnected === false && state?.isConnected === true;
  isConnected = state?.isConnected ?? isConnected;
  if (isBack) tellReturn();
}

function tellReturn() {
  for (const listener of [...listeners]) listener();
}

/** Begins with the first question about the network, so that the client's start has no part in it. */
function follow() {
  if (isFollowed) return;
  isFollowed = true;
  addNetworkStateListener(hear);
  getNetworkStateAsync()
    .then((state) => isConnected === undefined && hear(state))
    .catch(console.log);
}

/** The phone's way to the internet. */
export const network = {
  /** True too while the phone has not told yet: a request shows it. */
  isOnline() {
    follow();
    return isConnected !== false;
  },

  /** Calls each time that a lost connection is back; the function that it gives ends that. */
  onReturn(listener: () => void) {
    follow();
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },

  /** Calls them too: the school can be reached again, which may have been away itself. */
  tellReturn,

  /** What carries the data now. Where the phone can't tell, "cellular": that may cost the user money. */
  async kind(): Promise<NetworkKind> {
    const { type } = await getNetworkStateAsync();
    if (type === NetworkStateType.NONE) return 'none';
    return type === NetworkStateType.WIFI || type === NetworkStateType.ETHERNET ? 'wifi' : 'cellular';
  },
};
