import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { useEffect } from 'react';

const nothing = () => {};

/** Keeps the phone from locking itself while the view that calls it is drawn. */
export function useKeepAwake() {
  useEffect(() => {
    activateKeepAwakeAsync().catch(nothing);
    return () => void deactivateKeepAwake().catch(nothing);
  }, []);
}
