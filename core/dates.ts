type DateValue = string | number | Date | null | undefined;

export const twoDigits = (value: number) => String(value).padStart(2, '0');

const dateAndTime = /^\s*(\d{4})[-/](0?[1-9]|1[0-2])[-/]([12]\d|3[01]|0?[1-9])(?:[T\s]+(\d+):(\d+)(?::(\d+))?)?/;

/** The servers write local times, as YYYY-MM-DD hh:mm:ss. Phones and browsers differ in what they make of such texts. */
function read(text: string) {
  const [, year = Number.NaN, month = 1, ...rest] = (dateAndTime.exec(text) ?? []).map((part) => Number(part ?? 0));
  const [day = 1, hours = 0, minutes = 0, seconds = 0] = rest;
  return new Date(year, month - 1, day, hours, minutes, seconds);
}

const toDate = (value: Exclude<DateValue, null | undefined>) =>
  typeof value === 'string' ? read(value) : new Date(value);

/** Fills a pattern: Y, M, D, h, m and s are the parts of the date. Empty for what is no date. */
function write(date: Date, pattern: string) {
  if (Number.isNaN(date.getTime())) return '';
  const parts: Record<string, string> = {
    Y: String(date.getFullYear()),
    M: twoDigits(date.getMonth() + 1),
    D: twoDigits(date.getDate()),
    h: twoDigits(date.getHours()),
    m: twoDigits(date.getMinutes()),
    s: twoDigits(date.getSeconds()),
  };
  return pattern.replace(/[YMDhms]/g, (part) => parts[part] ?? part);
}

const full = 'Y-M-D h:m:s';
const patterns = [
  'Y年M月D日',
  'Y-M-D',
  'Y年M月D日 h时m分s秒',
  full,
  'Y年M月D日 h:m',
  'h:m',
  'M月D日',
  'M月D日 h:m',
  'M-D h:m',
  'Y.M.D',
  'M.D',
  'Y.M.D  h:m',
  'Y-M-D  h:m',
];

/** A date in one of the client's forms, see `patterns`. With `asIs`, a text is read as the phone reads it. */
export function currencyDate(value: DateValue, format = 3, asIs?: boolean) {
  if (!value) return '';
  return write(asIs ? new Date(value) : toDate(value), patterns[format] ?? full);
}

/** The time as the servers take it; only the pattern "YY/MM/DD HH:MM:SS" changes it. */
export const formatCurrentTime = (date = new Date(), pattern = 'YY-MM-DD HH:MM:SS') =>
  write(date, pattern === 'YY/MM/DD HH:MM:SS' ? 'Y/M/D h:m:s' : full);

/** The day alone with mode 0. */
export const filterDateTime = (date: Date, mode?: number) => write(date, mode === 0 ? 'Y-M-D' : full);

/** A date's month, and the date itself. */
export const filterDate = (date: Date) => ({
  startDate: write(date, 'Y-M-01'),
  endDate: write(new Date(date.getFullYear(), date.getMonth() + 1, 0), 'Y-M-D'),
  selectedDate: write(date, 'Y-M-D'),
});

export const filterDay = (value: string | number) => `星期${'日一二三四五六'[toDate(value).getDay()] ?? '日'}`;

interface Times {
  start_time?: string | null;
  end_time?: string | null;
}

/** "19:30-21:00", or the one of the two that is known. */
export const hoursOf = ({ start_time, end_time }: Times) =>
  [currencyDate(start_time, 5), currencyDate(end_time, 5)].filter(Boolean).join('-');

/** "3月05日-3月09日" */
export function filterTime({ start_time, end_time }: Times) {
  if (!start_time || !end_time) return '';
  const day = (text: string) => write(read(text), 'M月D日').replace(/^0/, '');
  return `${day(start_time)}-${day(end_time)}`;
}

/** "2024.03.05 08:07" */
export function filterStringWithTime(text: string) {
  const [day = '', time = '00:00'] = text.split(' ');
  return `${day.replaceAll('-', '.')} ${time.slice(0, 5)}`;
}

/** A duration as texts of two digits, the hours of as many as it takes. */
export function splitLearnTime(seconds: number | string | null | undefined) {
  const whole = Math.floor(Number(seconds) || 0);
  return {
    h: twoDigits(Math.floor(whole / 3600)),
    m: twoDigits(Math.floor(whole / 60) % 60),
    s: twoDigits(whole % 60),
  };
}

/** "01:02:03" */
export const clockText = (seconds: Parameters<typeof splitLearnTime>[0]) =>
  Object.values(splitLearnTime(seconds)).join(':');

/** How long a group took to fill. */
export function filterTimeStampToString(seconds: number) {
  const [h, m, s] = [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, Math.floor(seconds) % 60];
  const hours = h ? `用${twoDigits(h)}时` : '用时';
  const minutes = h || m ? `${twoDigits(m)}分` : '';
  return `${hours}${minutes}${twoDigits(s)}秒拼团成功`;
}

/** The seconds of a text h:m:s. */
export const timeToSeconds = (text: string) => text.split(':').reduce((sum, part) => sum * 60 + Number(part), 0);

/** The time in China, whatever the phone is set to. */
export const UTimeFormatg = () => new Date(Date.now() + 8 * 3600_000).toISOString().slice(0, 19).replace('T', ' ');

/** The parts of a text YYYY-MM-DD hh:mm:ss as they are written. */
export function splitTime(text: string) {
  const [year, month, day, hour, minute, second] = text.split(/[- :]/);
  return { year, month, day, ...(hour !== undefined && { hour, minute, second }) };
}

export const getTimeStamp = (text: string) => read(text).getTime();

export const getPublicCourseTime = (text: string) => write(read(text), 'h:m');

/** Where a time, now, stands in a span of two dates; with `numeric`, of two times in ms. */
export function getCurrentTimeState(start: string | number, end: string | number, numeric = false, now = Date.now()) {
  const [from, to] = [start, end].map((time) => (numeric ? Number(time) : getTimeStamp(String(time)))) as [
    number,
    number,
  ];
  if (Number.isNaN(from) || Number.isNaN(to)) return 'stateError';
  if (now < from) return 'notStart';
  return now <= to ? 'inProgress' : 'end';
}

/** Whether the third day before a date has begun. */
export function filterNowWithTime(text: string) {
  const day = read(text);
  return Date.now() > new Date(day.getFullYear(), day.getMonth(), day.getDate() - 3).getTime();
}

const minutes = 60_000;

/** How a live lesson looks by the time of day: its text colour (mode 1) or its icon (mode 0). */
export function filLiveState(start: string, end: string, mode: 0 | 1) {
  const now = Date.now();
  const begins = getTimeStamp(start);
  const isLive = now >= begins - 5 * minutes && now <= getTimeStamp(end);
  if (mode === 0) return isLive ? 'san-zhengzaizhibo' : 'san-bofanganniu';
  if (isLive) return { color: '#FF6666' };
  const isToday = now < begins && now >= new Date(begins).setHours(0, 0, 0, 0);
  return isToday ? { color: '#00CCFF' } : undefined;
}
