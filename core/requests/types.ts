/** What every server answers: the school's JSON envelope. */
export interface Envelope<T = unknown> {
  /** 200 is success, as a number or its text. */
  ret?: number | string;
  data?: T;
  /** A text for the user. */
  msg?: string;
  /** The order server's result code, in place of `ret`. */
  code?: number | string;
  /** The `status` that the server sent; `status` itself equals `ret`. */
  orderStatus?: unknown;
  status?: number | string;
}

/**
 * The reply to a request: the envelope; an empty one where the sign-in could not be refreshed; nothing
 * where the request could not be sent for want of a token. A lost connection rejects.
 */
export type Reply<T = unknown> = Envelope<T> | undefined;

export interface RequestOptions {
  method: string;
  body?: Record<string, unknown> | null;
}

export type RequestFunction = <T = unknown>(
  path: string,
  options: RequestOptions,
  accessToken?: string | null,
  refreshToken?: string | null,
) => Promise<Reply<T>>;
