import { useEffect, useState } from 'react';
import { network } from '../platform/network';
import { pictureSize } from '../platform/pictureSize';

export interface Size {
  width: number;
  height: number;
}

/** Of pictures that were drawn before, which thus stand at once at their size. */
const known = new Map<string, Size>();

const start = (address: string | undefined, time: unknown) => ({
  address,
  time,
  size: known.get(address ?? '') as Size | null | undefined,
});

/**
 * A remote picture's own size; null if it cannot be loaded, until that succeeds once the network is back, or another
 * `time`. Without an address nothing is loaded yet.
 */
export function usePictureSize(address: string | undefined, time?: unknown) {
  const [found, setFound] = useState(() => start(address, time));
  const [turn, setTurn] = useState(0);
  if (found.address !== address || found.time !== time) setFound(start(address, time));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each turn asks once more.
  useEffect(() => {
    if (!address) return;
    let gone = false;
    const give = (size: Size | null) => {
      if (size) known.set(address, size);
      if (!gone) setFound({ address, time, size });
    };
    if (!known.has(address)) pictureSize(address).then(give, () => give(null));
    return () => {
      gone = true;
    };
  }, [address, time, turn]);
  const isMissing = found.size === null;
  useEffect(() => (isMissing ? network.onReturn(() => setTurn((before) => before + 1)) : undefined), [isMissing]);
  return found.size;
}
