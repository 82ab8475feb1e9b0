/** A page has no status bar of its own. */
export const statusBarHeight = async () => 0;
