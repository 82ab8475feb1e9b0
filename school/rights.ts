/*
 * Turns an account's memberships, banks and softs into what it may open in one major. Membership,
 * bank and practice build on each other, and the subjects and their features are then marked from
 * these results. An unknown major gives undefined.
 */
import { courses } from './data/courses.ts';
import { colleges, expiring, features, findMajor, interviewFeatures } from './data/majors.ts';
import type { Account } from './school.ts';

/** A major as one user sees it: its subjects with what they may use. Without a user, a visitor's. */
export function rightsOf(account: Account | undefined, majorId: number) {
  const college = colleges.find(({ majors }) => majors.some(({ id }) => id === majorId));
  const major = findMajor(majorId);
  if (!college || !major) return undefined;

  // Without an account all three come out false. A membership includes the bank, and a bank
  // includes practice. A registered user with neither may still practise unless questionsFor is
  // 'vip', but only with features that aren't vipOnly. is_vip follows hasBank, so a bank alone
  // sets it to 1.
  const isVip = account?.vip.includes(majorId) ?? false;
  const hasBank = isVip || (account?.banks.includes(majorId) ?? false);
  const mayPractise = hasBank || (major.questionsFor !== 'vip' && account?.user.is_visitor === 0);
  const offered = (majorId === 19 ? interviewFeatures : features).filter(([code]) => !major.without?.includes(code));
  return {
    id: major.id,
    major_name: major.name,
    belong: college.id,
    belong_name: college.name,
    public_course: 1,
    has_learning_plan: isVip,
    softs: [...(isVip ? [`${majorId}01`] : []), ...(account?.softs.map(String) ?? [])],
    expire_info: (isVip && expiring[majorId]) || [],
    testlib_module_config: account?.practice ?? [],
    subjects: major.subjects.map((subject) => ({
      id: subject.id,
      subject_name: subject.name,
      free_course: true,
      active: mayPractise && subject.has !== 'course',
      course_active:
        isVip ||
        courses.some(({ soft, ...course }) => course.subject === subject.id && account?.softs.includes(soft[0])),
      has_course: subject.has === 'questions' ? 0 : 1,
      has_testlib: subject.has === 'course' ? 0 : 1,
      is_vip: hasBank ? 1 : 0,
      has_handle: isVip,
      testlib_permission: offered.map(([code, key, vipOnly, offer]) => ({
        auth_code: code,
        auth_name: key,
        auth_status: hasBank || (mayPractise && !vipOnly) ? 1 : 0,
        pop_type: offer,
      })),
    })),
  };
}
