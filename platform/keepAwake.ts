import { useKeepAwake as useLock } from 'expo-keep-awake';

/** Keeps the phone from locking itself while the view that calls it is drawn. */
export const useKeepAwake = () => useLock(undefined, { suppressDeactivateWarnings: true });
