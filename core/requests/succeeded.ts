import type { Envelope, Reply } from './types';

/** The one test of a reply: there is one, and its `ret` is 200. */
export const succeeded = <T>(reply: Reply<T>): reply is Envelope<T> & { ret: number | string } =>
  Number(reply?.ret) === 200;
