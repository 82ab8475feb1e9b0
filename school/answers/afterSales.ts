/*
 * Keeps refunds, invoices, repeated studies and suspensions as fields of the order itself. A
 * handler that changes one gets the order from orderAsked, refuses if what is already set there
 * doesn't allow the step, then replaces the field and answers 1. The reading handlers give the
 * same fields back under the client's names, so a refund must be submitted before its detail can
 * be read, and a study suspended before it can be resumed.
 */
import { type Answers, type Asked, Refusal } from '../asked.ts';
import { findMajor } from '../data/majors.ts';
import { logisticsCompanies } from '../data/materials.ts';
import type { Invoice } from '../mall/orders.ts';
import { findSku } from '../mall/shelves.ts';
import { timeText } from '../times.ts';
import { orderAsked } from './orderServer.ts';

/**
 * Builds the invoice anew for a first application and for an edit alike, so an edit also puts
 * status back to '0' and time to now. The tax number is read only for bill_type '2' and is stored
 * empty otherwise.
 */
const invoiceSent = (asked: Asked): Invoice => {
  const bill_type = asked.text('bill_type');
  return {
    status: '0',
    bill_type,
    title: asked.text('title'),
    tax_number: bill_type === '2' ? asked.text('tax_number') : '',
    address: asked.text('address'),
    content: asked.optional('content'),
    time: Date.now(),
  };
};

/** The gateway's part of what follows a payment: refunds, invoices, studying again, and suspended studies. */
export const afterSales: Answers = {
  '/newpay/appSafe/order/submitRefund': (asked) => {
    const order = orderAsked(asked);
    if (!order.paid) throw new Refusal('订单还没有付款');
    // A refund with status 1 may still be submitted again and is then overwritten; from 2 on it is
    // fixed.
    if (order.refund && order.refund.status > 1) throw new Refusal('退款已在处理，不能修改');
    const type = asked.number('refund_type');
    // Only type 2 carries a courier and a waybill. For other types the spread of false adds
    // nothing, and refundDetail answers empty strings for both.
    order.refund = {
      status: 1,
      type,
      reason: asked.text('refund_reason'),
      ...(type === 2 && { company: asked.text('refund_companyCode'), waybill: asked.text('refund_waybillNo') }),
    };
    return 1;
  },
  '/newpay/appSafe/order/refundDetail': (asked) => {
    const { refund } = orderAsked(asked);
    if (!refund) throw new Refusal('没有退款申请');
    return {
      refund_type: refund.type,
      refund_reason: refund.reason,
      refund_companyCode: refund.company ?? '',
      refund_waybillNo: refund.waybill ?? '',
    };
  },
  '/newpay/app/logistics': () => logisticsCompanies,

  '/newpay/appSafe/order/getInvoice': (asked) => {
    const { invoice, no } = orderAsked(asked);
    if (!invoice) return {};
    const { time, ...rest } = invoice;
    // An invoice counts as issued one day after it was applied for, but only once its status is
    // '2'.
    const issued = rest.status === '2' ? timeText(time + 86_400_000) : '';
    // The id is the order's number without its first character, so 'A123' gives 123. editInvoice
    // compares with the same expression; change both together.
    return { id: Number(no.slice(1)), ...rest, start_time: timeText(time), end_time: issued };
  },
  '/newpay/appSafe/order/applyForInvoice': (asked) => {
    const order = orderAsked(asked);
    if (order.invoice) throw new Refusal('该订单已申请发票');
    order.invoice = invoiceSent(asked);
    return 1;
  },
  '/newpay/appSafe/order/editInvoice': (asked) => {
    const order = orderAsked(asked);
    if (order.invoice?.status === '2') throw new Refusal('发票已开具，不能修改');
    if (asked.number('id') !== Number(order.no.slice(1))) throw new Refusal('没有这张发票');
    order.invoice = invoiceSent(asked);
    return 1;
  },

  '/newpay/appSafe/getOrderSubject': (asked) => {
    // Major 3 stands in when the sku isn't found or its goods name no major.
    const major = findMajor(findSku(orderAsked(asked).sku)?.goods.major ?? 3);
    return major?.subjects.map(({ id, name }) => ({
      id,
      subject_code: `KM${id}`,
      subject_name: name,
      major_id: major.id,
    }));
  },
  '/newpay/appSafe/addRebuild': (asked) => {
    const order = orderAsked(asked);
    if (order.rebuild) throw new Refusal('已提交过重修申请');
    for (const field of ['phone', 'reason', 'subject_code_set', 'score_img']) asked.text(field);
    order.rebuild = { status: '0', msg: '老师会在两个工作日内审核。' };
    return 1;
  },

  '/newpay/appSafe/suspendSchooling': (asked) => {
    const order = orderAsked(asked);
    // keepsOn is itself the text of the refusal. A suspension of either status blocks another one.
    if (order.keepsOn || order.suspension) throw new Refusal(order.keepsOn ?? '每门课程仅能申请一次休学');
    asked.text('reason');
    order.suspension = { status: '1' };
    return 1;
  },
  '/newpay/appSafe/resumeSchooling': (asked) => {
    const order = orderAsked(asked);
    if (order.suspension?.status !== '1') throw new Refusal('课程不在休学中');
    // The record stays with status '2' instead of being removed, because suspendSchooling relies
    // on it to refuse a second suspension.
    order.suspension = { status: '2' };
    return 1;
  },
};
