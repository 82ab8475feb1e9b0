const units = [
  ['B', 1],
  ['KB', 1024],
  ['MB', 1024 ** 2],
  ['GB', 1024 ** 3],
] as const;

/** A number of bytes for the user: "12KB", "1.50MB". The next unit begins at a tenth of it. */
export function filterFileToUnit(bytes: number) {
  const [unit, size] = units.findLast(([, one]) => bytes >= one / 10) ?? units[0];
  return `${(bytes / size).toFixed(2).replace('.00', '')}${unit}`;
}
