import type { Shape } from '../core/requests/shape';
/** What the servers send as an id: a number, or its text. Compare with `sameId`. */
export type Id = number | string;

/** A number, or its text: convert it before reckoning or comparing. */
export type Count = number | string;

/** 1 or 0, as a number or its text; now and then a plain boolean. */
export type Flag = number | string | boolean | null;

export interface Tokens {
  access_token: string;
  refresh_token: string;
}

export interface User {
  id?: Id;
  user_nicename?: string;
  user_name?: string;
  user_phone?: string;
  user_qq?: string;
  image_icon?: string;
  sex?: Id;
  birthday?: string;
  /** Missing or 0 when none has been chosen. */
  user_def_major_id?: Id;
  /** 1 for a device account without a phone number. */
  is_visitor?: Id;
  /** The bound WeChat identity; empty without one. */
  union_id?: string;
  /** 1 when the account must bind WeChat before going on. */
  need_bind_wechat?: Id;
  show_feedback?: Flag;
  /** A list, or a record by major id. */
  majors?: unknown;
}

/** The stored sign-in, under "token". */
export interface SignInRecord {
  tokens: Partial<Tokens>;
  creat_time: string;
  expires?: number;
  allTestTypeData?: unknown;
  user?: User;
}

/** One feature of the question bank and whether the user may use it. */
export interface TestlibPermission {
  auth_code: Id;
  auth_name: string;
  auth_status: Id;
  pop_type?: Id;
}

export interface Subject {
  id: Id;
  subject_name: string;
  free_course?: Flag;
  /** The subject's question bank is open to the user. */
  active?: Flag;
  /** The subject's course is open to the user. */
  course_active?: Flag;
  has_course?: Id;
  has_testlib?: Id;
  is_vip?: Flag;
  has_handle?: Flag;
  testlib_permission: TestlibPermission[];
  /** Copied from the major where the current subject is looked up. */
  has_learning_plan?: Flag;
  source_id?: Id;
  soft_id?: Id;
  create_time?: string;
}

export const subject: Shape<Subject> = { testlib_permission: [{}] };

/** Practice defaults: type 1 chapter practice, 2 timed tests, 3 wrong questions; 1 on, 2 off. */
export interface PracticeDefaults {
  type: Id;
  auto_next: Id;
  auto_analysis: Id;
}

export interface ExpiringCourse {
  course_name: string;
  sales_price: Id;
}

export interface Major {
  id: Id;
  major_name: string;
  belong: Id;
  belong_name: string;
  subjects: Subject[];
  /** The courses that the user has bought, by the id of their subject. */
  courses: { id: Id; active: Flag }[];
  testlib_module_config: PracticeDefaults[];
  public_course?: Flag;
  softs: Id[];
  has_learning_plan?: Flag;
  free_course?: Flag;
  expire_info: ExpiringCourse[];
  /** The user for whom the client asked, whose rights these are; null: he has bought more since. */
  rightsOf?: Id | null;
}

export const major: Shape<Major> = {
  subjects: [subject],
  courses: [{}],
  testlib_module_config: [{}],
  softs: [],
  expire_info: [{ course_name: '' }],
};

export interface CurrentMajor {
  collectId: Id | null;
  collectName: string;
  majorId: Id | null;
  majorName: string;
  subjectId: Id | null;
  subjectName: string;
  freeCourse: Flag;
}

export interface College {
  id: Id;
  college_name: string;
  majors: { id: Id; major_name: string; [field: string]: unknown }[];
  [field: string]: unknown;
}

export const college: Shape<College> = { majors: [{}] };

/** The question types' names by alias id; several may share one `test_type`. */
export interface TestTypeName {
  id: Id;
  test_type_id?: Id;
  alias_name: string;
}

/** A tag that the user may put on a wrong question. */
export interface ErrorTag {
  id: Id;
  tag_name: string;
}

export interface Teacher {
  id: Id;
  nickname: string;
}

/** What a server answers to a sign-in. */
export interface SignIn {
  tokens?: Tokens;
  user?: User;
}

export const signIn: Shape<SignIn> = { tokens: {}, user: {} };

export interface GrantedSignIn {
  tokens: Tokens;
  user: User & { id: Id };
}

/** Without tokens, or without a user, nobody is signed in. */
export const isGrantedSignIn = <S extends SignIn>(answer: S | undefined | false): answer is S & GrantedSignIn =>
  !!answer && !!answer.tokens?.access_token && !!answer.user?.id;

/** A server's own verdict inside a reply that got through; what each code means differs by call. */
export interface Outcome {
  code: Count;
  msg?: string;
}

export interface Address {
  id: Id;
  username: string;
  telnumber: string;
  provincename: string;
  cityname: string;
  region: string;
  detailinfo: string;
  /** 1 for the user's default address. */
  default_option?: Count;
}

export const address: Shape<Address> = {
  username: '',
  telnumber: '',
  provincename: '',
  cityname: '',
  region: '',
  detailinfo: '',
};

/** A video of the learning assistant. */
export interface HelperVideo {
  id: Id;
  title: string;
  desc: string;
  video_url: string;
  detail: string;
}

/** The user as the teaching-practice server knows them. */
export interface PracticeUser {
  id: Id;
  /** The id under which the rest of the school knows the user. */
  u_id: Id;
  /** The subject whose lectures the user practises. */
  subject_id?: Id;
  /** Who comments the user's lectures. */
  teacher_id?: Id;
}
