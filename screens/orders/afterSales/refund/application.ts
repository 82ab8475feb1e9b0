import { passes } from '../../../../components/passes';
import type { Reply } from '../../../../core/requests';
import { sendOnce } from '../../../../core/sendOnce';
import { type LogisticsCompany, newPayOrderSubmitRefund } from '../../../../services/afterSales';

export interface RefundApplication {
  /** 1 money back; 2 the goods go back too, in a parcel. */
  kind: 1 | 2;
  company?: LogisticsCompany;
  waybill: string;
  reason: string;
}

export const emptyApplication: RefundApplication = { kind: 1, waybill: '', reason: '' };

export const isComplete = ({ kind, company, waybill, reason }: RefundApplication) =>
  passes(
    [
      [reason !== '', '请填写退款原因'],
      [kind === 1 || !!company?.company_code, '请选择物流公司'],
      [kind === 1 || waybill !== '', '请填写快递单号'],
    ],
    3000,
  );

export function askForRefund(order_no: string, application: RefundApplication): Promise<Reply> {
  const fields = { order_no, ...fieldsOf(application) };
  return sendOnce(`refund ${order_no}`, fields, () => newPayOrderSubmitRefund(fields));
}

/** What the school gets: nothing of a parcel when only the money goes back, whatever was filled in before. */
export const fieldsOf = ({ kind, company, waybill, reason }: RefundApplication) => ({
  refund_type: kind,
  refund_reason: reason,
  ...(kind === 2 && { refund_waybillNo: waybill, refund_companyCode: company?.company_code }),
});
