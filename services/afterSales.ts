import { answerRequest } from '../core/requests';
import type { Shape } from '../core/requests/shape';
import { get, post } from './build';
import type { ServiceContact } from './goodsDetail';
import { type Address, address, type Count, type Id } from './records';

// Of an invoice `bill_type` is 3 for a person, 2 for a company, which adds its `tax_number`; its `address` is an e-mail address.

export interface RefundDetail {
  /** 1 money back; any other: with a parcel back. */
  refund_type?: Count | null;
  refund_reason?: string | null;
  refund_companyCode?: string | null;
  refund_waybillNo?: string | null;
}

export const getNewPayOrderRefundDetail = get(
  answerRequest,
  '/newpay/appSafe/order/refundDetail?order_no={orderNo}',
).gives<RefundDetail>({});
/** `refund_type` 1 money back, 2 with a parcel back, which the other two fields describe. */
export const newPayOrderSubmitRefund = post<
  'order_no' | 'refund_type' | 'refund_reason' | 'refund_waybillNo?' | 'refund_companyCode?'
>(answerRequest, '/newpay/appSafe/order/submitRefund');

export interface OrderSubject {
  id: Id;
  subject_code: string;
  subject_name: string;
  major_id: Id;
}

export const getOrderSubject = get(answerRequest, '/newpay/appSafe/getOrderSubject?order_no={orderNo}').gives<
  OrderSubject[]
>([{}]);
/** Codes and pictures are joined by ","; a reply above 0: taken. */
export const submitAppSafeAddRebuild = post<'order_no' | 'phone' | 'reason' | 'subject_code_set' | 'score_img'>(
  answerRequest,
  '/newpay/appSafe/addRebuild',
).gives<Count>();

/** `status` "0" none, "1" suspended, "2" asked to go on, "3" granted, "4" refused. */
export interface Suspension {
  status?: string;
  /** The course that was opened when it was granted. */
  soft_name?: string;
  /** Why it was refused. */
  content?: string;
}

export const suspendSchooling = post<'order_no' | 'user_id' | 'reason'>(
  answerRequest,
  '/newpay/appSafe/suspendSchooling',
);
export const resumeSchooling = post<'order_no'>(answerRequest, '/newpay/appSafe/resumeSchooling');

/** An empty record: none asked for yet. */
export interface InvoiceRecord {
  id?: Id | null;
  /** "1" being issued, "2" issued, any other: asked for. */
  status?: string;
  /** "2" a company's, "3" a person's. */
  bill_type?: string;
  title?: string;
  tax_number?: string;
  /** An e-mail address. */
  address?: string;
  content?: string;
  start_time?: string;
  end_time?: string;
}

export const orderGetInvoice = get(
  answerRequest,
  '/newpay/appSafe/order/getInvoice?order_no={orderNo}',
).gives<InvoiceRecord>({});
export const orderApplyForInvoice = post<'order_no' | 'bill_type' | 'address' | 'content' | 'title' | 'tax_number?'>(
  answerRequest,
  '/newpay/appSafe/order/applyForInvoice',
);
export const orderEditInvoice = post<'id' | 'order_no' | 'bill_type' | 'address' | 'content' | 'title' | 'tax_number?'>(
  answerRequest,
  '/newpay/appSafe/order/editInvoice',
);

export interface LogisticsStep {
  /** "PURCHASED", "ACCEPT", "TRANSPORT", "DELIVERING", "SIGN", in this order. */
  logisticsStatus: string;
  logisticsStatusCN?: string;
  time?: string;
  desc?: string;
}

export interface LogisticsTrace {
  /** Missing while the parcel is in the warehouse. */
  mailNo?: string | null;
  logisticsCompanyName?: string;
  address?: string;
  logisticsTraceDetailList: LogisticsStep[];
}

export interface LogisticsParcel {
  traceId: Id;
  logisticsTrace?: LogisticsTrace;
  /** Only with the first parcel. */
  service?: ServiceContact;
}

export const serviceContact: Shape<ServiceContact> = { value: '' };

export const logisticsParcel: Shape<LogisticsParcel> = {
  logisticsTrace: { logisticsTraceDetailList: [{}] },
  service: serviceContact,
};

export interface LogisticsCompany {
  company_code: string;
  logistics_name: string;
}

export const getNewPayLogistics = get(answerRequest, '/newpay/app/logistics').gives<LogisticsCompany[]>([{}]);
/** A parcel each. */
export const getMultipleLogisticsInfo = post<'order_no' | 'source?'>(
  answerRequest,
  '/newpay/app/order/getMultipleLogisticsInfo',
).gives<LogisticsParcel[]>([logisticsParcel]);

export interface MaterialGroup {
  subject_name: string;
  freight: { id: Id; freight_name: string }[];
}

export const materialGroup: Shape<MaterialGroup> = { freight: [{}] };

/** Groups of materials under their ids. */
export type MaterialGroups = Record<string, MaterialGroup>;

export const materialGroups: Shape<MaterialGroups> = { '*': materialGroup };

export interface Mailing {
  create_time: string;
  /** Of its parcel; missing while it has none. */
  order_no?: string | null;
  freights?: MaterialGroups;
}

export const mailing: Shape<Mailing> = { freights: materialGroups };

export interface MailingInfo {
  /** What can be asked for. */
  pendingMaterials?: MaterialGroups;
  subOrders: Mailing[];
  defaultAddress?: Address;
  service?: ServiceContact;
}

export const mailingInfo: Shape<MailingInfo> = {
  pendingMaterials: materialGroups,
  subOrders: [mailing],
  defaultAddress: address,
  service: serviceContact,
};

export const getMailingInfomation = get(
  answerRequest,
  '/newpay/appSafe/getMailingInfomation?order_no={orderNo}&source={source}&user_id={userId}',
).gives<MailingInfo>(mailingInfo);
/** `subject_set` joins the chosen sets by ",". */
export const appliesMaterials = post<'parent_order_no' | 'source' | 'subject_set' | 'address_id' | 'user_id'>(
  answerRequest,
  '/newpay/appSafe/appliesMaterials',
);
/** The address stands in an inner `data`. */
export const getOrderAddress = get(answerRequest, '/newpay/appSafe/order/getOrderAddress?order_no={orderNo}').gives<{
  data?: Omit<Address, 'id'>;
}>({ data: address });
export const saveOrderAddress = post<
  'order_no' | 'username' | 'telnumber' | 'provincename' | 'cityname' | 'region' | 'detailinfo'
>(answerRequest, '/newpay/appSafe/order/saveOrderAddress');
