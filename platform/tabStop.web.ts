/** What the Tab key passes over: another button does the same. */
export const noTabStop = { tabIndex: -1 } as const;
