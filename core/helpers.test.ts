import { base64 } from './base64';
import { filterDataisNull, filterDataWithNull, regularUserPassWord, regularUserPhone } from './checks';
import { courseCounts, deepCopy, getSomeData, sortByChapterId } from './collections';
import { filterFileToUnit } from './fileSize';
import { filterGoodsBuyName, filterGoodsMarketName } from './goods';

test.each([
  ['13800000001', true],
  ['12800000001', false],
  ['1380000000', false],
  ['51234567', true],
  ['85251234567', true],
  ['57234567', false],
  ['61234567', true],
  ['98234567', true],
  ['99234567', false],
  ['41234567', false],
  ['6123456', false],
  ['138 0000001', false],
  ['', false],
])('%s is a phone number: %p', (phone, isOne) => expect(regularUserPhone(phone)).toBe(isOne));

test.each([
  ['abc12', false],
  ['abc123', true],
  ['abcdef123456', true],
  ['abcdef1234567', false],
  ['abc-123', false],
])('%s can be a password: %p', (password, can) => expect(regularUserPassWord(password)).toBe(can));

test.each([
  [0, true, true],
  ['', false, false],
  [null, false, false],
  [undefined, false, false],
  [[], true, false],
  [[0], true, true],
])('%j is a value: %p, and not an empty list: %p', (value, isValue, isFilled) => {
  expect([filterDataisNull(value), filterDataWithNull(value)]).toEqual([isValue, isFilled]);
});

test.each([
  [0, '0B'],
  [102.4, '0.10KB'],
  [1536, '1.50KB'],
  [12288, '12KB'],
  [1048576, '1MB'],
  [5 * 1024 ** 3, '5GB'],
])('%p bytes are %s', (bytes, text) => expect(filterFileToUnit(bytes)).toBe(text));

test('goods are labelled by their marketing type', () => {
  jest.useFakeTimers({ now: new Date(2024, 0, 5) });
  const until = (end_date?: string) => [3, 4].map((type) => filterGoodsMarketName(type, { end_date }));
  expect(until('2024-01-11 23:59:59')).toEqual(['限时折扣', '限时团购']);
  expect(until('2024-01-04 00:00:00')).toEqual(['限时折扣', '限时团购']);
  expect(until('2024-01-12 00:00:00')).toEqual(['折扣报名', '团购报名']);
  expect(until()).toEqual(['折扣报名', '团购报名']);
  expect(filterGoodsMarketName(2, { total: '30', saled: 12 })).toBe('剩余18个名额');
  expect(filterGoodsMarketName(2, {})).toBe('剩余0个名额');
  expect(filterGoodsMarketName(9, {})).toBe('');
  jest.useRealTimers();
});

test.each([
  [1, {}, '立即购买'],
  [4, undefined, '发起拼团'],
  [5, undefined, '分享免费领'],
  [5, {}, '分享免费领'],
  [5, { has_free_order: '1' }, '已领取'],
  [5, { share_target_count: 3, share_user_count: '3' }, '立即免费领取'],
  [5, { share_target_count: 3, share_user_count: 1 }, '邀3人组队免费领'],
])('the buy button of type %p with %j', (type, goods, text) => expect(filterGoodsBuyName(type, goods)).toBe(text));

test.each([
  ['testQuestions/1', 'dGVzdFF1ZXN0aW9ucy8x'],
  ['中é', '5Litw6k='],
  ['a\r\nb', 'YQpi'],
  ['😀', '7aC97biA'],
])('%j as Base64 is %s, and back', (text, encoded) => {
  expect(base64.encode(text)).toBe(encoded);
  expect(base64.decode(` ${encoded}\n`)).toBe(text.replace('\r', ''));
});

test('entries keep their groups', () => {
  const entry = (id: number, chapter_id: number | string) => ({ id, chapter_id });
  const groups = [
    { chapter_id: 1, data: [entry(1, 1), entry(2, '1')] },
    { chapter_id: 2, data: [entry(3, 2)] },
    { chapter_id: 3, data: [entry(4, 3)] },
  ];
  expect(sortByChapterId(groups, [entry(5, '3'), entry(6, 1)], 'chapter_id')).toEqual([
    { chapter_id: 1, data: [entry(6, 1)] },
    { chapter_id: 3, data: [entry(5, '3')] },
  ]);
  expect(getSomeData(groups, true, 1, 2)).toEqual(groups.slice(0, 2));
  expect(getSomeData(groups, false, 1)).toEqual(groups.slice(0, 1));
  const copy = deepCopy(groups);
  expect(copy).toEqual(groups);
  expect(copy[0]?.data[0]).not.toBe(groups[0]?.data[0]);
});

test('the first free lessons can be played', () => {
  const lessons = () => [{}, {}];
  const flat = courseCounts({ freecourse: [{ coursedetails: lessons() }] }, false, 1);
  expect(flat.freecourse[0]?.coursedetails).toEqual([{ canPlay: true }, { canPlay: false }]);
  const chapters = [{ coursedetails: lessons() }, { coursedetails: lessons() }];
  const nested = courseCounts({ freecourse: [{ coursedetails: chapters }] }, true, 3);
  const [first, second] = nested.freecourse[0]?.coursedetails ?? [];
  expect(first?.coursedetails).toEqual([{ canPlay: true }, { canPlay: true }]);
  expect(second?.coursedetails).toEqual([{ canPlay: true }, { canPlay: false }]);
});
