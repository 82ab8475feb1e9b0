import type { Id } from '../app/records';

/** The user as the teaching-practice server knows them. */
export interface PracticeUser {
  id: Id;
  u_id: Id;
  teacher_id?: Id;
}

export interface CommentState {
  user: PracticeUser | null;
}

declare module '../../core/store/types' {
  interface State {
    comment: CommentState;
  }
}
