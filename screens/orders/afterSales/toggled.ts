/** What is chosen after a tap on an entry, in the order in which it was chosen. */
export const toggled = <T>(chosen: readonly T[], entry: T) =>
  chosen.includes(entry) ? chosen.filter((each) => each !== entry) : [...chosen, entry];
