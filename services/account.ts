import { answerRequest, systemRequest } from '../core/requests';
import { get, post, readReply } from './build';
import { type Address, address, type Count, type Flag, type Outcome, type User } from './records';
import type { SentCode } from './signIn';

/** The user of an access token that need not be the current one. */
export const GetUser = async (accessToken: string | null) =>
  readReply<User>(await systemRequest('/app/App/getUser', { method: 'POST' }, accessToken), {});

/** 1: the nickname is taken; 0: free. */
export const CheckNickname = post<'nicename'>(systemRequest, '/app/NewUser/checkNickname').gives<Count>();
/** Saves the fields given; code 1 saved, 0 refused. */
export const UpdateUser = post<'id' | 'sex?' | 'birthday?' | 'user_nicename?' | 'user_qq?'>(
  systemRequest,
  '/app/NewUser/updateUser',
).gives<Outcome>({});
/** Code 1: changed. */
export const EditUserPass = post<'id' | 'user_pass' | 'new_pass' | 'repeat_pass'>(
  systemRequest,
  '/app/NewUser/editUserPass',
).gives<Outcome>({});
/** `status` 1: saved. */
export const SaveHeadPortrait = post<'id' | 'image_icon'>(systemRequest, '/app/NewUser/saveHeadPortrait').gives<{
  status: Count;
}>({});
/** For an upload to the object storage, and where what was uploaded is served. */
export const GetUpToken = post(systemRequest, '/app/CheckTool/getUpToken').gives<{ token: string; returnUrl: string }>({
  token: '',
  returnUrl: '',
});
/** `current_id` is the user's id; code 1: saved. */
export const editUserPhone = post<'current_id' | 'user_phone' | 'phone_code'>(
  answerRequest,
  '/app/UserLogin/editUserPhone',
).gives<Outcome>({});
/** True when nothing stands in the way of cancelling the account. */
export const cancleCheck = get(systemRequest, '/app/cancle/check?id={userId}').gives<boolean>();
export const cancleSendCode = post<'phone' | 'id'>(answerRequest, '/app/cancle/sendCode').gives<SentCode>({});
/** A true reply: cancelled. */
export const cancleDoCancle = post<'id' | 'code' | 'reason' | 'phone'>(
  answerRequest,
  '/app/cancle/doCancle',
).gives<Flag>();
export const getCopyright = post(systemRequest, '/app/NewUser/getCopyright').gives<{ copyright: string }>({});
export const getUserAddressList = get(systemRequest, '/app/Address/getAddresses?user_id={user_id}').gives<Address[]>([
  address,
]);

type AddressFields = 'username' | 'telnumber' | 'provincename' | 'cityname' | 'region' | 'detailinfo';

/** With an `id` it changes that address. `sysuserid` is the user. */
export const addSaveAddress = post<AddressFields | 'id?' | 'sysuserid' | 'default_option'>(
  systemRequest,
  '/app/Address/saveAddress',
);
export const setDefaultAddress = post<'user_id' | 'address_id'>(systemRequest, '/app/Address/setDefault');
export const deleteSeclectAddress = post<'user_id' | 'address_id'>(systemRequest, '/app/Address/delAddress');
/** The single receiving address beside the address book. */
export const saveAddress = post<AddressFields | 'sysuserid'>(systemRequest, '/app/NewUser/saveAddress').gives<{
  msg?: string;
}>({});
export const getAddress = post<'user_id'>(systemRequest, '/app/NewUser/getAddress').gives<Address>(address);
