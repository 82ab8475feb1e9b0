export const lockPortrait = () => {};
export const lockLandscape = () => {};
export const unlockOrientation = () => {};
