import { glRequest, loginRequest } from '../core/requests';
import { post } from './build';
import type { SignIn } from './records';

/** The granted sign-in stands one level deeper here. */
interface PasswordSignIn {
  tokens: SignIn;
}

interface DeviceSignIn extends SignIn {
  defaultMajorAuth?: { major_name?: string } | null;
}

export const appLogin = post<'user_name' | 'user_pass' | 'login_status?' | 'anonymous_id' | 'udid?'>(
  loginRequest,
  '/auth/appLogin',
)<PasswordSignIn>;

/** Signs in with the refresh token of the stored sign-in. */
export const appAutoLogin = (fields: { anonymous_id: string; udid: string }, refreshToken: string | undefined) =>
  loginRequest<DeviceSignIn>('/auth/appAutoLogin', { method: 'POST', body: fields }, '', refreshToken);

/** Trades a refused access token for a new one; the refresh token stays. */
export const refreshToken = (accessToken: string, refreshToken: string | null) =>
  loginRequest<{ access_token: string }>('/auth/refreshToken', { method: 'POST' }, accessToken, refreshToken);

export const visitorLoginAction = post<'anonymous_id' | 'udid'>(glRequest, '/auth/visitorLogin')<DeviceSignIn>;
