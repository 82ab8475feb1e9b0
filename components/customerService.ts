import { rnSensorsAnalytics } from '../core/analytics';
import { showToast } from '../core/messages';
import { push } from '../core/navigation';
import { routerNavigateLogin } from '../core/pages';
import { percentEncode } from '../core/requests/encode';
import { appConfig } from '../core/settings';
import { dispatch, getState } from '../core/store';
import { openLink } from '../platform/links';
import { wechat } from '../platform/wechat';
import type { ServiceContact } from '../services/goodsDetail';
import type { Id } from '../services/records';

const noWeChat = '未检出到微信, 请安装后使用！';

const userConsult = (page: string) => rnSensorsAnalytics('UserConsult', { original_page: page });

// WeChat

/** The gate before whatever needs WeChat: runs `then` and gives its result, or says why it cannot. */
export async function arouseWeChat<T>(
  then: () => T | Promise<T>,
  { withoutAppId = 'appid, 获取失败！', withoutWeChat = noWeChat } = {},
): Promise<T | undefined> {
  const stop = (msg: string) => void showToast({ msg });
  if (!appConfig.wechatAppId) return stop(withoutAppId);
  if (!(await wechat.register().catch(() => false))) return stop('该应用还没有注册，请联系客服！');
  if (!(await wechat.supportsOpenApi().catch(() => false))) return stop(withoutWeChat);
  return then();
}

export const checkIsInstallWeChat = () => wechat.isInstalled();

/** Opens a customer-service chat in WeChat, by its account or link. */
export const openWeChatChat = (account: string, corpId?: string | null) =>
  arouseWeChat(() => wechat.openCustomerService({ account, corpId: corpId ?? '' }).catch(console.log));

/** Opens the WeChat chat that an article's label or a message names. */
export const openNamedChat = (name: string) => arouseWeChat(() => wechat.openChat(name).catch(console.log));

export function routePushConsultWeChat(account: string, page = '其它', corpId?: string | null) {
  userConsult(page);
  return openWeChatChat(account, corpId);
}

/** Takes the program's user name, its type and a page in it; without WeChat nothing happens. */
export async function newRoutePushMiniProgram(parts?: string[]) {
  if (!parts || !(await wechat.isInstalled().catch(() => false))) return;
  const [userName = '', type, path = ''] = parts;
  await wechat.launchMiniProgram({ userName, type: Number(type), path }).catch(console.log);
}

/** A link that gives the user a contact of the school's WeChat Work; its host follows the scheme or a first part. */
function isContactLink(link: string) {
  const parts = link.split('/');
  return parts.includes(appConfig.weChatWorkHost, 1) && parts.includes('ca', 1);
}

/** Opens a contact link in WeChat and any other as a page; `pageType` is the kind of that page. */
export function openWorkWeChatUrl(pageType: string, link: string, title: string) {
  if (!isContactLink(link)) return dispatch(push('webview', { type: pageType, routeName: title, path: link }));
  const profile = encodeURIComponent(`${link}?customer_channel=WORK`);
  openLink(appConfig.weChatWorkProfileLink + profile).catch(() => showToast({ msg: noWeChat }));
}

// The school's own chat page

const groups: Record<string, string> = { 29: appConfig.consultGroup29, 30: appConfig.consultGroup30 };

/** The chat page's code of a consultation group; group 29 unless one is given. */
export const filterSubjectType = (group?: Id | null) => groups[group || 29] ?? String(group);

/** The chat page for the signed-in user. */
export function consultAddress(group?: Id | null) {
  const { id, user_nicename, image_icon } = getState().app.user;
  const query = Object.entries({
    u: appConfig.consultAccount,
    g: filterSubjectType(group),
    uid: id,
    name: user_nicename ?? '',
    avatar: image_icon ?? '',
  }).flatMap(([name, value]) => (value === undefined ? [] : `${name}=${percentEncode(String(value))}`));
  return `${appConfig.consultUrl}?${query.join('&')}`;
}

export function routePushConsult(group?: Id | null, title?: string | null, page = '其它') {
  userConsult(page);
  dispatch(push('webview', { type: 'zx', routeName: title || '咨询', path: consultAddress(group) }));
}

/** Goods and orders say how customer service is reached for them. */
type ContactRoad = (contact: ServiceContact, page: string) => unknown;

const contactRoads: Record<number, ContactRoad> = {
  1: ({ value, value_new, corporate_id }, page) =>
    value_new ? routePushConsultWeChat(value_new, page, corporate_id) : routePushConsult(value, page),
  2({ value }, page) {
    if (!value) return;
    userConsult(page);
    openWorkWeChatUrl('goods', value, '咨询');
  },
  3: ({ value }) => value && newRoutePushMiniProgram(value.split(',')),
  4: ({ value, corporate_id }, page) => value && routePushConsultWeChat(value, page, corporate_id),
};

export const contactService = (contact: ServiceContact | undefined, page: string) =>
  contact && contactRoads[Number(contact.type)]?.(contact, page);

// The account that serves a major

const accounts: Record<string, string> = {
  2: appConfig.customerServiceMajor2And14,
  14: appConfig.customerServiceMajor2And14,
  4: appConfig.customerServiceMajor4And20,
  20: appConfig.customerServiceMajor4And20,
  3: appConfig.customerServiceMajor3,
};

export const customerServiceAccount = (majorId?: Id | null) =>
  accounts[majorId ?? ''] ?? appConfig.customerServiceDefault;

/** The WeChat chat that serves the user's major. */
export const handleCustomerService = (page = '我的课程') =>
  routePushConsultWeChat(customerServiceAccount(getState().app.currentMajor.majorId), page);

export const goLandingPage = routerNavigateLogin;
