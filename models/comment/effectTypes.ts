import type { Reply } from '../../core/requests/types';

declare module '../../core/store/types' {
  interface Effects {
    /** Registers the signed-in user with the teaching-practice server, for the current subject. */
    'comment/syncUser'(): Promise<Reply>;
  }
}
