import { isDeleted, reportParams, resultOf } from './records';

test.each([
  [{ right_rate: 0, exam_value: null }, '0%', 'zj'],
  [{ right_rate: null, exam_value: '66' }, '66分', 'mn'],
  [{ right_rate: '', exam_value: null }, '0分', 'mn'],
])('a record with %j shows %s and opens as "%s"', (results, text, istest) => {
  const record = { id: 7, ...results };
  expect([resultOf(record), reportParams(record).istest]).toEqual([text, istest]);
});

test('a mock test can be refused beside a good reply, a synchronised test can not', () => {
  expect(isDeleted({ id: 7, right_rate: 60 })({ ret: 200 })).toBe(true);
  expect(isDeleted({ id: 7 })({ ret: 200, data: { result: -1 } })).toBe(false);
  expect(isDeleted({ id: 7 })({ ret: 200, data: { result: '0' } })).toBe(true);
});
