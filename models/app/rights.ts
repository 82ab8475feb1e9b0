import type { Flag, Id, Major, Subject, TestlibPermission, User } from '../../services/records';
import { sameId } from '../ids';
import { currentMajorRecord, currentSubject } from './currentSubject';
import type { AppState } from './state';

type Chosen = Pick<AppState, 'majorWithSubjectMsg' | 'currentMajor'>;

/** A right that may come as 1 or 0, as their text, or as true or false. */
export const isGranted = (flag?: Flag) => Boolean(flag) && flag !== '0';

export const isVisitor = (user: User) => sameId(user.is_visitor, 1);

/** Who has not signed in yet is no more than a visitor, nor is he whose sign-in the school has ended. */
export const isSignedIn = ({ user, refresh_token }: Pick<AppState, 'user' | 'refresh_token'>) =>
  Boolean(user.id) && !isVisitor(user) && refresh_token !== null;

/** The rights held in the current major are those of the user before, or from before a purchase; his own are on their way. */
export function lacksRights(app: Chosen & Pick<AppState, 'user'>) {
  const rightsOf = currentMajorRecord(app)?.rightsOf;
  return rightsOf !== undefined && !sameId(rightsOf, app.user.id);
}

const normal = { id: 1, name: '普通用户' } as const;
const vip = { id: 2, name: 'vip用户' } as const;
const visitor = { id: 3, name: '游客用户' } as const;
export type UserRights = typeof normal | typeof vip | typeof visitor;

/** 2 when the user is a VIP of the current subject, else 1, visitors included. */
export const userJurisdiction = (app: Chosen) => (isGranted(currentSubject(app)?.is_vip) ? 2 : 1);

/** The user's level in the current subject. */
export function newUserRights(app: Chosen & Pick<AppState, 'user' | 'refresh_token'>): UserRights {
  if (!isSignedIn(app)) return visitor;
  return userJurisdiction(app) === 2 ? vip : normal;
}

/** The level as adverts and live rooms know it. */
export const powerId = (rights: UserRights) => rights.id + 5;

/** Whether a tile of the question bank is among the user's features. */
export const tkPowerStatus = (tile: { id: Id }, permissions: readonly TestlibPermission[]) =>
  permissions.some(({ auth_code }) => sameId(auth_code, tile.id));

export interface SubjectAuth {
  Course: 0 | 1 | 2 | true | null;
  FreeCourse: 0 | 1 | 2 | true | null;
  tiku: 0 | 1 | 2 | true | null;
}

const auth = (state: Partial<SubjectAuth>): SubjectAuth => ({ Course: null, FreeCourse: null, tiku: null, ...state });

/** 0: the subject has none; 1: it is closed to the user; 2: open. */
function openness(has: Id | undefined, isOpen: Flag | undefined) {
  if (sameId(has, 0)) return 0;
  if (!sameId(has, 1)) return null;
  return isGranted(isOpen) ? 2 : 1;
}

/** What the user may do in a subject: its main right (mode 0), its question bank (1), course (2) or free course (3). */
export function systemAuth(subject: Subject, mode: number, major?: Pick<Major, 'id' | 'free_course'>) {
  const { active, course_active, free_course, has_course, has_testlib } = subject;
  if (mode === 0) {
    if (sameId(has_course, 1) && isGranted(course_active)) return auth({ Course: true });
    return isGranted(active) && isGranted(free_course) ? auth({ FreeCourse: true }) : auth({ tiku: true });
  }
  if (mode === 1) {
    const tiku = openness(has_testlib, active);
    return tiku === null ? null : auth({ tiku });
  }
  if (mode === 2) {
    const Course = openness(has_course, course_active);
    return Course === null ? null : auth({ Course });
  }
  if (mode === 3) {
    const isOpen = sameId(major?.id, 19) ? course_active : active;
    if (isGranted(isOpen) && isGranted(free_course)) return auth({ FreeCourse: 1 });
    return auth({ FreeCourse: isOpen === false && isGranted(major?.free_course) ? 2 : 0 });
  }
  return null;
}

/** The marketing group of a user of major 2, by where the subject came from; 0 for all others. */
export function MarketingAuth(app: Chosen) {
  const subject = sameId(app.currentMajor.majorId, 2) ? currentSubject(app) : undefined;
  if (!subject) return { MarketingAuth: 0 };
  if (!sameId(subject.source_id, 14)) return { MarketingAuth: 1 };
  if (sameId(subject.soft_id, 98)) return { MarketingAuth: 2 };
  return { MarketingAuth: subject.create_time && subject.create_time < '2018-05-20' ? 3 : 5 };
}
