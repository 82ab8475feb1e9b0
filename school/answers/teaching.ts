import type { Answers } from '../asked.ts';

/** The server of the trial lectures; it knows a user by the subject that was registered last. */
export const teaching: Answers = {
  '/?s=JZApp.User.AddUser': (asked) => {
    const id = asked.number('u_id');
    return { users: { id: 5000 + id, u_id: id, subject_id: asked.number('subject_id'), teacher_id: 1 } };
  },
};
