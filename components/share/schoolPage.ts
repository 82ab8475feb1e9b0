import { appConfig } from '../../core/settings';

/** The address of a page of the school's WeChat site, for sharing: whoever opens it is signed in there first. */
export const schoolPage = (page: string) => `${appConfig.autoLoginPage}?targetPageUrl=${encodeURIComponent(page)}`;
