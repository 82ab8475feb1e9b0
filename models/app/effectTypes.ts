import type { Reply } from '../../core/requests/types';
import type { PageAdverts } from '../../services/adverts';
import type { Feedback } from '../../services/feedback';
import type { Count, GrantedSignIn, Id, SignInRecord, Tokens, User } from '../../services/records';
import type { AnswerItem } from '../../services/threads';
import type { AppState } from './state';

/** The tab to open once the major stands: 首页, 学习中心, 题库 or 选课. Without one, the home tabs open anew. */
export type TabKey = 'sy' | 'kc' | 'tk' | 'sc';

/** What a sign-in screen got from its server, and how its sign-in differs from the others. */
export interface NewSignIn extends GrantedSignIn {
  /** Sent as "LoginResult"; `major_name` is the current major's unless given. */
  loginResult?: { login_type: string; major_name?: string };
  /** Binds the user to the analytics service. */
  bindAnalytics?: boolean;
  /** Hands the messages of this device to the user. */
  bindDevice?: boolean;
}

export interface MajorChoice {
  majorId: Id;
  /** The signed-in user unless given. */
  uid?: Id;
  isRouterType?: TabKey | null;
}

/** A question to the teachers; with `parent_id`, a further one to an earlier question. */
export interface NewQuestion {
  subject_id: Id;
  major_id: Id;
  question_desc: string;
  parent_id?: Id;
  /** Addresses joined by ','. */
  question_images?: string;
  relation_question_id?: Id;
}

// The signed-in user, the current major and subject, their rights and the platform are never part of a
// payload: an effect reads them itself. Effects that return a reply return it unchecked, also a refused one.
declare module '../../core/store/types' {
  interface Effects {
    // Sign-in

    /** The one road of every sign-in: stores it, puts tokens and user, and does what the screen asks for besides. */
    'app/signIn'(signIn: NewSignIn): Promise<void>;
    /** The user, or nothing when refused, which the user has then been told. */
    'app/login'(fields: { user_name: string; user_pass: string; login_status?: boolean }): Promise<User | undefined>;
    /**
     * Signs this device in as a visitor. Nothing when refused, or when the user has signed in meanwhile. Why it was refused
     * isn't said again where it is repeated.
     */
    'app/visitorLogin'(payload?: { isRepeated: boolean }): Promise<User | undefined>;
    /** Renews the stored sign-in, then opens the major. False when that failed and the screen stays. */
    'app/autoLogin'(payload: { tokens: Partial<Tokens>; majorId: Id }): Promise<boolean>;
    'app/setLocal'(record: Omit<SignInRecord, 'creat_time'>): Promise<void>;
    'app/updateUserInfo'(): Promise<void>;
    /** Opens the user's default major; without one, the choice of major, and then returns false. */
    'app/isNewUser'(): Promise<boolean>;

    // Major and subject

    /** Makes a major current and opens it. False when that failed, or when a newer choice took over. */
    'app/getSubjectsByMajor'(choice: MajorChoice): Promise<boolean>;
    /** Opens the bought major with the first bought subject. */
    'app/UpdateAuthByMarjor'(payload: {
      marjorId: Id;
      activeSubjects: { id: Id }[];
      isRouterType?: TabKey | null;
    }): Promise<void>;
    /**
     * Fetches the rights in a major anew; what is current and where the user is stay. False when refused, though they may
     * be had later.
     */
    'app/UpdateAuthByMarjorWithTiku'(payload: { marjorId: Id; uid?: Id }): Promise<boolean>;
    'app/getCollegesWithMajors'(): Promise<Reply>;
    'app/getAllTestTypeData'(): Promise<Reply>;

    // Profile

    /** Uploads a new avatar, given as Base64, and puts it into `user`. False when the former one stays. */
    'app/updateImg'(payload: { picture: string }): Promise<boolean>;
    'app/getReceAddress'(): Promise<Reply>;
    'app/getFeedbackByPhone'(): Promise<Reply<Feedback>>;
    'app/getCopyright'(): Promise<Reply>;

    // Adverts

    /** `pkid`: 1 home tab, 2 question bank, 6 learning centre, 69 its coupons. Nothing when refused. */
    'app/getExtensionInfo'(payload: { pkid: number }): Promise<Reply<PageAdverts>>;

    // Articles

    /** `type`: 0 viewed, 1 shared, 2 liked, 3 like taken back. */
    'app/addInfoData'(payload: { type: 0 | 1 | 2 | 3; information_id: Id }): Promise<Reply>;
    /** A vote in an article's poll. */
    'app/setStatistics'(payload: { info_id: Id; option_id: Id }): Promise<Reply>;

    // Messages, questions to the teachers

    /** The counts, or 0 when refused. */
    'app/getUnreadNum'(): Promise<AppState['unReadNum']>;
    'app/getAdvmsgTypeList'(): Promise<Reply>;
    'app/getUserUnreadStatus'(): Promise<Reply>;
    'app/submitAnswer'(question: NewQuestion): Promise<Reply<Count>>;
    'app/getAnswersWithUser'(): Promise<Reply<AnswerItem[]>>;
    'app/getAnswer'(payload: { id: Id }): Promise<Reply<AnswerItem[]>>;
  }
}
