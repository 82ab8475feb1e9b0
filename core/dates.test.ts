import * as dates from './dates';

const time = '2024-03-05 08:07:09';

/** The phone's clock, in its own time zone. */
const setClock = (text: string) => jest.useFakeTimers({ now: dates.getTimeStamp(text) });
afterEach(() => void jest.useRealTimers());

test.each([
  [0, '2024年03月05日'],
  [2, '2024年03月05日 08时07分09秒'],
  [3, time],
  [5, '08:07'],
  [8, '03-05 08:07'],
  [11, '2024.03.05  08:07'],
  [99, time],
  [undefined, time],
])('format %p of a date is %s', (format, text) => {
  expect(dates.currencyDate(time, format)).toBe(text);
  expect(dates.currencyDate(new Date(2024, 2, 5, 8, 7, 9), format, true)).toBe(text);
});

test.each([[''], [null], [undefined], [0], ['soon'], ['0000-00-00 00:00:00']])('%p has no date to show', (value) => {
  expect(dates.currencyDate(value, 2)).toBe('');
});

test('a month ends on its last day, in leap years too', () => {
  expect(dates.filterDate(new Date(2024, 1, 10))).toEqual({
    startDate: '2024-02-01',
    endDate: '2024-02-29',
    selectedDate: '2024-02-10',
  });
  expect(dates.filterDate(new Date(2023, 1, 28)).endDate).toBe('2023-02-28');
  expect(dates.filterDate(new Date(2023, 11, 31)).endDate).toBe('2023-12-31');
});

test('texts around a date', () => {
  expect(dates.filterDay(new Date(2024, 2, 5).getTime())).toBe('星期二');
  expect(dates.filterDay('2024-03-05')).toBe('星期二');
  expect(dates.filterDay('no date')).toBe('星期日');
  expect(dates.filterTime({ start_time: time, end_time: '2024-12-09 00:00:00' })).toBe('3月05日-12月09日');
  expect(dates.filterTime({ start_time: time, end_time: '' })).toBe('');
  expect(dates.hoursOf({ start_time: time, end_time: '2024-03-05 09:37:00' })).toBe('08:07-09:37');
  expect(dates.hoursOf({ start_time: time, end_time: null })).toBe('08:07');
  expect(dates.filterStringWithTime(time)).toBe('2024.03.05 08:07');
  expect(dates.filterStringWithTime('2024-03-05')).toBe('2024.03.05 00:00');
  expect(dates.filterDateTime(new Date(2024, 2, 5), 0)).toBe('2024-03-05');
  expect(dates.formatCurrentTime(new Date(2024, 2, 5), 'YY/MM/DD HH:MM:SS')).toBe('2024/03/05 00:00:00');
  expect(dates.splitTime(time)).toEqual({
    year: '2024',
    month: '03',
    day: '05',
    hour: '08',
    minute: '07',
    second: '09',
  });
  expect(dates.splitTime('2024-03-05')).toEqual({ year: '2024', month: '03', day: '05' });
  expect(dates.timeToSeconds('1:01:01')).toBe(3661);
});

test.each([
  [59, '用时59秒拼团成功'],
  [61, '用时01分01秒拼团成功'],
  [3661, '用01时01分01秒拼团成功'],
  [360000, '用100时00分00秒拼团成功'],
])('a group that took %p s', (seconds, text) => expect(dates.filterTimeStampToString(seconds)).toBe(text));

test('the time in China is eight hours ahead of UTC', () => {
  jest.useFakeTimers({ now: Date.UTC(2024, 2, 5, 16, 30) });
  expect(dates.UTimeFormatg()).toBe('2024-03-06 00:30:00');
});

test.each([
  ['2024-03-05 08:07:08', 'notStart'],
  [time, 'inProgress'],
  ['2024-03-05 09:00:00', 'inProgress'],
  ['2024-03-05 09:00:01', 'end'],
])('at %s a span is %s', (now, state) => {
  setClock(now);
  const end = '2024-03-05 09:00:00';
  expect(dates.getCurrentTimeState(time, end)).toBe(state);
  expect(dates.getCurrentTimeState(dates.getTimeStamp(time), String(dates.getTimeStamp(end)), true)).toBe(state);
  expect(dates.getCurrentTimeState(time, 'later')).toBe('stateError');
});

test.each([
  ['2024-03-06 23:59:59', false],
  ['2024-03-07 00:00:01', true],
])('at %s the last three days before the 10th have begun: %p', (now, begun) => {
  setClock(now);
  expect(dates.filterNowWithTime('2024-03-10 15:00:00')).toBe(begun);
});

test.each([
  ['2024-03-04 20:00:00', undefined, 'san-bofanganniu'],
  ['2024-03-05 00:00:00', { color: '#00CCFF' }, 'san-bofanganniu'],
  ['2024-03-05 08:02:09', { color: '#FF6666' }, 'san-zhengzaizhibo'],
  ['2024-03-05 09:00:01', undefined, 'san-bofanganniu'],
])('at %s a live lesson looks like %j', (now, colour, icon) => {
  setClock(now);
  expect(dates.filLiveState(time, '2024-03-05 09:00:00', 1)).toEqual(colour);
  expect(dates.filLiveState(time, '2024-03-05 09:00:00', 0)).toBe(icon);
});
