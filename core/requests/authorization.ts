export const refreshPath = '/auth/refreshToken';
const autoLoginPath = '/auth/appAutoLogin';

/** The caller names the access token, which need not be the current one. */
const tokenPaths = new Set(['/app/App/checkToken', '/app/App/refreshToken', '/app/App/getUser']);

/** Answered without a sign-in. A path with a query is a path of its own. */
const openPaths = new Set([
  '/auth/appLogin',
  '/auth/visitorLogin',
  '/app/App/login',
  '/app/App/jzLogin',
  '/app/CheckTool/getBackValidate',
  '/app/CheckTool/getValidate',
  '/app/CheckTool/userIsExist',
  '/app/bindPhoneValidate',
  '/app/bindPhone',
  '/auth/regAndLoginNew',
  '/app/UserLogin/restPsw',
  '/app/College/getCollegesWithMajors',
  '/app/UserLogin/getSubjectByMajor',
  '/?service=course.getPublicCourse',
  '/Api/GetMajorInfoNew',
  '/app/wxCheckUser',
  '/Api/getInfoNew',
  '/app/appleCheckUser',
  '/app/appleBindPhoneValidate',
  '/app/appleBindPhone',
  '/Api/Interaction',
  '/Api/GetInfoDetailNew',
  '/app/Course/getPublicLiveCloudUserAccess',
  '/?service=Course.getcourseaccess',
  '/?service=Course.getcourseaccessplayback',
  '/?service=NApp.Advmsg.AdvmsgTypeList',
  '/?service=NApp.Advmsg.GetAdvmsgList',
  '/?service=NApp.Advmsg.SetReadAll',
  '/?service=NApp.Advmsg.SetReadStatus',
  '/?service=NApp.Advmsg.UnreadMsgNum',
]);

/** The `Authorization` of a path: none (undefined), or a token; null where the token it needs is not held. */
export function authorizationOf(
  path: string,
  heldToken: string | null,
  accessToken: string | null = '',
  refreshToken: string | null = '',
) {
  if (path === refreshPath) return `${refreshToken ?? ''},${accessToken ?? ''}`;
  if (path === autoLoginPath) return refreshToken ?? '';
  if (tokenPaths.has(path)) return accessToken;
  return openPaths.has(path) ? undefined : heldToken;
}
