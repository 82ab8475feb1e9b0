import { readAs } from '../../../core/requests/shape';
import { type OrderDetail, orderDetailShape } from '../../../services/orders';
import { contactCards, orderTime, stateCards, waysIn } from './blocks';

const order = (fields: object) => readAs(orderDetailShape, { order_no: 'T1', ...fields }) as OrderDetail;
const group = (state: number | string, fields = {}) => order({ ac_type: '1', groupon: { state }, ...fields });

test.each<[string[], OrderDetail]>([
  [['已创建'], order({ status: '1' })],
  [['已创建'], group(0, { status: 1 })],
  [['激活成功'], order({ status: 3 })],
  [['支付成功'], order({ status: 4, instructor: { class_id: '3' } })],
  [['支付成功', '激活失败'], order({ status: 4, instructor: { class_id: 5 } })],
  [['已退款'], order({ status: 6 })],
  [['订单已完成'], order({ status: 2 })],
  [['激活成功'], group('1', { status: 3 })],
  [[], group(1, { status: 4 })],
  [[], group(0, { status: 2 })],
  [['团购失败'], group(2, { status: 3 })],
])('%j', (titles, shown) => {
  expect(stateCards(shown).map(({ title }) => title)).toEqual(titles);
});

test('who looks after the student', () => {
  const people = { butler: { type: 1 }, instructor: { type: '4', class_id: 1 } };
  const titles = (shown: OrderDetail) => contactCards(shown).map(({ title }) => title);
  expect(titles(order(people))).toEqual(['学习管家', '学习辅导员']);
  expect(titles(order({ ...people, butler: { type: '' }, rs: { major_id: '2' } }))).toEqual(['班主任']);
  expect(titles(group(0, people))).toEqual([]);
  expect(titles(group(1, people))).toHaveLength(2);
});

test('the ways into what was opened', () => {
  const ways = (fields: object) =>
    waysIn({ major_id: 3, subject: [], major: { major_name: '会计' }, ...fields }).map(({ name }) => name);
  expect(ways({ free_course: { course_name: '体验课' }, has_testlib: false })).toEqual(['体验课']);
  expect(ways({ course: { course_name: '全程班' }, has_testlib: true })).toEqual(['全程班', '会计题库']);
  expect(ways({ has_testlib: true })).toEqual(['会计题库']);
});

test('times are those of the phone, by 24 hours', () => {
  expect(orderTime('2027-01-05 15:04:05')).toBe('2027/1/5   15:04:05');
  expect(orderTime(new Date(2027, 10, 25, 15, 4, 5).toISOString())).toBe('2027/11/25   15:04:05');
  expect(orderTime('')).toBe('');
});
