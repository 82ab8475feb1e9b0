import { passes } from '../../../../components/passes';
import type { Reply } from '../../../../core/requests';
import type { LogisticsCompany } from '../../../../services/gateway/afterSaleRecords';
import { newPayOrderSubmitRefund } from '../../../../services/gateway/shop';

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

/** By order. A sheet that was closed and opened again hears of the application that is still on its way. */
const underWay = new Map<string, Promise<Reply>>();

export function askForRefund(order_no: string, application: RefundApplication): Promise<Reply> {
  const sent =
    underWay.get(order_no) ??
    newPayOrderSubmitRefund({ order_no, ...fieldsOf(application) }).finally(() => underWay.delete(order_no));
  underWay.set(order_no, sent);
  return sent;
}

/** What the school gets: nothing of a parcel when only the money goes back, whatever was filled in before. */
export const fieldsOf = ({ kind, company, waybill, reason }: RefundApplication) => ({
  refund_type: kind,
  refund_reason: reason,
  ...(kind === 2 && { refund_waybillNo: waybill, refund_companyCode: company?.company_code }),
});
