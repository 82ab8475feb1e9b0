import { within } from '../delay';
import { signInEnd } from '../messages';
import { answerWithin } from './answerWithin';
import { authorizationOf, refreshPath } from './authorization';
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
const renewalRefused = 420;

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

/** The empty envelope of a request that went out with a renewed token and got no answer: the server may have done it. */
const lost: Envelope = Object.freeze({});

/** Whether a request may have been done although its envelope is empty; any other empty one stands for a request undone. */
export const wasLost = (reply: Reply) => reply === lost;

/** How long an answer and a renewal may take before they count as lost: Android would wait for ever. */
const [longest, patience] = [60_000, 20_000];

/** The one road to the school's servers. */
export function createRequestLayer(http: Http, { tokens, refresh, relogin }: Connections) {
  /** A sign-in goes by its refresh token, which a renewal leaves as it is. */
  const isHeld = (signIn: string | null) => tokens.get().refresh_token === signIn;

  async function send(address: string, options: RequestInit): Promise<Envelope> {
    const response = await http(address, options);
    if (!response.ok) throw httpError(response);
    return response.json();
  }

  const ask = (address: string, options: RequestInit) =>
    answerWithin(longest, (signal) => send(address, { ...options, signal }));

  /**
   * A refusal is for the sign-in with which was asked: who has signed in since is not told, nor sent to sign in. However
   * many requests are refused, he is told once.
   */
  function receive(body: Envelope, signIn: string | null) {
    const reason = signedOut[Number(body?.ret)];
    if (reason && isHeld(signIn) && !signInEnd.get()) {
      signInEnd.set({ reason, goOn: () => isHeld(signIn) && relogin() });
    }
    return toEnvelope(body);
  }

  /** A new access token in the place of the held one, which stays away meanwhile. */
  async function renew() {
    const { access_token: refused, refresh_token: signIn } = tokens.get();
    if (refused === null) return undefined;
    tokens.set(null);
    const reply = await within(patience, refresh(refused, signIn)).catch(() => undefined);
    // Refused for good: the token stays away until the next sign-in.
    if (endsSignIn(reply)) return undefined;
    const fresh = succeeded(reply) ? reply.data?.access_token : undefined;
    // Without a new token the old one comes back, so that the next request tries again.
    if (isHeld(signIn) && tokens.get().access_token === null) tokens.set(fresh ?? refused);
    return fresh;
  }

  async function renewAndAsk(address: string, options: RequestInit, signIn: string | null): Promise<Envelope> {
    const fresh = isHeld(signIn) && (await renew());
    if (!fresh) return {};
    const body = await ask(address, { ...options, headers: headers(fresh) }).catch(() => undefined);
    if (!body) return lost;
    return Number(body.ret) !== tokenExpired ? receive(body, signIn) : {};
  }

  return async (
    server: string,
    path: string,
    { method, body }: RequestOptions,
    accessToken?: string | null,
    refreshToken?: string | null,
  ): Promise<Reply> => {
    const { access_token, refresh_token: signIn } = tokens.get();
    const authorization = authorizationOf(path, access_token, accessToken, refreshToken);
    if (authorization === null) return undefined;
    const isForm = method === 'POST' || method === 'PUT';
    const address = server + path;
    const options: RequestInit = {
      method,
      body: isForm ? encodeForm(body) : undefined,
      credentials: 'include',
      headers: headers(authorization),
    };
    const answer = await ask(address, options);
    if (Number(answer?.ret) !== tokenExpired) return receive(answer, signIn);
    // What renews a token cannot be renewed itself.
    if (path === refreshPath) return receive({ ...answer, ret: renewalRefused }, signIn);
    return renewAndAsk(address, options, signIn);
  };
}
