import { appConfig } from '../settings';
import { type Connections, createRequestLayer } from './layer';
import type { RequestFunction } from './types';

export { percentEncode } from './encode';
export { type Connections, endsSignIn, wasLost } from './layer';
export { mapData } from './mapData';
export { succeeded } from './succeeded';
export type { Envelope, Reply, RequestFunction, RequestOptions } from './types';

let layer: ReturnType<typeof createRequestLayer> | undefined;

/** Hands in what the requests need of the rooms above; until then none is sent. */
export function connectRequests(connections: Connections) {
  layer = createRequestLayer((address, options) => fetch(address, options), connections);
}

const requestTo = (server: keyof typeof appConfig) =>
  (async (...request) => layer?.(appConfig[server], ...request)) as RequestFunction;

// Each asks a server of its own; behind it, what the local school answers for that one (`school/answers`).

/** Accounts, majors and rights, addresses: `accounts.ts`, `profile.ts`. */
export const systemRequest = requestTo('stestUrl');
/** Signing in by phone number, and tokens: `accounts.ts`. */
export const loginRequest = requestTo('loginUrl');
/** The visitor's sign-in: `accounts.ts`. */
export const glRequest = requestTo('loginUrl');
/** The colleges with their majors: `questionBank.ts`. */
export const getCollegesRequest = requestTo('ttestUrl');
/** The question bank, with tests, tasks and reports: `questionBank.ts`. */
export const tikuRequest = requestTo('ttestUrl');
/** Courses and their lessons: `course.ts`. */
export const courseRequest = requestTo('ctestUrl');
/** Trial lectures: `teaching.ts`. */
export const commentRequest = requestTo('commentUrl');
/** Who advises on goods, and what sending them costs: `goodsServer.ts`. */
export const goodsRequest = requestTo('newGoodsUrl');
/** What the student has bought: `goodsServer.ts`. */
export const teachGoodsRequest = requestTo('teachGoodsUrl');
/** Adverts, messages and feedback: `adverts.ts`, `messages.ts`. */
export const adverRequest = requestTo('advUrl');
/** Articles and their authors: `articles.ts`, `articlePages.ts`. */
export const contentRequest = requestTo('contentUrl');
/** What nothing asks for any more: `main.ts`. */
export const wxRequest = requestTo('testUrl');
/** Placing an order, and what has come of it: `orderServer.ts`. */
export const newOrderRequest = requestTo('orderUrl');
/** The gateway, in front of all newer services: `gateway.ts`. */
export const answerRequest = requestTo('answer');
