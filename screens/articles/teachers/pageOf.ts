import type { FeaturedTeacher } from '../../../services/teachers';
import type { TeacherParams } from './params';

/** With what a teacher's page opens from the list. A guest has no id as a teacher: the account's takes its place. */
export const pageOf = ({ id, teacher_id, account_id }: FeaturedTeacher): TeacherParams => ({
  teacherId: teacher_id === undefined || teacher_id === '' ? account_id : teacher_id,
  accountId: id || account_id,
  fromPage: 'index',
});
