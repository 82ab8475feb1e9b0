import { systemRequest } from '../core/requests';
import { get, post, readReply } from './build';
import type { Address, Count, Id, Major, Outcome, SignIn, User } from './records';
import { address, major, signIn } from './records';

// User record, profile and uploads

/** The user of an access token that need not be the current one. */
export const GetUser = async (accessToken: string | null) =>
  readReply<User>(await systemRequest('/app/App/getUser', { method: 'POST' }, accessToken), {});

/** `userisexist` is 1 for a registered phone number. */
export const UserIsExist = post<'user_phone'>(systemRequest, '/app/CheckTool/userIsExist').gives<{
  userisexist: Count;
}>({});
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
/** `ids` are joined by ",". */
export const getUserIconWithId = post<'ids' | 'default_url'>(systemRequest, '/app/NewUser/getAvatar');
/** For an upload to the object storage, and where what was uploaded is served. */
export const GetUpToken = post(systemRequest, '/app/CheckTool/getUpToken').gives<{ token: string; returnUrl: string }>({
  token: '',
  returnUrl: '',
});
export const getCopyright = post(systemRequest, '/app/NewUser/getCopyright').gives<{ copyright: string }>({});
/** True when nothing stands in the way of cancelling the account. */
export const cancleCheck = get(systemRequest, '/app/cancle/check?id={userId}').gives<boolean>();

// Majors, subjects and practice settings

/** The major with the user's rights in its subjects. */
export const GetMajorAuth = post<'id' | 'major_id'>(systemRequest, '/app/UserLogin/getMajorAuthNew').gives<Major>(
  major,
);
/** The major without a user's rights; works before any sign-in. */
export const getSubjectByMajor = post<'major_id'>(systemRequest, '/app/UserLogin/getSubjectByMajor').gives<Major>(
  major,
);
export const GetMajorWithOutUser = getSubjectByMajor;
/** `type` 1 chapter practice, 2 tests, 3 wrong questions; the switches are 1 on and 2 off. */
export const updateTestConfig = post<'user_id' | 'type' | 'auto_next' | 'auto_analysis'>(
  systemRequest,
  '/app/testlibModuleConfig/updateConfig',
);

// WeChat and Apple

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

// Addresses

type AddressFields = 'username' | 'telnumber' | 'provincename' | 'cityname' | 'region' | 'detailinfo';

export const getUserAddressList = get(systemRequest, '/app/Address/getAddresses?user_id={user_id}').gives<Address[]>([
  address,
]);
/** With an `id` it changes that address. `sysuserid` is the user. */
export const addSaveAddress = post<AddressFields | 'id?' | 'sysuserid' | 'default_option'>(
  systemRequest,
  '/app/Address/saveAddress',
);
export const setDefaultAddress = post<'user_id' | 'address_id'>(systemRequest, '/app/Address/setDefault');
export const deleteSeclectAddress = post<'user_id' | 'address_id'>(systemRequest, '/app/Address/delAddress');
export const getUserDefaultAddress = get(systemRequest, '/app/Address/defaultAddress?user_id={user_id}').gives<Address>(
  address,
);
/** The single receiving address beside the address book. */
export const saveAddress = post<AddressFields | 'sysuserid'>(systemRequest, '/app/NewUser/saveAddress').gives<{
  msg?: string;
}>({});
export const getAddress = post<'user_id'>(systemRequest, '/app/NewUser/getAddress').gives<Address>(address);

// Agreements, guidance pop-ups and others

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
/** `source_type` is "visitor", "login_1" or "login_2"; any other means no pop-up. */
export const getIndexPop = get(
  systemRequest,
  '/app/newUserRun/getIndexPop?udid={udid}&major_id={majorId}&client={client}&user_id={userId}',
).gives<{
  index_pop?: { source_type: string; pop_image: string; link_url: string };
}>({ index_pop: { pop_image: 'needed', link_url: '' } });
export const getTestlibPop = get(
  systemRequest,
  '/app/newUserRun/getTestlibPop?major_id={majorId}&user_id={userId}',
).gives<{
  testlib_pop?: { action: string; desc: string };
}>({ testlib_pop: {} });
export const clearRecord = get(systemRequest, '/app/newUserRun/clearRecord?user_id={userId}');
export const getMarketCourse = post<string>(systemRequest, '/app/NewUser/getMarketCourse');
