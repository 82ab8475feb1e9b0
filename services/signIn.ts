import { answerRequest, glRequest, loginRequest, systemRequest } from '../core/requests';
import type { Shape } from '../core/requests/shape';
import { get, post, readReply } from './build';
import { type Count, type Outcome, type SignIn, signIn, type User } from './records';

/** The granted sign-in stands one level deeper here. */
interface PasswordSignIn {
  tokens?: SignIn;
}

export const passwordSignIn: Shape<PasswordSignIn> = { tokens: signIn };

export const appLogin = post<'user_name' | 'user_pass' | 'login_status?' | 'anonymous_id' | 'udid?'>(
  loginRequest,
  '/auth/appLogin',
).gives<PasswordSignIn>(passwordSignIn);

interface DeviceSignIn extends SignIn {
  defaultMajorAuth?: { major_name?: string };
}

export const deviceSignIn: Shape<DeviceSignIn> = { ...signIn, defaultMajorAuth: {} };

/** Trades a refused access token for a new one; the refresh token stays. */
export const refreshToken = async (accessToken: string, refreshToken: string | null) =>
  readReply<{ access_token: string }>(
    await loginRequest('/auth/refreshToken', { method: 'POST' }, accessToken, refreshToken),
    {},
  );

/** Signs in with the refresh token of the stored sign-in. */
export const appAutoLogin = async (fields: { anonymous_id: string; udid: string }, refreshToken: string | undefined) =>
  readReply<DeviceSignIn>(
    await loginRequest('/auth/appAutoLogin', { method: 'POST', body: fields }, '', refreshToken),
    deviceSignIn,
  );

export const visitorLoginAction = post<'anonymous_id' | 'udid'>(glRequest, '/auth/visitorLogin').gives<DeviceSignIn>(
  deviceSignIn,
);

/** Whether an SMS code went out: "success" or "fail". */
export interface SentCode {
  status: string;
  msg?: string;
}

export const getAppGetCodee = post<'user_phone'>(answerRequest, '/code/codeLogin/phoneCode').gives<SentCode>({});
export const codeLogin = post<'user_phone' | 'code' | 'udid'>(answerRequest, '/code/codeLogin/login').gives<SignIn>(
  signIn,
);
/** Without a user, or one without a phone number, a phone must be bound to `union_id` first. */
export const wCLoginAction = post<'code'>(systemRequest, '/app/wxCheckUser').gives<SignIn & { union_id?: string }>(
  signIn,
);
/** Binds WeChat to the signed-in account. */
export const weChatLoginAction = post<'user_id' | 'code'>(systemRequest, '/app/thirdLogin').gives<User>({});
/** Neither tokens nor a user: a phone must be bound first. */
export const appleLoginAction = post<'client_user' | 'identity_token' | 'anonymous_id'>(
  systemRequest,
  '/app/appleCheckUser',
).gives<SignIn>(signIn);
/** A PNG picture as Base64 text. */
export const getGraphicValidation = get(answerRequest, '/app/tncode/api1').gives<string>();
/** A true reply: `offset` hits the gap. */
export const submitGraphicValidation = post<'offset'>(answerRequest, '/app/tncode/api2');

/** The same from the older senders. */
interface SentCodeByOldPath {
  send_status: string;
  result?: { statusMsg?: string };
}

export const sentCodeByOldPath: Shape<SentCodeByOldPath> = { result: {} };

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
/** `userisexist` is 1 for a registered phone number. */
export const UserIsExist = post<'user_phone'>(systemRequest, '/app/CheckTool/userIsExist').gives<{
  userisexist: Count;
}>({});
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
/** `check_status` 0: wrong code; `editstatus` 1: changed. */
export const RestPsw = post<'user_phone' | 'phone_code' | 'user_pass'>(answerRequest, '/app/UserLogin/restPsw').gives<{
  check_status?: Count;
  editstatus?: Count;
  msg?: string;
}>({});
/** `check_status` 0: refused. */
export const bindPhoneAction = post<'user_phone' | 'union_id' | 'phone_code' | 'user_pass' | 'anonymous_id'>(
  answerRequest,
  '/app/bindPhone',
).gives<{ check_status?: Count; info?: SignIn; msg?: string }>({ info: signIn });
/** `client_user` is the Apple user id. */
export const appleBindPhoneAction = post<'user_phone' | 'client_user' | 'phone_code' | 'user_pass' | 'anonymous_id'>(
  answerRequest,
  '/app/appleBindPhone',
).gives<{ info?: SignIn }>({ info: signIn });
