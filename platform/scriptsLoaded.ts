/** A phone has the whole client at once. */
export const scriptsLoaded: Promise<void> = Promise.resolve();
