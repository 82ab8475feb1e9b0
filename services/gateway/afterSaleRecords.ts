import type { Shape } from '../../core/requests/shape';
import { type Address, address, type Count, type Id } from '../records';
import { type ServiceContact, serviceContact } from './goodsDetail';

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

export const logisticsParcel: Shape<LogisticsParcel> = {
  logisticsTrace: { logisticsTraceDetailList: [{}] },
  service: serviceContact,
};

export interface LogisticsCompany {
  company_code: string;
  logistics_name: string;
}

export interface RefundDetail {
  /** 1 money back; any other: with a parcel back. */
  refund_type?: Count | null;
  refund_reason?: string | null;
  refund_companyCode?: string | null;
  refund_waybillNo?: string | null;
}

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

export interface OrderSubject {
  id: Id;
  subject_code: string;
  subject_name: string;
  major_id: Id;
}

/** `status` "0" none, "1" suspended, "2" asked to go on, "3" granted, "4" refused. */
export interface Suspension {
  status?: string;
  /** The course that was opened when it was granted. */
  soft_name?: string;
  /** Why it was refused. */
  content?: string;
}
