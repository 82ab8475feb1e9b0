import { modelShow } from '../messages';
import { authorizationOf } from './authorization';
import { encodeForm } from './encode';
import { httpError } from './httpError';
import { succeeded } from './succeeded';
import type { Envelope, Reply, RequestOptions } from './types';

export interface Connections {
  /** The sign-in's tokens, both null before the first one. */
  tokens: {
    get(): { access_token: string | null; refresh_token: string | null };
    set(accessToken: string | null): void;
  };
  /** Asks for a new access token in the place of a refused one. */
  refresh(accessToken: string, refreshToken: string | null): Promise<Reply<{ access_token: string }>>;
  /** Leads to the sign-in screens, once the user has read why. */
  relogin(): void;
}

type Http = (address: string, options: RequestInit) => Promise<Response>;

/** The servers' codes for a sign-in that no longer holds. */
const signedOut: Record<number, string> = {
  401: '验证信息解析失败，请重新登录!',
  403: '没有获取到验证信息，请重新登录!',
  413: '获取到验证信息超时，请重新登录!',
  414: '您的账号已在相同端重复登录，您已被迫下线!',
  415: '您的账号已在其它端登录，您已被迫下线!',
  419: '您还没有登录，请先登录后再进行操作!',
  420: '刷新验证信息失败，请重新登录!',
};
const tokenExpired = 416;

/** Whether the servers refused the sign-in rather than the request. */
export const endsSignIn = (reply: Reply) => Number(reply?.ret) in signedOut;

function toEnvelope(body: Envelope): Envelope {
  if (Array.isArray(body)) return body;
  const { status, ...rest } = body;
  return { ...rest, ...(status && { orderStatus: status }), status: body.ret };
}

const headers = (authorization?: string) => ({
  'Content-Type': 'application/x-www-form-urlencoded',
  ...(authorization !== undefined && { Authorization: authorization }),
});

/** The one road to the school's servers. */
export function createRequestLayer(http: Http, { tokens, refresh, relogin }: Connections) {
  let refreshing = false;

  async function send(address: string, options: RequestInit, again = false): Promise<Envelope> {
    const response = await http(address, options);
    if (!response.ok) throw httpError(response);
    const body: Envelope = await response.json();
    const code = Number(body?.ret);
    if (code === tokenExpired) return refreshing || again ? {} : refreshAndSend(address, options);
    refreshing = false;
    const message = signedOut[code];
    if (message) modelShow({ title: '提醒', content: message, onClose: relogin, onConfirm: relogin });
    return toEnvelope(body);
  }

  async function refreshAndSend(address: string, options: RequestInit): Promise<Envelope> {
    const { access_token: refused, refresh_token: refreshToken } = tokens.get();
    tokens.set(null);
    refreshing = true;
    if (!refused) return {};
    const reply = await refresh(refused, refreshToken).catch(() => undefined);
    refreshing = false;
    // Refused for good: the token stays away until the next sign-in.
    if (reply?.ret !== undefined && !succeeded(reply)) return {};
    const fresh = reply?.data?.access_token;
    // Without a usable answer the old token comes back, so that the next request tries again. A sign-in
    // may have set a token of its own meanwhile.
    if (tokens.get().access_token === null) tokens.set(fresh ?? refused);
    if (!fresh) return {};
    return send(address, { ...options, headers: headers(fresh) }, true).catch(() => ({}));
  }

  return async (
    server: string,
    path: string,
    { method, body }: RequestOptions,
    accessToken?: string | null,
    refreshToken?: string | null,
  ): Promise<Reply> => {
    const authorization = authorizationOf(path, tokens.get().access_token, accessToken, refreshToken);
    if (authorization === null) return undefined;
    const isForm = method === 'POST' || method === 'PUT';
    return send(server + path, {
      method,
      body: isForm ? encodeForm(body) : undefined,
      credentials: 'include',
      headers: headers(authorization),
    });
  };
}
