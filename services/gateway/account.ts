import { answerRequest } from '../../core/requests';
import type { Shape } from '../../core/requests/shape';
import { get, post } from '../build';
import type { Count, Flag, Id, Outcome, SignIn } from '../records';
import { signIn } from '../records';

/** Whether an SMS code went out: "success" or "fail". */
interface SentCode {
  status: string;
  msg?: string;
}

/** The same from the older senders. */
interface SentCodeByOldPath {
  send_status: string;
  result?: { statusMsg?: string };
}

export const sentCodeByOldPath: Shape<SentCodeByOldPath> = { result: {} };

// Slider picture check

/** A PNG picture as Base64 text. */
export const getGraphicValidation = get(answerRequest, '/app/tncode/api1').gives<string>();
/** A true reply: `offset` hits the gap. */
export const submitGraphicValidation = post<'offset'>(answerRequest, '/app/tncode/api2');

// Phone numbers and passwords

export const GetValidate = post<'user_phone' | 'type'>(
  answerRequest,
  '/app/CheckTool/getValidate',
).gives<SentCodeByOldPath>(sentCodeByOldPath);
/** `type` "retrievePassword". */
export const GetBackValidate = post<'phone' | 'type'>(answerRequest, '/app/CheckTool/getShortMsgCode').gives<SentCode>(
  {},
);
/** `type` "bindPhone" or "register". */
export const bindPhoneValidate = post<'phone' | 'type'>(
  answerRequest,
  '/app/CheckTool/getShortMsgCode',
).gives<SentCode>({});
export const appleBindPhoneValidate = post<'user_phone'>(
  answerRequest,
  '/app/appleBindPhoneValidate',
).gives<SentCodeByOldPath>(sentCodeByOldPath);
/** `client_user` is the Apple user id. */
export const appleBindPhoneAction = post<'user_phone' | 'client_user' | 'phone_code' | 'user_pass' | 'anonymous_id'>(
  answerRequest,
  '/app/appleBindPhone',
).gives<{ info?: SignIn }>({ info: signIn });
/** `check_status` 0: refused. */
export const bindPhoneAction = post<'user_phone' | 'union_id' | 'phone_code' | 'user_pass' | 'anonymous_id'>(
  answerRequest,
  '/app/bindPhone',
).gives<{ check_status?: Count; info?: SignIn; msg?: string }>({ info: signIn });
/** `current_id` is the user's id; code 1: saved. */
export const editUserPhone = post<'current_id' | 'user_phone' | 'phone_code'>(
  answerRequest,
  '/app/UserLogin/editUserPhone',
).gives<Outcome>({});
/** `check_status` 0: wrong code; `editstatus` 1: changed. */
export const RestPsw = post<'user_phone' | 'phone_code' | 'user_pass'>(answerRequest, '/app/UserLogin/restPsw').gives<{
  check_status?: Count;
  editstatus?: Count;
  msg?: string;
}>({});

// Cancelling the account

export const cancleSendCode = post<'phone' | 'id'>(answerRequest, '/app/cancle/sendCode').gives<SentCode>({});
/** A true reply: cancelled. */
export const cancleDoCancle = post<'id' | 'code' | 'reason' | 'phone'>(
  answerRequest,
  '/app/cancle/doCancle',
).gives<Flag>();

// Agreements and notes to sign

/** An agreement or a note; `sign_status` 0 to be signed, 1 signed, 2 no longer valid. */
export interface ToSign {
  id: Id;
  sign_status?: Count;
  create_time?: string;
  is_new?: Count;
  [field: string]: unknown;
}

export const getUserProtocols = get(answerRequest, '/app/getUserProtocols').gives<ToSign[]>([{}]);
export const getSignProtocols = get(answerRequest, '/app/getSignProtocols?major_id={majorId}').gives<ToSign[]>([{}]);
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

// Registration and sign-in by SMS code

/** `check_status` 0 or code 1: refused; code 0: registered, the sign-in standing one level deeper in `info`. */
export const regAndLogin = post<'user_phone' | 'user_pass' | 'phone_code' | 'client' | 'anonymous_id'>(
  answerRequest,
  '/auth/regAndLoginNew',
).gives<Outcome & { check_status?: Count; info?: { tokens?: SignIn } }>({ info: { tokens: signIn } });
/** Makes a regular account of a visitor's; code 0: done. */
export const upgradeRegularUsers = post<'user_phone' | 'user_pass' | 'phone_code' | 'anonymous_id'>(
  answerRequest,
  '/auth/updateVisitor',
).gives<Outcome & { info?: SignIn }>({ info: signIn });
export const getAppGetCodee = post<'user_phone'>(answerRequest, '/code/codeLogin/phoneCode').gives<SentCode>({});
export const codeLogin = post<'user_phone' | 'code' | 'udid'>(answerRequest, '/code/codeLogin/login').gives<SignIn>(
  signIn,
);
