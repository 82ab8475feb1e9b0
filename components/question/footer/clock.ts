const twoDigits = (value: number) => String(value).padStart(2, '0');

export const clockText = (seconds: number) =>
  [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60].map(twoDigits).join(':');

/** The last half hour, its first minute included. */
export const isLate = (secondsLeft: number) => secondsLeft < 31 * 60;
