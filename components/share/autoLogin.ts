import { appConfig } from '../../core/settings';

/** Of the mini program as of the school's web site for WeChat: signs the user in, then shows `page`. */
export const autoLoginPath = (page: string) =>
  `/core/core-auto-login/core-auto-login?targetPageUrl=${encodeURIComponent(page)}`;

/** The address under which a page of the web site is shared. */
export const autoLoginAddress = (page: string) => appConfig.weChatSiteUrl + autoLoginPath(page);
