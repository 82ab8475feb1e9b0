import type { PracticeUser } from '../../services/records';

export interface CommentState {
  user: PracticeUser | null;
}

declare module '../../core/store/types' {
  interface State {
    comment: CommentState;
  }
}
