import { wechat } from '../platform/wechat';
import { navigate, type PageTitle, type Route, type RouteName } from './navigation';
import type { ParamsArgument } from './navigation/types';
import { ensureToken } from './startUp/visitor';
import { dispatch, getState } from './store';

/** What analytics calls a page. */
export const pageTitle = (title: string): PageTitle => ({ $title: title, $screen_name: `${title}页面` });

/** Opens a route with the title under which analytics counts it; null stands for no parameters. */
export function routerNavigate<N extends RouteName>(
  routeName: N,
  params: ParamsArgument<N>[0] | ([] extends ParamsArgument<N> ? null : never),
  title: string,
) {
  const withTitle = { ...params, sensorsdataparams: pageTitle(title) };
  dispatch(navigate(routeName, ...([withTitle] as unknown as ParamsArgument<N>)));
}

/** Opens the sign-in: with WeChat where it is installed, else by phone number. */
export async function routerNavigateLogin() {
  // Whatever keeps WeChat from answering must not keep the user from signing in.
  const hasWeChat = await wechat.isInstalled().catch(() => false);
  routerNavigate(hasWeChat ? 'weChatLogin' : 'phoneLogin', null, '登录');
}

/** Whose sign-in the servers have ended, and on which page. */
let interrupted: { student: unknown; page: string | undefined } | undefined;

/**
 * Whether these pages were open when the servers ended the sign-in of the same student, or of any: what he was doing is
 * still there.
 */
export const wereInterrupted = (pages: readonly Route[], student?: unknown) =>
  !!interrupted &&
  (student === undefined || String(interrupted.student) === String(student)) &&
  pages.slice(1).some(({ key }) => key === interrupted?.page);

/** After the servers have ended a sign-in: opens the sign-in, with a visitor's behind it so that requests go on. */
export async function signInAgain() {
  const { app, router } = getState();
  interrupted = { student: app.user.id, page: router.routes.at(-1)?.key };
  dispatch({ type: 'app/updateState', payload: { access_token: null, refresh_token: null } });
  await routerNavigateLogin();
  await ensureToken().catch(() => {});
}
