import type { Major, Subject, User } from '../../services/records';
import { majorOf } from '../testStore';
import { currentSubject } from './currentSubject';
import { initialState } from './initialState';
import { MarketingAuth, newUserRights, powerId, systemAuth, tkPowerStatus, userJurisdiction } from './rights';

const subjectOf = (fields: Partial<Subject> = {}): Subject => ({
  id: 21,
  subject_name: '综合素质',
  testlib_permission: [],
  ...fields,
});
const appOf = (subject: Subject, user: User = { id: 7 }, major: Partial<Major> = {}) => ({
  ...initialState,
  user,
  refresh_token: 'refresh',
  currentMajor: { ...initialState.currentMajor, majorId: '2', subjectId: '21' },
  majorWithSubjectMsg: [majorOf({ id: 2, subjects: [subject], ...major })],
});

test('the current subject carries the learning plan of its major, and is the same record each time', () => {
  const app = appOf(subjectOf(), {}, { has_learning_plan: 1 });
  expect(currentSubject(app)).toEqual({ ...subjectOf(), has_learning_plan: 1 });
  expect(currentSubject(app)).toBe(currentSubject({ ...app }));
});

test.each<[string, Partial<Subject>, User, number, number]>([
  ['a student', { is_vip: 0 }, { id: 7 }, 6, 1],
  ['a student whose 0 comes as text', { is_vip: '0' }, { id: 7 }, 6, 1],
  ['a VIP', { is_vip: true }, { id: 7, is_visitor: 0 }, 7, 2],
  ['a visitor, whatever the subject says', { is_vip: 1 }, { id: 7, is_visitor: 1 }, 8, 2],
  ['nobody yet', {}, {}, 8, 1],
])('the level of %s', (_, subject, user, power, jurisdiction) => {
  const app = appOf(subjectOf(subject), user);
  expect(powerId(newUserRights(app))).toBe(power);
  expect(userJurisdiction(app)).toBe(jurisdiction);
});

test('a student without a known subject is a normal user', () => {
  expect(newUserRights({ ...appOf(subjectOf({ is_vip: 1 })), majorWithSubjectMsg: [] }).name).toBe('普通用户');
});

test.each<[number, Partial<Subject>, Partial<Major> | undefined, object | null]>([
  [0, { has_course: 1, course_active: 1 }, undefined, { Course: true }],
  [0, { has_course: 1, active: 1, free_course: 1 }, undefined, { FreeCourse: true }],
  [0, { active: 1 }, undefined, { tiku: true }],
  [1, { has_testlib: 0, active: true }, undefined, { tiku: 0 }],
  [1, { has_testlib: '1', active: false }, undefined, { tiku: 1 }],
  [1, { has_testlib: 1, active: 1 }, undefined, { tiku: 2 }],
  [1, {}, undefined, null],
  [2, { has_course: '1', course_active: true }, undefined, { Course: 2 }],
  [2, { has_course: 0 }, undefined, { Course: 0 }],
  [3, { active: true, free_course: 1 }, { id: 2 }, { FreeCourse: 1 }],
  [3, { active: true, course_active: false, free_course: 1 }, { id: 19, free_course: 1 }, { FreeCourse: 2 }],
  [3, { active: false }, { id: 2 }, { FreeCourse: 0 }],
  [4, {}, undefined, null],
])('mode %i of a subject with %j', (mode, subject, major, state) => {
  const expected = state && { Course: null, FreeCourse: null, tiku: null, ...state };
  expect(systemAuth(subjectOf(subject), mode, major as Major)).toEqual(expected);
});

test.each([
  [{ source_id: 1 }, 1],
  [{ source_id: 14, soft_id: '98' }, 2],
  [{ source_id: 14, soft_id: 1, create_time: '2018-05-19 23:59:59' }, 3],
  [{ source_id: 14, soft_id: 1, create_time: '2018-05-20 00:00:00' }, 5],
])('the marketing group of %j is %i', (subject, group) => {
  expect(MarketingAuth(appOf(subjectOf(subject)))).toEqual({ MarketingAuth: group });
});

test('a tile is shown only with its right', () => {
  const rights = [{ auth_code: '5', auth_name: '', auth_status: 0 }];
  expect([tkPowerStatus({ id: 5 }, rights), tkPowerStatus({ id: 6 }, rights)]).toEqual([true, false]);
});
