import type { Reply } from '../../core/requests/types';
import type { Id } from '../../services/records';

// The signed-in user, the current major and subject and the platform are never part of a payload.
declare module '../../core/store/types' {
  interface Effects {
    /** Loads the figures of the learning centre. */
    'courseList/getCourseIndexGetIndexStat'(): Promise<Reply>;
    /** Tells the server that the user enters or leaves a lesson now. */
    'courseList/courseIndexSaveRecordModels'(payload: { lesson_id: Id; type: 'enter' | 'out' }): Promise<Reply>;
  }
}
