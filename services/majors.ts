import { getCollegesRequest, systemRequest, tikuRequest } from '../core/requests';
import { post } from './build';
import { type College, type Count, college, type ErrorTag, type Major, major, type TestTypeName } from './records';

/** Works before any sign-in. */
export const GetCollegesWithMajors = post(getCollegesRequest, '/app/College/getCollegesWithMajors').gives<College[]>([
  college,
]);
export const GetAllTestType = post(tikuRequest, '/app/TestAlias/getTestAliasAndErrorTag').gives<{
  alias: TestTypeName[];
  error_tag: ErrorTag[];
}>({ alias: [{}], error_tag: [{}] });
/** The major with the user's rights in its subjects. */
export const GetMajorAuth = post<'id' | 'major_id'>(systemRequest, '/app/UserLogin/getMajorAuthNew').gives<Major>(
  major,
);
/** The major without a user's rights; works before any sign-in. */
export const getSubjectByMajor = post<'major_id'>(systemRequest, '/app/UserLogin/getSubjectByMajor').gives<Major>(
  major,
);

export const GetMajorWithOutUser = getSubjectByMajor;

/** `type` 1 chapter practice, 2 tests, 3 wrong questions; the switches are 1 on and 2 off. */
export const updateTestConfig = post<'user_id' | 'type' | 'auto_next' | 'auto_analysis'>(
  systemRequest,
  '/app/testlibModuleConfig/updateConfig',
);
/** `subject_id` takes the id of the major. */
export const getContent = post<'subject_id'>(tikuRequest, '/app/CountDown/getContent').gives<{
  content: string;
  days_left: Count;
}>({});
