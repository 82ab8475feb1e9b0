import { glRequest, loginRequest } from '../core/requests';
import type { Shape } from '../core/requests/shape';
import { post, readReply } from './build';
import type { SignIn } from './records';
import { signIn } from './records';

/** The granted sign-in stands one level deeper here. */
interface PasswordSignIn {
  tokens?: SignIn;
}

export const passwordSignIn: Shape<PasswordSignIn> = { tokens: signIn };

interface DeviceSignIn extends SignIn {
  defaultMajorAuth?: { major_name?: string };
}

export const deviceSignIn: Shape<DeviceSignIn> = { ...signIn, defaultMajorAuth: {} };

export const appLogin = post<'user_name' | 'user_pass' | 'login_status?' | 'anonymous_id' | 'udid?'>(
  loginRequest,
  '/auth/appLogin',
).gives<PasswordSignIn>(passwordSignIn);

/** Signs in with the refresh token of the stored sign-in. */
export const appAutoLogin = async (fields: { anonymous_id: string; udid: string }, refreshToken: string | undefined) =>
  readReply<DeviceSignIn>(
    await loginRequest('/auth/appAutoLogin', { method: 'POST', body: fields }, '', refreshToken),
    deviceSignIn,
  );

/** Trades a refused access token for a new one; the refresh token stays. */
export const refreshToken = async (accessToken: string, refreshToken: string | null) =>
  readReply<{ access_token: string }>(
    await loginRequest('/auth/refreshToken', { method: 'POST' }, accessToken, refreshToken),
    {},
  );

export const visitorLoginAction = post<'anonymous_id' | 'udid'>(glRequest, '/auth/visitorLogin').gives<DeviceSignIn>(
  deviceSignIn,
);
