import { openReaders } from './answers/articles.ts';
import { openClock } from './courses/clock.ts';
import { earlierLearning, type Learning } from './courses/learning.ts';
import { accounts, earlierStudent, samplePassword } from './data/accounts.ts';
import { keptAnswers } from './data/threads.ts';
import { earlierStudy } from './history.ts';
import { openLectures } from './lectures.ts';
import type { Buyer } from './mall/buyers.ts';
import { openMail } from './messages/mail.ts';
import type { Study } from './study.ts';

export interface User {
  id: number;
  user_nicename: string;
  user_phone: string;
  user_qq: string;
  image_icon: string;
  /** "1" a man, "0" a woman; the number 0 until it is known. */
  sex: string | 0;
  birthday: string;
  user_def_major_id: number;
  is_visitor: 0 | 1;
  union_id: string;
  open_id: string;
  need_bind_wechat: 0 | 1;
  show_feedback: 0 | 1;
}

export interface Account {
  user: User;
  password: string;
  /** The majors in which the user is a VIP. */
  vip: number[];
  /** The majors whose question bank he has bought, and the courses bought, by their `soft`. */
  banks: number[];
  softs: number[];
  /** How practice goes on: type 1 chapters, 2 tests, 3 wrong questions; 1 on, 2 off. */
  practice: { type: number; auto_next: number; auto_analysis: number }[];
}

export type NewAccount = Partial<User> & { id: number; password?: string; vip?: number[] };

/** Visitors get ids from here on. */
const firstVisitor = 900001;

/** What a run changes, kept in memory: a school begins anew each time it is opened. */
export function openSchool() {
  return {
    accounts: accounts.map((account) => newAccount({ password: samplePassword, ...account })),
    /** The visitor of each device. */
    visitors: new Map<string, number>(),
    /** The accounts given up, whose tokens open nothing any more. */
    cancelled: new Set<number>(),
    /** The phone numbers that were sent a code. */
    codesSent: new Set<string>(),
    /** Apple's users and their accounts. */
    appleUsers: new Map<string, number>(),
    /** The WeChat user of the phone that signs in. */
    wechatUser: 'wechat-10001',
    /** Tokens given before have run out. */
    tokensFrom: 0,
    lastToken: 0,
    /** What each user has practised. */
    studies: new Map<number, Study>([[earlierStudent, earlierStudy()]]),
    /** Likes and stars on the teachers' answers. */
    marks: new Set(keptAnswers.map(({ student, id }) => `collect ${student} ${id}`)),
    readers: openReaders(),
    /** What each user has done in the learning centre. */
    learning: new Map<number, Learning>([[earlierStudent, earlierLearning()]]),
    /** What each user has bought and claimed. */
    buyers: new Map<number, Buyer>(),
    /** What was bought since the school opened, the newest first. */
    sales: [] as { goods: number; user: number; time: number }[],
    /** So many have joined every group and team since the school opened. */
    friends: 0,
    /** By so much everything has become dearer. */
    surcharge: 0,
    /** What is empty or missing is sent in other forms, see `careless.ts`. */
    isCareless: false,
    clock: openClock(),
    /** How long the school takes to answer what students write, in ms. */
    answersAfter: 60_000,
    ...openMail(),
    /** The trial lectures of all candidates. */
    lectures: openLectures(),
    uploads: new Map<string, Buffer>(),
  };
}

export type School = ReturnType<typeof openSchool>;

function newAccount({ password = '', vip = [], ...user }: NewAccount): Account {
  return {
    password,
    vip,
    banks: [],
    softs: [],
    practice: [
      { type: 1, auto_next: 2, auto_analysis: 1 },
      { type: 2, auto_next: 1, auto_analysis: 1 },
      { type: 3, auto_next: 2, auto_analysis: 1 },
    ],
    user: {
      user_nicename: `学员${user.user_phone?.slice(-4)}`,
      user_phone: '',
      user_qq: '',
      image_icon: '',
      sex: 0,
      birthday: '',
      user_def_major_id: 0,
      is_visitor: 0,
      union_id: '',
      open_id: '',
      need_bind_wechat: 0,
      show_feedback: 1,
      ...user,
    },
  };
}

export function findAccount(school: School, id: number) {
  const known = school.accounts.find((account) => account.user.id === id);
  if (known || !(id >= firstVisitor) || school.cancelled.has(id)) return known;
  const visitor = newAccount({ id, user_nicename: `游客${id}`, is_visitor: 1, show_feedback: 0 });
  school.accounts.push(visitor);
  return visitor;
}

export const findByPhone = (school: School, phone: string) =>
  school.accounts.find((account) => phone !== '' && account.user.user_phone === phone);

/** A visitor who has registered is none any more: his device gets another. */
export function visitorOf(school: School, device: string) {
  const known = findAccount(school, school.visitors.get(device) ?? 0);
  if (known?.user.is_visitor) return known;
  const used = new Set([...school.cancelled, ...school.accounts.map(({ user }) => user.id)]);
  let id = firstVisitor;
  while (used.has(id)) id += 1;
  school.visitors.set(device, id);
  return findAccount(school, id) as Account;
}

export function addAccount(school: School, phone: string, password: string) {
  const id = 20001 + school.accounts.length + school.cancelled.size;
  const account = newAccount({ id, user_phone: phone, password });
  school.accounts.push(account);
  return account;
}

/** Its phone number, and its users of WeChat and Apple, can register anew. */
export function cancelAccount(school: School, { user }: Account) {
  school.accounts = school.accounts.filter((account) => account.user !== user);
  school.cancelled.add(user.id);
}

/** A token names its owner, so that a client stays signed in when the school is started again. */
function newToken(school: School, kind: 'access' | 'refresh', id: number) {
  school.lastToken = Math.max(Date.now(), school.lastToken + 1);
  return `${kind}.${id}.${school.lastToken}`;
}

export const newAccessToken = (school: School, account: Account) => newToken(school, 'access', account.user.id);

export function signIn(school: School, account: Account) {
  const { id } = account.user;
  return {
    tokens: { access_token: newToken(school, 'access', id), refresh_token: newToken(school, 'refresh', id) },
    user: account.user,
  };
}

/** Whose token it is; nothing for one that the school never gave. */
export function ownerOf(school: School, token: string, kind: 'access' | 'refresh') {
  const [given, id, time] = token.split('.');
  const account = given === kind ? findAccount(school, Number(id)) : undefined;
  return account && { account, expired: kind === 'access' && Number(time) <= school.tokensFrom };
}
