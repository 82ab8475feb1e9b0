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

export const systemRequest = requestTo('stestUrl');
export const loginRequest = requestTo('loginUrl');
export const glRequest = requestTo('loginUrl');
export const getCollegesRequest = requestTo('ttestUrl');
export const tikuRequest = requestTo('ttestUrl');
export const courseRequest = requestTo('ctestUrl');
export const commentRequest = requestTo('commentUrl');
export const goodsRequest = requestTo('newGoodsUrl');
export const teachGoodsRequest = requestTo('teachGoodsUrl');
export const adverRequest = requestTo('advUrl');
export const contentRequest = requestTo('contentUrl');
export const wxRequest = requestTo('testUrl');
export const newOrderRequest = requestTo('orderUrl');
export const answerRequest = requestTo('answer');
