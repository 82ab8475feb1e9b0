import { useEffect, useState } from 'react';
import { pictureSize } from '../platform/pictureSize';

export interface Size {
  width: number;
  height: number;
}

/** Of pictures that were drawn before, which thus stand at once at their size. */
const known = new Map<string, Size>();

const start = (address: string) => ({ address, size: known.get(address) as Size | null | undefined });

/** A remote picture's own size; null if it cannot be loaded. */
export function usePictureSize(address: string) {
  const [found, setFound] = useState(() => start(address));
  if (found.address !== address) setFound(start(address));
  useEffect(() => {
    let gone = false;
    const give = (size: Size | null) => {
      if (size) known.set(address, size);
      if (!gone) setFound({ address, size });
    };
    if (!known.has(address)) pictureSize(address).then(give, () => give(null));
    return () => {
      gone = true;
    };
  }, [address]);
  return found.size;
}
