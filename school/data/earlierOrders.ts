/*
 * Supplies the orders that some students already have when the school starts, keyed by the
 * student's number. Each entry says what was bought and how many days ago, and adds just the
 * fields that its state needs, such as a refund, a suspension or an invoice. Ages are plain
 * numbers of days, while the times of invoices and mailings are worked out from the clock whenever
 * `earlierOrders` is called.
 */
import type { AfterSale } from '../mall/orders.ts';

const day = 86_400_000;
/**
 * Milliseconds since the epoch, so `ago(8)` lies 691,200,000 ms before the call. Kept in a
 * constant instead of a function, the list would freeze these times when the module loads.
 */
const ago = (days: number) => Date.now() - days * day;

export interface EarlierOrder extends AfterSale {
  /** What was bought, or only the name of what is no longer sold. */
  sku: number | string;
  /**
   * Age of the order. Times within an entry must be younger than this: the order of 9 days has its
   * invoice at `ago(8)`.
   */
  days: number;
  /** The gateway has it. */
  isGateway?: true;
  /**
   * Like the other flags it is true or left out, never `false`.
   */
  isUnpaid?: true;
  /**
   * The group orders carry `members` and `hours` as well; the team order has neither.
   */
  way?: 'group' | 'team';
  /** Of a group: how many have joined, and how many hours it stays open after the school opened. */
  members?: number;
  /**
   * Negative once the group has closed: -1900 with `days` 80, which is 1920 hours, means that it
   * closed about 20 hours after the order.
   */
  hours?: number;
}

const person = { bill_type: '3', title: '王小满', tax_number: '', address: 'xiaoman@tarvel.invalid', content: '' };
/**
 * Spread into an invoice, which adds its own `status` and `time`; the spread copies, so entries
 * that share these details don't affect each other.
 */
const company = {
  bill_type: '2',
  title: '杭州小满财务咨询有限公司',
  tax_number: '91330106MA0TARVEL1',
  address: 'caiwu@tarvel.invalid',
  content: '会计继续教育',
};

/** What students had ordered before the school opened, the newest first. */
export const earlierOrders = (): Record<number, EarlierOrder[]> => ({
  10003: [
    { sku: 60712, days: 8, parcels: [2] },
    { sku: 60111, days: 40 },
  ],
  10005: [
    { sku: 60611, days: 0, way: 'group', members: 2, hours: 20 },
    { sku: 60211, days: 1, isUnpaid: true },
    { sku: '考前押题直播课', days: 1, isWaiting: true },
    { sku: 62211, days: 2, parcels: [0] },
    { sku: 62311, days: 3, isPresale: true, parcels: [0] },
    { sku: 62121, days: 9, parcels: [5, 3], invoice: { ...company, status: '2', time: ago(8) } },
    { sku: 60321, days: 12, refund: { status: 4, type: 1, reason: '时间安排不过来' } },
    {
      sku: 60111,
      days: 75,
      mailed: [
        { groups: [12], time: ago(60), isSent: true },
        { groups: [15], time: ago(1) },
      ],
    },
    { sku: 61211, days: 80, way: 'group', members: 1, hours: -1900 },
    { sku: '会计基础入门拼团课', days: 90, way: 'group', members: 2, hours: -2100 },
    { sku: '新学员七天礼包', days: 95, isGift: true, isGateway: true },
    { sku: '财务报表分析课', days: 100, isStuck: true },
    { sku: '往年真题精讲', days: 110, refund: { status: 0, type: 1, reason: '买重复了' } },
    {
      sku: '税法专题课',
      days: 115,
      refund: { status: 1, type: 2, reason: '讲义有缺页', company: 'YTO', waybill: 'YT8800112233' },
    },
    { sku: '审计入门课', days: 120, refund: { status: 5, type: 1, reason: '改考其他科目' } },
    { sku: '管理会计体验课', days: 130, refund: { status: 3, type: 1, reason: '课程与预期不符' } },
    {
      sku: '会计中级全程班（上一季）',
      days: 400,
      isGateway: true,
      rebuild: { status: '0', msg: '老师会在两个工作日内审核。' },
    },
    { sku: '经济法精讲班（上一季）', days: 402, rebuild: { status: '1', msg: '成绩单不清晰，请联系班主任。' } },
    { sku: '财务管理精讲班（上一季）', days: 405, rebuild: { status: '2', msg: '新一季课程已开通，加油！' } },
    {
      sku: '中级会计实务精讲班',
      days: 200,
      suspension: { status: '1' },
      invoice: { ...person, status: '1', time: ago(190) },
    },
    {
      sku: '中级会计实务冲刺班',
      days: 205,
      suspension: { status: '2' },
      invoice: { ...person, status: '0', time: ago(200) },
    },
    { sku: '经济法冲刺班', days: 210, suspension: { status: '3', soft_name: '经济法冲刺班（新一季）' } },
    { sku: '财务管理冲刺班', days: 215, suspension: { status: '4', content: '已超过本季复学时间，请联系班主任。' } },
    { sku: '初级会计实务精讲班', days: 220, keepsOn: '本考季报名已结束，不能申请休学！' },
    { sku: 61111, days: 420 },
    { sku: '会计中级精讲班（上一季）', days: 430 },
  ],
  10006: [
    { sku: 61311, days: 2, way: 'team' },
    { sku: 60111, days: 5, isPresale: true },
  ],
});
