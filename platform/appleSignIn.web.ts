import type { AppleAccount } from './appleSignIn';
import { noted } from './noted.web';

/** The browser's Apple user agrees at once. */
export async function signInWithApple(): Promise<AppleAccount | null> {
  noted('apple', 'signIn');
  return { userID: 'sample-apple-user', identityToken: 'sample-identity-token' };
}
