/** A phone has the whole client at once. */
export const loadSharedScript = () => Promise.resolve();
