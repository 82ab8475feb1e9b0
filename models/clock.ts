const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Today as the servers write days: YYYY-MM-DD. */
export const today = (now = new Date()) =>
  [now.getFullYear(), twoDigits(now.getMonth() + 1), twoDigits(now.getDate())].join('-');

/** The time as the servers write it: YYYY-MM-DD hh:mm:ss. */
export const timeNow = (now = new Date()) =>
  `${today(now)} ${[now.getHours(), now.getMinutes(), now.getSeconds()].map(twoDigits).join(':')}`;
