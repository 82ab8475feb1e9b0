import { answerRequest, systemRequest } from '../core/requests';
import { get, post } from './build';
import type { Count, Id } from './records';

/** An agreement or a note; `sign_status` 0 to be signed, 1 signed, 2 no longer valid. */
export interface ToSign {
  id: Id;
  sign_status?: Count;
  create_time?: string;
  is_new?: Count;
  [field: string]: unknown;
}

export const getSignProtocolsAndNotes = get(answerRequest, '/app/getSignProtocolsAndNotes?major_id={majorId}').gives<{
  notes: ToSign[];
  protocols: ToSign[];
}>({ notes: [{}], protocols: [{}] });
export const getUserProtocolsAndNotes = get(answerRequest, '/app/getUserProtocolsAndNotes').gives<ToSign[]>([{}]);
export const signProtocol = post<'id' | 'user_name' | 'id_card' | 'user_tel?' | 'sign_name?'>(
  answerRequest,
  '/app/signProtocol',
);
export const agreeNote = post<'id'>(answerRequest, '/app/agreeNote');

/** An agreement that is signed on paper. */
export interface PaperAgreement {
  id: Id;
  soft_name: string;
  series_number: Count;
  /** 1 while its picture is to be handed in; then the picture's address, if any. */
  protocol_url?: Count | null;
}

export const getProtocol = post<'user_id'>(systemRequest, '/app/NewUser/getProtocol').gives<PaperAgreement[]>([{}]);
export const uploadProtocol = post<'user_id' | 'series_number' | 'protocol_url'>(
  systemRequest,
  '/app/NewUser/uploadProtocol',
);
