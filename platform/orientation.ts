import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation';

const quietly = (change: Promise<void>) => void change.catch(() => {});

export const lockPortrait = () => quietly(lockAsync(OrientationLock.PORTRAIT_UP));
export const lockLandscape = () => quietly(lockAsync(OrientationLock.LANDSCAPE));
export const unlockOrientation = () => quietly(unlockAsync());
