import type { ToSign } from '../../services/agreements';
import type { Count } from '../../services/records';

/** An agreement to be signed. */
export interface Agreement extends ToSign {
  protocol_title?: string;
  protocol_content?: string;
  /** The form's head: the course's version, the number, the serving party and its address. */
  soft_name?: string;
  protocol_no?: string;
  service_provider?: string;
  credit_code?: string;
  service_address?: string;
  /** The serving party's seal. */
  gz_url?: string;
  /** What was signed. */
  user_name?: string;
  IDCard?: string;
  user_tel?: string;
  sign_name?: string;
  sign_time?: string;
}

/** A notice to be read and accepted. */
export interface CourseNote extends ToSign {
  note_title?: string;
  note_content?: string;
  /** 1 once it is accepted. */
  status?: Count;
}

export const isAgreement = (record: ToSign): record is Agreement => Number(record.type) === 1;

type SignState = 'open' | 'signed' | 'expired';
const signStates: Record<string, SignState> = { 0: 'open', 1: 'signed' };
export const signState = ({ sign_status }: Agreement) => signStates[Number(sign_status)] ?? 'expired';

export const isAccepted = ({ status }: CourseNote) => Number(status) === 1;

const needed = [
  'id',
  'soft_name',
  'protocol_no',
  'service_provider',
  'credit_code',
  'service_address',
  'protocol_content',
] as const;

/** Whether the form takes a signature: it is not yet signed, still valid and complete. */
export const isSignable = (agreement: Agreement) =>
  signState(agreement) === 'open' && needed.every((field) => Boolean(agreement[field]));
