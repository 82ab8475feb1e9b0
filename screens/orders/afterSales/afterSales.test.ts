/*
 * Tests what lies behind the after-sales pages: ordering a parcel's steps and the groups of
 * materials, turning a refund's status into steps, and the checks and fields of the refund and
 * invoice forms. The form checks return a boolean and put their words in a toast, so `said` reads
 * the shared toast. Each form case starts from the empty application and fills in only what it is
 * about.
 */
import { currentToast } from '../../../core/messages/toast';
import * as invoice from './invoice/application';
import { stagesOf } from './logistics/stages';
import { chosenGroups, listGroups } from './mailing/groups';
import * as refund from './refund/application';
import { refundStatus, refundSteps } from './refund/steps';

/**
 * A complete form gives '' without a look at the toast, which may still hold the words of an
 * earlier case.
 */
const said = (isComplete: boolean) => (isComplete ? '' : currentToast.get()?.msg);

test('the steps of a parcel stand stage by stage, the newest first', () => {
  // `desc` keeps the place in the input. CUSTOMS at 2 is missing from the result, and the ACCEPT
  // steps 0 and 3 share one stage although TRANSPORT came between them.
  const steps = ['ACCEPT', 'TRANSPORT', 'CUSTOMS', 'ACCEPT'].map((logisticsStatus, place) => ({
    logisticsStatus,
    desc: `${place}`,
  }));
  expect(stagesOf(steps).map((stage) => stage.map(({ desc }) => desc))).toEqual([['1'], ['0', '3']]);
});

test('groups of materials stand in the order of their ids', () => {
  const names = { 15: '经济法', 12: '财务管理', 3: '实务' };
  const groups = Object.fromEntries(
    Object.entries(names).map(([id, subject_name]) => [id, { subject_name, freight: [] }]),
  );
  expect(listGroups(groups).map(({ id }) => id)).toEqual([3, 12, 15]);
  // The ids come as one string, but its order doesn't count: '12,3' gives 3, then 12. An id
  // without a group, such as 7, is dropped.
  expect(chosenGroups(groups, '12,3').map(({ id }) => id)).toEqual([3, 12]);
  expect([listGroups(undefined), chosenGroups(groups, '7')]).toEqual([[], []]);
});

// An empty status isn't the same as 0: '' has passed the first step, 0 still stands on it. Status
// 4 has three steps instead of four.
test.each([
  ['', ['passed', 'current', 'coming', 'coming']],
  [0, ['current', 'coming', 'coming', 'coming']],
  ['5', ['passed', 'passed', 'current', 'coming']],
  [4, ['passed', 'passed', 'current']],
  [2, ['coming', 'coming', 'coming', 'coming']],
])('a refund with the status %j', (status, states) => {
  expect(refundSteps(refundStatus(status)).map(({ state }) => state)).toEqual(states);
});

const company = { company_code: 'YTO', logistics_name: '圆通速递' };

test.each<[string, Partial<refund.RefundApplication>]>([
  ['请填写退款原因', { kind: 2 }],
  ['请选择物流公司', { kind: 2, reason: '缺页', waybill: '1' }],
  ['请填写快递单号', { kind: 2, reason: '缺页', company }],
  ['', { kind: 2, reason: '缺页', company, waybill: '1' }],
  ['', { reason: '缺页' }],
])('a refund is told: %s', (words, filled) => {
  expect(said(refund.isComplete({ ...refund.emptyApplication, ...filled }))).toBe(words);
});

test('without a parcel back nothing is sent of one', () => {
  const filled = { company, waybill: '1', reason: '缺页' };
  expect(refund.fieldsOf({ ...filled, kind: 1 })).toEqual({ refund_type: 1, refund_reason: '缺页' });
  expect(refund.fieldsOf({ ...filled, kind: 2 })).toMatchObject({ refund_waybillNo: '1', refund_companyCode: 'YTO' });
});

// The order of the checks shows where several fields are missing: the first gap is the one told.
// The second case has a `billName`, which doesn't help a company without a `unitName`.
test.each<[string, Partial<invoice.InvoiceApplication>]>([
  ['请输入抬头名称！', { billEmail: 'a' }],
  ['请输入单位名称！', { billType: 2, billName: '林', unitTaxID: '1' }],
  ['请输入单位税号！', { billType: 2, unitName: '公司', billEmail: 'a' }],
  ['请输入邮箱地址！', { billName: '林' }],
  ['', { billName: '林', billEmail: ' ' }],
])('an invoice is told: %s', (words, filled) => {
  expect(said(invoice.isComplete({ ...invoice.emptyApplication, ...filled }))).toBe(words);
});

test('an invoice is sent with what belongs to its kind', () => {
  // The names of both kinds are filled in at once, so the title has to follow `billType`: 林 for 3,
  // 公司 for 2.
  const filled = { ...invoice.emptyApplication, billName: '林', unitName: '公司', unitTaxID: '9', billEmail: 'a' };
  expect(invoice.fieldsOf(filled)).toEqual({ bill_type: 3, address: 'a', content: '', title: '林' });
  expect(invoice.fieldsOf({ ...filled, billType: 2 })).toMatchObject({ title: '公司', tax_number: '9' });
});
