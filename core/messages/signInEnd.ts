import { observable } from '../observable';

export interface SignInEnd {
  reason: string;
  /** Leads to the sign-in. */
  goOn(): void;
  /** Has been read, and is about to lead on. */
  isRead?: boolean;
}

/**
 * Why the servers have ended the sign-in, until the student has read it or somebody has signed in. Meanwhile pages show no
 * windows of their own and say nothing: whatever fails then, fails for this.
 */
export const signInEnd = observable<SignInEnd | null>(null);
