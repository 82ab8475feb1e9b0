import { signInAsync } from 'expo-apple-authentication';

export interface AppleAccount {
  userID: string;
  identityToken: string;
}

/** Asks the user to sign in with Apple; null when the user thinks better of it. */
export async function signInWithApple(): Promise<AppleAccount | null> {
  try {
    const { user, identityToken } = await signInAsync();
    return identityToken ? { userID: user, identityToken } : null;
  } catch (error) {
    if ((error as { code?: string }).code !== 'ERR_REQUEST_CANCELED') console.warn('Apple sign-in:', error);
    return null;
  }
}
